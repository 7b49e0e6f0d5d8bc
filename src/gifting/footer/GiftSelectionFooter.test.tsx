/*
 * Drives the whole footer against a simulated server and host. Presses go in at the buttons, and
 * the outcome is read from the request traffic, the purses, the host's view and the tracked
 * events. Each openFooter makes a fresh jotai store and router and leaves both in module
 * variables, where a test can change atoms or read the location. The user and gift stores are
 * global instead, so they are set anew before each test. A press only starts the sending, so tests
 * let it settle before they look at what came of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import axios, { type AxiosAdapter } from 'axios';
import { createStore, Provider } from 'jotai';
import { Keyboard } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { purses } from '../../../simulator/api/gifting';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { settle, trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { users } from '../../../simulator/host/users';
import { inLiveRoom } from '../../../simulator/panel/hostScreens';
import { EventModule } from '../../app/analytics/EventModule';
import type { ComponentData } from '../../app/componentData';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { createLocation, type MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import {
  baseComponentDataAtom,
  cohostDataAtom,
  freeCheersAtom,
  selectedCohostAtom,
} from '../../app/screenValues';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { VgService } from '../data/service';
import { useVgStore } from '../data/store';
import type { GiftData } from '../data/types';
import { selectedGiftAtom, selectedThemeGiftAtom } from '../trayValues';
import * as counter from './GiftCounter';
import { GiftSelectionFooter } from './GiftSelectionFooter';
import * as total from './GiftTotal';
import * as selectedGift from './SelectedGift';
import * as sendButton from './SendButton';

const SEND_RESULT = 781;
/** Until the next press counts. */
const REACTION_TIME = 350;
const CHECK_BALANCE = 'Check your balance before you send again';
const place = { categoryName: 'POPULAR', categoryIndex: 0, giftIndex: 0 };
const rose: GiftData = { giftId: 'rose', giftName: 'Rose', inFlowCurrency: 1 };

const onFeed: ComponentData = {
  virtualGiftingData: { receiverId: '1002', source: 'feed', entityId: 'v1' },
};

let store: ReturnType<typeof createStore>;
let history: MemoryHistory;

/**
 * Hands the router's history to the tests. It has to be drawn inside Router, where useHistory
 * finds it.
 */
function KeepHistory() {
  history = useHistory();
  return null;
}

function openFooter(gift: GiftData | null = rose, componentData = inLiveRoom) {
  // Compared by identity: just the inLiveRoom object itself opens the livestream path, and other
  // component data opens the feed path, whatever its source.
  const path =
    componentData === inLiveRoom ? '/virtual-gifting/send' : '/feed-virtual-gifting/send';
  store = createStore();
  store.set(baseComponentDataAtom, componentData);
  render(
    <Provider store={store}>
      <Router first={createLocation(`${path}?referrer=livestream`)}>
        <KeepHistory />
        <GiftSelectionFooter storeFunnelId="funnel" />
      </Router>
    </Provider>,
  );
  if (gift) select(gift);
}

/**
 * The place in the tray goes along with the gift, and the recharge test expects to find it again
 * in the location's state.
 */
const select = (gift: GiftData) => act(() => store.set(selectedGiftAtom, { ...gift, ...place }));
const send = () => fireEvent.press(screen.getByTestId('sendButtonWithIcon'));
const count = () => screen.getByLabelText('GiftCountValue').props.children;
const sentGifts = () => traffic.filter(({ path }) => path.includes('/sendGift'));

/**
 * The state of the sending, as the button tells it to a screen reader. It is undefined once the
 * button has gone back to rest.
 */
const result = () => screen.getByTestId('sendButtonWithIcon').props.accessibilityValue.text;

/**
 * CounterKey steps at pressIn and reports at pressOut, so a plain press event would not reach its
 * handlers. No long press is fired, which makes each touch exactly one step.
 */
function touch(label: string) {
  fireEvent(screen.getByLabelText(label), 'pressIn');
  fireEvent(screen.getByLabelText(label), 'pressOut');
}

