/*
 * Checks what is on sale when the app or its screen starts anew while a payment is in doubt. Each
 * test leaves a purchase behind, opens the screen again and looks for the button that sells Zubi
 * Blue. The doubt holds for its buyer alone, ends when the order turns out to be unpaid, and a
 * payment that is confirmed late still takes the button away.
 */
import { act, cleanup, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { bank } from '../../simulator/api/bank';
import { checkout, orders } from '../../simulator/api/payments';
import { openScreen, settle, showScreen } from '../../simulator/host/openScreen';
import { restart } from '../../simulator/host/restart';
import { users } from '../../simulator/host/users';
import type { Purchase } from '../checkout/gateways/Purchase';
import { keepOpenOrder } from '../checkout/openOrders';
import { PlanType } from './constants';
import { beginPurchase, setMayBePaid } from './pendingPayment';
import { orderData } from './purchase/order';
import { ZubiPremiumService } from './service';

/** Asha has gone to a UPI app to pay for a plan. */
function leaveOrder(order: string, subscriptionId: string) {
  const { userId } = users.asha;
  const bought: Partial<Purchase> = {
    userId,
    pack: null,
    commonBodyData: orderData(subscriptionId),
  };
  const confirmation = { result: {}, method: 'RZPCT', failureText: '', collects: false };
  // Has to come first, as setMayBePaid changes only a purchase that has begun under the same
  // subscriptionId.
  beginPurchase(subscriptionId, {});
  setMayBePaid(subscriptionId, true);
  keepOpenOrder(bought as Purchase, order, confirmation);
}

test('whoever may have paid is sold nothing in the next run, and the next user is', async () => {
  await openScreen('Premium');
  act(() => {
    beginPurchase('new', {});
    setMayBePaid('new', true);
  });
  // Ravi has bought nothing, so the doubt about Asha's payment must not take the button from him.
  await restart('Premium', { phone: { user: 'ravi' } });
  expect(screen.getByTestId('GetZubiBlueButton')).toBeOnTheScreen();
  await restart('Premium');
  expect(screen.getByText('Payment Processing')).toBeOnTheScreen();
  expect(screen.queryByTestId('GetZubiBlueButton')).toBeNull();
});

test('who has come back from a UPI app without paying can buy in the next run', async () => {
  await openScreen('Premium');
  orders.unpaid = { owner: 'asha', coins: 0, isCredited: false, asked: 0 };
  act(() => leaveOrder('unpaid', 'new'));
  await restart('Premium');
  expect(await screen.findByTestId('GetZubiBlueButton')).toBeOnTheScreen();
});

test('a plan whose payment is told late is not sold again', async () => {
  const now = Date.now();
  // Watched from before the screen opens, so that the listeners it registers can be called by hand
  // below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openScreen('Premium');
  const { subscription_id: id = '' } = await ZubiPremiumService.fetchSubscriptionIdApi({
    planId: '30',
    currentSubscriptionId: '',
    purchaseType: 'NEW',
    isRecurring: false,
    planType: PlanType.BLUE,
  });
  orders.late = { owner: 'asha', coins: 0, subscriptionId: id, isCredited: false, asked: 0 };
  bank.paid.push('late');
  cleanup();
  leaveOrder('late', id);

  // Eleven minutes later the doubt has outlived its ten, so the button is back although the
  // confirmation is still pending.
  jest.spyOn(Date, 'now').mockImplementation(() => now + 11 * 60_000);
  await showScreen('Premium', { servers: { checkout: { confirmation: 'pending' } } });
  expect(screen.getByTestId('GetZubiBlueButton')).toBeOnTheScreen();
  checkout.confirmation = 'true';
  // Plays a return to the app: each listener hears background first and then active, by which time
  // the server confirms the payment.
  act(() => {
    for (const state of ['background', 'active'] as const) {
      for (const [, hear] of listen.mock.calls) hear(state);
    }
  });
  await settle();
  expect(screen.queryByTestId('GetZubiBlueButton')).toBeNull();
  jest.restoreAllMocks();
});
