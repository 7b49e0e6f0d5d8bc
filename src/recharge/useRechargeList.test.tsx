/*
 * Drives `useRechargeList` through its loads with both service calls mocked. The payment methods
 * answer at once, while each call for the products waits until the test settles it, so answers can
 * come late, fail or arrive out of order. `open` renders the hook under a router whose path
 * carries a referrer, and `shown` reduces its result to loading, error and price.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { createLocation } from '../app/router/history';
import { Router } from '../app/router/Router';
import { VgService } from '../gifting/data/service';
import type { PaymentMethodsData, RechargeListData } from './types';
import { useRechargeList } from './useRechargeList';

/**
 * The empty implementation keeps expected failures out of the real reporting, while the calls stay
 * recorded for the test of overlapping loads.
 */
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const getMethods = jest.spyOn(VgService, 'getPaymentsMethodsData');
const getProducts = jest.spyOn(VgService, 'getRechargeListData');

const methods: PaymentMethodsData = {
  paymentMethods: [{ gatewayCode: 'RZPAY' }, { gatewayCode: 'GPLAY', name: 'Play' }],
};
// `clearAllMocks` forgets calls but keeps implementations, so the methods' answer is set anew: the
// test of the blocked user replaces it.
beforeEach(() => {
  jest.clearAllMocks();
  getMethods.mockResolvedValue({ data: methods });
});

const list = (purchaseAmount: number, offersMeta?: RechargeListData['offersMeta']) => ({
  data: {
    products: [{ productId: 'p1', creditAmount: 100, purchaseAmount, vendorProducts: {} }],
    offersMeta,
  },
});

/** A screen that sells coins, and a server that answers each of its loads when the test says so. */
function open() {
  // In the order of the calls: index 0 is the load on mount, and each reload adds the next one.
  const loads: { answer: (body: object) => Promise<void>; fail: (e: Error) => Promise<void> }[] =
    [];
  getProducts.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        loads.push({
          // The async `act` lets the promise's followers and the state updates they cause finish
          // before the test goes on.
          answer: (body) => act(async () => resolve(body as { data: RechargeListData })),
          fail: (error) => act(async () => reject(error)),
        });
      }),
  );
  const config = { isBottomSheet: true, commonBodyData: { entity: 'SPOT' } };
  const { result } = renderHook(() => useRechargeList(config), {
    wrapper: ({ children }) => (
      <Router first={createLocation('/virtual-gifting/recharge?referrer=tray')}>{children}</Router>
    ),
  });
  return {
    load: (index: number) => loads[index] as (typeof loads)[number],
    reload: (showLoading?: boolean) => act(() => result.current.reload(showLoading)),
    // Reads `result.current` at each call, since destructuring it once would hold on to the values
    // of an old render.
    shown() {
      const { loading, error, data } = result.current;
      return { loading, error, price: data?.data.products[0]?.purchaseAmount };
    },
    result,
  };
}

test('the packs come with the ways to pay and the clock of the server', async () => {
  const { load, result } = open();
  const query = { referrer: 'tray', supportVariableOff: true };
  expect(getMethods).toHaveBeenCalledWith({ entity: 'SPOT', ...query });
  expect(getProducts).toHaveBeenCalledWith({
    isBottomSheet: true,
    commonBodyData: { entity: 'SPOT' },
    ...query,
  });

  const answer = list(9900, { serverTime: Date.now() + 60_000, expiryTime: 1 });
  await load(0).answer(answer);
  const { data, serverTimeOffset } = result.current;
  // The gateway RZPAY comes out as RZPCT with a name filled in, while GPLAY keeps its own.
  // `isGIAPEnabled` is false because the methods don't give it.
  expect(data?.data).toEqual({
    ...answer.data,
    availablePaymentOptions: [
      { name: 'Razorpay', gatewayCode: 'RZPCT' },
      { name: 'Play', gatewayCode: 'GPLAY' },
    ],
    isGIAPEnabled: false,
  });
  // Rounded to seconds, as some milliseconds pass between the test's reading of the clock and the
  // hook's.
  expect(Math.round(serverTimeOffset / 1000)).toBe(60);
});

test('a user who may not buy coins is offered no way to pay', async () => {
  const blocked = { ...methods, isGIAPEnabled: true, isRechargeBlocked: true };
  getMethods.mockResolvedValue({ data: blocked });
  const { load, result } = open();
  await load(0).answer(list(9900));
  // The payment methods were in the answer, yet none is offered; the whole answer is kept as
  // `blockedRecharge`.
  expect(result.current.data?.data).toMatchObject({
    availablePaymentOptions: [],
    isGIAPEnabled: true,
    blockedRecharge: blocked,
  });
});

test('a reload shows that it loads, or keeps the old list until its answer', async () => {
  const { load, reload, shown } = open();
  await load(0).answer(list(9900));
  // Load 1 is still unanswered at the next check, so 9900 stays without a sign of loading.
  reload(false);
  expect(shown()).toEqual({ loading: false, error: null, price: 9900 });
  await load(1).answer(list(7900));
  expect(shown().price).toBe(7900);

  reload();
  expect(shown().loading).toBe(true);
  const away = new Error('away');
  await load(2).fail(away);
  // A failure keeps the old data beside the error, so whoever uses the hook has to look at `error`
  // before trusting the price. The next reload clears the error at once.
  expect(shown()).toEqual({ loading: false, error: away, price: 7900 });
  reload();
  expect(shown()).toEqual({ loading: true, error: null, price: 7900 });
});

test('of overlapping loads the newest one counts, and each failure is reported', async () => {
  const { load, reload, shown } = open();
  reload();
  reload(false);
  // Three loads are open, and the newest is answered first with 7900. The late 9900 of load 0 is
  // dropped, and the failure of load 1 is reported without showing as `error`.
  await load(2).answer(list(7900));
  await load(0).answer(list(9900));
  const away = new Error('away');
  await load(1).fail(away);
  expect(shown()).toEqual({ loading: false, error: null, price: 7900 });
  expect(report.mock.calls).toEqual([['Error getting recharge list data', away]]);
});

test('an answer without packs is a failure', async () => {
  const { load, shown } = open();
  // The body has no `data`, so reading the packs throws, and that error is shown like a failed
  // request instead of leaving the screen loading.
  await load(0).answer({});
  expect(shown()).toEqual({ loading: false, error: expect.any(TypeError), price: undefined });
});
