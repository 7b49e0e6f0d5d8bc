export interface Country {
  name: string;
  /** The calling code, without "+". */
  areaCode: string;
  /** Two capital letters. */
  isoCode: string;
}

/** Written by the app's editors, in the order of the list. */
export interface CountryGroup {
  firstLetter: string;
  countries: Country[];
}

/** Without the calling code. */
export const NUMBER_LENGTH = 10;

/** The calling code. */
export const IndianCountryCode = 91;

export const IndiaCountryData: Country = {
  name: 'India',
  areaCode: `${IndianCountryCode}`,
  isoCode: 'IN',
};

/** The countries that have the text in their name, in their groups. An editor may leave fields empty. */
export function searchCountries(groups: CountryGroup[], text: string): CountryGroup[] {
  const wanted = text.toLowerCase();
  return groups
    .map(({ countries = [], ...group }) => ({
      ...group,
      countries: countries.filter(
        ({ name = '', areaCode }) => areaCode && name.toLowerCase().includes(wanted),
      ),
    }))
    .filter(({ countries }) => countries.length);
}

const REGIONAL_A = 0x1f1e6;

/** Phones draw the two letters as a flag, when they are written in signs of their own. */
export function getFlagForCountryISOCode(isoCode: string): string {
  if (!/^[A-Z]{2}$/.test(isoCode)) return '';
  const signs = [...isoCode].map((letter) => REGIONAL_A + letter.charCodeAt(0) - 65);
  return String.fromCodePoint(...signs);
}

/**
 * The digits of a number, also of one that is still being typed. Many people write the calling code or
 * a 0 in front of it: "+91 98000 00001", "09800000001".
 */
export function readPhoneNumber(text: string, areaCode: string): string {
  const isIndian = Number(areaCode) === IndianCountryCode;
  let digits = '';
  let rest = text.replace(/\D/g, '');
  while (rest !== digits) {
    digits = rest;
    const isTooLong = digits.length > NUMBER_LENGTH;
    // Some numbers abroad begin with a 0, ours never do.
    if (digits.startsWith('0') && (isTooLong || isIndian)) rest = digits.slice(1);
    else if (isTooLong && digits.startsWith(areaCode)) rest = digits.slice(areaCode.length);
  }
  return digits;
}

/** What is wrong with a number that is being typed, or "". Numbers abroad may be shorter than ours. */
export function validatePhoneNumber(phoneNumber: string, areaCode: string): string {
  const leastLength = Number(areaCode) === IndianCountryCode ? NUMBER_LENGTH : 5;
  return phoneNumber && phoneNumber.length < leastLength ? 'Invalid Phone Number' : '';
}
