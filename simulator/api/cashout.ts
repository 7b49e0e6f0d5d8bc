/*
 * Turns ZODA into rupees for a user: it keeps payout accounts, writes invoices and pays them out.
 * A cash-out takes two requests. The first stores an invoice under its owner and leaves the purse
 * alone; the second names only the invoice's id, takes the coins and books a pending entry in the
 * ledger. The settings in cashDesk bend the answers on the way, and the ledger also serves to
 * rebuild invoices that were not made here.
 */
import type {
  AddBankAccountRequest,
  CashoutLayoutRecord,
  InvoiceRecord,
  InvoiceRequest,
  PayoutAccountRecord,
} from '../../src/wallet/cashoutTypes';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { book, ledger } from './ledger';
import { verifiedPhones } from './phoneCodes';
import { senderOf } from './sender';
import { toRupees } from './wallet';

/**
 * The share kept back from a cash-out: of 1000 rupees, 100 appear as a negative item and 900
 * remain as the total.
 */
const TAX = 0.1;

/** How the next cash-outs go. */
export const cashDesk = serverState(() => ({
  /** Nobody cashes out before their phone number is verified. */
  asksForPhone: false,
  isCoolingDown: false,
  payout: 'works' as 'works' | 'refused',
  /** What the bank says to a new account. A slow one says yes when nobody waits any more. */
  bankCheck: 'works' as 'works' | 'slow' | 'other account' | 'later' | 'refused',
}));

/**
 * Keeps only the last four digits, so 50100012344321 becomes XXXX4321, and addAccount compares
 * accounts by this text. What stands in more comes last and wins; even an undefined there clears
 * the icon.
 */
const bankAccount = (
  id: string,
  bankName: string,
  accountNumber: string,
  more: Partial<PayoutAccountRecord> = {},
): PayoutAccountRecord => ({
  id,
  type: 'BANK-ACCOUNT',
  vendorStatus: 'ACTIVE',
  identifier: `XXXX${accountNumber.slice(-4)}`,
  bankName,
  bankImgUrl: picture('bank'),
  ...more,
});

/**
 * One user has an account for each case: an ordinary one, a new one with a limit and no icon, a
 * wallet, and one that failed. The other has none.
 */
export const accounts = serverState<Record<UserName, PayoutAccountRecord[]>>(() => ({
  asha: [
    bankAccount('hdfc', 'HDFC Bank', '50100012344321'),
    bankAccount('sbi', 'State Bank of India', '20214568778', {
      bankImgUrl: undefined,
      isNewAccount: true,
      cashoutAmountIn24Hrs: 1000,
      limit24HrsMessage: 'A new account can receive 5,000 Diviv in its first 24 hours',
    }),
    bankAccount('paytm', '', '9800000001', { type: 'WALLET' }),
    bankAccount('icici', 'ICICI Bank', '000405001234', { vendorStatus: 'FAILED' }),
  ],
  ravi: [],
}));

interface Invoice {
  owner: UserName;
  /**
   * The amount before tax. This is what payOut takes from the purse, whatever the record shows in
   * rupees.
   */
  coins: number;
  record: InvoiceRecord;
  /** How often it was paid out. More than once is a fault, and this server doesn't prevent it. */
  payouts: number;
}

/** By their ids. */
export const invoices = serverState((): Record<string, Invoice> => ({}));

const invoiceOf = (
  id: string,
  coins: number,
  account?: PayoutAccountRecord,
  orderId = `order-of-${id}`,
): InvoiceRecord => ({
  id,
  orderId,
  createdAt: Date.now(),
  accountMeta: {
    name: 'Asha Rao',
    bankName: account?.bankName,
    identifier: account?.identifier,
  },
  invoiceItems: [
    { name: 'earnings redeemed', amountINR: toRupees(coins) },
    { name: 'TDS', amountINR: -toRupees(coins) * TAX },
  ],
  totalAmountINR: toRupees(coins) * (1 - TAX),
  documentUrl: `https://invoices.zubi.example/${id}.pdf`,
});

function layout(request: EndpointRequest): { data: CashoutLayoutRecord } {
  const { handle } = senderOf(request);
  const balance = purses[handle].ZODA;
  // A missing amount becomes NaN, which is falsy like 0, so the three cash-out fields below are
  // left out.
  const amount = Number(request.query.amount);
  const { asksForPhone, isCoolingDown } = cashDesk;
  return {
    data: {
      balance,
      balanceINR: toRupees(balance),
      minimumRedeemable: 100,
      maximumRedeemable: 10_000,
      minimumCashoutForNewAccount: 5000,
      maximumBankAccounts: 2,
      isUserVerificationReq: asksForPhone && !verifiedPhones[handle],
      isCashoutBanner: isCoolingDown,
      blockedAmount: isCoolingDown ? 1500 : 0,
      blockedAmountText: 'Gifts of the last three days are still being checked.',
      ...(amount && {
        cashOutAmount: amount,
        cashOutAmountINR: toRupees(amount),
        postTaxINR: toRupees(amount) * (1 - TAX),
      }),
    },
  };
}

