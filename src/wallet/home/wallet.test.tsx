/*
 * Opens the whole wallet against a simulated server and host, presses what a user would press, and
 * checks the texts, the places reached, the toasts and the tracked events. Other screens are
 * mocked by one that prints its location, and the payment by a text that asks for a reload.
 * Failures are queued for single requests, so the order in which a test queues them and opens or
 * presses things decides which request fails.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSetAtom } from 'jotai';
import { DeviceEventEmitter, Text } from 'react-native';
import { purses } from '../../../simulator/api/gifting';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press, pressBack } from '../../../simulator/host/press';
import { signIn } from '../../../simulator/host/signIn';
import * as capabilities from '../../app/host/capabilities';
import { PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT } from '../../app/host/hostEvents';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useVgStore } from '../../gifting/data/store';
import { useCashoutStore } from '../kyc/store';
import { CashoutService, WalletService } from '../service';
import type { WalletInfoSection } from '../types';
import { reloadWalletAtom } from '../values';

// Where a press leads matters here, and not what stands there.
function MockPlace() {
  // Lets the mocked screen answer a back press, with which tests return to the wallet.
  useBackHandler();
  return <Text testID="place">{JSON.stringify(useLocation())}</Text>;
}
/**
 * Jest lifts jest.mock above the imports, and its factories may use outer names only if these
 * begin with "mock", in whatever case. The names of these helpers must keep that prefix.
 */
const mockScreens = (real: object) => ({
  screens: new Proxy(real, {
    // A screen given by the test wins. Any other name yields a loader whose module has MockPlace
    // under that very name.
    get: (own, name) => own[name as never] ?? (async () => ({ [name]: MockPlace })),
  }),
});
jest.mock('../screens', () => mockScreens({ WalletScreen: async () => require('./WalletScreen') }));
jest.mock('../../identity/screens', () => mockScreens({}));

function MockPayment() {
  // A press raises the flag by which the wallet learns that it should load again.
  const setIsReloadWanted = useSetAtom(reloadWalletAtom);
  return <Text onPress={() => setIsReloadWanted(true)}>Payment</Text>;
}
jest.mock('../../checkout/screen/PaymentScreen', () => ({ PaymentScreen: () => <MockPayment /> }));

const OPENED = 787;
const OPTIONS_SEEN = 791;
const KYC_BEGUN = 799;

/**
 * Reads back the JSON that MockPlace prints. It throws where no such screen is open, so tests that
 * expect none query the id themselves.
 */
const place = () => JSON.parse(screen.getByTestId('place').props.children);
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Only the next request fails, and later ones reach the simulator again. A test that needs two
 * failures must call this twice.
 */
const failStatus = () =>
  jest.spyOn(CashoutService, 'getUserRedeemData').mockRejectedValueOnce(new Error('away'));
/**
 * Replaces one answer only: a second load in the same test gets the sections of the simulator.
 */
const showSections = (...walletInfoList: WalletInfoSection[]) =>
  jest.spyOn(WalletService, 'getWalletInfo').mockResolvedValueOnce({ data: { walletInfoList } });

const panForm = {
  pathname: '/cashout/kyc-verification/SELF',
  search: '?skipFace=0',
  state: { relation: 'SELF' },
};

// Each row holds the simulated wallet, the texts to press in turn, the location expected, and the
// referrer of the event. Null stands for no event, as a verified user begins no checks.
test.each([
  ['Wallet', ['Redeem', 'Verify'], panForm, 'redeem_cta'],
  ['Wallet', ['KYC Verification'], panForm, 'kyc_cta'],
  ['Wallet, verified', ['Redeem'], { pathname: '/cashout/redeem' }, null],
])('%s: double taps on %j open one screen', async (name, path, opened, referrer) => {
  await openScreen(name);
  for (const text of path) await press(text, 2);
  expect(place()).toMatchObject(opened);
  // One entry in spite of two taps shows that the second tap started nothing of its own.
  expect(trackedEvents(KYC_BEGUN).map((event) => event.referrer_component)).toEqual(
    referrer ? [referrer] : [],
  );
  await pressBack();
  await press('Redeem');
  // With a referrer both sides are false, so the sheet must be there again. For the verified user
  // both are true, and it must be absent.
  expect(screen.queryByText('KYC is required to redeem  Diviv') === null).toBe(!referrer);
});

test('coins that arrive without a payment sheet are counted', async () => {
  await openScreen('Wallet');
  // The purse holds 1,250 before: with 500 more the page must read 1,750, though nothing but the
  // host's event tells it to load again.
  purses.asha.DORUZ += 500;
  act(() => DeviceEventEmitter.emit(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT));
  expect(await screen.findByText('1,750')).toBeOnTheScreen();
});

