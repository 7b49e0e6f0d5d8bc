/*
 * Gives the bank account form its shape, its blank state and a check that turns its four texts
 * into a message, or undefined, for each field. The fields share one helper, so that a missing
 * text is told apart from a wrong one.
 */
import { cashoutFormRegex } from '../../app/validation';
import type { FieldTexts } from '../../ui/forms/formState';

export interface AccountForm {
  accHolderName: string;
  accNumber: string;
  verifyAccNumber: string;
  IFSCCode: string;
}

export const EMPTY_FORM: AccountForm = {
  accHolderName: '',
  accNumber: '',
  verifyAccNumber: '',
  IFSCCode: '',
};

const { USER_NAME_REGEX, ACCOUNT_NUMBER, IFSC_CODE } = cashoutFormRegex;

/**
 * Emptiness comes first: an untouched name fails its pattern or not, but the user reads "Please
 * enter name". The text is taken as typed, so spaces alone count as input and go on to the field's
 * own test.
 */
function judge(text: string, whenEmpty: string, isRight: boolean, whenWrong: string) {
  if (!text) return whenEmpty;
  return isRight ? undefined : whenWrong;
}

/** What is wrong with each field. */
export const validate = (form: AccountForm): FieldTexts<AccountForm> => ({
  accHolderName: judge(
    form.accHolderName,
    'Please enter name',
    USER_NAME_REGEX.test(form.accHolderName),
    'Please enter valid name',
  ),
  accNumber: judge(
    form.accNumber,
    'Please enter Account Number',
    ACCOUNT_NUMBER.test(form.accNumber),
    'Please enter valid Account Number',
  ),
  verifyAccNumber: judge(
    form.verifyAccNumber,
    'Please verify your account number',
    form.verifyAccNumber === form.accNumber,
    'Account number does not match',
  ),
  IFSCCode: judge(
    form.IFSCCode,
    'Please enter IFSC code',
    IFSC_CODE.test(form.IFSCCode),
    'Please enter valid IFSC code',
  ),
});
