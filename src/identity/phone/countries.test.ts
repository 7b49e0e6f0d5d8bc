import {
  type CountryGroup,
  getFlagForCountryISOCode,
  readPhoneNumber,
  searchCountries,
  validatePhoneNumber,
} from './countries';

test('a search keeps the groups in which a name has the text', () => {
  const country = (name: string) => ({ name, areaCode: '1', isoCode: 'XX' });
  const groups = [
    { firstLetter: 'B', countries: [country('Bangladesh')] },
    { firstLetter: 'I', countries: [country('India'), country('Iraq')] },
    { firstLetter: 'S', countries: [country('Saint Vincent and the Grenadines')] },
  ];
  expect(searchCountries(groups, 'IND')).toEqual([
    { firstLetter: 'I', countries: [country('India')] },
  ]);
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

test.each([
  ['', '91', true],
  ['980000000', '91', false],
  ['9800000000', '91', true],
  ['1234', '880', false],
  ['12345', '880', true],
])('"%s" with +%s may be typed: %p', (number, areaCode, isValid) => {
  expect(validatePhoneNumber(number, areaCode)).toBe(isValid ? '' : 'Invalid Phone Number');
});

test.each([
  ['98000 00001', '91', '9800000001'],
  ['09800000001', '91', '9800000001'],
  ['+91 98000-00001', '91', '9800000001'],
  ['0091 (0) 98000 00001', '91', '9800000001'],
  // Numbers that are still being typed, or begin like a calling code.
  ['0', '91', ''],
  ['91 980', '91', '91980'],
  ['9198000001', '91', '9198000001'],
  ['0612', '39', '0612'],
  ['+880 1712-345678', '880', '1712345678'],
  ['01712345678', '880', '1712345678'],
  ['123456789012', '91', '123456789012'],
])('"%s" after +%s is %s', (text, areaCode, digits) => {
  expect(readPhoneNumber(text, areaCode)).toBe(digits);
});
