/*
 * Checks the path and the route state that follow an accepted card or face, for users and
 * guardians.
 */
import { nextStep } from './nextStep';
import type { IdentityStatus } from './types';

const routes = {
  KYC_VERIFICATION: '/pan/:relation?',
  FACE_VERIFICATION: '/selfie/:relation?',
  AADHAAR_VERIFICATION: '/aadhaar',
  E_SIGN: '/e-sign',
};
/**
 * Arguments left out become undefined, which stands for a record without an age or a name.
 */
const who = (isAdult?: boolean, signerName?: string): { identity: IdentityStatus } => ({
  identity: {
    isComplete: false,
    unVerifiedWith: [],
    verifiedWith: [],
    isAdult,
    metaData: { OCR: { signerName } },
  },
});
const card = { panImage: 'pan.png' };

// The guardian's row has no `isAdult` and still leads to signing: the relation alone keeps a
// guardian from being asked for another guardian.
test.each([
  ['a card', 'SELF', card, '/selfie/SELF', card],
  ['a guardian’s card', 'GUARDIAN', card, '/selfie/GUARDIAN', card],
  ['an adult', 'SELF', who(true, 'Asha'), '/e-sign', { signerName: 'Asha', isAdult: true }],
  ['an adult without a name', 'SELF', who(true), '/e-sign', { signerName: '', isAdult: true }],
  ['a minor', 'SELF', who(false, 'Asha'), '/pan/GUARDIAN', {}],
  ['a minor’s guardian', 'GUARDIAN', who(), '/e-sign', { signerName: '', isAdult: false }],
] as const)('after %s', (_, relation, accepted, path, state) => {
  expect(nextStep(routes, relation, accepted)).toEqual({ path, state });
});
