import { act, screen } from '@testing-library/react-native';
import { orders } from '../../simulator/api/payments';
import { openScreen } from '../../simulator/host/openScreen';
import { restart } from '../../simulator/host/restart';
import { users } from '../../simulator/host/users';
import type { Purchase } from '../checkout/gateways/Purchase';
import { keepOpenOrder } from '../checkout/openOrders';
import { beginPurchase, setMayBePaid } from './pendingPayment';
import { orderData } from './purchase/order';

test('whoever may have paid is sold nothing in the next run, and the next user is', async () => {
  await openScreen('Premium');
  act(() => {
    beginPurchase('new', {});
    setMayBePaid('new', true);
  });
  await restart('Premium', { phone: { user: 'ravi' } });
  expect(screen.getByTestId('GetZubiBlueButton')).toBeOnTheScreen();
  await restart('Premium');
  expect(screen.getByText('Payment Processing')).toBeOnTheScreen();
  expect(screen.queryByTestId('GetZubiBlueButton')).toBeNull();
});

test('who has come back from a UPI app without paying can buy in the next run', async () => {
  await openScreen('Premium');
  orders.unpaid = { owner: 'asha', coins: 0, isCredited: false, asked: 0 };
  const { userId } = users.asha;
  const bought: Partial<Purchase> = { userId, pack: null, commonBodyData: orderData('new') };
  const confirmation = { result: {}, method: 'RZPCT', failureText: '', collects: false };
  act(() => {
    beginPurchase('new', {});
    setMayBePaid('new', true);
    keepOpenOrder(bought as Purchase, 'unpaid', confirmation);
  });
  await restart('Premium');
  expect(await screen.findByTestId('GetZubiBlueButton')).toBeOnTheScreen();
});
