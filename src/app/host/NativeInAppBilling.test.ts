/*
 * Checks store purchases against a simulated host: what an older host receives on each platform,
 * how a failure arrives, and where the error codes come from. Each test sets up its own host. The
 * module reads the host's codes once, while loading, so only the last test needs a fresh copy of
 * it.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { NativeInAppBilling } from './NativeInAppBilling';

const pack = { appleStoreProductId: 'coins.100' };

test('an older host buys without our transaction on Android, and with it on iOS', async () => {
  startHost('android', { older: true });
  const bought = await NativeInAppBilling.startPurchaseFlow('coins_100', 't1');
  expect(JSON.parse(bought as string)).toMatchObject({ productId: 'coins_100', status: 'SUCCESS' });
  expect(host.argsOf('InAppBilling.startPurchaseFlow')).toEqual([['coins_100']]);

  startHost('ios', { older: true });
  await NativeInAppBilling.startPurchaseFlowIOS(pack, 't1');
  expect(host.argsOf('InAppBilling.startPurchaseFlow')).toEqual([[pack, 't1']]);
});

test('a failed purchase reaches the payment flow as the host reports it', async () => {
  startHost('android', { purchase: 'user_cancelled' });
  await expect(NativeInAppBilling.startPurchaseFlow('coins_100', 't1')).rejects.toMatchObject({
    code: NativeInAppBilling.USER_CANCELLED,
    userInfo: { orderId: 't1' },
  });
});

test('the host may name its error codes, all or some', () => {
  // Has to be in place before the `require` below. It names one code of three, so the other two
  // keep the module's own values.
  host.modules.InAppBilling = { getConstants: () => ({ API_ERROR: 'E17' }) };
  jest.isolateModules(() => {
    expect(require('./NativeInAppBilling').NativeInAppBilling).toMatchObject({
      API_ERROR: 'E17',
      BILLING_ERROR: 'billing_error',
      USER_CANCELLED: 'user_cancelled',
    });
  });
});
