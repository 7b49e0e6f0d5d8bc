/*
 * Renders both tray headers inside a real router and list store, over a simulated host, and checks
 * where their buttons lead and what they show. The open helper mounts a header and hands back the
 * history and the gift store, so a test can read the route or change the received gifts
 * afterwards. The user and gifting stores are shared by the tests, so the latter's balance and
 * sale are set afresh before each one.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Provider as Values } from 'jotai';
import type { ReactElement } from 'react';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { createListStore } from '../../ui/lists/listStore';
import { Provider } from '../../ui/lists/Provider';
import { VgService } from '../data/service';
import { useVgStore } from '../data/store';
import { AnimatedOfferIcon } from './AnimatedOfferIcon';
import { Header } from './Header';
import { HeaderVideoFeed } from './HeaderVideoFeed';

/**
 * Spied on before any header renders, so that each test can choose what the offers request
 * answers.
 */
const getOffers = jest.spyOn(VgService, 'getRechargeOffers');
// Silenced, since one of the cases below makes the offers request fail on purpose.
jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

beforeEach(() => {
  startHost('android');
  // No offers by default, so the badge stays away unless a test asks for it.
  getOffers.mockResolvedValue([]);
  useVgStore.setState({ inflowBalance: 1250, flashSaleInfo: null });
});

const signIn = (isLoggedIn: boolean) =>
  useUserStore.setState({ userData: { isLoggedIn } as UserData });

/** The header of a tray that was opened by this path. */
async function open(header: ReactElement, path = '/virtual-gifting/send') {
  // Created outside the wrapper, so a new render keeps the same store and the test can write to
  // it.
  const gifts = createListStore();
  const { result } = renderHook(useHistory, {
    wrapper: ({ children }) => (
      <Values>
        <Router first={createLocation(path)}>
          <Provider createStore={() => gifts}>
            {header}
            {children}
          </Provider>
        </Router>
      </Values>
    ),
  });
  // Lets the promise of the offers settle inside act before the test looks at the screen.
  await act(async () => {});
  return { history: result.current, gifts };
}

/**
 * The second press comes after pending promises have run but with no real pause, which is what the
 * one-at-a-time guard must catch.
 */
async function pressTwice(text: string) {
  fireEvent.press(screen.getByText(text));
  await act(async () => {});
  fireEvent.press(screen.getByText(text));
}

const live = <Header setShowHostGiftingFlow={() => {}} />;
const feed = <HeaderVideoFeed />;
const video = '/feed-virtual-gifting/send';

test.each([
  ['a live stream', live, '/virtual-gifting/send', 'vg_recharge_button', false, 'livestream'],
  ['a short video', feed, `${video}?referrer=feed`, 'feed_recharge_button', true, 'video_feed'],
  ['a short video that nobody led to', feed, video, 'unknown_recharge_button', true, 'video_feed'],
])(
  'recharging from the tray of %s',
  async (_, header, path, referrer, isFeedVg, referrerSource) => {
    // The recharge button reads the login at the press, so it must be set before that.
    signIn(true);
    const { history } = await open(header, path);
    await pressTwice('Recharge');
    // Two presses, one call: the second did not get through the guard.
    expect(host.argsOf('LiveStream.setToPortraitMode')).toHaveLength(1);
    expect(history.location).toEqual({
      pathname: '/virtual-gifting/recharge',
      search: `?referrer=${referrer}&currentScreen=unknown`,
      state: { isFeedVg, referrerSource },
    });
    // The first location and a single push make two entries.
    expect(history.entries).toHaveLength(2);
  },
);

test.each([
  ['live stream', live],
  ['short video', feed],
])('nobody recharges at a %s without a login', async (_, header) => {
  signIn(false);
  const { history } = await open(header);
  await pressTwice('Recharge');
  // The order matters as well as the calls: the login is launched before the tray closes. Two
  // presses still give each call once.
  expect(host.calls.map(({ name }) => name)).toEqual([
    'LiveStream.setToPortraitMode',
    'Auth.launchLoginV2',
    'Launcher.closeScreen',
  ]);
  expect(history.location.pathname).toBe('/virtual-gifting/send');
});

// The object in the third case has no length, so it counts as no offers; the rejected promise must
// leave the button usable too.
test.each([
  ['a list', async () => [{}], 1],
  ['an empty list', async () => [], 0],
  ['something else', async () => ({}) as unknown[], 0],
  ['a failure', async () => Promise.reject(new Error('away')), 0],
])('the badge on the button after %s of offers', async (_, answer, badges) => {
  getOffers.mockImplementation(answer);
  await open(live);
  expect(screen.UNSAFE_queryAllByType(AnimatedOfferIcon)).toHaveLength(badges);
  expect(screen.getByText('Recharge')).toBeTruthy();
});

test('the countdown belongs to the sale that is on now', async () => {
  const sale = { description: '40% off', tag: 'tag.png' };
  // Already over by a millisecond, so the countdown stands at 00s.
  useVgStore.setState({ flashSaleInfo: { ...sale, timer: Date.now() - 1 } });
  await open(live);
  expect(screen.getByText('00s', { exact: false })).toBeTruthy();

  // 3,599,900 ms is just short of an hour and reads 59:59. The new time is also a new key, so a
  // fresh Timer replaces the finished one.
  act(() => useVgStore.setState({ flashSaleInfo: { ...sale, timer: Date.now() + 3_599_900 } }));
  expect(screen.getByText('59:59', { exact: false })).toBeTruthy();

  // A time of 0 drops the countdown but keeps the description.
  act(() => useVgStore.setState({ flashSaleInfo: { ...sale, timer: 0 } }));
  expect(screen.getByText('40% off')).toBeTruthy();
  expect(screen.queryByText(/:|00s/)).toBeNull();
});

test("the host's own coins lead to the gifts to send and to those received", async () => {
  const setShowHostGiftingFlow = jest.fn();
  const { gifts } = await open(
    <Header isHostGiftingFlow setShowHostGiftingFlow={setShowHostGiftingFlow} />,
  );
  const [toSend, received] = screen.getAllByRole('tab');
  if (!toSend || !received) throw new Error('Two tabs were expected');
  expect(toSend).toBeSelected();
  // The list has brought no extra data yet, so this is the fallback amount.
  expect(received).toHaveTextContent('0');
  act(() => gifts.setState({ extraData: { outFlowCurrency: 3120 } }));
  expect(received).toHaveTextContent('3,120');

  fireEvent.press(received);
  fireEvent.press(toSend);
  // Pressing reports the wish and changes nothing by itself, so both presses arrive in the order
  // they were made.
  expect(setShowHostGiftingFlow.mock.calls).toEqual([[false], [true]]);
});