let report: jest.SpyInstance;
beforeEach(() => {
  startHost('android');
  startServers();
  const { userId, sessionToken: secret } = users.asha;
  const user = { userId, secret, isLoggedIn: true, appVersion: '591' } as UserData;
  useUserStore.setState({ userData: user });
  // setState merges, so the initial state is spread in to undo what an earlier test has changed.
  // The 1250 coins match what the simulated server has for this user.
  useVgStore.setState({
    ...useVgStore.getInitialState(),
    inflowBalance: 1250,
    isInflowBalanceKnown: true,
  });
  report = jest.spyOn(ErrorHandler, 'report').mockImplementation();
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  // Two tests switch to fake timers, and restoring the mocks does not switch them back.
  jest.useRealTimers();
});

test('a gift goes to the server once, and from there into the live room', async () => {
  openFooter();
  touch('GiftCountIncrease');
  touch('GiftCountIncrease');
  // Both presses fall into one act, so the second comes before the footer is drawn again as
  // sending. A guard that relied on the drawn state alone would let two gifts through.
  act(() => {
    send();
    send();
  });
  expect(result()).toBe('Sending');
  await settle();
  expect(result()).toBe('Sent');

  expect(sentGifts()).toMatchObject([{ sent: { receiverId: '1002', quantity: 3 }, status: 200 }]);
  // Three roses at 1 coin each: 1250 - 3 = 1247.
  expect(purses.asha.DORUZ).toBe(1247);
  expect(host.view.gifts).toEqual([sentGifts()[0]?.received]);
  expect(count()).toBe(1);
  // The event carries the balance from before the gift, 1250, although the purse is down to 1247
  // by now.
  expect(trackedEvents(SEND_RESULT)).toMatchObject([
    {
      status: 'success',
      status_reason: null,
      gift_id: 'rose',
      gift_quantity: 3,
      cheers_balance: 1250,
      referrer_component: 'livestream',
      commentId: expect.stringMatching(/^gift-/),
    },
  ]);
});

test('another gift starts at one', () => {
  openFooter();
  touch('GiftCountIncrease');
  expect(count()).toBe(2);
  select({ ...rose, giftId: 'kite' });
  expect(count()).toBe(1);
  touch('GiftCountIncrease');
  // The selected gift stays the kite here; a new theme alone is enough to bring the count from 2
  // back to 1.
  act(() => store.set(selectedThemeGiftAtom, { ...rose, giftId: 'tulip' }));
  expect(count()).toBe(1);
});

test('a step of the quantity draws the counter and the total, and nothing else', () => {
  openFooter();
  const draws = [
    jest.spyOn(counter, 'GiftCounter'),
    jest.spyOn(total, 'GiftTotal'),
    jest.spyOn(selectedGift, 'SelectedGift'),
    jest.spyOn(sendButton, 'SendButton'),
  ];
  const countDraws = () => draws.map((draw) => draw.mock.calls.length);
  // The spies are drawn in place of the components as soon as the footer is.
  select({ ...rose, inFlowCurrency: 5 });
  // Taken after the new gift is drawn, so that only the draws caused by the two touches are
  // counted.
  const before = countDraws();
  touch('GiftCountIncrease');
  touch('GiftCountIncrease');
  // The count starts at 1 and two touches make it 3, at 5 coins each: 15.
  expect(screen.getByText('15')).toBeTruthy();
  expect(countDraws().map((now, index) => now - (before[index] ?? 0))).toEqual([2, 2, 0, 0]);
});

test('a paid gift stays sent, whatever fails after it', async () => {
  // Kept as objects so that the end of the test can find these very errors among the arguments of
  // ErrorHandler.report.
  const [noRoom, noEvents] = [new Error('no room'), new Error('no events')];
  jest.spyOn(LivestreamModule, 'sendGift').mockImplementation(() => {
    throw noRoom;
  });
  jest.spyOn(EventModule, 'trackEvent').mockImplementation(() => {
    throw noEvents;
  });
  openFooter();
  send();
  await settle();
  expect(result()).toBe('Sent');
  expect(host.argsOf('Toast.show')).toEqual([]);
  expect(report.mock.calls.flat()).toEqual(expect.arrayContaining([noRoom, noEvents]));
});

