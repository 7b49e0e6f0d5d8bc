import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { invoices } from '../../../simulator/api/cashout';
import { purses } from '../../../simulator/api/gifting';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { useLeaveSummary } from './useLeaveSummary';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const invoiceRequests = () =>
  traffic.filter(({ path }) => path.endsWith('/invoice')).map(({ sent }) => sent);
const payouts = () => Object.values(invoices).map((invoice) => invoice.payouts);

test('"Continue" pays out once, and every way out of the result leaves the summary', async () => {
  await openScreen('Invoice of a cash-out');
  const before = purses.asha.ZODA;
  expect(invoiceRequests()).toEqual([
    { accountId: 'hdfc', totalAmount: 500, currency: 'ZODA', withdrawalCurrency: 'INR' },
  ]);
  const button = screen.getByText('Continue');
  expect(payouts()).toEqual([0]);
  fireEvent.press(button);
  fireEvent.press(button);
  expect(screen.getByText('Cashout Processing')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('Payment Initiated')).toBeOnTheScreen();
  expect(purses.asha.ZODA).toBe(before - 500);
  expect(trackedEvents(801)).toMatchObject([{ mints_redeemed: 500, redeem_status: 'success' }]);

  press('See past transactions');
  await settle();
  expect(screen.queryByText('Continue')).toBeNull();
  expect(payouts()).toEqual([1]);
});

test('a payout whose answer got lost stays open, is not paid again, and can be left', async () => {
  await openScreen('Invoice of a cash-out');
  network.condition = 'answer lost';
  const button = screen.getByText('Continue');
  fireEvent.press(button);
  await settle(400);
  expect(screen.getByText('Cashout Processing')).toBeOnTheScreen();
  fireEvent.press(button);
  await settle();
  expect(payouts()).toEqual([1]);
  expect(trackedEvents(801)).toEqual([]);

  // An iPhone has no other way out.
  fireEvent.press(screen.getByRole('image', { name: 'Close' }));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(screen.queryByText('Continue')).toBeNull();
});

test('whoever logs in meanwhile sees nothing of a payout', async () => {
  await openScreen('Invoice of a cash-out');
  press('Continue');
  act(() => host.logIn('ravi'));
  await settle();
  expect(payouts()).toEqual([1]);
  expect(trackedEvents(801)).toHaveLength(1);
  expect(screen.queryByText('Payment Initiated')).toBeNull();
});

test('opened without saying what for, it makes no invoice and can be left', async () => {
  await openScreen('Invoice of a cash-out', { routeState: undefined });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();
  expect(invoiceRequests()).toEqual([]);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('a summary that was opened twice is left at once', () => {
  const { result } = renderHook(() => ({ leave: useLeaveSummary(), history: useHistory() }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Router first={createLocation('/cashout/redeem')}>{children}</Router>
    ),
  });
  const { history, leave } = result.current;
  act(() => {
    history.push('/invoice?a');
    history.push('/invoice?b');
    leave();
    leave();
  });
  expect(history.location.pathname).toBe('/cashout/redeem');
});
