/*
 * Drives the whole payment sheet against simulated servers and a simulated host, from opening it
 * to its result. Tests open a named screen, press what a user would press, and then look at the
 * texts on the screen and at the calls the host has received. Where the moment of the store's
 * answer matters, holdStore keeps the purchase open until the test ends it. The later groups cover
 * paying on the website and a sheet that lies over another page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { Dimensions, Linking } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, type ScreenChanges, settle } from '../../../simulator/host/openScreen';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { useExperimentStore } from '../../app/experiments/experimentStore';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { createLocation } from '../../app/router/history';
import { Router } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { selectedRechargeAtom } from '../../recharge/values';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';
import { PaymentScreen } from './PaymentScreen';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const tapBeside = () => fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
const turnTo = (width: number, height: number) =>
  act(() => {
    const size = { width, height, scale: 2, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  });
/**
 * The sheet goes away by asking the host to close the screen, so these calls tell whether it
 * closed, and how often.
 */
const closings = () => host.argsOf('Launcher.closeScreen').length;

/** From now on the app store lets its users wait until the test answers. */
function holdStore() {
  // Does nothing until a purchase has started, and then answers the latest one. So end has to come
  // after the tap on "Pay Now".
  let answer = (_: string) => {};
  const startPurchaseFlowV2 = jest.fn(
    () =>
      new Promise<string>((resolve) => {
        answer = resolve;
      }),
  );
  Object.assign(host.modules.InAppBilling as object, { startPurchaseFlowV2 });
  // This is the mock's own list of calls, so it grows with later taps and can be read again after
  // each step.
  return {
    purchases: startPurchaseFlowV2.mock.calls,
    end: async (status: string) => {
      answer(JSON.stringify({ status }));
      await settle();
    },
  };
}

// The size of the window outlives a test, so each one starts upright.
beforeEach(() => turnTo(390, 844));

test('turning the phone closes the choice, but no payment that has begun, nor its end', async () => {
  await openScreen('Payment, ways to pay');
  const store = holdStore();
  press('Preferable for gift cards');
  press('Pay Now');
  await settle();
  // The purchase is still open here. Neither the turn nor the tap beside the sheet may end it, as
  // the store could still take the money.
  turnTo(844, 390);
  tapBeside();
  expect(screen.getByText('Processing')).toBeOnTheScreen();
  await store.end('SUCCESS');
  // Turned back and again, so that the result meets a real change of size and not just the one
  // from before.
  turnTo(390, 844);
  turnTo(844, 390);
  expect(screen.getByText('Payment Successful')).toBeOnTheScreen();
  expect(closings()).toBe(0);
  turnTo(390, 844);

  await openScreen('Payment, checkout page');
  turnTo(844, 390);
  expect(closings()).toBe(0);
  turnTo(390, 844);

  // The counterpart to the two cases above: nothing has begun, so the same turn closes the sheet
  // once.
  await openScreen('Payment, ways to pay');
  turnTo(844, 390);
  expect(closings()).toBe(1);
});

test('a tap just before the end of a payment doesn’t take away its result', async () => {
  await openScreen('Payment, ways to pay');
  const store = holdStore();
  press('Preferable for gift cards');
  press('Pay Now');
  // Long enough for the shield to be gone while the payment runs. The one that is found after the
  // answer therefore belongs to the result.
  await settle(350);
  expect(screen.queryByTestId('tap-shield')).toBeNull();
  await store.end('SUCCESS');
  expect(screen.getByTestId('tap-shield')).toBeOnTheScreen();
});

test("the header shows the chosen way's own offer, and two taps pay once", async () => {
  await openScreen('Payment, ways to pay');
  const store = holdStore();
  expect(screen.getByText('50')).toBeOnTheScreen();
  press('Preferable for gift cards');
  expect(screen.queryByText('50')).toBeNull();
  expect(screen.getByText('₹449')).toBeOnTheScreen();

  // Found once and pressed twice, so the second tap reaches the same button even if the first has
  // already changed the sheet.
  const payNow = screen.getByText('Pay Now');
  fireEvent.press(payNow);
  fireEvent.press(payNow);
  await settle();
  expect(store.purchases).toHaveLength(1);
  await store.end('SUCCESS');
});