const SLOW_CHECK = 15_000;

const refusals = {
  'other account': { code: 102, message: 'This account belongs to somebody else' },
  later: { code: 104, message: 'The bank doesn’t answer at the moment' },
  refused: { code: 101, message: 'The bank doesn’t know this account' },
};

function addAccount(request: EndpointRequest<AddBankAccountRequest>) {
  const saved = accounts[senderOf(request).handle];
  const { accountNumber, ifsc } = request.body.accountDetails.bankAccount;
  const account = bankAccount(`account-${Date.now()}`, `${ifsc.slice(0, 4)} Bank`, accountNumber);
  const { bankCheck } = cashDesk;
  if (bankCheck === 'slow') {
    // The timer must be set before the refusal, which ends the request. The caller sees a
    // time-out, and the account turns up 15 seconds after the request.
    setTimeout(() => saved.unshift(account), SLOW_CHECK);
    refuse(504, { message: 'Gateway time-out' });
  }
  if (bankCheck !== 'works') refuse(400, { error: refusals[bankCheck] });
  if (saved.some(({ identifier }) => identifier === account.identifier)) {
    refuse(400, { error: { code: 102, message: 'You have added this account already' } });
  }
  saved.unshift(account);
  return { data: {} };
}

function createInvoice(request: EndpointRequest<InvoiceRequest>) {
  const { handle } = senderOf(request);
  const { accountId, totalAmount } = request.body;
  const account = accounts[handle].find(({ id }) => id === accountId);
  // Written as a negation so that a missing amount or NaN is refused as well; a test for 0 or less
  // would let both through.
  if (!account || !(totalAmount > 0)) refuse(400, { error: { message: 'An invoice over what?' } });
  // Counts the invoices there are, so the third is invoice-3. The ids stay unique only as long as
  // none is removed.
  const id = `invoice-${Object.keys(invoices).length + 1}`;
  const record = invoiceOf(id, totalAmount, account);
  invoices[id] = { owner: handle, coins: totalAmount, record, payouts: 0 };
  return { data: record };
}

function payOut(request: EndpointRequest<{ invoiceId: string }>) {
  const { handle } = senderOf(request);
  const invoice = invoices[request.body.invoiceId];
  // An unknown id and somebody else's invoice get the same answer, so a caller can't tell them
  // apart.
  if (invoice?.owner !== handle) refuse(404, { error: { message: 'There is no such invoice' } });
  const { coins, record } = invoice;
  // The balance is compared here and not when the invoice is made, since coins may be spent in
  // between.
  if (cashDesk.payout === 'refused' || coins > purses[handle].ZODA) {
    refuse(400, { error: { message: 'Your bank has refused the money' } });
  }
  purses[handle].ZODA -= coins;
  invoice.payouts++;
  // Carries the invoice's own order id, by which the invoice can be asked for from the ledger
  // entry later.
  book(handle, {
    orderId: record.orderId ?? '',
    category: 'CASHOUTS',
    icon: picture('bank'),
    title: 'Cash out',
    subheading: record.accountMeta?.bankName,
    amount: coins,
    transactionType: 'PAYOUT',
    currency: 'ZODA',
    status: 'PENDING',
    isDownloadable: true,
  });
  return {};
}

const GATEWAY = '/payments-api-gateway/v1';

export const cashout: Endpoint[] = [
  ['GET', `${GATEWAY}/cashout-layout`, layout],
  [
    'GET',
    `${GATEWAY}/account`,
    (request) => {
      const saved = accounts[senderOf(request).handle];
      // A user without accounts gets null, not an empty list.
      return { data: saved.length ? saved : null };
    },
  ],
  ['POST', `${GATEWAY}/account`, addAccount],
  [
    'DELETE',
    `${GATEWAY}/account/:id`,
    (request) => {
      const { handle } = senderOf(request);
      const left = accounts[handle].filter(({ id }) => id !== request.params.id);
      // An id that isn't in the list leaves the length as it was, and the answer is false.
      const success = left.length < accounts[handle].length;
      accounts[handle] = left;
      return { success };
    },
  ],
  ['POST', `${GATEWAY}/invoice`, createInvoice],
  [
    'GET',
    `${GATEWAY}/invoice`,
    (request) => {
      const { handle } = senderOf(request);
      const { orderId = '' } = request.query;
      // Invoices made here come first, because they know the account that was chosen.
      const made = Object.values(invoices).find(
        ({ owner, record }) => owner === handle && record.orderId === orderId,
      );
      if (made) return { data: made.record };
      const entry = ledger[handle].find((transaction) => transaction.orderId === orderId);
      if (!entry) refuse(404, { error: { message: 'There is no such invoice' } });
      const account = bankAccount('hdfc', 'HDFC Bank', '50100012344321');
      // Drawn up anew for a ledger entry without an invoice, always with the same sample account.
      // It isn't stored, so payOut won't find it.
      return { data: invoiceOf(`INV-${orderId}`, Number(entry.amount), account, orderId) };
    },
  ],
  ['POST', `${GATEWAY}/payout`, payOut],
];
