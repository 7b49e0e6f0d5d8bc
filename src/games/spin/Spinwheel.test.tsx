/*
 * Plays the wheel's screen from outside, against a simulated host and server: tests press what a
 * player would press, then look at the screen, the toasts, the requests and the closings.
 * wheelDesk sets what the server does with the wheel and network how the line behaves, and both
 * may change in the middle of a test. Time is faked, so spins, deadlines and repeated questions
 * are moved on with pass and watchSpin.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { AppState, type AppStateStatus } from 'react-native';
import { network, traffic } from '../../../simulator/api/network';
import { wheelDesk } from '../../../simulator/api/spinWheel';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { createLocation } from '../../app/router/history';
import { Router } from '../../app/router/Router';
import { screenLoadAtom } from '../../app/screenValues';
import { Routes } from '../../app/shell/Routes';
import { selectedRechargeAtom } from '../../recharge/values';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';
import { SpinwheelService } from './service';

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Asks for the role as well, since the header's title falls back to the same words.
 */
const spin = () => fireEvent.press(screen.getByRole('button', { name: 'Spin And Win' }));
const goBack = () => act(() => void pressHardwareBack());
const sees = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * Counts how often the wheel was asked for; a spin is not a GET and doesn't count.
 */
const gamesRead = () =>
  traffic.filter(({ method, path }) => method === 'GET' && path.endsWith('/games')).length;

const PRIZE = 'You won a pack!';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** Until the wheel has turned, and the win is told. What comes next begins when that is drawn. */
async function watchSpin() {
  // Five steps of 800 ms make 4 seconds. React draws at the end of each act, so a timer started by
  // that drawing still gets its time in the next step; a single long step would end before it.
  for (let step = 0; step < 5; step++) await pass(800);
}

// The fake clock also moves along with real time, so waits that no test advances by hand still
// end.
beforeEach(() => void jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function handOutLater() {
  const { getResult } = SpinwheelService;
  jest.spyOn(SpinwheelService, 'getResult').mockImplementation(async (id) => ({
    ...(await getResult(id)),
    phaseStatus: 'SPINNING_PHASE',
  }));
}

test.each<[string, () => void]>([
  ['is lost', () => (network.condition = 'answer lost')],
  ['names a prize that the wheel lacks', () => (wheelDesk.drawsUnknown = true)],
  ['is that the spin was used on another phone', () => (wheelDesk.isSpun = true)],
  ['comes before the prize is handed out', handOutLater],
])('the player gets the prize when the answer %s', async (_, arrange) => {
  await openScreen('Spin wheel');
  // Arranged only after the screen has opened, so that the wheel itself arrives normally and just
  // the spin meets the trouble.
  arrange();
  spin();
  await watchSpin();
  sees(PRIZE);
  // The player got the prize, so no error may have been shown on the way.
  expect(host.argsOf('Toast.show')).toEqual([]);
});

test('a spin that never left the phone can be made later', async () => {
  await openScreen('Spin wheel');
  network.condition = 'offline';
  spin();
  await watchSpin();
  network.condition = 'good';
  press('Refresh');
  await settle();
  spin();
  await watchSpin();
  sees(PRIZE);
});

test('a refused spin says why, and leads to the next wheel', async () => {
  await openScreen('Spin wheel');
  // The servers know a wheel by the moment at which it began.
  await pass(100);
  // From here on the server's wheel is another one than that on the screen, so the spin names a
  // wheel that is over.
  wheelDesk.startedAt = 0;
  spin();
  await settle();
  expect(host.argsOf('Toast.show')).toEqual([['This wheel is over', 0]]);
  // An enabled button shows that the next wheel has replaced the refused one.
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeEnabled();
});

/** From now on the player can look at another app for a moment. */
function watchApp() {
  // Has to be set up before the screen opens, or its subscriptions are missed. remove does
  // nothing, so listeners stay in the list until the test ends.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (typeof listeners)[number]);
    return { remove() {} } as never;
  });
  return async function lookAway() {
    act(() => {
      for (const state of ['background', 'active'] as const) {
        for (const listener of listeners) listener(state);
      }
    });
    await settle();
  };
}

test('whoever looks away while the wheel turns is told of the win all the same', async () => {
  const lookAway = watchApp();
  await openScreen('Spin wheel');
  spin();
  await lookAway();
  await lookAway();
  // The one read is that of the opening: coming back during a spin asks for nothing, as a new
  // answer could take the turning wheel away.
  expect(gamesRead()).toBe(1);
  await watchSpin();
  sees(PRIZE);
  await lookAway();
  // Once the win has been told, coming back asks again.
  expect(gamesRead()).toBe(2);
});

