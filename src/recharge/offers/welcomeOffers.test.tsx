/*
 * Takes both welcome offers through the simulator, from the way they open to what the payment
 * receives. Two mocks stand at the ends: the payment screen reports its route and the picked pack
 * to mockPayment, and the wallet page offers both banners and claims the back button through
 * mockPageBack. Cases common to both offers come first, then eligibility, referrers, ways to
 * close, and the welcome pack over the wallet.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import { Text } from 'react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { inLiveRoom } from '../../../simulator/panel/hostScreens';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useBannerAction } from '../../wallet/banners/useBannerAction';
import { selectedRechargeAtom } from '../values';

// Only what the payment is handed matters here.
const mockPayment = jest.fn();
/**
 * Each render reports the route together with the atom, so there can be several calls for one
 * payment. The tests therefore look at the last one.
 */
function MockPaymentScreen() {
  useBackHandler();
  const location = useLocation();
  mockPayment({ ...location, pack: useAtomValue(selectedRechargeAtom) });
  return <Text>Payment</Text>;
}
// Jest lifts this call above the imports and lets its factory use outer names only if they begin
// with "mock", in either case. The arrow function puts off their use until the screen renders.
jest.mock('../../checkout/screen/PaymentScreen', () => ({
  PaymentScreen: () => <MockPaymentScreen />,
}));

// The page wants the back button for itself, whatever lies over it.
const mockPageBack = jest.fn(() => true);
function MockWalletPage() {
  // A recorded call means that the page received the back press instead of the sheet lying over
  // it.
  useBackHandler({ onBackPressed: mockPageBack });
  const { onBannerPressed } = useBannerAction();
  const welcomeBack = { redirectUrl: '/welcome-back' };
  return (
    <>
      <Text onPress={() => onBannerPressed('WELCOME_PACK')}>Welcome pack</Text>
      <Text onPress={() => onBannerPressed('NATIVE_REDIRECT', welcomeBack)}>Welcome back</Text>
    </>
  );
}
jest.mock('../surface/RechargeScreenBody', () => ({
  RechargeScreenBody: () => <MockWalletPage />,
}));

/**
 * The eventId that useOfferShownEvent sends.
 */
const RECHARGE_LIST_SHOWN = 780;
/**
 * A query returns null where a get would throw, so the same helper also proves that the button is
 * gone.
 */
const payButton = () => screen.queryByText('Recharge for');

/**
 * The void keeps act synchronous by giving it no return value to look at.
 */
const pressBack = () => act(() => void pressHardwareBack());
const tapOutside = () => fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));

// Clears the recorded calls but keeps implementations, so mockPageBack goes on returning true.
beforeEach(() => jest.clearAllMocks());

describe.each([
  ['Welcome pack', 'WELCOME_PACK', 'Welcome Pack', 29],
  ['Welcome back', 'WELCOME_BACK', 'Welcome Back', 79],
])('%s', (opening, sourceScreen, referrer, amount) => {
  test('a double tap opens one payment, in rupees, and back leads to the offer', async () => {
    await openScreen(opening);
    // Within one act React draws nothing between the two presses, so the second one meets the same
    // button and callback as the first.
    act(() => {
      fireEvent.press(screen.getByText('Recharge for'));
      fireEvent.press(screen.getByText('Recharge for'));
    });
    await settle();
    // The & after the referrer rules out a longer value that merely begins the same way.
    expect(mockPayment).toHaveBeenLastCalledWith({
      pathname: '/virtual-gifting/payment',
      search: expect.stringContaining(`referrer=${referrer}&`),
      state: { isGIAPEnabled: false, paymentOptions: ['RZPCT', 'GPLAY'], sourceScreen },
      pack: expect.objectContaining({ amount }),
    });
    // One press has to be enough: with a second payment on the stack, the first would now show
    // instead of the offer.
    pressBack();
    await settle();
    expect(payButton()).toBeOnTheScreen();
  });

  test('a guest logs in first', async () => {
    await openScreen(opening, { phone: { user: 'nobody' } });
    await press('Recharge for');
    // Both offers launch the login under the same nudge name, and then close.
    expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_WELCOME_PACK']]);
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
    expect(mockPayment).not.toHaveBeenCalled();
  });

  // A block comes in place of the list of payment options, and a value that is no array is what
  // leads nextOfferStep to 'explain block'.
  test('who may not buy coins learns why, and returns to the offer', async () => {
    await openScreen(opening, { servers: { coinShop: { isRechargeBlocked: true } } });
    await press('Recharge for');
    expect(screen.getByText('You have bought as many coins as you can this month')).toBeTruthy();
    await press('Close');
    expect(payButton()).toBeOnTheScreen();
    expect(mockPayment).not.toHaveBeenCalled();
  });

  test('an offer without a pack opens no payment', async () => {
    await openScreen(opening, { servers: { welcomeDesk: { hasPack: false } } });
    await press('Recharge for');
    expect(payButton()).toBeOnTheScreen();
    expect(mockPayment).not.toHaveBeenCalled();
  });

  test('a failed load can be tried again; without an offer there is nothing to try', async () => {
    const servers = { welcomeDesk: { hasOffers: false } };
    await openScreen(opening, { servers, condition: 'failing' });
    expect(screen.getByText('OOPS!')).toBeOnTheScreen();
    // The missing offer only comes to light now: the first load failed before the server could
    // answer, and the second succeeds with nothing in it.
    network.condition = 'good';
    await press('Refresh');
    expect(screen.getByText('No Data Found')).toBeOnTheScreen();
    expect(screen.queryByText('Refresh')).toBeNull();
  });
});

