/*
 * Follows the purchase of an express pass from opening the checkout to what happens on success,
 * refusal or too few coins. It is opened in two ways: as the screen the host opens from a comment,
 * and as a sheet over a small page that stands in for the levels. The tests read the outcome from
 * requests sent, toasts, tracked steps, calls that close the screen, the page's reload and the
 * router's location. Whether the app is in a live room decides between closing the screen and
 * reloading the page, so several tests run with and without one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { useState } from 'react';
import { startServers } from '../../../simulator/api/adapter';
import { coinTill } from '../../../simulator/api/coinPurchase';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press } from '../../../simulator/host/press';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { inLiveRoom } from '../../../simulator/panel/hostScreens';
import { LivestreamService } from '../../app/LivestreamService';
import { Router, useLocation } from '../../app/router/Router';
import { baseComponentDataAtom } from '../../app/screenValues';
import { ExpressPass } from './ExpressPass';
import { ExpressPassWidget } from './ExpressPassWidget';

const STORE_FUNNEL = 2118521294;

/**
 * Doubles as the sign that the sheet is open: null means it has gone.
 */
const buyButton = () => screen.queryByText('Buy for');
/**
 * The purchase is the PUT among the recorded requests, so an empty list proves that nothing was
 * ordered.
 */
const purchases = () => traffic.filter(({ method }) => method === 'PUT');
const closings = () => host.argsOf('Launcher.closeScreen').length;
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const funnel = () => trackedEvents(STORE_FUNNEL);

const reload = jest.fn();
/**
 * Written on each render of LevelsPage, so tests can read the current route from outside the tree.
 */
let location: ReturnType<typeof useLocation>;

/** Lays the checkout over itself, as the levels do. */
function LevelsPage() {
  // The page owns the open state, as the widget and the checkout only get its setter. Leaving the
  // sheet therefore unmounts ExpressPass while its request may still be waiting.
  const [showCheckout, setShowCheckout] = useState(false);
  location = useLocation();
  const expressPassConfig = {
    ctaText: 'Get it',
    price: { button: { meta: { storeItemId: 'pass-7' } } },
  };
  return (
    <>
      <ExpressPassWidget
        expressPassConfig={expressPassConfig}
        setShowCheckout={setShowCheckout}
        storeFunnelId="levels-1"
      />
      {showCheckout && (
        <ExpressPass
          handleEmptyArea={() => setShowCheckout(false)}
          setShowCheckout={setShowCheckout}
          storeItemId="pass-7"
          storeFunnelId="levels-1"
          reload={reload}
        />
      )}
    </>
  );
}

/**
 * Leaves the sheet open, ready for a press on buy. The component data goes into the store before
 * the first render: null stands for a page outside any live room, inLiveRoom for one within.
 */
async function openCheckoutOnPage(componentData: object | null = null) {
  startServers();
  startHost('android');
  signIn('asha');
  const store = createStore();
  store.set(baseComponentDataAtom, componentData);
  render(
    <Provider store={store}>
      <Router>
        <LevelsPage />
      </Router>
    </Provider>,
  );
  await press('Get it');
}

// The mock is shared by all tests in the file, so calls counted in one would spoil the next.
beforeEach(() => reload.mockClear());

test('from a comment, the steps and the purchase tell of that comment, and the room returns', async () => {
  await openScreen('Express pass');
  await press('Buy for');
  // The same two fields are expected in the tracked steps and in the body of the purchase, so both
  // can be traced to the comment.
  const comment = { storeFunnelId: 'nudge-1', nudgeType: 'Comment Nudge' };
  // The array fixes the number and order of the steps, while objectContaining lets each carry
  // further fields.
  expect(funnel()).toEqual(
    ['CheckoutScreenShown', 'PaymentInitiated'].map((action) =>
      expect.objectContaining({
        ...comment,
        action,
        currentScreen: 'LiveStream',
        storeItemId: 'express-pass',
        livestreamId: 'live-1',
        hostId: '1002',
        userRole: 'viewer',
      }),
    ),
  );
  expect(purchases().map(({ sent }) => sent)).toEqual([
    { meta: { storeItemId: 'express-pass', ...comment } },
  ]);
  // In the live room a purchase ends with the screen being closed, once.
  expect(closings()).toBe(1);
});

