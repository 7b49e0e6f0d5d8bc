/*
 * Plays a cash-out through the whole app on a simulated host and server: the bill is made,
 * "Continue" pays it, and the result covers the summary. The tests compare what the screen shows
 * with how often the server paid, because a payout must be neither made nor offered twice. The
 * last one opens the screen with no order at all.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { invoices } from '../../../simulator/api/cashout';
import { purses } from '../../../simulator/api/gifting';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { hostUserRecord } from '../../../simulator/host/users';

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The bodies sent to the invoice address; an empty list means that no invoice was asked for.
 */
const invoiceRequests = () =>
  traffic.filter(({ path }) => path.endsWith('/invoice')).map(({ sent }) => sent);
/**
 * One number for each invoice on the server: [0] is a single unpaid one, [1] a single one paid
 * once, and a second invoice would add an entry.
 */
const payouts = () => Object.values(invoices).map((invoice) => invoice.payouts);

test('"Continue" pays out once, and every way out of the result leaves the summary', async () => {
  await openScreen('Invoice of a cash-out');
  const before = purses.asha.ZODA;
  expect(invoiceRequests()).toEqual([
    { accountId: 'hdfc', totalAmount: 500, currency: 'ZODA', withdrawalCurrency: 'INR' },
  ]);
  const button = screen.getByText('Continue');
  expect(payouts()).toEqual([0]);
  // Both presses come before any answer, and "Cashout Processing" already shows because usePayout
  // sets PENDING ahead of the request.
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
  // Set only after the invoice was made, so that it is the payout whose answer gets lost.
  network.condition = 'answer lost';
  const button = screen.getByText('Continue');
  fireEvent.press(button);
  await settle(400);
  expect(screen.getByText('Cashout Processing')).toBeOnTheScreen();
  // usePayout turns a press away once its status has left CLOSED.
  fireEvent.press(button);
  await settle();
  expect(payouts()).toEqual([1]);
  // Nobody knows yet whether the money moved, so payOut records neither a success nor a failure.
  expect(trackedEvents(801)).toEqual([]);

  // An iPhone has no other way out.
  fireEvent.press(screen.getByRole('image', { name: 'Close' }));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(screen.queryByText('Continue')).toBeNull();
});

test('whoever logs in meanwhile sees nothing of a payout, and it isn’t counted as theirs', async () => {
  await openScreen('Invoice of a cash-out');
  press('Continue');
  // The login falls between the request and its answer. The server has paid, but payOut finds
  // another user id than at the start and holds the event back.
  act(() => host.logIn('ravi'));
  await settle();
  expect(payouts()).toEqual([1]);
  expect(trackedEvents(801)).toEqual([]);
  expect(screen.queryByText('Payment Initiated')).toBeNull();
});

test('another language has every screen drawn anew, but offers no payout a second time', async () => {
  await openScreen('Redeem');
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  await settle(560);
  fireEvent.press(screen.getByRole('button', { name: 'Redeem' }));
  await settle();
  press('Continue');
  await settle();
  const user = JSON.stringify({
    ...hostUserRecord('asha', 'android'),
    userLanguage: { englishName: 'Hindi' },
  });
  host.modules.Auth = { getUserInfo: async () => user };
  act(() => host.send('USER_LOGIN_SUCCESS'));
  await settle();
  // A summary drawn anew would start from CLOSED and offer "Continue" again, so the user has to be
  // back at the form.
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
  expect(screen.queryByText('Continue')).toBeNull();
  expect(payouts()).toEqual([1]);
});

test('opened without saying what for, it makes no invoice and can be left', async () => {
  await openScreen('Invoice of a cash-out', { routeState: undefined });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();
  // invoiceRequest gives null for a missing state, which keeps useInvoice from sending anything.
  expect(invoiceRequests()).toEqual([]);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
