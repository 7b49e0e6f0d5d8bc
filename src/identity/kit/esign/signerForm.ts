/*
 * Checks the entries of the e-sign form and gives each field an error text or undefined. A name
 * that is badly formed is told as such before it is compared with the card.
 */
import { cashoutFormRegex } from '../../../app/validation';
import type { FieldTexts } from '../../../ui/forms/formState';
import { checkText } from '../checkText';
import type { EsignTerms } from '../types';

export interface SignerForm {
  signerName: string;
  emailId: string;
  place: string;
}

type Translate = (key: string) => string;

/** What is wrong with each entry. The signer is the person whose PAN card was checked. */
export function checkSigner(
  { signerName, emailId, place }: SignerForm,
  { signer_name = '', is_adult }: Partial<EsignTerms>,
  translate: Translate,
): FieldTexts<SignerForm> {
  // Terms without a name give '' here, which is falsy, so nothing is compared. 'ASHA RAO ' and '
  // asha rao ' count as the same.
  const isOther = signer_name.trim() && !isSameName(signer_name, signerName);
  // A function, so that the text is put together only for a mismatch.
  const otherName = () =>
    translate('signer_name_error').replace(
      '%value%',
      is_adult ? '' : `(${translate('guardian_name')})`,
    );

  return {
    signerName:
      checkText(translate, signerName, translate('name'), cashoutFormRegex.USER_NAME_REGEX) ??
      (isOther ? otherName() : undefined),
    emailId: checkText(translate, emailId, translate('email_id'), cashoutFormRegex.EMAIL_REGEX),
    place: checkText(translate, place, translate('place').toLowerCase()),
  };
}

const isSameName = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();
