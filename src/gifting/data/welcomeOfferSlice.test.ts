/*
 * Drives the real store through the two fetchers for welcome offers, with just the recharge list
 * and payment method calls replaced by spies. The cases cover how the two answers merge into one
 * offer, when a stored offer gives way to null, how an error travels to the caller, and what stays
 * in the store when the user changes during a fetch. State carries over from one test to the next,
 * because the store is shared.
 */
import { signIn } from '../../../simulator/host/signIn';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { VgService } from './service';
import { useVgStore } from './store';

type Products = Awaited<ReturnType<typeof VgService.getRechargeListData>>['data'];
type Payment = Awaited<ReturnType<typeof VgService.getPaymentsMethodsData>>['data'];

const store = useVgStore.getState;
const getProducts = jest.spyOn(VgService, 'getRechargeListData');
const getPayment = jest.spyOn(VgService, 'getPaymentsMethodsData');
beforeEach(() => getPayment.mockClear());

/**
 * Queues one answer per service call, so a test has to call this before every fetch that should
 * succeed. The casts let a test name just the fields that matter to it.
 */
const answer = (products: object, payment: object) => {
  getProducts.mockResolvedValueOnce({ data: products as Products });
  getPayment.mockResolvedValueOnce({ data: payment as Payment });
};

const blocked = { isRechargeBlocked: true, rechargeBlockedMessage: 'Not now' };
const methods = { paymentMethods: [{ gatewayCode: 'RZPAY' }, { gatewayCode: 'GPLAY' }] };

// When recharging is open, the options are gateway codes, and RZPAY comes out as RZPCT. When it is
// blocked, the whole payment answer takes the list's place, message included.
test.each([
  ['open', { ...methods, isGIAPEnabled: true }, ['RZPCT', 'GPLAY']],
  ['open, without a way to pay', { isGIAPEnabled: true }, []],
  ['blocked', { ...blocked, isGIAPEnabled: true }, { ...blocked, isGIAPEnabled: true }],
])('a welcome pack while buying coins is %s', async (_, payment, availablePaymentOptions) => {
  const products = [{ creditAmount: 100 }, { creditAmount: 500 }];
  answer({ products, welcomePackResponse: { rewardValue: 80 } }, payment);
  const offer = await store().fetchWelcomePack('wallet_carousel');
  expect(getProducts).toHaveBeenCalledWith({ offer: 'WELCOME_PACK', referrer: 'wallet_carousel' });
  // 100 is the amount of the first product; the second one, 500, plays no part.
  expect(offer).toEqual({
    rewardValue: 80,
    isGIAPEnabled: true,
    creditAmount: 100,
    availablePaymentOptions,
  });
  expect(store().welcomePack).toEqual(offer);
});

test('a user who has no offer any more loses the last one', async () => {
  answer({ products: [], welcomeBackResponse: { rewardValue: 80 } }, methods);
  await store().fetchWelcomeBack();
  // Whether there is an offer depends on the response, not on the products: an empty product list
  // still gives an offer, with 0 coins.
  expect(store().welcomeBack).toMatchObject({ creditAmount: 0 });
  answer({ products: [] }, methods);
  expect(await store().fetchWelcomeBack()).toBeNull();
  expect(store().welcomeBack).toBeNull();
});

test('a failure reaches the sheet', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  const failure = new Error('away');
  // The first call rejects, so the payment methods are never asked for and need no queued answer.
  getProducts.mockRejectedValueOnce(failure);
  await expect(store().fetchWelcomeBack()).rejects.toBe(failure);
  expect(report).toHaveBeenCalledWith('Error fetching Welcome Back', failure);
});

test('an offer that arrives late is none for the next user', async () => {
  signIn('asha');
  answer({ products: [], welcomePackResponse: { rewardValue: 80 } }, methods);
  // Not awaited yet, so that the user changes while the answer is under way. The caller still
  // receives the offer, but the store has to stay empty for the new user.
  const late = store().fetchWelcomePack();
  signIn('ravi');
  expect(await late).toMatchObject({ rewardValue: 80 });
  expect(store().welcomePack).toBeNull();
});
