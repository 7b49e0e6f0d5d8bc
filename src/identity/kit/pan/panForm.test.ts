/*
 * Tests the two pure functions of the PAN form with plain data. The table lays changes over one
 * filled form and compares the error texts that come back, while the last test covers what depends
 * on the relation: whether a birth date is required, and whether it is sent.
 */
import { checkEntries, noEntries, panRequest } from './panForm';

/**
 * The blanks around the name let the last test see it trimmed. Months count from 0, so 2 is March
 * and the request must say 05/03/2001.
 */
const filled = {
  panFilePath: 'file:///pan.png',
  panNumber: 'ABCDE1234F',
  panName: ' ASHA K. RAO ',
  dateOfBirth: String(new Date(2001, 2, 5).getTime()),
};
const texts: Record<string, string> = {
  enter_name: 'Enter %value%',
  enter_valid_name: 'Enter valid %value%',
};
const check = (changes: Partial<typeof filled>, relation: 'SELF' | 'GUARDIAN' = 'SELF') =>
  checkEntries({ ...filled, ...changes }, relation, (key) => texts[key] ?? key);

test.each([
  ['everything', {}, {}],
  ['small letters', { panNumber: 'abcde1234f' }, { panNumber: 'Enter valid kyc_pan_number' }],
  ['nine characters', { panNumber: 'ABCDE1234' }, { panNumber: 'Enter valid kyc_pan_number' }],
  ['a digit in the name', { panName: 'ASHA 2' }, { panName: 'Enter valid pan_name' }],
  ['blanks for a name', { panName: '  ' }, { panName: 'Enter pan_name' }],
  [
    'nothing',
    noEntries,
    {
      panFilePath: 'upload_pan',
      panNumber: 'Enter kyc_pan_number',
      panName: 'Enter pan_name',
      dateOfBirth: 'Please add date of birth',
    },
  ],
])('a form with %s', (_, changes, errors) => {
  // toEqual skips keys that hold undefined, so {} stands for a form without errors.
  expect(check(changes)).toEqual(errors);
});

test('a birth date is asked of the user, and sent as the day that was picked', () => {
  expect(check({ dateOfBirth: '' }, 'GUARDIAN')).toEqual({});
  const request = {
    userConsent: true,
    idType: 'PAN',
    idNumber: 'ABCDE1234F',
    idFrontImage: 'https://pan.png',
    idName: 'ASHA K. RAO',
  };
  expect(panRequest(filled, 'GUARDIAN', 'https://pan.png')).toEqual({
    ...request,
    relation: 'GUARDIAN',
  });
  expect(panRequest(filled, 'SELF', 'https://pan.png')).toEqual({
    ...request,
    relation: 'SELF',
    idDob: '05/03/2001',
  });
});