test('a live room that never answers holds nothing up', async () => {
  // This promise never settles, so the test passes only if the sending does not wait for it
  // without limit.
  jest.spyOn(EventModule, 'getLiveStreamAnalyticsInfo').mockReturnValue(new Promise(() => {}));
  openFooter();
  send();
  await settle();
  expect(result()).toBe('Sent');
  expect(host.view.gifts).toHaveLength(1);
});

test('a refused gift keeps what was chosen, and can be sent again', async () => {
  openFooter({ giftId: 'refused', giftName: 'Golden Ticket', inFlowCurrency: 10 });
  touch('GiftCountIncrease');
  send();
  await settle();
  expect(result()).toBe('Not sent');
  expect(count()).toBe(2);
  expect(host.argsOf('Toast.show')).toEqual([['All golden tickets are gone for today', 0]]);
  expect(trackedEvents(SEND_RESULT)).toMatchObject([
    {
      status: 'failure',
      status_reason: expect.stringContaining('gone for today'),
      gifterFlyerId: '',
    },
  ]);

  // A press within this time would be ignored, and the second gift would never go out.
  await settle(REACTION_TIME);
  select(rose);
  send();
  await settle();
  expect(result()).toBe('Sent');
  await settle(1000);
  expect(result()).toBeUndefined();
});

test('a short balance leads to the coins once, with the gift in hand', async () => {
  // One coin against two roses at 1 coin each, so the balance is short by one.
  useVgStore.setState({ inflowBalance: 1 });
  openFooter();
  touch('GiftCountIncrease');
  send();
  send();
  // Two presses but one call: the second must not open the recharge page again.
  expect(host.argsOf('LiveStream.setToPortraitMode')).toHaveLength(1);
  expect(history.location).toEqual({
    pathname: '/virtual-gifting/recharge',
    search: '?referrer=insufficient_balance_livestream&currentScreen=unknown',
    state: { isFeedVg: false, giftData: { ...rose, ...place }, count: 2 },
  });
});

describe('taps that come together send what they have chosen:', () => {
  const tulip = { giftId: 'tulip', giftName: 'Tulip', inFlowCurrency: 54 };
  const bouquet = { ...rose, giftId: 'bouquet', themedSubGifts: [tulip] };
  // Writes to the store without an act of its own, because the choice and the press have to share
  // one act.
  const choose = (gift: GiftData) => store.set(selectedGiftAtom, { ...gift, ...place });

  test.each<[string, () => void, object]>([
    ['another gift', () => choose(rose), { path: expect.stringMatching('/rose$') }],
    [
      'a gift with a theme',
      () => choose({ ...bouquet, relevantThemedGiftId: 'tulip' }),
      { path: expect.stringMatching('/tulip$') },
    ],
    [
      'a co-host',
      () => {
        store.set(cohostDataAtom, { cohostGiftingEnabled: true });
        store.set(selectedCohostAtom, 'g1');
      },
      { sent: { receiverId: 'g1', receiverRole: 'Cohost' } },
    ],
  ])('%s', async (_, tap, expected) => {
    openFooter(bouquet);
    act(() => store.set(selectedThemeGiftAtom, tulip));
    // Gift, theme and count are all set to something first, so a request built from the last drawn
    // state would differ from what the case expects.
    touch('GiftCountIncrease');
    // Nothing is drawn between the choice and the press. The request can be right only if sending
    // reads the current values at the press.
    act(() => {
      tap();
      send();
    });
    await settle();
    expect(sentGifts()).toMatchObject([expected]);
  });
});