test.each([
  ['manage-payment-icon', '/manage-payments'],
  ['wallet-transactions-icon', '/wallet/transaction-history'],
  ['wallet-faq-icon', '/wallet/faq'],
])('%s opens %s', async (icon, pathname) => {
  await openScreen('Wallet');
  // More than one element may carry the id, so the first is pressed.
  fireEvent.press(screen.getAllByTestId(icon)[0] as never);
  await settle();
  expect(place()).toMatchObject({
    pathname,
    search: expect.stringMatching(/^\?referrer=wallet_main&/),
  });
});

describe('after a failed status', () => {
  test('Redeem asks again, and goes on with what comes', async () => {
    // Meets the request that the wallet makes when it opens. The second failure, below, meets the
    // one that findStep makes on the press, and after it the simulator answers.
    failStatus();
    await openScreen('Wallet');
    expect(screen.queryByText('KYC Verification')).toBeNull();
    failStatus();
    await press('Redeem');
    expect(toasts()).toEqual(['Something went wrong. Please try again']);
    await settle(300);
    await press('Redeem');
    // Still the toast of the failed press: the one that succeeded added none.
    expect(toasts()).toHaveLength(1);
    expect(screen.getByText('KYC Verification')).toBeOnTheScreen();
    await press('Verify');
    expect(place()).toMatchObject(panForm);
  });

  test('what Redeem still waits for leaves a payment alone that was opened meanwhile', async () => {
    const action = { redirectUrl: '/wallet/payment' };
    showSections(
      { tabType: 'OUTFLOW_CURRENCY_TAB', currency: 'ZODA', isRedeemEnabled: true },
      {
        tabType: 'CAROUSEL',
        data: [{ url: '', text: 'Offer', actionType: 'NATIVE_REDIRECT', action }],
      },
    );
    // Both failures are needed: the first leaves the store without a way on, so that Redeem must
    // ask, and the second would end in a toast if the user were still on the wallet.
    failStatus();
    await openScreen('Wallet');
    failStatus();
    // Both presses fall into one act, so the payment opens while Redeem still waits for its
    // answer.
    act(() => {
      fireEvent.press(screen.getByText('Redeem'));
      fireEvent.press(screen.getByText('Offer'));
    });
    await settle();
    expect(screen.getByText('Payment')).toBeOnTheScreen();
    // findStep sees that the location has changed and gives null before it reaches its toast.
    expect(toasts()).toEqual([]);
  });

  // "Later" after "Verify" closes the sheet while its request runs, and the answer may then open
  // nothing.
  test.each([
    [['Verify'], true],
    [['Verify', 'Later'], false],
  ])('%j in the sheet leads on: %j', async (buttons, leadsOn) => {
    await openScreen('Wallet');
    await press('Redeem');
    failStatus();
    // Fails after the sheet has opened, so "Verify" has to ask anew and there is a wait in which
    // "Later" can be pressed.
    await act(useCashoutStore.getState().getRedeemStatus);
    act(() => {
      for (const button of buttons) fireEvent.press(screen.getByText(button));
    });
    await settle();
    expect(screen.queryByTestId('place') !== null).toBe(leadsOn);
  });
});

describe('the event of an opened wallet', () => {
  const statuses = () => trackedEvents(OPENED).map((event) => event.kyc_status);

  test('goes out once, however often the sections load', async () => {
    await openScreen('Wallet', { path: '/wallet?referrer=profile&currentScreen=menu' });
    // toMatchObject compares the length of an array too, so this also proves that there is just
    // one event.
    expect(trackedEvents(OPENED)).toMatchObject([
      {
        kyc_status: 'OCR',
        redeemable: 8400,
        referrer_component: 'profile',
        current_screen: 'menu',
        mints_balance: 8400,
      },
    ]);
    // Another status, and a return from another screen, would each bring a second event if the
    // subscription were still alive.
    await act(useCashoutStore.getState().getRedeemStatus);
    await press('KYC Verification');
    await pressBack();
    expect(screen.getByText('Redeem')).toBeOnTheScreen();
    expect(statuses()).toEqual(['OCR']);
  });

  test('waits for a first status, and later makes do with the last one', async () => {
    failStatus();
    await openScreen('Wallet', { phone: { user: 'ravi' } });
    // Coins can be redeemed here, so the event waits for a status, and the failed request brought
    // none.
    expect(statuses()).toEqual([]);
    // findStep asks again on this press, and the status that arrives releases the event.
    await press('Redeem');
    expect(statuses()).toEqual(['OCR']);
    screen.unmount();
    // The store outlives the unmounted page, so its step from the last visit serves the second
    // opening although the request fails.
    failStatus();
    await openScreen('Wallet', { phone: { user: 'ravi' } });
    expect(statuses()).toEqual(['OCR']);
  });

  // Neither wallet has earned coins, so there is no status to wait for. A missing section of
  // bought coins counts as 0, but one of earned coins as null.
  test.each<[string, WalletInfoSection[], object]>([
    [
      'only bought coins',
      [{ tabType: 'INFLOW_CURRENCY_TAB', currency: 'DORUZ', availableBalance: 12 }],
      { cheers_balance: 12, mints_balance: null },
    ],
    ['nothing', [], { cheers_balance: 0, mints_balance: null }],
  ])('with %s goes out at once', async (_, sections, balances) => {
    showSections(...sections);
    await openScreen('Wallet');
    expect(trackedEvents(OPENED)).toMatchObject([{ kyc_status: null, ...balances }]);
  });
});

