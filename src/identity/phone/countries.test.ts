/*
 * Checks the helpers behind the country sheet and the number field: the search by name, the flag,
 * and the reading of a typed or pasted number. The tables pair each text with a calling code,
 * because the same digits can mean different things in different countries.
 */
import {
  type CountryGroup,
  getFlagForCountryISOCode,
  readPhoneNumber,
  searchCountries,
} from './countries';

test('a search keeps the groups in which a name has the text', () => {
  // Code and flag are the same for all of them, so only the name can decide a match.
  const country = (name: string) => ({ name, areaCode: '1', isoCode: 'XX' });
  const groups = [
    { firstLetter: 'B', countries: [country('Bangladesh')] },
    { firstLetter: 'I', countries: [country('India'), country('Iraq')] },
    { firstLetter: 'S', countries: [country('Saint Vincent and the Grenadines')] },
  ];
  // Case doesn't matter. Iraq drops out of the group that stays, and groups without a match go
  // entirely.
  expect(searchCountries(groups, 'IND')).toEqual([
    { firstLetter: 'I', countries: [country('India')] },
  ]);
  // A group may come without its countries. Even the empty search, which keeps all others, must
  // drop it and not throw.
  const unfinished = { firstLetter: 'X' } as CountryGroup;
  expect(searchCountries([...groups, unfinished], '')).toEqual(groups);
});

test.each([
  ['IN', '🇮🇳'],
  ['in', ''],
  ['', ''],
])('the flag of "%s"', (isoCode, flag) => {
  expect(getFlagForCountryISOCode(isoCode)).toBe(flag);
});

// A prefix is removed only when the length allows it: 919123456789 loses its 91, while the ten
// digits of 9123456789 are already a whole number and keep theirs.
test.each([
  ['98000 00001', '91', '9800000001'],
  ['09800000001', '91', '9800000001'],
  ['+91 98000-00001', '91', '9800000001'],
  ['0091 (0) 98000 00001', '91', '9800000001'],
  ['919123456789', '91', '9123456789'],
  ['9123456789', '91', '9123456789'],
  ['+880 1712-345678', '880', '1712345678'],
  ['01712345678', '880', '1712345678'],
  ['8801712345678', '880', '1712345678'],
  ['0501234567', '971', '501234567'],
  ['+971 (0)50 123 4567', '971', '501234567'],
  // The 0 is theirs.
  ['0123456789', '225', '0123456789'],
  ['0195123456', '229', '0195123456'],
  ['+241 06031234', '241', '06031234'],
  ['061234567', '242', '061234567'],
  // Gabon's newer numbers have none.
  ['062123456', '241', '62123456'],
  // Numbers abroad have many lengths, and may begin like their calling code.
  ['12345', '880', '12345'],
  ['55 99999 9999', '55', '55999999999'],
  ['123456789012', '880', '123456789012'],
])('"%s" in the country +%s is %s', (text, areaCode, number) => {
  expect(readPhoneNumber(text, areaCode)).toBe(number);
});

// For +91 exactly ten digits must remain, so nine after a 0 or a 91 fail. A foreign +65 or 0065
// fails as well. For +880 four digits are too few and 13 too many, while 5 and 12 pass above.
test.each([
  ['', '91'],
  ['980000000', '91'],
  ['0980000000', '91'],
  ['91980000000', '91'],
  ['98000000012', '91'],
  ['+65 9123 4567', '91'],
  ['0065 9123 4567', '91'],
  ['1234', '880'],
  ['1234567890123', '880'],
])('"%s" is no number in the country +%s', (text, areaCode) => {
  expect(readPhoneNumber(text, areaCode)).toBe('');
});
