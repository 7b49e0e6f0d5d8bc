/*
 * Turns the entries of the PAN form into error texts, and into the body of the request. Both
 * functions are pure and take the relation as an argument, because a birth date is required and
 * sent for SELF alone. Entries should pass checkEntries before they go to panRequest, which trims
 * and converts but checks nothing.
 */
import { formatToDateTime } from '../../../app/format/dates';
import { cashoutFormRegex } from '../../../app/validation';
import type { FieldTexts } from '../../../ui/forms/formState';
import { checkText } from '../checkText';
import type { PanForm, Relation } from '../types';

/** What the user has entered. */
export interface PanEntries {
  /** The photo on this phone, or its address on the web. */
  panFilePath: string;
  panNumber: string;
  panName: string;
  /** Milliseconds since 1970. */
  dateOfBirth: string;
}

export const noEntries: PanEntries = {
  panFilePath: '',
  panNumber: '',
  panName: '',
  dateOfBirth: '',
};

export function checkEntries(
  { panFilePath, panNumber, panName, dateOfBirth }: PanEntries,
  relation: Relation,
  translate: (key: string) => string,
): FieldTexts<PanEntries> {
  const { PAN_NUMBER, USER_NAME_REGEX } = cashoutFormRegex;
  const needsBirthday = relation === 'SELF' && !dateOfBirth;
  return {
    panFilePath: panFilePath ? undefined : translate('upload_pan'),
    panNumber: checkText(translate, panNumber, translate('kyc_pan_number'), PAN_NUMBER),
    panName: checkText(translate, panName, translate('pan_name'), USER_NAME_REGEX),
    dateOfBirth: needsBirthday ? 'Please add date of birth' : undefined,
  };
}

/**
 * An empty birth date would turn into Number('') = 0, the start of 1970. For a guardian the spread
 * of false adds nothing, so the request has no idDob key at all.
 */
export const panRequest = (
  { panNumber, panName, dateOfBirth }: PanEntries,
  relation: Relation,
  idFrontImage: string,
): PanForm => ({
  relation,
  userConsent: true,
  idType: 'PAN',
  idNumber: panNumber.trim(),
  idFrontImage,
  idName: panName.trim(),
  ...(relation === 'SELF' && { idDob: formatToDateTime(Number(dateOfBirth), 'DD/MM/YYYY') }),
});
