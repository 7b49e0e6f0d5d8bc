import { act, screen } from '@testing-library/react-native';
import { openScreen } from '../../simulator/host/openScreen';
import { restart } from '../../simulator/host/restart';
import { beginPurchase, setMayBePaid } from './pendingPayment';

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
