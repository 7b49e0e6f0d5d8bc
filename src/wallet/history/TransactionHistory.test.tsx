/*
 * Drives the history pages through the simulator, from presses on the screen to the requests and
 * events that follow. Most tests open a whole screen and read traffic to see what was asked of the
 * server; two replace a service method where a special answer is needed, and the last renders a
 * single row. Waiting with settle after a press matters, as lists and sheets change only some time
 * later.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { book } from '../../../simulator/api/ledger';
import { traffic } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { REST } from '../../app/hooks/useOneAtATime';
import { CashoutService, WalletService } from '../service';
import type { TransactionRecord } from '../types';
import { TransactionItem } from './TransactionItem';

/** What the tab of earned coins has asked for: category and page. */
const asked = () =>
  traffic
    .filter(({ path }) => path.endsWith('/transactions/ZODA'))
    .map(({ query }) => `${query.category} ${query.page}`);

/** Both tabs are drawn; that of the earned coins stands last. */
async function openHistory() {
  await openScreen('Transaction history, earned');
  // Long lists draw their last rows a little later.
  await settle(100);
}

const press = async (text: string) => {
  // The same text may stand in both tabs. The last match belongs to the tab of earned coins, or to
  // a sheet drawn over it.
  fireEvent.press(screen.getAllByText(text).at(-1) as ReturnType<typeof screen.getByText>);
  await settle(100);
};
const pressAside = async () => {
  // Lets REST pass, with 20 to spare, so that the press on the backdrop doesn't come too soon
  // after the one before.
  await settle(REST + 20);
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await settle();
};

test('a filter narrows its own tab, once it is applied', async () => {
  await openHistory();
  // For arrays toMatchObject compares the length too: exactly these two events, in this order.
  expect(trackedEvents(802)).toMatchObject([
    { action: 'open_transaction_history_page', current_screen: 'profile' },
    { action: 'select_zoda_tab', current_screen: 'transaction_history_page' },
  ]);
  // Seen before filtering, so that its absence further down can be put down to the filter.
  expect(screen.getAllByText('Gift received')).not.toHaveLength(0);

  await press('All');
  await press('cash outs');
  await pressAside();
  // Closing the sheet without "Apply" asks for nothing; the one entry is the load on opening.
  expect(asked()).toEqual(['ALL 0']);

  // What was picked before is still picked.
  await press('All');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('cash outs');
  await press('Apply');
  // The new category starts again at page 0.
  expect(asked()).toEqual(['ALL 0', 'CASHOUTS 0']);
  expect(screen.queryByText('Gift received')).toBeNull();
  // The other tab keeps its rows, as its list store is a separate one.
  expect(screen.getAllByText('Gift sent')).not.toHaveLength(0);
});

test('a filter that the server no longer offers is not applied', async () => {
  await openHistory();
  await press('All');
  await press('cash outs');
  await pressAside();
  // Without entities the page brings no filters, so "cash outs" is picked but no longer on offer.
  const answer = { data: { transactionHistory: [{ title: 'Cash out' }] } };
  jest.spyOn(WalletService, 'getTransactionsData').mockResolvedValueOnce(answer);
  // The event climbs from the text to the nearest parent that handles a refresh, which is the
  // list.
  fireEvent(screen.getAllByText('Cash out')[0] as never, 'refresh');
  await settle();

  await press('All');
  await press('Apply');
  // One label for each tab, so the earned coins are back at, or still on, "All".
  expect(screen.getAllByText('All')).toHaveLength(2);
  // The mocked refresh doesn't pass through traffic. A second entry here would mean that "Apply"
  // had sent the stale category.
  expect(asked()).toEqual(['ALL 0']);
});

test('a cash-out that is on its way says how long it takes; one that has arrived has an invoice', async () => {
  await openHistory();
  // A pending payout opens the dialog about waiting in place of the details, hence the check that
  // their heading is absent.
  await press('Pending');
  expect(screen.getByText('Cash out Pending')).toBeOnTheScreen();
  expect(screen.queryByText('Transaction detail')).toBeNull();
  await press('Understood');
  expect(screen.queryByText('Cash out Pending')).toBeNull();

  // Found by its amount, which the coin writes with a comma.
  await press('2,000');
  expect(screen.getByText('cashout-1')).toBeOnTheScreen();
  await press('Check Invoice');
  expect(traffic.at(-1)).toMatchObject({ path: /invoice/, query: { orderId: 'cashout-1' } });
});

test('an open sheet keeps its transaction when the list is fetched again', async () => {
  await openHistory();
  await press('2,000');
  // Rows are keyed by their place, so one more record can put another transaction into the row
  // that was pressed. The sheet must go on showing the record it was opened with.
  book('asha', { orderId: 'new', category: 'CASHOUTS', title: 'Cash out', currency: 'ZODA' });
  fireEvent(screen.getAllByText('Gift received')[0] as never, 'refresh');
  await settle();
  // Proves that the list was really fetched a second time; otherwise the next check would show
  // nothing.
  expect(asked()).toHaveLength(2);
  expect(screen.getByText('cashout-1')).toBeOnTheScreen();
});

test('orders that lack what others have', async () => {
  // "Recharge" has no currency, so it is drawn as coins without a symbol. The last record has
  // neither title nor amount and adds no text at all.
  const orders: TransactionRecord[] = [
    { title: 'Recharge', amount: 250, status: 'FAILED' },
    { title: 'Payment', amount: 499, currency: 'INR', status: 'PENDING', transactionType: 'DEBIT' },
    { title: 'Nothing more' },
    { currency: 'INR' },
  ];
  // Has to be in place before the screen opens, because the first page is loaded then.
  const load = jest
    .spyOn(WalletService, 'getTransactionsData')
    .mockResolvedValueOnce({ data: { transactionHistory: orders } });
  await openScreen('Pending and failed orders');
  expect(load).toHaveBeenCalledWith({ status: ['PENDING', 'FAILED'], offset: 0 });
  // Reads each text that has at least one character, in drawing order. Children may be one string
  // or several pieces, so they are flattened and joined. The captions for missing dates are "" and
  // don't match.
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))).toEqual([
    'Pending & Failed Transactions',
    ...['Recharge', '250', 'Transaction Failed'],
    ...['Payment', '-₹499', 'Pending'],
    'Nothing more',
  ]);
});

test('in the history of another feature, money that came back has an invoice and an event of its own', async () => {
  // No screen is opened here, so the host is started by hand before the row is rendered alone.
  startHost('android');
  const invoice = { id: 'CN-7', documentUrl: 'https://a.b/c.pdf' };
  const getInvoice = jest.spyOn(CashoutService, 'getInvoice').mockResolvedValue({ data: invoice });
  const refund = { title: 'Refund', orderId: '7', amount: 199, currency: 'INR', status: 'SUCCESS' };
  render(
    <TransactionItem
      transaction={{ ...refund, transactionType: 'CREDIT' }}
      isSpotTransactionHistory
    />,
  );
  await press('Refund');
  await press('Download Credit Note');
  // Order "7" is asked for as "r_7": rupees, a credit, and another feature's history, all three
  // together.
  expect(getInvoice.mock.calls).toEqual([[{ invoiceId: 'r_7' }]]);
  expect(trackedEvents(1642548645)).toMatchObject([{ action: 'download_invoice', spotId: 'r_7' }]);
  expect(trackedEvents(568504322)).toEqual([]);
});
