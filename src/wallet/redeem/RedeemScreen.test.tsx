/*
 * Drives the redeem screen through typing, pressing and logging in, against simulated servers and
 * a simulated host. It covers the conversion of amounts, the way on from Redeem, and the choice
 * and deletion of payout accounts. The next screens are mocked and only record the path and state
 * they are opened with. Most tests open the screen, change how the network or a service answers,
 * and then look at texts, toasts, requests and mockOpened.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';
import { Text } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { accounts } from '../../../simulator/api/cashout';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, showScreen } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { REST } from '../../app/hooks/useOneAtATime';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { CashoutService } from '../service';

// Only what the next screen is opened with matters here.
const mockOpened = jest.fn();
function MockNextScreen() {
  useBackHandler();
  const { pathname, search, state } = useLocation();
  // Only the first search parameter is kept, so the paths below needn't list the others.
  mockOpened(pathname + search.split('&')[0], state);
  return <Text>Next screen</Text>;
}
// Jest lifts these calls above the imports and lets their factories use outer names only if they
// begin with "mock", in whatever case. The component is looked up when it renders, by which time
// it exists.
jest.mock('../invoice/InvoiceScreen', () => ({ InvoiceScreen: () => <MockNextScreen /> }));
jest.mock('../bank/AddBankAccount', () => ({ AddBankAccount: () => <MockNextScreen /> }));

const INVOICE = '/wallet/transaction-history/ZODA/invoice?referrer=wallet_main';
const ADD_ACCOUNT = '/cashout/add-bank-account';
/**
 * The arguments of one call of mockOpened, to be compared with its lastCall.
 */
const summary = (amountToRedeem: number, bankId = 'hdfc') => [
  INVOICE,
  { title: 'Summary', bankId, amountToRedeem },
];

const HDFC = 'XXXX4321';
const SBI = 'XXXX8778';

const typeNow = (text: string) => fireEvent.changeText(screen.getByLabelText('Amount'), text);
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const requests = (method: string, end: string) =>
  traffic.filter((exchange) => exchange.method === method && exchange.path.endsWith(end));

type Element = ReturnType<typeof screen.getByText>;
/** What lies on top comes last. */
const top = (text: string) => screen.getAllByText(text).at(-1) as Element;

async function press(text: string) {
  fireEvent.press(top(text));
  await settle();
}
/**
 * Both presses fall into one act, so the second meets the button before anything has been rendered
 * anew.
 */
async function pressTwice(text: string) {
  const button = top(text);
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
}
/** Long enough for the amount to be converted. */
async function type(text: string) {
  typeNow(text);
  await settle(560);
}
const mark = (place: number) => fireEvent.press(screen.getAllByRole('radio')[place] as Element);

/** The next answer comes, or fails, when the test says so. */
function holdNext(request: 'getRedeemData' | 'redeemPaymentMethods') {
  // The two functions do nothing until the promise below puts its own in their place.
  const held = { answer: (_: unknown) => {}, fail: (_: Error) => {} };
  const answer = new Promise<never>((resolve, reject) => {
    Object.assign(held, { answer: resolve, fail: reject });
  });
  // Only the next request is held; those after it reach the simulated server again.
  jest.spyOn(CashoutService, request).mockReturnValueOnce(answer);
  return held;
}

// mockOpened is shared by all tests, so its calls are forgotten before each.
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test('typing in one go asks once what the amount comes to', async () => {
  await openScreen('Redeem');
  expect(screen.getByText('Minimum mints required for redeeming is 100')).toBeOnTheScreen();
  // No time is given between the keystrokes, so only the last text is converted.
  for (const text of ['1', '10', '100', '1,000']) typeNow(text);
  await settle(560);
  // The "0" is asked for as the screen opens. Nothing is asked for 1, 10 or 100.
  expect(requests('GET', '/cashout-layout').map(({ query }) => query.amount)).toEqual([
    '0',
    '1000',
  ]);
  expect(screen.getByLabelText('Amount')).toHaveDisplayValue('1,000');
  expect(screen.getByText('= ₹500')).toBeOnTheScreen();
  expect(screen.getByText(/₹450/)).toBeOnTheScreen();
});

test('an amount that has just been changed is not redeemed as the old one', async () => {
  await openScreen('Redeem');
  await type('500');
  // Typing and pressing share one act, so the button is still the one rendered for 500, enabled,
  // when it is pressed.
  act(() => {
    typeNow('5000');
    fireEvent.press(top('Redeem'));
  });
  // By now the new amount is rendered but not converted, and this press must do nothing either.
  await press('Redeem');
  expect(mockOpened).not.toHaveBeenCalled();
  await settle(560);
  await press('Redeem');
  expect(mockOpened.mock.lastCall).toEqual(summary(5000));
});

test('a double tap opens one summary', async () => {
  await openScreen('Redeem');
  await type('500');
  await pressTwice('Redeem');
  expect(mockOpened.mock.lastCall).toEqual(summary(500));
  // One step back has to reach the form; with two summaries open it would only reach the other.
  act(() => void pressHardwareBack());
  await settle();
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
});

