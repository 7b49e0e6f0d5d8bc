import { getFlagForCountryISOCode, searchCountries, validatePhoneNumber } from './countries';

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
  expect(searchCountries(groups, '')).toEqual(groups);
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