test('a prize, and what lies over it, stays in view on the way back, offline, too', async () => {
  const lookAway = watchApp();
  await openScreen('Spin wheel, prize waits');
  network.condition = 'offline';
  fireEvent.press(screen.getByLabelText('FAQ'));
  await lookAway();
  sees(PRIZE);
  sees('How often can I spin?');
  // The first press closes the FAQ, the second raises the farewell question.
  goBack();
  goBack();
  await lookAway();
  sees('Leaving without Rewards?');

  network.condition = 'good';
  await lookAway();
  sees('Leaving without Rewards?');
  // The time to claim is now over on the server, so the next answer has to remove both the prize
  // and the question over it.
  wheelDesk.claimLasts = 0;
  await lookAway();
  sees('Too late');
  expect(screen.queryByText('Leaving without Rewards?')).toBeNull();
  expect(host.argsOf('Toast.show')).toEqual([]);
});

test('whoever comes back after the end waits for the next wheel, however slow the line', async () => {
  const lookAway = watchApp();
  await openScreen('Spin wheel');
  // Moves the clock without running any timers, as if the phone had slept through the wheel's end.
  jest.setSystemTime(Date.now() + 5 * 60_000);
  wheelDesk.startedAt = 0;
  network.condition = 'slow';
  await lookAway();
  await pass(2000);
  // The slow answer is still on its way after 2 seconds, and meanwhile the old wheel must not be
  // shown as finished.
  expect(screen.queryByText('Close')).toBeNull();
  await pass(2000);
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeEnabled();
});

test('whoever comes back offline after the window still gets the next wheel', async () => {
  const lookAway = watchApp();
  // The wheel ends after 5 seconds while its prize can be claimed for 500, and the late server
  // keeps offering the old game.
  const servers = { wheelDesk: { isSpun: true, lasts: 5, claimLasts: 500, isLate: true } };
  await openScreen('Spin wheel', { servers });
  await pass(7000);
  network.condition = 'offline';
  await lookAway();
  await pass(10_000);
  sees(PRIZE);
  network.condition = 'good';
  // The line is back but the server still late, so the prize has to stay. Nine seconds outlast the
  // 8 between two questions.
  await pass(9000);
  sees(PRIZE);
  Object.assign(wheelDesk, { isSpun: false, isLate: false, lasts: 240, startedAt: 0 });
  await pass(9000);
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeEnabled();
});

test.each([
  ['Spin wheel', 'Spin And Win'],
  ['Spin wheel, prize waits', 'Recharge for ₹49'],
])('%s: after its end nobody can press "%s" any more', async (name, button) => {
  await openScreen(name);
  const requests = traffic.length;
  // Only the clock jumps, so the button is still on the screen when it is pressed. The press
  // itself has to notice that the time is over.
  jest.setSystemTime(Date.now() + 5 * 60_000);
  fireEvent.press(screen.getByRole('button', { name: button }));
  await settle();
  expect(traffic).toHaveLength(requests);
  sees('Close');
});

test('a new wheel is found on the way back in place of a spun one', async () => {
  const lookAway = watchApp();
  await openScreen('Spin wheel, no prize');
  spin();
  await watchSpin();
  await watchSpin();
  await lookAway();
  // The server still has the spun wheel, so coming back must not make it playable again.
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeDisabled();
  wheelDesk.startedAt = 0;
  await lookAway();
  const button = screen.getByRole('button', { name: 'Spin And Win' });
  expect(button).toBeEnabled();
  wheelDesk.prize = 1;
  fireEvent.press(button);
  await watchSpin();
  sees(PRIZE);
});

test('what was asked for earlier takes no turning wheel away', async () => {
  const lookAway = watchApp();
  const servers = { wheelDesk: { isSpun: true, lasts: 5, isLate: true } };
  await openScreen('Spin wheel', { servers });
  await pass(10_000);
  Object.assign(wheelDesk, { isSpun: false, isLate: false, lasts: 240 });
  wheelDesk.startedAt = 0;
  await lookAway();
  // Counted after the new wheel has come. A question still planned for the late game would raise
  // the number within the 4 seconds of watchSpin.
  const read = gamesRead();
  spin();
  await watchSpin();
  expect(gamesRead()).toBe(read);
});

test('somebody else who logs in gets a wheel of their own', async () => {
  await openScreen('Spin wheel');
  spin();
  // The login changes while the spin is under way, so its result belongs to the player before and
  // must not appear for the new one.
  act(() => host.logIn('ravi'));
  await watchSpin();
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeEnabled();
  expect(screen.queryByText(PRIZE)).toBeNull();
});

test('a guest is asked to log in, and spins nothing', async () => {
  await openScreen('Spin wheel, logged out');
  spin();
  await settle();
  expect(host.view.page).toMatchObject({ referrer: 'LOGIN_NUDGE_FOR_SPINWHEEL' });
  expect(closings()).toBe(1);
  // The login page alone would not prove that no spin was sent, so the requests are searched, too.
  expect(traffic.some(({ method, path }) => method === 'PUT' && path.includes('games'))).toBe(
    false,
  );
});

