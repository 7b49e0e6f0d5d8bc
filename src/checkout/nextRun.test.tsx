/*
 * Checks what a new run does about orders that an earlier run left open. Each test puts orders
 * into the store, moves the clock, restarts the app and then looks at the wallet or at the
 * requests that were sent. The wallet starts at 1,250 and each order brings 500.
 */
import { act, screen } from '@testing-library/react-native';
import { bank } from '../../simulator/api/bank';
import { traffic } from '../../simulator/api/network';
import { checkout, orders } from '../../simulator/api/payments';
import { openScreen } from '../../simulator/host/openScreen';
import { restart } from '../../simulator/host/restart';
import { users } from '../../simulator/host/users';
import type { Confirmation, Purchase } from './gateways/Purchase';
import { keepOpenOrder, useOpenOrderStore } from './openOrders';

const MINUTE = 60_000;
const now = Date.now();
/**
 * Counts from the moment the file was loaded, not from the last call, so pass(0) turns the clock
 * back.
 */
const pass = (minutes: number) =>
  jest.spyOn(Date, 'now').mockImplementation(() => now + minutes * MINUTE);

beforeEach(async () => {
  pass(0);
  useOpenOrderStore.setState({ orders: [] });
  await openScreen('Gift tray');
});
afterEach(() => jest.restoreAllMocks());

/**
 * An order that doesn't collect may still be asked about after ten minutes, one that collects may
 * not.
 */
const upi = { result: { gateway: 'SETU' }, method: 'RZPCT', failureText: '', collects: false };
const card = { ...upi, result: { signature: 'signed by the gateway' }, collects: true };

/** Asha has paid for an order, and the phone has ended our app before anybody asked about it. */
function leaveOrder(id: string, confirmation: Confirmation, isPaid = true) {
  orders[id] = { owner: 'asha', coins: 500, isCredited: false, asked: 0 };
  if (isPaid) bank.paid.push(id);
  const { userId } = users.asha;
  const pack = { optionId: 'coins-500', virtualAmount: 500 };
  act(() => keepOpenOrder({ userId, pack, room: {} } as Purchase, id, confirmation));
}

/**
 * Keeps repeats, so the result also tells how often an order was asked about.
 */
const askedAbout = () =>
  traffic.flatMap(({ path }) => path.match(/orders\/(.+)\/process$/)?.[1] ?? []);

test.each([1, 11])('coins that were paid in UPI apps arrive after %d minutes', async (minutes) => {
  leaveOrder('first', upi);
  leaveOrder('second', upi);
  pass(minutes);
  await restart('Gift tray', { phone: { user: 'ravi' } });
  // The orders were kept under Asha's id, so Ravi's run leaves them alone.
  expect(askedAbout()).toEqual([]);
  await restart('Gift tray');
  expect(await screen.findByText('2,250')).toBeOnTheScreen();
  // Both orders are settled by now, and another start must not ask again.
  await restart('Gift tray');
  expect(askedAbout()).toEqual(['first', 'second']);
});

test('who hasn’t paid in the UPI app yet is asked about again', async () => {
  leaveOrder('late', upi, false);
  await restart('Gift tray');
  bank.paid.push('late');
  pass(11);
  await restart('Gift tray');
  expect(await screen.findByText('1,750')).toBeOnTheScreen();
});

test('an order that was never paid is forgotten', async () => {
  leaveOrder('unpaid', upi, false);
  // Past ten minutes one unpaid answer is enough to drop the order.
  pass(11);
  await restart('Gift tray');
  await restart('Gift tray');
  expect(askedAbout()).toEqual(['unpaid']);
});

test('nobody is asked about after a week', async () => {
  leaveOrder('old', upi);
  pass(7 * 24 * 60);
  await restart('Gift tray', { phone: { user: 'ravi' } });
  // Back at the start the order would be young enough to be asked about. That nobody asks shows
  // that Ravi's run has removed it.
  pass(0);
  await restart('Gift tray');
  expect(askedAbout()).toEqual([]);
});

test.each([
  [9, ['card'], '1,750'],
  [10, [], '1,250'],
])('a card’s money is collected after %d minutes: %j', async (minutes, asked, coins) => {
  leaveOrder('card', card);
  pass(minutes);
  await restart('Gift tray');
  expect(await screen.findByText(coins)).toBeOnTheScreen();
  expect(askedAbout()).toEqual(asked);
});

test('a card that is refused was collected before the run ended, as the history tells', async () => {
  leaveOrder('card', card);
  await restart('Gift tray');
  expect(await screen.findByText('1,750')).toBeOnTheScreen();
  // The first run had no time to hear of it.
  leaveOrder('card', card);
  checkout.confirmation = 'refused';
  await restart('Gift tray');
  await restart('Gift tray');
  expect(askedAbout()).toEqual(['card', 'card']);
});
