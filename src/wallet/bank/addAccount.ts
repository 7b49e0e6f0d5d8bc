import { checkAnswer } from '../../app/api/checkAnswer';
import { outcomeOf } from '../../app/api/outcome';
import { codeText, refusalOf } from '../../app/api/refusal';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { askUntil } from '../../app/waits';
import { Status } from '../../ui/status/Status';
import { balanceProof } from '../balanceProof';
import { CashoutService } from '../service';
import type { AccountForm } from './accountForm';
import { type IsAdded, watchAccounts } from './watchAccounts';

export interface Verdict {
  status: Status;
  /** Of a refusal: what the server calls it, and what it tells the user. */
  code?: number;
  message?: string;
}

/** The accounts that were sent from one form: whether they have been added since the first time. */
export type Tries = Map<string, IsAdded>;

/** Some banks check an account for longer than a request lasts. */
const PATIENCE = 60_000;

/** Has the server add the account, which its bank must know. */
export async function addAccount(form: AccountForm, tries: Tries): Promise<Verdict> {
  const userId = getUserId();
  const name = form.accHolderName.trim();
  const ifsc = form.IFSCCode.trim();
  const accountNumber = form.accNumber.trim();
  const account = `${ifsc} ${accountNumber}`;
  let isAdded = tries.get(account);
  try {
    // Nothing is sent without it: after a lost answer nobody could tell.
    isAdded ??= await watchAccounts(accountNumber);
    tries.set(account, isAdded);
    await checkAnswer(
      CashoutService.addBankAccount({
        mode: 'BANK-ACCOUNT',
        accountDetails: { bankAccount: { name, ifsc, accountNumber }, phone: '' },
        gatewayName: 'RZPAY',
        ...balanceProof(),
      }),
    );
    return { status: Status.SUCCESS };
  } catch (error) {
    // The request holds a name and an account, and the server's words may repeat them.
    ErrorHandler.reportStringError('Failed to add Bank Account', codeText(error));
    if (outcomeOf(error) === 'refused') {
      // Perhaps because an earlier try has added it, or by a server that broke after it had.
      if (await isAdded?.()) return { status: Status.SUCCESS };
      const { code, message } = refusalOf(error);
      return { status: Status.FAILURE, code, message };
    }
    const end = Date.now() + PATIENCE;
    const isTheirs = () => getUserId() === userId;
    const isWanted = () => isTheirs() && Date.now() < end;
    if (isAdded && (await askUntil(isAdded, Boolean, isWanted))) return { status: Status.SUCCESS };
    // The last answer may be old: while a phone is locked, nobody asks.
    if (isTheirs() && (await isAdded?.())) return { status: Status.SUCCESS };
    // The bank may never have been asked, so it isn't said to have refused.
    return { status: Status.FAILURE, message: translate('genericError') };
  }
}