describe('a gift whose answer gets lost', () => {
  beforeEach(() => {
    // The gift is paid on the server, but the app only sees a network error and cannot know which
    // of the two happened.
    network.condition = 'answer lost';
  });

  test('is neither shown nor told as failed, and the coins are counted', async () => {
    const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
    openFooter();
    act(() => store.set(freeCheersAtom, true));
    send();
    await settle();
    expect(result()).toBe('Perhaps sent');
    expect(host.argsOf('Toast.show').at(-1)).toEqual([CHECK_BALANCE, 0]);
    // 1250 - 1 = 1249: the balance was read again after the error and shows that the rose was
    // paid.
    expect(useVgStore.getState().inflowBalance).toBe(1249);
    expect(hideKeyboard).toHaveBeenCalled();
    expect(host.view.gifts).toEqual([]);
    // Free coins were on offer, but with the outcome unknown they are not claimed.
    expect(traffic.some(({ path }) => path.includes('free-cheers'))).toBe(false);
    expect(trackedEvents(SEND_RESULT)).toMatchObject([
      { status: 'failure', status_reason: 'Network Error' },
    ]);
  });

  test('is not paid again until its sender has seen the coins', async () => {
    // As long as the balance cannot be read, a further press repeats the message instead of paying
    // again.
    const getBalance = jest.spyOn(VgService, 'getBalance').mockRejectedValue(new Error('away'));
    jest.useFakeTimers();
    // The async variant also lets promises run between the timers, which the requests need in
    // order to finish.
    const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
    const press = async () => {
      send();
      await pass(REACTION_TIME);
    };
    openFooter();
    await press();
    await pass(1000);
    await press();
    await pass(1000);
    // From here on the balance can be read. The third press still sends no gift: it brings the new
    // balance and the message for the last time.
    getBalance.mockRestore();
    await press();
    expect(host.argsOf('Toast.show').map(([text]) => text)).toEqual(Array(3).fill(CHECK_BALANCE));
    expect(useVgStore.getState().inflowBalance).toBe(1249);

    // Too soon to have looked.
    await press();
    await pass(1000);
    // Four presses so far and one request. The fifth, a second after the balance came in, is the
    // first that may pay again.
    expect(sentGifts()).toHaveLength(1);
    await press();
    expect(sentGifts()).toHaveLength(2);
  });
});

test('half an answer tells nobody that the gift was sent', async () => {
  const answer = axios.defaults.adapter as AxiosAdapter;
  axios.defaults.adapter = async (config) => {
    const response = await answer(config);
    const isGift = config.url?.includes('/sendGift');
    // Only the answer to the gift is cut, to its first 40 characters. Its status stays as it was,
    // so the status alone must not count as success.
    return isGift ? { ...response, data: response.data.slice(0, 40) } : response;
  };
  openFooter();
  send();
  await settle();
  expect(result()).toBe('Perhaps sent');
  expect(host.view.gifts).toEqual([]);
  expect(trackedEvents(SEND_RESULT)).toMatchObject([
    { status: 'failure', status_reason: 'The answer holds no record' },
  ]);
});

test('whoever leaves while the coins are counted pays nothing', async () => {
  // With the balance unknown, a press has to fetch it before it can pay, and the footer is
  // unmounted during that wait.
  useVgStore.setState({ inflowBalance: 0, isInflowBalanceKnown: false });
  openFooter();
  send();
  expect(result()).toBe('Sending');
  screen.unmount();
  await settle();
  // The fetched balance is still stored after the footer has gone; only the payment is dropped.
  expect(useVgStore.getState().inflowBalance).toBe(1250);
  expect(sentGifts()).toEqual([]);
});

test('the hint at the send button hides by itself, and stays hidden', async () => {
  jest.useFakeTimers();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const hint = () => screen.queryByText('Send Gift and support your favourite creator');
  openFooter();
  act(() => useVgStore.getState().setShowSupportTooltip('show'));
  // Still visible after 5 seconds and gone by 8. The flag in the store is false by then, so
  // drawing the footer again does not bring the hint back.
  await pass(5000);
  expect(hint()).toBeOnTheScreen();
  await pass(3000);
  expect(hint()).toBeNull();
  expect(useVgStore.getState().showSupportTooltip).toBe(false);
});

