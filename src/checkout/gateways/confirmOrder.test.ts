/*
 * Plays whole payments against a simulated server and host, and checks what the buyer sees, what
 * the server was asked and how many coins arrive. A test opens a sheet, puts an order on its page,
 * and only then changes the shared network or checkout settings or mocks the capture call, so that
 * the trouble meets the confirmation. The page then reports its result, and passing time or a
 * visit to another app sets off the repeated questions.
 */
import { network } from '../../../simulator/api/network';
import { checkout } from '../../../simulator/api/payments';
import {
  later,
  logIn,
  openNextPayment,
  openPayment,
  orderOnPage,
  visitAnotherApp,
} from '../../../simulator/host/openPayment';
import { BodyFailure, UnreadableAnswer } from '../../app/api/facade';
import { PaymentsService } from '../service';
import { mustStay } from '../state';

// The repeats wait on setTimeout for up to 45 seconds, which fake timers skip.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Gives captureOrderV2 back its real implementation, so no mocked answer leaks into the next
  // test.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * These are the gateway's names. The subscription test below shows the ones under which they reach
 * our server.
 */
const card = {
  razorpay_payment_id: 'payment-1',
  razorpay_order_id: 'gateway-order-1',
  razorpay_signature: 'signature-1',
};

/**
 * This and the helpers below return a function, because the table is built before any test runs.
 * The change happens when the test calls it.
 */
const answer = (confirmation: typeof checkout.confirmation) => () => {
  checkout.confirmation = confirmation;
};
const be = (condition: typeof network.condition) => () => {
  network.condition = condition;
};
/**
 * Only the first question fails. The spy then falls through to the real method, so the repeat
 * reaches the simulated server.
 */
const failWith = (error: unknown) => () => {
  jest.spyOn(PaymentsService, 'captureOrderV2').mockRejectedValueOnce(error);
};
const withCode = (code: number) =>
  failWith(
    new BodyFailure('No', { data: { code } } as ConstructorParameters<typeof BodyFailure>[1]),
  );