test('a pass without an address is not bought, and says so', async () => {
  await openScreen('Express pass', { servers: { storeDesk: { hasPassAddress: false } } });
  await press('Buy for');
  expect(purchases()).toEqual([]);
  expect(toasts()).toEqual(['Not able to process your request.']);
  // The refusal comes before any request, and the sheet stays open with its button.
  expect(buyButton()).toBeOnTheScreen();
});

test('over a page, a bought pass takes the sheet away and loads the page again', async () => {
  await openCheckoutOnPage();
  await press('Buy for');
  expect(buyButton()).toBeNull();
  expect(reload).toHaveBeenCalledTimes(1);
  // Outside a live room there is no room to return to, so the page is reloaded and the screen
  // stays.
  expect(closings()).toBe(0);
  const steps = [
    'NudgeShown',
    'CheckoutScreenTriggered',
    'CheckoutScreenShown',
    'PaymentInitiated',
  ];
  // Two more steps than from a comment come first here, because the widget is shown and pressed
  // before the checkout opens. Without component data the ids of the stream and its host are sent
  // as unknown instead of being left out.
  expect(funnel()).toEqual(
    steps.map((action) =>
      expect.objectContaining({
        action,
        currentScreen: 'LevelsLandingPage',
        storeItemId: 'pass-7',
        storeFunnelId: 'levels-1',
        livestreamId: 'unknown',
        hostId: 'unknown',
      }),
    ),
  );
});

// The same page as before, but with a live room behind it: the screen closes, and a reload of a
// page about to go is not asked for.
test('over a page in a live room, the room returns', async () => {
  await openCheckoutOnPage(inLiveRoom);
  await press('Buy for');
  expect(closings()).toBe(1);
  expect(reload).not.toHaveBeenCalled();
});

// The route depends on the room, while the referrer and the state passed along are the same for
// both.
test.each([
  ['in a live room', inLiveRoom, '/virtual-gifting/recharge'],
  ['elsewhere', null, '/wallet/cheers/recharge'],
])('too few coins lead to the recharge: %s', async (_, componentData, pathname) => {
  await openCheckoutOnPage(componentData);
  // Set after the sheet is open and before the press, as it decides the next purchase.
  coinTill.next = 'too few coins';
  await press('Buy for');
  expect(toasts()).toEqual(['Insufficient Balance']);
  // The query has more after the referrer, so only its beginning is pinned. The state is compared
  // in full.
  expect(location).toEqual({
    pathname,
    search: expect.stringContaining('?referrer=express_pass&'),
    state: { sourceScreen: 'EXPRESS_PASS', mode: 'EXPRESS_PASS' },
  });
  expect(closings()).toBe(0);
});

// Leaving the sheet does not undo the order, so the user still learns the result by toast. A
// bought pass also reloads the page, even in a live room, since the page is still there to show
// it; too few coins neither reload nor lead to the recharge.
test.each([
  ['bought', 'works', 'You bought the express pass', 1],
  ['too dear', 'too few coins', 'Insufficient Balance', 0],
] as const)(
  'once the sheet was left, nothing closes or opens: the pass is %s',
  async (_, next, toast, reloads) => {
    await openCheckoutOnPage(inLiveRoom);
    coinTill.next = next;
    // Keeps the resolver outside the promise, so the test chooses the moment at which the answer
    // arrives.
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // The real function is taken before the spy replaces it, so the held call can still go to the
    // simulated server.
    const send = LivestreamService.expressPassAction;
    jest.spyOn(LivestreamService, 'expressPassAction').mockImplementationOnce(async (...order) => {
      await isAnswered;
      return send(...order);
    });
    await press('Buy for');
    // Leaves the sheet while the purchase is held back, the order of events this test is about.
    fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
    // Read after leaving and before the answer, so that a later difference could only come from
    // the answer.
    const { pathname } = location;
    // Lets the purchase go on inside act, so updates it causes are applied before the checks. The
    // wait after it gives a late closing or change of route time to show up.
    await act(async () => answer());
    await settle(350);
    expect(toasts()).toEqual([toast]);
    expect(reload).toHaveBeenCalledTimes(reloads);
    expect(location.pathname).toBe(pathname);
    expect(closings()).toBe(0);
  },
);