test('a stranger is asked once to log in', async () => {
  useUserStore.setState({ userData: null });
  openFooter();
  send();
  // The second press must not open another login, hence the single launch expected below.
  send();
  expect(host.argsOf('Auth.launchLoginV2')).toHaveLength(1);
  expect(host.view).toMatchObject({
    page: { kind: 'login', referrer: 'LOGIN_NUDGE_FOR_SEND_GIFT' },
    isModuleOpen: false,
  });
  expect(sentGifts()).toEqual([]);
});

test('a gift on a short video takes the comment along', async () => {
  openFooter(rose, onFeed);
  fireEvent.changeText(screen.getByPlaceholderText('Add Comment (optional)'), 'Well sung');
  send();
  await settle();
  expect(sentGifts()).toMatchObject([{ sent: { entityId: 'v1', oc: 'Well sung' }, status: 200 }]);
  expect(host.argsOf('VirtualGifting.vgSendGiftCallback')).toEqual([
    [JSON.stringify(sentGifts()[0]?.received)],
  ]);
  // The field is emptied once the gift is sent, so the comment does not go out again with the next
  // one.
  expect(screen.getByPlaceholderText('Add Comment (optional)').props.value).toBe('');
});

test('a comment that the sender cannot see is not sent', async () => {
  // With this source the footer shows no field for a comment. Text left in the store must then
  // stay out of the request, and stay in the store.
  openFooter(rose, { virtualGiftingData: { ...onFeed.virtualGiftingData, source: 'profile' } });
  act(() => useVgStore.setState({ optionalComment: 'For another video' }));
  send();
  await settle();
  expect(sentGifts()).toMatchObject([{ sent: { oc: '' } }]);
  expect(useVgStore.getState().optionalComment).toBe('For another video');
});

test('what is chosen while a gift is on its way is kept for the next one', async () => {
  openFooter(rose, onFeed);
  const comment = () => screen.getByPlaceholderText('Add Comment (optional)');
  fireEvent.changeText(comment(), 'Well sung');
  send();
  select({ ...rose, giftId: 'kite' });
  touch('GiftCountIncrease');
  fireEvent.changeText(comment(), 'Once more');
  await settle();
  expect(result()).toBe('Sent');
  // The request holds what was chosen at the press: one rose with the first comment. The kite, its
  // count of 2 and the new text came later, and the success must not reset them.
  expect(sentGifts()).toMatchObject([{ sent: { giftId: 'rose', quantity: 1, oc: 'Well sung' } }]);
  expect(count()).toBe(2);
  expect(comment().props.value).toBe('Once more');
});

test('free coins for a gift are shown to a sender who is still there', async () => {
  for (const hasLeft of [false, true]) {
    // A new host for each round, so that the calls counted below are from this round alone.
    startHost('android');
    openFooter();
    act(() => store.set(freeCheersAtom, true));
    send();
    // Leaving changes only the page: the coins are claimed and the host is told in both rounds.
    if (hasLeft) screen.unmount();
    await settle();

    expect(history.location).toMatchObject(
      hasLeft
        ? { pathname: '/virtual-gifting/send' }
        : { pathname: '/virtual-gifting/reward', state: { freeCheersAmount: 50 } },
    );
    expect(host.argsOf('LiveStream.onFreeCheersClaimed')).toHaveLength(1);
    expect(store.get(freeCheersAtom)).toBe(false);
  }
});

test('the next user of the phone gets no free coins for it', async () => {
  openFooter();
  act(() => store.set(freeCheersAtom, true));
  send();
  // The user changes while the gift is on its way. The gift itself still arrives, but no claim is
  // made in the name of the new user.
  act(() => useUserStore.setState({ userData: { userId: '1002', isLoggedIn: true } as UserData }));
  await settle();
  expect(sentGifts()).toHaveLength(1);
  expect(traffic.some(({ path }) => path.includes('free-cheers'))).toBe(false);
});
