/*
 * Plays a buyer on the simulated premium screen and checks what is read, which requests went out
 * and how many mints were taken. `open` shows the screen and notes the purse, `buy` and
 * `payInMints` press through the sheet, and `changeNetwork` and `hold` decide how requests end,
 * and when. The purse, the traffic, the network and `premiumDesk` are shared and changeable, so a
 * test calls `open` first and sets up its special case afterwards, unless a slow answer or a
 * changed record has to be there from the start. Leaving and coming back is an unmount followed by
 * `showScreen`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { purses } from '../../../simulator/api/gifting';
import {
  type Exchange,
  type NetworkCondition,
  network,
  traffic,
  watchers,
} from '../../../simulator/api/network';
import { premiumDesk } from '../../../simulator/api/premium';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, showScreen, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press, pressBack } from '../../../simulator/host/press';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { PaymentScreen } from '../../checkout/screen/PaymentScreen';
import { beginPurchase, setMayBePaid } from '../pendingPayment';
import { ZubiPremiumService } from '../service';

/**
 * Both steps of a purchase post here: the bare path asks for the id, and the same path with
 * `/payment` takes the mints.
 */
const SERVICE = '/zubi-premium-service/v1/subscription';
/**
 * In mints, for the plan that is selected when the screen opens.
 */
const MONTH = 198;

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * The query gives null where nothing is found, so a missing button is an answer here and not an
 * error.
 */
const isSelling = () => Boolean(screen.queryByTestId('GetZubiBlueButton'));
const isAtPayment = () => screen.UNSAFE_queryAllByType(PaymentScreen).length > 0;
const sees = (text: string | RegExp) => expect(screen.getByText(text)).toBeOnTheScreen();
/**
 * Paths are compared whole. A mere prefix would count a payment in mints as a request for an id
 * too.
 */
const asked = (end: 'id' | 'mints') =>
  traffic.filter(
    ({ method, path }) => method === 'POST' && path === SERVICE + (end === 'id' ? '' : '/payment'),
  ).length;

/**
 * Throws where no button is shown, so a call also proves that something is for sale. What follows
 * depends on the purse: a sheet if the mints cover the price, otherwise the payment screen at
 * once.
 */
async function buy() {
  fireEvent.press(screen.getByTestId('GetZubiBlueButton'));
  await settle(350);
}
async function payInMints() {
  await buy();
  await press('MINTS');
  await press('CONTINUE');
}

/** How the network is once a request has ended, by the end of its path. */
const changeNetwork = (changes: Partial<Record<string, NetworkCondition>>) =>
  watchers.add(({ method, path }: Exchange) => {
    // The named request itself still meets the old network, and the next one meets the new. With
    // 'POST subscription' set to 'answer lost' the id arrives, and it is the payment after it
    // whose answer goes missing.
    const next = changes[`${method} ${path.split('/').at(-1)}`];
    if (next) network.condition = next;
  });

type Request =
  'fetchSubscriptionIdApi' | 'postDeductZodaApi' | 'fetchSubscriptionApi' | 'fetchZodaData';

/** One of the two takes its time: the way to the server, or the way back. */
function hold(request: Request, way: 'there' | 'back' = 'back') {
  // Taken before the spy replaces it, or the mock would call itself without end.
  const ask = ZubiPremiumService[request] as (argument: never) => Promise<unknown>;
  // A promise runs its function at once, so the real `release` is in place before `hold` returns.
  let release = () => {};
  const isFree = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Held on the way there, the server has done nothing until the release, and no mints are gone.
  // Held on the way back, it has acted already and just the answer is late. After the release,
  // later calls pass straight through.
  jest.spyOn(ZubiPremiumService, request).mockImplementation(async (...[argument]) => {
    if (way === 'there') await isFree;
    const answer = await ask(argument as never);
    await isFree;
    return answer as never;
  });
  // Waits until the screen has dealt with the answer too, so that a test can look at it right
  // away. A test that never calls this leaves the request open.
  return async () => {
    release();
    await settle();
  };
}

let mints: number;
/**
 * Counted from the end of `open`. A test that sets the purse itself can't rely on this, as its own
 * change would count as taken.
 */
