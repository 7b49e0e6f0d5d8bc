import { checkAnswer } from '../../app/api/checkAnswer';
import { outcomeOf } from '../../app/api/outcome';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { translate } from '../../app/texts';
import { getUserId } from '../../app/user/identity';
import { Status } from '../../ui/status/Status';
import { balanceProof } from '../balanceProof';
import { codeText, refusalOf } from '../refusal';
import { CashoutService } from '../service';
import type { AccountForm } from './accountForm';

export interface Verdict {
  status: Status;
  /** Of a refusal: what the server calls it, and what it tells the user. */
  code?: number;
  message?: string;
}

/** Has the server add the account, which its bank must know. */
export async function addAccount(form: AccountForm): Promise<Verdict> {
  const userId = getUserId();
  const accountNumber = form.accNumber.trim();
  try {
    await checkAnswer(
      CashoutService.addBankAccount({
        mode: 'BANK-ACCOUNT',
        accountDetails: {
          bankAccount: {
            name: form.accHolderName.trim(),
            ifsc: form.IFSCCode.trim(),
            accountNumber,
          },
          phone: '',
        },
        gatewayName: 'RZPAY',
        ...balanceProof(),
      }),
    );
    return { status: Status.SUCCESS };
  } catch (error) {
    const { code, message } = refusalOf(error);
    // The request holds a name and an account, and the server's words may repeat them.
    ErrorHandler.reportStringError('Failed to add Bank Account', codeText(error));
    if (outcomeOf(error) === 'refused') return { status: Status.FAILURE, code, message };
    const isAdded = getUserId() === userId && (await hasAccount(accountNumber));
    if (isAdded) return { status: Status.SUCCESS };
    // The bank may never have been asked, so it isn't said to have refused.
    return { status: Status.FAILURE, message: translate('genericError') };
  }
}

/** The server hides all but the last digits of an account. */
async function hasAccount(accountNumber: string): Promise<boolean> {
  try {
    const { data } = await CashoutService.redeemPaymentMethods();
    return data.some(
      ({ identifier, vendorStatus }) =>
        vendorStatus === 'ACTIVE' && identifier.endsWith(accountNumber.slice(-4)),
    );
  } catch {
    return false;
  }
}