test('a user who is not new reads so, and can not pay for the welcome pack', async () => {
  await openScreen('Welcome pack, not eligible');
  expect(screen.getByText('This pack is for new members only')).toBeOnTheScreen();
  expect(screen.queryByText('Only once, only for you')).toBeNull();
  // The button is drawn for this user too, so the test has to press it and see that nothing is
  // paid.
  await press('Recharge for');
  expect(mockPayment).not.toHaveBeenCalled();
});

// The two names are mapped apart from each other, one in useWelcomeOffer and one in
// useOfferShownEvent. An unlisted referrer is withheld from the server but reaches analytics
// unchanged.
test.each([
  ['Quick Gifts Offer Banner', 'Quick Gifts Offer Banner', 'Welcome Pack Quick Gifts'],
  ['Welcome Pack Gifting Tray', 'gifting_bottom_sheet_banner', 'Welcome Pack Gifting Tray'],
  ['somewhere', undefined, 'somewhere'],
])(
  'opened from "%s" the servers hear of "%s", and analytics of "%s"',
  async (from, asked, told) => {
    await openScreen(`/virtual-gifting/welcome-pack?referrer=${from}`);
    const request = traffic.findLast(({ query }) => query.offer === 'WELCOME_PACK');
    expect(request?.query.referrer).toBe(asked);
    // Matching against an array also compares its length, so this proves that exactly one event
    // was sent.
    expect(trackedEvents(RECHARGE_LIST_SHOWN)).toMatchObject([
      { way: 'LiveStream', livestreamId: 'live-1', referrer_component: told },
    ]);
  },
);

// The last column counts the calls that close the whole module: one over a live stream, none
// elsewhere.
test.each([
  ['closes the module over a live stream', inLiveRoom, 1],
  ['goes back elsewhere', {}, 0],
])('a tap above the offer for returning users %s', async (_, componentData, closings) => {
  await openScreen('/wallet/cheers/recharge', { componentData });
  await press('Welcome back');
  expect(payButton()).toBeOnTheScreen();
  tapOutside();
  await settle();
  expect(payButton()).toBeNull();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(closings);
});

describe('over the wallet', () => {
  beforeEach(async () => {
    await openScreen('/wallet/cheers/recharge');
    await press('Welcome pack');
    // Makes sure that the sheet was open, without which its absence later would prove nothing.
    expect(payButton()).toBeOnTheScreen();
  });

  test.each([
    ['the back button', pressBack],
    ['a tap outside', tapOutside],
  ])('%s closes the welcome pack, and nothing else', async (_, leave) => {
    leave();
    await settle();
    expect(payButton()).toBeNull();
    // This text belongs to the page below, so finding it shows that only the sheet has gone.
    expect(screen.getByText('Welcome pack')).toBeOnTheScreen();
    expect(mockPageBack).not.toHaveBeenCalled();
  });

  test('the payment takes the place of the welcome pack', async () => {
    await press('Recharge for');
    // The mode is not part of the route state that useWelcomeOffer builds: here the payment is
    // opened through the wallet's own openPayment.
    expect(mockPayment).toHaveBeenLastCalledWith({
      pathname: '/wallet/cheers/recharge/payment',
      search: expect.stringContaining('referrer=Welcome Pack&'),
      state: {
        isGIAPEnabled: false,
        paymentOptions: ['RZPCT', 'GPLAY'],
        sourceScreen: 'WELCOME_PACK',
        mode: 'WALLET',
      },
      pack: expect.objectContaining({ amount: 29 }),
    });
    pressBack();
    await settle();
    expect(payButton()).toBeNull();
  });
});