test('of two taps on those who may take the money the first counts', async () => {
  await openScreen('Payment, store choice');
  const store = holdStore();
  // Looked up before the first tap, as the choice may be gone by the time of the second.
  const ours = screen.getByText('Zubi');
  press('Google Play');
  fireEvent.press(ours);
  await settle();
  expect(store.purchases).toHaveLength(1);
  expect(screen.getByText('Processing')).toBeOnTheScreen();
  await store.end('SUCCESS');
});

const wheel = { sourceScreen: 'SPIN_WHEEL', fetchPaymentMethods: true };

test('the only way to pay starts by itself, once', async () => {
  await openScreen('Payment, app store');
  // Gives a second start the time to show up. Without the wait the count of one would prove less.
  await settle();
  expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toHaveLength(1);
});

test('whoever logs in meanwhile pays for nothing without having asked', async () => {
  await openScreen('Payment, app store');
  const store = holdStore();
  // The user changes before the sheet has settled, so the payment that would start by itself is
  // dropped. "Pay Now" still works, as that is asking for it.
  act(() => host.logIn('ravi'));
  await settle();
  expect(store.purchases).toHaveLength(0);
  press('Pay Now');
  await settle();
  expect(store.purchases).toHaveLength(1);
  await store.end('SUCCESS');
});

test.each<[string, ScreenChanges]>([
  ['none is offered', {}],
  ['none of those that are offered can be started', { routeState: { paymentOptions: ['SETU'] } }],
])('without a way to pay there is one out: %s', async (_, changes) => {
  await openScreen('Payment, no way to pay', changes);
  press('Close');
  expect(closings()).toBe(1);
});

test('who may not buy coins pays for none from the wheel', async () => {
  // The same block serves both halves. It stops the coins from the wheel but not the promoted
  // video, which isn't a pack of coins.
  const servers = { coinShop: { isRechargeBlocked: true } };
  await openScreen('Payment, ways to pay', { routeState: wheel, servers });
  expect(screen.getByText('You have bought as many coins as you can this month')).toBeOnTheScreen();

  await openScreen('Payment, promoted video', { servers });
  expect(screen.getByText('Pay Now')).toBeOnTheScreen();
});

test('ways to pay that did not load can be asked for again', async () => {
  await openScreen('Payment, promoted video', { condition: 'failing' });
  // The network recovers before the tap, so only the new request can succeed.
  network.condition = 'good';
  press('Refresh');
  await settle();
  expect(screen.getByText('Pay Now')).toBeOnTheScreen();
});

