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

export const IndiaCountryData: Country = { name: 'India', areaCode: '91', isoCode: 'IN' };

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

const isIndian = (areaCode: string) => areaCode === IndiaCountryData.areaCode;

/** With the calling code, no number in the world has more digits. */
const MOST_DIGITS = 15;

/**
 * The Ivory Coast, Benin, Gabon and the Congo, where mobile numbers can begin with a 0 of their own: how
 * many digits follow one that is only written in front.
 */
const DIGITS_AFTER_ZERO: Record<string, number> = { 225: 10, 229: 10, 241: 8, 242: 9 };

const isWhole = (digits: string, areaCode: string) =>
  isIndian(areaCode)
    ? /^[1-9]\d{9}$/.test(digits)
    : digits.length >= 5 && areaCode.length + digits.length <= MOST_DIGITS;

/**
 * The number without its calling code, or "" while the text is none of that country. Nothing is cut
 * off at the end: what is left could be somebody else's. Many people write the calling code or a 0 in
 * front: "+91 98000 00001", "09800000001".
 */
export function readPhoneNumber(text: string, areaCode: string): string {
  let digits = text.replace(/\D/g, '');
  if (/^\D*(\+|00)/.test(text)) {
    digits = digits.replace(/^00/, '');
    if (!digits.startsWith(areaCode)) return '';
    digits = digits.slice(areaCode.length);
  }
  for (const prefix of ['0', areaCode, '0']) {
    // With a shorter rest the number itself may begin like that.
    const fewest = prefix === '0' ? (DIGITS_AFTER_ZERO[areaCode] ?? 0) : 10;
    const isInFront = digits.startsWith(prefix) && digits.length - prefix.length >= fewest;
    if (isInFront) digits = digits.slice(prefix.length);
  }
  return isWhole(digits, areaCode) ? digits : '';
}

/** Whether no digit can follow. After "91" it may have been the calling code, and abroad nobody knows. */
export function isSurelyComplete(text: string, areaCode: string): boolean {
  const number = readPhoneNumber(text, areaCode);
  return isIndian(areaCode) && !!number && !number.startsWith(areaCode);
}
