/*
 * Opens the entry effect sheet in the simulator and judges it by its traces: requests that change
 * something, toasts, tracked events, and whether the sheet still stands. The tests run on a fake
 * clock, so a countdown of seconds passes at once. The server settings given on opening decide
 * what the user owns and what is on sale. Requests and host calls are read from shared records at
 * the moment of asking, so a test must let pending work finish before it looks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, AppState, type AppStateStatus } from 'react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { ErrorHandler } from '../../app/errors/ErrorHandler';

/**
 * The async advance lets promises run between timers, and `act` applies the state changes that
 * they cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * Reads are left out, so loading the carousel never counts as a play or a purchase.
 */
const requests = (ending: string) =>
  traffic.filter(({ method, path }) => method !== 'GET' && path.endsWith(ending));
/**
 * The id is the part before the last: a path that ends in "/effect-1/use" gives "effect-1".
 */
const plays = () => requests('/use').map(({ path }) => path.split('/').at(-2));
const purchases = () => requests('/items/purchase').map(({ sent }) => sent);
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const popupActions = () => trackedEvents(1665409714).map(({ action }) => action);
const funnel = () => trackedEvents(2118521294);
const isOpen = () => screen.queryByTestId('entry-effect-trigger') !== null;

const openSheet = (storeDesk: object = {}, changes?: ScreenChanges) =>
  openScreen('Entry effect', { servers: { storeDesk }, ...changes });

/** From then on the sheet takes its time to leave, too. */
function slideIn() {
  // Takes the last animated view that listens for its layout; without one, nothing is fired.
  const [sheet] = screen
    .UNSAFE_getAllByType(Animated.View)
    .filter(({ props }) => props.onLayout)
    .slice(-1);
  const layout = { height: 500, width: 390 };
  if (sheet) fireEvent(sheet, 'layout', { nativeEvent: { layout } });
}

// With `advanceTimers` the fake clock also moves along with real time, so waits that nobody
// advances by hand still end.
beforeEach(() => void jest.useFakeTimers({ advanceTimers: true }));
afterEach(async () => {
  // The next test's first press must not count as the second tap of this one's last.
  await pass(300);
  // Real timers may return only after the wait above, which needs the fake clock.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('the countdown', () => {
  test('plays the first effect, once, when nobody touches anything', async () => {
    await openSheet();
    expect(screen.getByText('Play Entry Effect (10s)')).toBeOnTheScreen();
    // The countdown lasts 11 seconds: with one left, ceil(1) - 1 shows 0, and nothing has been
    // played yet.
    await pass(10_000);
    expect(screen.getByText('Play Entry Effect (0s)')).toBeOnTheScreen();
    expect(plays()).toEqual([]);
    await pass(1000);
    // Long enough for a second countdown, so a repeated play would show up below.
    await pass(20_000);
    expect(plays()).toEqual(['effect-1']);
    expect(popupActions()).toEqual(['Entry Effect triggered']);
    expect(isOpen()).toBe(false);
  });

  test('is over for good once a card was chosen', async () => {
    await openSheet();
    // Forth and back brings the first card into view again, but now as a chosen one: index 0 is a
    // choice, unlike no index at all. The mode is then "play", which has no countdown.
    press('entry-effect-next-cta');
    press('entry-effect-back-cta');
    await pass(20_000);
    expect(plays()).toEqual([]);
    press('entry-effect-play-cta');
    await settle();
    expect(plays()).toEqual(['effect-1']);
  });

  test('plays nothing while the sheet slides out', async () => {
    await openSheet();
    slideIn();
    // Leaves 300 ms of the 11 seconds, so the countdown would run out within the wait that follows
    // the tap.
    await pass(10_700);
    press('bottomsheet-empty-area-tap');
    await pass(2000);
    expect(plays()).toEqual([]);
    expect(popupActions()).toEqual(['Popup Dismissed']);
  });

  test('waits for whoever has locked the phone, and begins anew', async () => {
    const listeners: ((state: AppStateStatus) => void)[] = [];
    // Collects the listeners, so the test can play the platform and announce a new state itself.
    // Removing does nothing here; a listener stays in the list.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.push(listener as (typeof listeners)[number]);
      return { remove() {} } as never;
    });
    const { currentState } = AppState;
    const turn = (state: AppStateStatus) =>
      act(() => {
        // Set before anyone is told, so code that reads the state and code that listens to it
        // agree.
        AppState.currentState = state;
        // Goes through a copy, because a listener may cause another one to be added meanwhile.
        for (const listener of [...listeners]) listener(state);
      });
    await openSheet();
    await pass(5000);
    turn('background');
    // Far beyond the end of the countdown: its ticks go on, but hold the play back while the app
    // is away.
    await pass(60_000);
    expect(plays()).toEqual([]);
    turn('active');
    // The return finds the time over and sets a new end 11 seconds ahead, so the label starts from
    // 10 again.
    await pass(100);
    expect(screen.getByText('Play Entry Effect (10s)')).toBeOnTheScreen();
    await pass(11_000);
    expect(plays()).toEqual(['effect-1']);
    // Restoring the mocks doesn't undo a plain assignment, so the old state is put back by hand.
    AppState.currentState = currentState;
  });
});