describe('who pays on the website', () => {
  // Answered by the mock, so no browser opens and the links can be read from its calls.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const document = jest.spyOn(JsonFetchService, 'fetchKey');
  // Whoever paid before in this run has it already.
  beforeAll(() => void jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(undefined));
  const address = { websiteRedirectionUrl: 'https://zubi.example/coins?from=app' };
  const {
    ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION: { name: onAndroid, ids },
    ZUBI_LIVE_IOS_UNVERIFIED_REDIRECTION: { name: onIphone },
  } = LIVE_EXPERIMENTS;
  // Both platforms get the variant, so these tests don't depend on which one they run as.
  const servers = { variants: { [onAndroid]: 'variant-2', [onIphone]: 'variant-2' } };
  const variant = { expId: ids.production, variant: 'variant-2', version: 1 };
  // Writes to the store directly, which lets a test choose whether the user joins before or after
  // the sheet opens.
  const joinExperiments = () =>
    useExperimentStore.setState({
      experimentData: { [onAndroid]: variant, [onIphone]: variant },
    });

  beforeEach(() => {
    openURL.mockClear();
    signIn('asha');
    joinExperiments();
  });
  // The store is shared by the whole run, and the test after this group expects to pay in the
  // sheet.
  afterAll(() => useExperimentStore.setState({ experimentData: {} }));

  test.each(['Payment, ways to pay', 'Payment, app store'])(
    'leaves the sheet: %s',
    async (name) => {
      document.mockResolvedValue(address);
      await openScreen(name, { servers });
      await settle();
      // The address already has a query, so the visit is added with "&" and not "?", and its
      // blanks become %20. Comparing the whole list of calls also shows that the link was opened
      // once.
      const link = 'https://zubi.example/coins?from=app&uuid=visit%20of%20asha';
      expect(openURL.mock.calls).toEqual([[link]]);
      expect(closings()).toBe(1);
      expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toEqual([]);
    },
  );

  test.each([
    ['has no address', () => document.mockResolvedValue({})],
    ['does not come', () => document.mockRejectedValue(new Error('404'))],
  ])('pays in the sheet when the document %s', async (_, answer) => {
    answer();
    await openScreen('Payment, ways to pay', { servers });
    expect(screen.getByText('Pay Now')).toBeOnTheScreen();
    await openScreen('Payment, app store', { servers });
    await settle();
    expect(host.argsOf('InAppBilling.startPurchaseFlowV2')).toHaveLength(1);
    expect(openURL).not.toHaveBeenCalled();
  });

  test('waits for the document, and may leave meanwhile', async () => {
    // A promise that never settles stands for a document that is still on its way. Until it is
    // there the sheet offers no payment, but it can be closed.
    document.mockReturnValue(new Promise(() => {}));
    await openScreen('Payment, ways to pay', { servers });
    expect(screen.queryByText('Pay Now')).toBeNull();
    tapBeside();
    expect(closings()).toBe(1);
  });

  test('is known before the sheet opens, or pays in it', async () => {
    document.mockResolvedValue(address);
    // Opens without the experiment and joins it afterwards. By then the choice is made, and the
    // user isn't sent away from a payment page.
    useExperimentStore.setState({ experimentData: {} });
    await openScreen('Payment, checkout page');
    act(joinExperiments);
    await settle();
    expect(openURL).not.toHaveBeenCalled();
    expect(closings()).toBe(0);
  });
});

/**
 * Stands for the page below. It would take the back button if the sheet let a press through, and
 * the mock would record it.
 */
const leavePage = jest.fn(() => true);
function Page() {
  useBackHandler({ onBackPressed: leavePage });
  return <PaymentScreen />;
}

test('over another page, the sheet alone has the back button, and keeps its pack', async () => {
  // Put together by hand, because the test needs a page around the sheet and has to change the
  // picked pack while it is open.
  startServers();
  startHost('android');
  const values = createStore();
  const pack = { optionId: 'a', virtualAmount: 500, amount: 499, googlePlayProductId: 'a.gplay' };
  values.set(selectedRechargeAtom, pack);
  const state = { paymentOptions: ['RZPCT', 'GPLAY'], mode: 'WALLET' };
  render(
    <Provider store={values}>
      <Router first={createLocation('/wallet/payment', state)}>
        <Page />
      </Router>
    </Provider>,
  );
  await settle();
  // Another pack is picked for ₹999 under the open sheet. The sheet still shows ₹499, since
  // useSelectedRecharge keeps the pack from its first render.
  act(() => values.set(selectedRechargeAtom, { ...pack, optionId: 'b', amount: 999 }));
  expect(screen.getByText('₹499')).toBeOnTheScreen();

  const store = holdStore();
  press('Preferable for gift cards');
  press('Pay Now');
  await settle();
  // While the store is busy the press is swallowed: the sheet stays, and the page below hears
  // nothing. After the result the same press closes the sheet.
  act(() => void pressHardwareBack());
  expect(screen.getByText('Processing')).toBeOnTheScreen();
  await store.end('SUCCESS');
  act(() => void pressHardwareBack());
  expect(closings()).toBe(1);
  expect(leavePage).not.toHaveBeenCalled();
});