const taken = () => mints - purses.asha.ZODA;

async function open(name = 'Premium', changes?: Parameters<typeof openScreen>[1]) {
  await openScreen(name, changes);
  mints = purses.asha.ZODA;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Some tests provoke errors on purpose, and these shouldn't reach the real reporter.
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  beginPurchase('', {});
});
afterEach(() => {
  // A watcher left behind would go on changing the network in the next test, and a spy left behind
  // would be what the next `hold` takes for the real request.
  watchers.clear();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('paying in mints', () => {
  // In order: what the server does with the mints, the network once the id is there, the mints
  // taken and the text shown. A price of 198 beside a lost or broken answer means that the mints
  // are gone although the app wasn't told so.
  test.each<[typeof premiumDesk.mintPayment, NetworkCondition, number, string]>([
    ['works', 'good', MONTH, 'Payment Successful'],
    ['refused', 'good', 0, 'Payment Failed'],
    ['broken', 'good', 0, 'Payment Failed'],
    // The record tells that the plan is paid.
    ['charged, then broken', 'good', MONTH, 'Show us that it is you'],
    ['empty answer', 'good', MONTH, 'Show us that it is you'],
    ['works', 'answer lost', MONTH, 'Show us that it is you'],
  ])(
    '%s, network %s: %d are taken, and the user reads "%s"',
    async (mintPayment, condition, price, text) => {
      await open();
      premiumDesk.mintPayment = mintPayment;
      changeNetwork({ 'POST subscription': condition });
      await payInMints();
      expect(taken()).toBe(price);
      sees(text);
      expect(isSelling()).toBe(false);
    },
  );

  // In the last row the payment is sent offline and the network recovers right after it, so the
  // record does load but knows of no payment. That mustn't be read as a failure.
  test.each<[string, Partial<Record<string, NetworkCondition>>]>([
    [
      'the record can’t be loaded',
      { 'POST subscription': 'answer lost', 'POST payment': 'offline' },
    ],
    ['a Wi-Fi answers with its login page', { 'POST subscription': 'login page' }],
    // The request may still be on its way.
    ['the record says nothing of it', { 'POST subscription': 'offline', 'POST payment': 'good' }],
  ])('nobody can buy again while %s, also on the next visit', async (_, changes) => {
    await open();
    changeNetwork(changes);
    await payInMints();
    sees('Payment Processing');
    expect(isSelling()).toBe(false);
    // The next visit has to meet the network just as the payment left it, without further changes.
    watchers.clear();

    screen.unmount();
    await showScreen('Premium', { servers: undefined, condition: network.condition });
    sees('Payment Processing');
    expect(isSelling()).toBe(false);
    // Counted over both visits: coming back sends no second payment.
    expect(asked('mints')).toBe(1);
  });

  test('after a failure the user can go on, and pay', async () => {
    await open();
    premiumDesk.mintPayment = 'refused';
    await payInMints();
    await press('Retry');
    expect(screen.queryByText('Payment Failed')).toBeNull();
    premiumDesk.mintPayment = 'works';
    await buy();
    // MINTS is still picked from the first try, so CONTINUE is enough. The refused try took
    // nothing, which leaves one price in the sum.
    await press('CONTINUE');
    expect(taken()).toBe(MONTH);
  });

  test('two quick taps open the sheet, and two more pay once', async () => {
    await open();
    const button = screen.getByTestId('GetZubiBlueButton');
    fireEvent.press(button);
    // The second finds another button in its place.
    fireEvent.press(screen.getByText('CONTINUE'));
    await settle(350);
    expect(asked('id')).toBe(0);
    await press('MINTS');
    // Both presses go to the same element with no wait between them, so the second comes while the
    // first is still asking for the id. `nextStep` ignores an 'ask' at that point.
    const next = screen.getByText('CONTINUE');
    fireEvent.press(next);
    fireEvent.press(next);
    await settle(350);
    expect([asked('id'), asked('mints'), taken()]).toEqual([1, 1, MONTH]);
  });

  test('nothing closes the sheet or sells a second plan before the answer', async () => {
    await open();
    // The mints are taken by now and the answer is on its way. The backdrop, the back button and
    // the buy button below the sheet are then tried in turn.
    const answer = hold('postDeductZodaApi');
    await payInMints();
    fireEvent.press(screen.getByTestId('modal-backdrop'));
    await pressBack(350);
    await buy();
    expect(closings()).toBe(0);
    await answer();
    sees('Payment Successful');
    expect(asked('id')).toBe(1);
  });

  test('plans don’t wait for a slow balance, which pays once it is known', async () => {
    // Held before the screen opens, so that the first press finds no known balance and skips the
    // sheet.
    const answer = hold('fetchZodaData');
    await open();
    await buy();
    expect(isAtPayment()).toBe(true);
    await pressBack(350);
    await answer();
    await payInMints();
    expect(taken()).toBe(MONTH);
  });

  test('whoever comes back midway waits for the answer before anything is sold', async () => {
    await open();
    const answer = hold('postDeductZodaApi', 'there');
    await payInMints();
    // The payment outlives its screen: it reaches the server after the next visit has begun, and
    // that visit has to show its result.
    screen.unmount();
    await showScreen('Premium', { servers: undefined });
    expect(isSelling()).toBe(false);
    await answer();
    sees('Show us that it is you');
    expect(taken()).toBe(MONTH);
  });

  test('whoever comes back just before the answer doesn’t miss it', async () => {
    await open();
    const answer = hold('postDeductZodaApi', 'there');
    await payInMints();
    screen.unmount();
    // Read before the mints were taken, and received afterwards.
    const record = hold('fetchSubscriptionApi');
    await showScreen('Premium', { servers: undefined });
    await answer();
    // This answer is out of date when it arrives. The paid plan can show up only if the record is
    // asked for once more after the payment.
    await record();
    sees('Show us that it is you');
  });

  test('whoever logs in midway sees their own plans, and nothing of the payment', async () => {
    await open();
    const answer = hold('postDeductZodaApi');
    await payInMints();
    act(() => host.logIn('ravi'));
    await settle();
    expect(isSelling()).toBe(true);
    // The answer to asha's payment comes in under ravi's login. Purchases are kept by user, so it
    // must change nothing on his screen.
    await answer();
    expect(isSelling()).toBe(true);
    expect(screen.queryByText(/^Payment /)).toBeNull();
    // `open` and `taken` read asha's purse, so the login goes back to her.
    act(() => host.logIn('asha'));
    await settle();
  });
});

describe('before anything is paid', () => {
  test.each<[string, () => unknown]>([
    ['a tap beside the sheet', () => fireEvent.press(screen.getByTestId('modal-backdrop'))],
    ['the back button', pressBack],
    ['the end of the screen', () => screen.unmount()],
  ])('%s ends the purchase, though its id comes in later', async (_, leave) => {
    await open();
    const answer = hold('fetchSubscriptionIdApi');
    await payInMints();
    // Some of these ways return a promise and some don't; `await` takes both.
    await leave();
    await answer();
    // The id was asked for before the user left. Its late arrival finds the purchase at rest,
    // where 'pay in mints' leads nowhere.
    expect([asked('id'), asked('mints')]).toEqual([1, 0]);
  });

  test('nobody goes on choosing once an earlier payment may have gone through', async () => {
    await open();
    beginPurchase('earlier', {});
    await buy();
    sees('Choose payment');
    act(() => setMayBePaid('earlier', true));
    expect(screen.queryByText('Choose payment')).toBeNull();
    sees('Payment Processing');
  });

  test('the buy button is busy until the id is there, which sells no plan that was turned away from', async () => {
    await open();
    purses.asha.ZODA = 0;
    // Shown anew so that the screen reads the emptied purse. Without mints there is no sheet, and
    // the wait shows on the button itself.
    await showScreen('Premium', { servers: undefined });
    const answer = hold('fetchSubscriptionIdApi');
    await buy();
    expect(screen.getByTestId('GetZubiBlueButton')).toBeBusy();
    await press('3 months');
    await answer();
    expect(screen.getByTestId('GetZubiBlueButton')).not.toBeBusy();
    expect(isAtPayment()).toBe(false);
  });

  test('mints picked for a cheap plan don’t pay a dearer one that they don’t cover', async () => {
    await open();
    // Enough for the month at 198, but not for the 3 months chosen later.
    purses.asha.ZODA = 300;
    await showScreen('Premium', { servers: undefined });
    await buy();
    await press('MINTS');
    await pressBack(350);
    await press('3 months');
    await buy();
    expect(isAtPayment()).toBe(true);
    expect(asked('mints')).toBe(0);
  });

  test('without a price nothing begins, and without an id the user is told', async () => {
    // Kept from before the spy, so that the mock can load the real record and exchange nothing but
    // its plans.
    const { fetchSubscriptionApi: load } = ZubiPremiumService;
    const [free, month] = [
      { planId: 1, planProductId: 'free', name: 'Free' },
      {
        planId: 30,
        planProductId: 'month',
        name: 'Month',
        priceBreakup: { TOTAL_PRICE: { value: 9000 } },
      },
    ];
    jest.spyOn(ZubiPremiumService, 'fetchSubscriptionApi').mockImplementation(async (params) => ({
      ...(await load(params)),
      availablePlans: [free, month],
    }));
    jest.spyOn(ZubiPremiumService, 'fetchSubscriptionIdApi').mockResolvedValue({});
    await open();
    await buy();
    expect(toasts()).toEqual([]);
    await press('Month');
    await buy();
    // Exactly one toast: the press on the plan without a price has asked for nothing and reported
    // nothing.
    expect(toasts()).toEqual(['Something went wrong. Please try again']);
    expect(isAtPayment()).toBe(false);
  });
});

describe('back from the payment screen', () => {
  async function openPayment(desk: Partial<typeof premiumDesk> = {}) {
    await open('Premium', { servers: { premiumDesk: desk } });
    await press('3 months');
    await buy();
    // MINTS isn't picked, so CONTINUE leads to paying in money.
    await press('CONTINUE');
    expect(isAtPayment()).toBe(true);
  }

  test('the same plan is still chosen, and is sold again only by a fresh record', async () => {
    await openPayment();
    // Held while the payment screen is open, so the record asked for on the way back is late.
    // Until it comes, a press on the button does nothing.
    const answer = hold('fetchSubscriptionApi');
    await pressBack(350);
    expect(isAtPayment()).toBe(false);
    expect(closings()).toBe(0);
    expect(screen.queryByText('Choose payment')).toBeNull();
    await buy();
    expect(screen.queryByText('Choose payment')).toBeNull();
    await answer();
    await buy();
    sees('Choose payment');
    sees('₹ 249');
  });

  test('mints that may be spent by then are not offered before they are counted', async () => {
    await openPayment();
    // Never released: the balance stays unknown, and the button leads past the sheet.
    hold('fetchZodaData');
    await pressBack(350);
    await buy();
    expect(isAtPayment()).toBe(true);
  });

  test('analytics hear how a plan stands, and nothing of none', async () => {
    const told = () => trackedEvents(1286094095).map(({ ItemsClicked }) => ItemsClicked);
    await openPayment();
    await pressBack(350);
    // Still the event of the sheet, so coming back without any plan has added none.
    expect(told().at(-1)).toBe('INR TXN ZODA POPUP');
    await buy();
    await press('CONTINUE');
    premiumDesk.status = 'PAYMENT_FAILED';
    await pressBack(350);
    expect(told().at(-1)).toBe('PAYMENT_FAILED_subscription-0');
  });

  test.each<[string, Partial<typeof premiumDesk>, Partial<typeof premiumDesk>]>([
    ['a first plan', {}, { status: 'PAYMENT_IN_PROGRESS' }],
    ['an extension', { status: 'ACTIVE', daysLeft: 3 }, { upcoming: 'PAYMENT_IN_PROGRESS' }],
  ])('%s that is being booked is not sold again', async (_, before, after) => {
    await openPayment(before);
    // Changed in place while the user is paying, since the simulated server reads this same object
    // when the record is loaded again.
    Object.assign(premiumDesk, after);
    await pressBack(350);
    sees('Payment Processing');
    expect(isSelling()).toBe(false);

    // The back button still leads out.
    await pressBack(350);
    // One closing after two presses: the first merely left the payment screen.
    expect(closings()).toBe(1);
  });
});
