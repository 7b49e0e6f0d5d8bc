/*
 * Drives the bank account screen against a simulated server: the form's messages, a refusal, a
 * lost or late answer, and a change of user on the way. `fillIn` and `button` act as the user,
 * `requests` shows what was sent and `outcomes` what was tracked. Behind most cases is one rule: a
 * missing answer is no refusal, so the list of accounts decides, and the same account isn't added
 * twice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { accounts } from '../../../simulator/api/cashout';
import { type NetworkCondition, network, traffic } from '../../../simulator/api/network';
import { setSwitches } from '../../../simulator/api/switches';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { CashoutService } from '../service';
import { type AccountForm, validate } from './accountForm';

/**
 * Valid as it stands, which the first row below proves. The spaces around the name are there to be
 * trimmed before sending.
 */
const right: AccountForm = {
  accHolderName: ' Asha R. Rao ',
  accNumber: '123456789',
  verifyAccNumber: '123456789',
  IFSCCode: 'SBIN0001234',
};

// Each row is laid over `right`, and the messages come in the order of the fields. The space after
// the repeated number counts as a difference, eight digits are refused where nine pass, and so is
// an IFSC code in small letters.
test.each<[Partial<AccountForm>, (string | undefined)[]]>([
  [{}, []],
  [
    { accHolderName: '', accNumber: '', verifyAccNumber: '', IFSCCode: '' },
    [
      'Please enter name',
      'Please enter Account Number',
      'Please verify your account number',
      'Please enter IFSC code',
    ],
  ],
  [{ accHolderName: 'Asha 2' }, ['Please enter valid name']],
  [{ verifyAccNumber: '123456789 ' }, ['Account number does not match']],
  [
    { accNumber: '12345678', verifyAccNumber: '12345678', IFSCCode: 'sbin0001234' },
    ['Please enter valid Account Number', 'Please enter valid IFSC code'],
  ],
])('says of a form with %j what is wrong', (changes, messages) => {
  expect(Object.values(validate({ ...right, ...changes })).filter(Boolean)).toEqual(messages);
});

const button = (text = 'Add bank A/C') => screen.getByText(text);
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

function fillIn(number = right.accNumber) {
  type('Account Holder Name', right.accHolderName);
  type('Account Number', number);
  type('Verify Account Number', number);
  type('IFSC Code', right.IFSCCode);
}

const requests = () =>
  traffic.filter(({ method, path }) => `${method}${path}`.match(/^POST.*account$/));
/**
 * 801 is the event of walletRedeemEvent; each pair says which button led to it and how it ended.
 */
const outcomes = () =>
  trackedEvents(801).map(({ referrer_component: by, redeem_status: end }) => [by, end]);