test('a play that fails is reported, and nothing else', async () => {
  // The empty implementation keeps the real reporter from running while its calls are counted.
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  await openSheet();
  // Only now, since the carousel had to load first.
  network.condition = 'offline';
  press('entry-effect-play-cta');
  await settle();
  expect(report).toHaveBeenCalledTimes(1);
  expect(toasts()).toEqual([]);
  expect(isOpen()).toBe(false);
});

test.each(['control', 'variant-1'])(
  'whoever owns no effect is offered the first one on sale, with its price: %s',
  async (effects) => {
    await openSheet({ effects, ownsEffects: false });
    // An effect on sale gets the buy button, which has no countdown, so waiting plays nothing.
    await pass(20_000);
    expect(plays()).toEqual([]);
    // Two spaces: the label ends with one and " for " begins with another. The price follows as an
    // element of its own.
    expect(screen.getByTestId('entry-effect-buy-cta')).toHaveTextContent('Play Entry Effect  for ');
    press('entry-effect-buy-cta');
    await settle();
    expect(purchases()).toMatchObject([{ items: [{ itemId: 'golden-gate', quantity: 1 }] }]);
    expect(isOpen()).toBe(false);
  },
);

test('without any effect there is nothing to play, and a way out', async () => {
  // With both lists empty no card is in view and the mode is undefined, which leaves out the play
  // button but keeps the one that closes.
  await openSheet({ ownsEffects: false, sellsEffects: false });
  expect(screen.queryByText(/Play Entry Effect/)).toBeNull();
  press('entry-effect-close-cta');
  expect(popupActions()).toEqual(['Entry Effect cancelled']);
  expect(isOpen()).toBe(false);
});

test('two quick presses are told twice and buy once', async () => {
  await openSheet({ ownsEffects: false });
  press('entry-effect-buy-cta');
  press('entry-effect-buy-cta');
  await settle();
  const paid = purchases() as { meta: { storeFunnelId: string } }[];
  expect(paid).toHaveLength(1);
  // The first step comes from loading the carousel, the other two from the presses.
  expect(funnel().map(({ action }) => action)).toEqual([
    'NudgeShown',
    'PaymentInitiated',
    'PaymentInitiated',
  ]);
  // Each press makes a funnel id of its own; the one that was paid for must be that of the first
  // press.
  expect(funnel()[1]).toMatchObject({
    storeItemId: 'golden-gate',
    storeFunnelId: paid[0]?.meta.storeFunnelId,
  });
});

test('whoever looks at another card by then is told what was bought, and stays there', async () => {
  await openSheet({ ownsEffects: false });
  press('entry-effect-buy-cta');
  // Moves on before the purchase is answered, so the card that was bought is no longer the one in
  // view.
  press('entry-effect-next-cta');
  await settle();
  expect(toasts()).toEqual([expect.stringContaining('Golden gate')]);
  expect(isOpen()).toBe(true);
});

test('whoever taps the sheet away meanwhile is told as well', async () => {
  await openSheet({ ownsEffects: false });
  slideIn();
  await pass(1000);
  press('entry-effect-buy-cta');
  // The same card is still in view here; it's the leaving that makes the sale count as out of
  // sight.
  press('bottomsheet-empty-area-tap');
  await pass(2000);
  expect(toasts()).toEqual([expect.stringContaining('Golden gate')]);
  // A single entry: the purchase that succeeds later must not report a second way out.
  expect(popupActions()).toEqual(['Popup Dismissed']);
});

test('too few coins lead to recharge, and back to the effect that they were for', async () => {
  await openSheet();
  fireEvent.press(screen.getByLabelText('Royal entrance'));
  press('entry-effect-buy-cta');
  await settle();
  expect(toasts()).toEqual(['Insufficient Balance']);
  expect(screen.getByText('Buy')).toBeOnTheScreen();

  // Going back makes the history action "POP", on which the sheet looks up the effect it was left
  // with.
  act(pressHardwareBack);
  await pass(1000);
  expect(screen.getByLabelText('Royal entrance')).toBeSelected();
  // Nor does another one play by itself.
  await pass(20_000);
  expect(plays()).toEqual([]);
});
