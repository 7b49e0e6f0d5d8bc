/*
 * Checks how the answer about a user's identity becomes the next step of a cash-out.
 * getStateByKycStatus picks a step and gives its title and route state, and openRoute yields the
 * path, which is empty when there is nowhere to go. The tables cover steps that lead on, answers
 * that lead nowhere and are reported, and states that lack the data of their last run.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { IdentityStatus, KycRouteState } from '../../identity/kit/types';
import { getStateByKycStatus, type KycState, openRoute } from './kycSteps';

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
// The first table expects no report and the second exactly one, so calls must not carry over from
// row to row.
beforeEach(() => report.mockClear());

/**
 * The two cards differ in picture and name, so a row that mixed up the user and the guardian would
 * fail.
 */
const metaData: IdentityStatus['metaData'] = {
  OCR: { frontSideUrl: 'https://pictures/own.png', signerName: 'Asha Rao' },
  GOCR: { frontSideUrl: 'https://pictures/guardian.png', signerName: 'Maya Rao' },
};
/**
 * An unfinished check unless told otherwise: "more" is spread last and so wins, as isComplete does
 * in the last row of the first table.
 */
const status = (unVerifiedWith: string[], more?: Partial<IdentityStatus>): IdentityStatus => ({
  isComplete: false,
  unVerifiedWith,
  verifiedWith: [],
  metaData,
  ...more,
});

const KYC = '/cashout/kyc-verification';

// The first row names ESIGN before NUM and still gets the verification form. In the user's own
// form skipFace turns from 0 to 1 once FACE is among the verified steps. In the last row OCR is
// still listed as open, but isComplete outweighs it and leads to redeem.
test.each<[IdentityStatus, string, KycRouteState | null, string]>([
  // The steps come in our order, whatever theirs is.
  [status(['ESIGN', 'NUM']), `${KYC}/SELF?skipFace=0`, { relation: 'SELF' }, 'KYC Verification'],
  [
    status(['NUM'], { verifiedWith: ['FACE'] }),
    `${KYC}/SELF?skipFace=1`,
    { relation: 'SELF' },
    'KYC Verification',
  ],
  [
    status(['FACE', 'ESIGN']),
    '/cashout/face-verification/SELF',
    { relation: 'SELF', panImage: 'https://pictures/own.png' },
    'Self Face Verification',
  ],
  [status(['GFACE', 'GOCR']), `${KYC}/GUARDIAN`, { relation: 'GUARDIAN' }, 'Guardian Verification'],
  // One form asks for the guardian's card and its number.
  [status(['GFACE', 'GNUM']), `${KYC}/GUARDIAN`, { relation: 'GUARDIAN' }, 'Guardian Verification'],
  [
    status(['GFACE']),
    '/cashout/face-verification/GUARDIAN',
    { relation: 'GUARDIAN', panImage: 'https://pictures/guardian.png' },
    'Guardian Face Verification',
  ],
  [status(['ESIGN']), '/cashout/e-sign', { signerName: 'Asha Rao', isAdult: false }, 'E-sign'],
  [status(['OCR'], { isComplete: true }), '/cashout/redeem', null, 'KYC Verified'],
])('%j leads to %s', (data, path, state, title) => {
  const next = getStateByKycStatus({ data });
  expect(openRoute(next)).toBe(path);
  expect(next).toMatchObject({ navigationData: state, redeemPillData: { primaryText: title } });
  expect(next.kycVerified).toBe(data.isComplete);
  expect(report).not.toHaveBeenCalled();
});

// KYC_VERIFIED among the unfinished steps brings the title "KYC Verified", yet kycVerified stays
// false and no path opens: the title alone proves nothing.
test.each([
  [status(['RETINA']), '["RETINA"]', ''],
  [status(['KYC_VERIFIED']), '["KYC_VERIFIED"]', 'KYC Verified'],
  [undefined, 'undefined', ''],
])('%j leads nowhere, and the report names the steps alone', (data, steps, title) => {
  const next = getStateByKycStatus({ data });
  expect(next).toMatchObject({ kycVerified: false, redeemPillData: { primaryText: title } });
  expect(openRoute(next)).toBe('');
  // Compared in full because the status also carries names and picture addresses in its metaData,
  // and none of them may get into a report.
  expect(report.mock.calls).toEqual([[`redeem route could not be identified: ${steps}`]]);
});

// The face steps need a picture and ESIGN a signer's name from navigationData. With null there
// they open nothing, although a redeemRoute is stored; the other two need no such data and follow
// it.
test.each([
  ['FACE', ''],
  ['GFACE', ''],
  ['ESIGN', ''],
  ['OCR', '/next'],
  ['KYC_VERIFIED', '/next'],
] as const)('%s without the record of the last run leads to "%s"', (kycStatus, path) => {
  const restored = { kycStatus, redeemRoute: '/next', navigationData: null } as KycState;
  expect(openRoute(restored)).toBe(path);
});