test('an amount that the server does not confirm makes no invoice', async () => {
  await openScreen('Redeem');
  // The layout has loaded by now, so the empty answer goes to the conversion of 500.
  jest.spyOn(CashoutService, 'getRedeemData').mockResolvedValueOnce({ data: {} } as never);
  await type('500');
  await press('Redeem');
  expect(toasts()).toEqual(['Something went wrong. Please try again']);
  expect(mockOpened).not.toHaveBeenCalled();
});

test('a conversion that fails empties the field, unless something else was typed', async () => {
  await openScreen('Redeem');
  network.condition = 'failing';
  await type('500');
  expect(screen.getByLabelText('Amount')).toHaveDisplayValue('');
  expect(toasts()).toEqual(['Something went wrong. Please try again']);

  const conversion = holdNext('getRedeemData');
  await type('600');
  // The new text and the failure for 600 come in the same act: the failure must not wipe the 6000
  // it has nothing to do with.
  await act(async () => {
    typeNow('6000');
    conversion.fail(new Error('away'));
  });
  expect(screen.getByLabelText('Amount')).toHaveDisplayValue('6,000');
});

test('a failed load has a way out, and is tried again', async () => {
  await openScreen('Redeem', { condition: 'failing' });
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  network.condition = 'good';
  // Some networks answer a request with their own login page: it succeeds, but holds no layout.
  // The first Refresh gets this page and has to offer another, which then loads.
  const page = '<html>Log in to this network</html>';
  jest.spyOn(axios, 'request').mockResolvedValueOnce({ data: page });
  await press('Refresh');
  await press('Refresh');
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
});

test('a layout without its numbers shows zeros, and limits no accounts', async () => {
  jest.spyOn(CashoutService, 'getRedeemData').mockResolvedValueOnce({ data: {} } as never);
  await openScreen('Redeem');
  // Of the balance, and of the amount.
  expect(screen.getAllByText('= ₹0')).toHaveLength(2);
  expect(screen.getByText('Redeem limit : Min = 0 Diviv, Max = 0 Diviv')).toBeOnTheScreen();
  await press(HDFC);
  // Without a maximum in the layout, no number of accounts is too many.
  expect(screen.queryByText('Maximum of 2 bank accounts can be added.')).toBeNull();
});

test('a number that must be verified comes first', async () => {
  await openScreen('Redeem, phone check wanted');
  await type('500');
  await press('Redeem');
  expect(screen.getByText('Verify your Mobile Number')).toBeOnTheScreen();
  expect(mockOpened).not.toHaveBeenCalled();
});

test('only who has no account is asked for one', async () => {
  await openScreen('Redeem, no account');
  await type('500');
  await press('Redeem');
  // The empty list of toasts below shows that having no account isn't treated as a failed load.
  expect(mockOpened.mock.lastCall).toEqual([ADD_ACCOUNT, { cashoutAmount: 500 }]);
  expect(toasts()).toEqual([]);
});

test('accounts that did not load are loaded by Redeem, once at a time', async () => {
  const load = jest.spyOn(CashoutService, 'redeemPaymentMethods');
  load.mockRejectedValueOnce(new Error('away'));
  await openScreen('Redeem');
  expect(toasts()).toEqual(['Error while fetching payment methods.']);
  await type('500');

  const list = holdNext('redeemPaymentMethods');
  await pressTwice('Redeem');
  await press('Redeem');
  // One load as the screen opened and one for all three presses, since the second is still held.
  expect(load).toHaveBeenCalledTimes(2);
  await act(async () => list.answer({ data: accounts.asha }));
  await settle(560);
  // The arrival of the accounts opens nothing by itself; the user has to press again.
  expect(mockOpened).not.toHaveBeenCalled();
  await press('Redeem');
  expect(mockOpened.mock.lastCall).toEqual(summary(500));
});

test('the next user is offered nothing of the last', async () => {
  await openScreen('Redeem');
  expect(screen.getByText(HDFC)).toBeOnTheScreen();
  // The accounts fail to load for the next user, so any account on the screen could only be left
  // over from the last.
  jest.spyOn(CashoutService, 'redeemPaymentMethods').mockRejectedValueOnce(new Error('away'));
  act(() => host.logIn('ravi'));
  await settle();
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
  expect(screen.queryByText(HDFC)).toBeNull();
});

test('another account is only chosen with "Done", and brings its own limit', async () => {
  await openScreen('Redeem');
  await press(HDFC);
  expect(screen.queryByText('XXXX0001')).toBeNull();
  expect(screen.queryByText('XXXX1234')).toBeNull();
  // Places count from 0, so this marks the second account.
  mark(1);
  await settle(REST + 20);
  // Without "Done" nothing changes.
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(screen.getByText(HDFC)).toBeOnTheScreen();

  await type('4500');
  expect(screen.getByText('= ₹2,250')).toBeOnTheScreen();
  await press(HDFC);
  mark(1);
  await press('Done');
  // 4500 was fine for the first account and is too much for this one, so the worth falls back to
  // ₹0. The 4000 typed next is accepted, and the summary gets the id of the new choice.
  expect(screen.getByText(/^A new account can receive/)).toBeOnTheScreen();
  expect(screen.getByText('= ₹0')).toBeOnTheScreen();
  await type('4000');
  await press('Redeem');
  expect(mockOpened.mock.lastCall).toEqual(summary(4000, 'sbi'));
});