// Everybody here has paid, so whoever reads of a failure is the server's own doing.
test.each<[string, () => void, string, string]>([
  ['confirmed', be('good'), 'ACKNOWLEDGE_SUCCESS', 'ACKNOWLEDGE_SUCCESS'],
  ['refused', answer('refused'), 'PAYMENT_FAILURE', 'PAYMENT_FAILURE'],
  ['refused in the body', withCode(402), 'PAYMENT_FAILURE', 'PAYMENT_FAILURE'],
  ['pending', answer('pending first'), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['credited, then lost', answer('lost first'), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['never answered', be('offline'), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['answered in vain', be('answer lost'), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['broken with a 500', be('failing'), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['broken in the body', withCode(500), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  [
    'not listened to, as the login has run out',
    withCode(401),
    'ACKNOWLEDGE_PROCESSING',
    'ACKNOWLEDGE_SUCCESS',
  ],
  ['one of too many', withCode(429), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
  ['unreadable', failWith(new UnreadableAnswer()), 'ACKNOWLEDGE_PROCESSING', 'ACKNOWLEDGE_SUCCESS'],
])('a confirmation that is %s', async (_, happen, first, last) => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  happen();
  await sheet.say('SUCCESS', card);
  // Success and failure are final at once; only a payment in processing is still being asked
  // about.
  const isUnsettled = first === 'ACKNOWLEDGE_PROCESSING';
  expect(sheet.payment()).toMatchObject({ rechargeStatus: first, isUnsettled });

  // Nobody is stuck, and nobody can pay again.
  expect(mustStay(sheet.payment())).toBe(false);
  // Retry, reset and a start in another store must all bounce off, as the money may be gone
  // already. The selected payment staying RZPCT shows that GPLAY never began.
  if (isUnsettled) {
    sheet.payment().handleRetry();
    sheet.payment().handleReset();
    await sheet.start('GPLAY');
    expect(sheet.payment()).toMatchObject({ rechargeStatus: first, selectedPayment: 'RZPCT' });
  }
  network.condition = 'good';
  // The pauses of 2 and 5 seconds put repeats at 2 and 7 seconds, both within these ten. The next
  // would come at 22.
  await later(10_000);
  expect(sheet.payment()).toMatchObject({ rechargeStatus: last, isUnsettled: false });
  expect(sheet.coins()).toBe(last === 'ACKNOWLEDGE_SUCCESS' ? 500 : 0);
});

test('a refused repeat is no failure: the first question may have done its work', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  network.condition = 'answer lost';
  await sheet.say('SUCCESS', card);
  network.condition = 'good';
  checkout.confirmation = 'refused';
  await later(3000);
  // The server did its work with a 200 that got lost, then refused the repeat at 2 seconds with a
  // 400. Judged as a first answer, that 400 would tell a buyer who has paid that the payment
  // failed.
  expect(sheet.asked().map(({ status }) => status)).toEqual([200, 400]);
  expect(sheet.payment()).toMatchObject({ isUnsettled: true });
});

test.each([
  ['confirms it', 'good', 'ACKNOWLEDGE_GATEWAY_FAILURE'],
  ['says nothing', 'offline', 'PAYMENT_FAILURE'],
] as const)('a payment that was declined has failed, also when our server %s', async (...row) => {
  const [, condition, rechargeStatus] = row;
  const sheet = openPayment();
  await orderOnPage(sheet, false);
  network.condition = condition;
  // The page has told of the failure, so silence settles it at once instead of starting repeats. A
  // FAILURE from the server only changes which status is shown.
  await sheet.say('FAILURE', { error_description: 'Declined' });
  expect(sheet.payment().rechargeStatus).toBe(rechargeStatus);
  expect([sheet.coins(), sheet.acknowledged.mock.calls.length]).toEqual([0, 0]);
  sheet.close();
  expect(openNextPayment().payment().rechargeStatus).toBe('UNINITIATED');
});

test('an order is asked about after the sheet has closed, until the coins are there', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  network.condition = 'offline';
  await sheet.say('SUCCESS', card);
  sheet.close();
  sheet.refreshPick();
  // Questions go out at 0, 2, 7, 22 and 67 seconds, so four minutes use up all the pauses. The
  // next four must add none.
  await later(4 * 60_000);
  const { length } = sheet.asked();
  await later(4 * 60_000);
  expect(sheet.asked()).toHaveLength(length);

  network.condition = 'good';
  // Coming back to the app is the one occasion left to ask. It settles the order, so the second
  // visit below asks nothing more.
  await visitAnotherApp();
  expect(sheet.coins()).toBe(500);
  expect(sheet.acknowledged).toHaveBeenCalledTimes(1);
  expect(sheet.picked()).toBeNull();
  await visitAnotherApp();
  expect(sheet.asked()).toHaveLength(length + 1);
});

test('a card that is paid with again after ten minutes pays once', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  network.condition = 'offline';
  await sheet.say('SUCCESS', card);
  sheet.close();
  await later(10 * 60_000);

  network.condition = 'good';
  const next = openNextPayment();
  await orderOnPage(next);
  await next.say('SUCCESS', { ...card, razorpay_payment_id: 'payment-2' });
  expect(next.payment().rechargeStatus).toBe('ACKNOWLEDGE_SUCCESS');
  // The visit gives a question left over from the first attempt its chance to run. Still having
  // 500 coins shows that only one of the two payments was collected.
  await visitAnotherApp();
  expect(next.coins()).toBe(500);
});

test('an order is asked about once at a time', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  // Keeps the resolve function of the pending answer, so the test decides when the server replies.
  let answerOf = (_: object) => {};
  const capture = jest.spyOn(PaymentsService, 'captureOrderV2').mockImplementation(
    () =>
      new Promise((resolve) => {
        answerOf = resolve as typeof answerOf;
      }),
  );
  await sheet.say('SUCCESS', card);
  await sheet.say('SUCCESS', card);
  // A minute away is longer than the longest pause, yet neither the time nor the return may start
  // a second question while the first is open.
  await visitAnotherApp(60_000);
  expect(capture).toHaveBeenCalledTimes(1);
  answerOf({ data: { status: 'SUCCESS', message: 'Thanks' } });
  await later();
  expect(sheet.payment().captureDetails).toEqual({ status: 'SUCCESS', message: 'Thanks' });
});

test('nobody asks for an order, or hears of it, in another user’s name', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  const capture = jest.spyOn(PaymentsService, 'captureOrderV2').mockImplementation(async () => {
    // The login changes while the answer is on its way, so even a SUCCESS must be dropped. Later
    // occasions find another user and don't ask at all.
    logIn('ravi');
    return { data: { status: 'SUCCESS' } };
  });
  await sheet.say('SUCCESS', card);
  expect(sheet.payment()).toMatchObject({ isUnsettled: true });
  await later(60_000);
  await visitAnotherApp();
  expect(capture).toHaveBeenCalledTimes(1);
});

test('an order in doubt is left alone when another user logs in', async () => {
  const sheet = openPayment();
  await orderOnPage(sheet);
  network.condition = 'answer lost';
  await sheet.say('SUCCESS', card);
  logIn('ravi');
  // Long enough for the repeats at 2, 7 and 22 seconds, had the buyer still been logged in.
  await later(60_000);
  await visitAnotherApp();
  expect(sheet.asked()).toHaveLength(1);
});

test('a subscription is confirmed at its own address', async () => {
  const sheet = openPayment({
    isSubscription: true,
    paymentData: { commonBodyData: { entity: 'ZUBI_PREMIUM' } },
  });
  const order = await orderOnPage(sheet);
  await sheet.say('SUCCESS', card);
  // Matching against an array of one also proves that there was a single request.
  expect(sheet.asked()).toMatchObject([
    {
      path: `/payments-api-gateway/v1/subscriptions/${order}/authenticate`,
      sent: {
        gateway: 'PAYTM_SUBSCRIPTION',
        saveCard: true,
        entity: 'ZUBI_PREMIUM',
        paymentId: 'payment-1',
        gatewayOrderId: 'gateway-order-1',
        signature: 'signature-1',
      },
    },
  ]);
  // The status comes from the order in the answer, while the message is a fixed text of the
  // subscription branch.
  expect(sheet.payment().captureDetails).toEqual({ status: 'SUCCESS', message: 'Success' });
});

test('the report of a failure quotes nothing that was signed', async () => {
  const sheet = openPayment();
  const order = await orderOnPage(sheet);
  checkout.confirmation = 'refused';
  await sheet.say('SUCCESS', card);
  // Comparing all the calls exactly proves that there is one report, holding just the order and
  // the HTTP status. The card's payment id and signature would break the match.
  expect(sheet.report.mock.calls).toEqual([
    [
      `Failed to capture razorpay payment for following params {"transactionId":"${order}"}`,
      'status=400',
    ],
  ]);
});