test('a late server is left in peace, and its next game comes by itself', async () => {
  const servers = { wheelDesk: { isSpun: true, lasts: 5, claimLasts: 500, isLate: true } };
  await openScreen('Spin wheel', { servers });
  // The waits named below put nine questions into this minute, at 6, 7, 9, 13, 21, 29, 37, 45 and
  // 53 seconds. With the read at the opening that makes ten, one under the limit.
  await pass(60_000);
  sees(PRIZE);
  // After 6, 7, 9, 13 and 21 seconds, and then every 8.
  expect(gamesRead()).toBeLessThanOrEqual(11);
  Object.assign(wheelDesk, { isSpun: false, isLate: false });
  await pass(9000);
  expect(screen.getByRole('button', { name: 'Spin And Win' })).toBeOnTheScreen();
});

test('a prize is never left by mistake', async () => {
  await openScreen('Spin wheel, prize waits');
  fireEvent.press(screen.getByLabelText('FAQ'));
  press('How often can I spin?');
  // Back takes away one thing at a time: here the FAQ, without raising the question yet.
  goBack();
  expect(screen.queryByText('How often can I spin?')).toBeNull();
  expect(screen.queryByText('Leaving without Rewards?')).toBeNull();
  goBack();
  press('Cancel');
  await settle(350);
  expect(closings()).toBe(0);
  // After Cancel the question has to come again; only Quit closes the screen.
  goBack();
  press('Quit');
  await settle();
  expect(closings()).toBe(1);
});

test('nobody is asked to stay for a prize that is gone', async () => {
  await openScreen('Spin wheel', { servers: { wheelDesk: { isSpun: true, claimLasts: 5 } } });
  goBack();
  sees('Leaving without Rewards?');
  // Eight seconds reach past the 5 in which the prize could be claimed, and the question goes with
  // it.
  await pass(8000);
  expect(screen.queryByText('Leaving without Rewards?')).toBeNull();
});

test('a prize that nobody can see keeps nobody', async () => {
  // With neither a cached document nor a fetched one the prize can't be drawn, so back closes the
  // screen at once although a prize waits.
  jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(undefined);
  jest.spyOn(JsonFetchService, 'fetchKey').mockRejectedValue(new Error('no document'));
  await openScreen('Spin wheel, prize waits');
  sees('Refresh');
  goBack();
  await settle();
  expect(closings()).toBe(1);
});

test('an empty page can be left without a back button', async () => {
  // The answer holds nothing but an id, which is not enough to show a wheel. On an iPhone there is
  // no hardware button, so the page needs a way out of its own.
  jest.spyOn(SpinwheelService, 'getSpinwheelData').mockResolvedValue({ gameId: 'wheel-1' });
  await openScreen('/livestream/spinwheel?fullscreen=true', { phone: { platform: 'ios' } });
  sees('No Data Found');
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(closings()).toBe(1);
});

test.each([
  'Spin wheel',
  'Game centre, wheel only',
  'Spin wheel, wallet',
  '/wallet/cheers/recharge/spinwheel',
])('a prize leads to the payment, or to more coins: %s', async (name) => {
  // Opens the same entrance twice, as what the prize's button does depends on the server: PURCHASE
  // goes to the payment for the pack, RECHARGE to the list of packs.
  const openWith = (button: (typeof wheelDesk)['button']) =>
    openScreen(name, { servers: { wheelDesk: { isSpun: true, button } } });
  await openWith('PURCHASE');
  // The text includes the struck-out old price, while the button's accessible name is only the
  // part before it.
  press('Recharge for ₹49 ₹99');
  await settle();
  sees('₹49');

  await openWith('RECHARGE');
  press('Recharge Now');
  await settle();
  expect(screen.queryByText('Recharge Now')).toBeNull();
  sees('Buy');
});

test('a won pack that was not bought is offered again, and is selected no more', async () => {
  await openScreen('Spin wheel, prize waits');
  // openScreen has prepared the host and the servers. The routes are then drawn again around a
  // store that the test holds, so that it can read the selected pack.
  const values = createStore();
  values.set(screenLoadAtom, true);
  render(
    <Provider store={values}>
      <Router first={createLocation('/livestream/spinwheel')}>
        <Routes />
      </Router>
    </Provider>,
  );
  await settle();
  press('Recharge for ₹49 ₹99');
  await settle();
  sees('₹49');
  expect(values.get(selectedRechargeAtom)).toMatchObject({ amount: 49, virtualAmount: 100 });
  goBack();
  await settle();
  sees(PRIZE);
  // Coming back must clear the selection, or a pack that the player walked away from would remain
  // chosen.
  expect(values.get(selectedRechargeAtom)).toBeNull();
});

test('analytics follow a spin', async () => {
  await openScreen('Spin wheel');
  spin();
  await watchSpin();
  const events = trackedEvents(727204368);
  // The whole list is compared, so a doubled event fails as well. The exit is sent once the spin
  // is through, though the player hasn't left the page.
  expect(events.map(({ action }) => action)).toEqual([
    'Enter Spinwheel',
    'Start Spinwheel',
    'Exit SpinWheel',
  ]);
  expect(events[2]).toMatchObject({ way: 'LiveStream', livestreamId: 'live-1', hostId: '1002' });
});