// Each change makes the held answer for 4500 outdated, once by other digits and once by another
// account.
test.each<[string, () => Promise<void>]>([
  ['digits', () => type('50')],
  [
    'account',
    async () => {
      await press(HDFC);
      mark(1);
      await press('Done');
    },
  ],
])('a late answer for the earlier %s is dropped', async (_, change) => {
  await openScreen('Redeem');
  const conversion = holdNext('getRedeemData');
  // This waits long enough for the request to be on its way before the change.
  await type('4500');
  await change();
  const data = { cashOutAmount: 4500, cashOutAmountINR: 2250 };
  await act(async () => conversion.answer({ data }));
  // The late answer carries ₹2,250; had it been taken, that would stand here and Redeem would open
  // a summary.
  expect(screen.getByText('= ₹0')).toBeOnTheScreen();
  await press('Redeem');
  expect(mockOpened).not.toHaveBeenCalled();
});

/**
 * The first "Delete" belongs to the first account in the list. The modal it opens has one too,
 * which comes last and is therefore the one that pressTwice finds.
 */
async function deleteFirst() {
  fireEvent.press(screen.getAllByText('Delete')[0] as Element);
  expect(screen.getByText(/ending with/)).toHaveTextContent(/\*{4}4321$/);
  await pressTwice('Delete');
}
const isConfirming = () => screen.queryByText('Delete Bank?') !== null;

test('a deleted account is dropped, also when the others can not be loaded again', async () => {
  await openScreen('Redeem');
  await press(HDFC);
  expect(screen.getByText('Maximum of 2 bank accounts can be added.')).toBeOnTheScreen();
  // Every later load fails, so the account can only vanish because the screen drops it by itself.
  jest.spyOn(CashoutService, 'redeemPaymentMethods').mockRejectedValue(new Error('away'));
  await deleteFirst();
  // The double tap on Delete has sent one request.
  expect(requests('DELETE', '/account/hdfc')).toHaveLength(1);
  expect(toasts()).toEqual(['Bank removed successfully', 'Error while fetching payment methods.']);
  expect(isConfirming()).toBe(false);
  expect(screen.queryByText(HDFC)).toBeNull();
  expect(screen.queryByText('Maximum of 2 bank accounts can be added.')).toBeNull();
  await press('Done');
  // With the chosen account gone, the next in the list takes its place.
  expect(screen.getByText(SBI)).toBeOnTheScreen();
});

test('a deletion whose answer gets lost is no failure', async () => {
  await openScreen('Redeem');
  await press(HDFC);
  // Set only after the list is open, so that it hits the deletion and what follows it.
  network.condition = 'answer lost';
  await deleteFirst();
  expect(toasts()).toContain('Bank removed successfully');
  expect(toasts()).not.toContain('Something went wrong');
  expect(isConfirming()).toBe(false);
});

test('a deletion that is refused can be tried again', async () => {
  await openScreen('Redeem');
  await press(HDFC);
  // The request itself succeeds here, and its answer says no: that has to count as a failure, with
  // the question left open for another try.
  jest.spyOn(CashoutService, 'deleteSavedBank').mockResolvedValueOnce({ success: false });
  await deleteFirst();
  expect(toasts()).toEqual(['Something went wrong']);
  expect(isConfirming()).toBe(true);
  await settle(350);
  await press('Delete');
  expect(toasts()).toEqual(['Something went wrong', 'Bank removed successfully']);
});

test.each([true, false])('a choice outlives its list, applied before: %s', async (isApplied) => {
  // The servers start first and the third account is added before the screen is shown, so its
  // first load already has it.
  startServers();
  const [hdfc] = accounts.asha;
  const another = (id: string, identifier: string) => ({ ...hdfc, id, identifier }) as never;
  accounts.asha.push(another('axis', 'XXXX5555'));
  await showScreen('Redeem');
  await press(HDFC);
  mark(2);
  // Once the mark is applied with "Done" and the modal opened again, once it is still only a mark
  // when the list changes.
  if (isApplied) {
    await press('Done');
    await press('XXXX5555');
  }
  // The open list doesn't know this account yet, so the first to be deleted is still the one
  // ending in 4321. The list loaded afterwards begins with the new one.
  accounts.asha.unshift(another('new', 'XXXX9999'));
  await deleteFirst();
  expect(screen.getByText('XXXX9999')).toBeOnTheScreen();
  await press('Done');
  await type('500');
  await press('Redeem');
  // The choice stays with "axis" and doesn't fall to the account that now stands first.
  expect(mockOpened.mock.lastCall).toEqual(summary(500, 'axis'));
});