test('an account that is refused gives way to another one, and no report names it', async () => {
  await openScreen('Add bank account', { routeState: { cashoutAmount: 300 } });
  fireEvent.press(button());
  expect(requests()).toEqual([]);

  setSwitches({ cashDesk: { bankCheck: 'other account' } });
  fillIn();
  fireEvent.press(button());
  expect(screen.getByText('Verifying Account..')).toBeOnTheScreen();
  await settle(350);
  expect(screen.getByText('This account belongs to somebody else')).toBeOnTheScreen();
  fireEvent.press(button('Add different bank account'));
  // A refusal with code 102 empties the form, as the same account would only be refused again.
  expect(screen.getByPlaceholderText('Account Number')).toHaveDisplayValue('');
  const reports = traffic.filter(({ path }) => path.startsWith('/errors/'));
  expect(JSON.stringify(reports)).toContain('code=102');
  // The error report may carry the code, but not the number, the name or the bank's own sentence,
  // which could tell whose account it is.
  expect(JSON.stringify(reports)).not.toMatch(/123456789|Asha|belongs/);

  setSwitches({});
  fillIn('987650000');
  await settle(350);
  fireEvent.press(button());
  await settle(350);
  expect(requests().at(-1)?.sent).toMatchObject({
    accountDetails: { bankAccount: { name: 'Asha R. Rao', accountNumber: '987650000' } },
  });
  // The second account is new, yet counts as a retry, because it was reached through the button
  // under the failure.
  expect(outcomes()).toEqual([
    ['new_bank_account_cta', 'failure'],
    ['retry_bank_account_verification', 'success'],
  ]);
  fireEvent.press(button('Close'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('what has been added is not sent again', async () => {
  await openScreen('Add bank account');
  fillIn();
  fireEvent.press(button());
  // In sight once the sheet is sent away, and the reason why the form takes nothing.
  fireEvent.press(button('Verifying...'));
  await settle(350);
  expect(screen.getByText('Verification Successful')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  await settle(500);
  fireEvent.press(button());
  await settle();
  expect(requests()).toHaveLength(1);
  // An edit gives the form other values than those that were added, which frees the button again.
  type('IFSC Code', 'HDFC0001234');
  expect(button()).toBeEnabled();
});

test('an account isn’t counted as that of whoever logs in meanwhile', async () => {
  await openScreen('Add bank account');
  fillIn();
  fireEvent.press(button());
  // Logs in somebody else while the request is under way. It has been sent, but its outcome must
  // not be tracked for the new user.
  act(() => host.logIn('ravi'));
  await settle();
  expect(requests()).toHaveLength(1);
  expect(trackedEvents(801)).toEqual([]);
});

// With the answer lost, the server has added the account and the list shows it at once. Offline,
// nothing can be known, so the sheet offers a retry, which succeeds once the network is back.
test.each<[NetworkCondition, string]>([
  ['answer lost', 'Verification Successful'],
  ['offline', 'Retry'],
])('without an answer the list of accounts tells: %s', async (condition, text) => {
  await openScreen('Add bank account');
  const before = accounts.asha.length;
  network.condition = condition;
  fillIn();
  fireEvent.press(button());
  await settle();
  expect(button(text)).toBeOnTheScreen();
  expect(screen.queryByText('Your bank Verification failed.')).toBeNull();
  await settle(350);
  network.condition = 'good';
  if (text === 'Retry') fireEvent.press(button(text));
  await settle();
  expect(screen.getByText('Verification Successful')).toBeOnTheScreen();
  // One more in both cases: nothing was added twice, and the lost answer really hid a success.
  expect(accounts.asha).toHaveLength(before + 1);
});

test('a server that broke after it had added the account has not refused it', async () => {
  const { addBankAccount } = CashoutService;
  // The real call runs first, so the account exists although the screen only gets a 500. Success
  // has to be learned from somewhere other than this answer.
  jest.spyOn(CashoutService, 'addBankAccount').mockImplementationOnce(async (data) => {
    await addBankAccount(data);
    throw new AxiosError('', '', undefined, null, { status: 500, data: {} } as never);
  });
  await openScreen('Add bank account');
  fillIn();
  fireEvent.press(button());
  await settle(350);
  expect(screen.getByText('Verification Successful')).toBeOnTheScreen();
});

describe('a bank that checks for longer than a request lasts', () => {
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  async function add(number: string) {
    await openScreen('Add bank account');
    // Switched on only after the screen has opened. The long waits and the moved clock below need
    // them, and `afterEach` takes them back for later tests.
    jest.useFakeTimers();
    setSwitches({ cashDesk: { bankCheck: 'slow' } });
    fillIn(number);
    fireEvent.press(button());
    await settle(12_000);
    expect(screen.getByText('Verifying Account..')).toBeOnTheScreen();
  }

  test.each([
    ['is waited for', 0],
    ['is asked once more when the phone was locked until nobody waits', 60_000],
  ])('%s', async (_, lockedFor) => {
    await add(right.accNumber);
    // Moves the clock without firing any timer, as on a phone that sleeps: on waking, a minute has
    // passed at once.
    jest.setSystemTime(Date.now() + lockedFor);
    await settle(10_000);
    expect(screen.getByText('Verification Successful')).toBeOnTheScreen();
    // A single event, however often the bank was asked.
    expect(outcomes()).toEqual([['new_bank_account_cta', 'success']]);
  });

  test('may have added the account that it refuses later, and not the one that looks like it', async () => {
    // The first call fails here and never reaches the simulated server, so at this point nothing
    // has been added.
    jest.spyOn(CashoutService, 'addBankAccount').mockRejectedValueOnce(new AxiosError('timeout'));
    await add('50100099994321');
    await settle(60_000);
    expect(screen.queryByText('Verification Successful')).toBeNull();

    // Stands for the account that the bank adds late. It differs from the old one only in its id,
    // so nothing but the id can tell them apart.
    const [old] = accounts.asha;
    accounts.asha.push({ ...old, id: 'new' } as never);
    setSwitches({});
    fireEvent.press(button('Retry'));
    await settle(350);
    // The server refuses the repeated request, and still the screen reports success, because the
    // account is now in the list.
    expect(requests().at(-1)?.status).toBe(400);
    expect(screen.getByText('Verification Successful')).toBeOnTheScreen();
  });
});