test('what is switched off says why', async () => {
  await openScreen('Wallet, nothing to redeem yet');
  // The value in rupees is shown only where redeeming is on.
  expect(screen.queryByText('₹4,200')).toBeNull();
  await press('Redeem');
  expect(screen.getByText('Go live on three days to redeem what you have earned')).toBeVisible();
  expect(trackedEvents(OPTIONS_SEEN)).toMatchObject([{ kyc_status: 'OCR' }]);
  // Closes the first explanation before the other button is pressed.
  await press('Okay');
  await press('Add Ririro');
  expect(screen.getByText('Ririro can’t be bought in your region yet')).toBeVisible();
});

test('a host without a store or a camera sells and redeems nothing', async () => {
  // The tab reads the camera capability while it renders, so both are replaced before the wallet
  // opens.
  const replaced = [
    jest.replaceProperty(capabilities, 'storeBillingAvailable', false),
    jest.replaceProperty(capabilities, 'cameraModuleAvailable', false),
  ];
  await openScreen('Wallet, verified');
  expect(screen.queryByText('₹4,200')).toBeNull();
  // Redeeming counts as off without a camera, yet the row stays because the user is verified.
  expect(screen.getByText('KYC Verified')).toBeOnTheScreen();
  await press('Redeem');
  await press('Add Ririro');
  expect(screen.queryByTestId('place')).toBeNull();
  // getByText fails on two matches, so this "Okay" belongs to one explanation only: Redeem opens
  // none for a verified user.
  expect(screen.getByText('Okay')).toBeOnTheScreen();
  for (const capability of replaced) capability.restore();
});

test('a section without its balance reads 0, one without its text is left out, and the rest of the module keeps its own', async () => {
  // Comes first, so that the 70 goes into the purse of the user whose wallet is opened.
  signIn('asha');
  act(() => useVgStore.getState().setInflowBalance(70));
  showSections(
    { tabType: 'INFLOW_CURRENCY_TAB', currency: 'DORUZ', isInflowCurrencyEnabled: true },
    { tabType: 'OUTFLOW_CURRENCY_TAB', currency: 'ZODA', isRedeemEnabled: true },
    { tabType: 'DESCRIPTION' },
  );
  await openScreen('Wallet');
  // One for each of the two balances, both of which are missing from the sections.
  expect(screen.getAllByText('0')).toHaveLength(2);
  expect(screen.getByText('₹0')).toBeOnTheScreen();
  // keepBalances passes over an undefined balance. Had it written the 0 that the page shows, the
  // 70 would be lost.
  expect(useVgStore.getState().inflowBalance).toBe(70);
});

test('whoever logs in meanwhile sees their own wallet', async () => {
  await openScreen('Wallet, verified');
  expect(screen.getByText('KYC Verified')).toBeOnTheScreen();
  network.condition = 'slow';
  // An answer now takes longer than the first wait of 20 and comes within the second of 300. In
  // between, nothing of the former user may be left on the page.
  network.slowBy = 100;
  act(() => host.logIn('ravi'));
  await settle(20);
  expect(screen.queryByText('KYC Verified')).toBeNull();
  await settle(300);
  expect(screen.getByText('21,700')).toBeOnTheScreen();
});

test('a failed load can be tried again, and left', async () => {
  await openScreen('Wallet, iPhone', { condition: 'failing' });
  network.condition = 'good';
  await press('Refresh');
  expect(screen.getByText('Redeem')).toBeOnTheScreen();
  // Failing again, to show that leaving the page needs no answer from the server.
  network.condition = 'failing';
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

// Without a user a new load would bring nothing, so the page offers no button for it.
test('a visitor has no wallet, and can’t refresh it', async () => {
  await openScreen('Wallet', { phone: { user: 'nobody' } });
  expect(screen.getByText('You are not logged in')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});

test('coins that are bought over the wallet are seen in it at once', async () => {
  // Opens the payment over the wallet from the start, so the wallet below is covered.
  await openScreen('Wallet', { path: '/wallet/payment' });
  purses.asha.DORUZ += 500;
  // Only this press makes the wallet load again: 1,250 and the 500 from above give 1,750.
  await press('Payment');
  expect(screen.getByText('1,750')).toBeOnTheScreen();
  // The second load must not count as a second opening.
  expect(trackedEvents(OPENED)).toHaveLength(1);
  // The payment has left the press to whoever is below, and that isn't the wallet.
  await pressBack();
  expect(screen.getByText('Payment')).toBeOnTheScreen();
  // The covered wallet has registered no back handler, so the press doesn't close the screen from
  // below.
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
});
