import type { Answer } from '../../app/api/answer';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';
import type { IdentityStatus, KycRouteState, Relation } from '../../identity/kit/types';

/** What the server may still want to know, in the order in which the user is asked. */
const KYC_STATES = [
  'OCR',
  'NUM',
  'FACE',
  'GOCR',
  'GNUM',
  'GFACE',
  'ESIGN',
  'KYC_VERIFIED',
] as const;

type KycStep = (typeof KYC_STATES)[number];

/** What the wallet's row says: the step and how it stands. */
const REDEEM_STATUS_MAPPING: Record<KycStep, [primary: string, secondary: string]> = {
  OCR: ['KYC Verification', 'Pending'],
  NUM: ['KYC Verification', 'Pending'],
  FACE: ['Self Face Verification', 'Pending'],
  GOCR: ['Guardian Verification', 'Pending'],
  GNUM: ['Guardian Verification', 'Pending'],
  GFACE: ['Guardian Face Verification', 'Pending'],
  ESIGN: ['E-sign', 'Pending'],
  KYC_VERIFIED: ['KYC Verified', ''],
};

export interface KycState {
  /** The user may cash out. */
  kycVerified: boolean;
  /** The texts of the wallet's row. Null hides it. */
  redeemPillData: { primaryText: string; secondaryText: string } | null;
  /** The open step; "" when the server named none that we know. Null until it was asked. */
  kycStatus: KycStep | '' | null;
  /** The path to open next, or "". */
  redeemRoute: string;
  navigationData: KycRouteState | null;
}

const getCurrentKycState = (unVerifiedSteps: string[]): KycStep | undefined =>
  KYC_STATES.find((step) => unVerifiedSteps.includes(step));

type NextScreen = Pick<KycState, 'redeemRoute' | 'navigationData'>;

/** The screen that asks for a step. It fails on a record without the lists that it needs. */
function screenOf(step: KycStep | '', status: IdentityStatus): NextScreen {
  const { verifiedWith, metaData, isAdult } = status;
  const kycForm = (relation: Relation, query = ''): NextScreen => ({
    redeemRoute: screenPath(RoutesList.FULLSCREEN_KYC_VERIFICATION, { relation }) + query,
    navigationData: { relation },
  });
  const selfie = (relation: Relation, panImage?: string): NextScreen => ({
    redeemRoute: screenPath(RoutesList.FULLSCREEN_FACE_VERIFICATION, { relation }),
    navigationData: { panImage, relation },
  });
  switch (step) {
    case 'OCR':
    case 'NUM':
      // Who has shown their face already isn't asked again.
      return kycForm('SELF', `?skipFace=${verifiedWith.includes('FACE') ? 1 : 0}`);
    case 'FACE':
      return selfie('SELF', metaData?.OCR?.frontSideUrl);
    case 'GOCR':
    case 'GNUM':
      return kycForm('GUARDIAN');
    case 'GFACE':
      return selfie('GUARDIAN', metaData?.GOCR?.frontSideUrl);
    case 'ESIGN':
      return {
        redeemRoute: RoutesList.FULLSCREEN_E_SIGN,
        navigationData: { signerName: metaData?.OCR?.signerName, isAdult: !!isAdult },
      };
    default:
      return { redeemRoute: '', navigationData: null };
  }
}

/** Where a user who wants to cash out must go, by what the server knows of them. */
export function getStateByKycStatus({ data }: Partial<Answer<IdentityStatus>>): KycState {
  if (data?.isComplete) {
    return {
      kycVerified: true,
      redeemPillData: rowOf('KYC_VERIFIED'),
      kycStatus: 'KYC_VERIFIED',
      redeemRoute: RoutesList.FULLSCREEN_REDEEM,
      navigationData: null,
    };
  }
  const kycStatus = (data && getCurrentKycState(data.unVerifiedWith)) ?? '';
  const next = data ? screenOf(kycStatus, data) : { redeemRoute: '', navigationData: null };
  if (!next.redeemRoute) {
    // The steps alone: the record holds a name and the address of a photo.
    const steps = JSON.stringify(data?.unVerifiedWith);
    ErrorHandler.reportStringError(`redeem route could not be identified: ${steps}`);
  }
  return { kycVerified: false, redeemPillData: rowOf(kycStatus), kycStatus, ...next };
}

function rowOf(step: KycStep | '') {
  const [primaryText, secondaryText] = step ? REDEEM_STATUS_MAPPING[step] : ['', ''];
  return { primaryText, secondaryText };
}

/**
 * The path that a press may open now. Photo and name are kept apart, in protected storage, and may
 * not have outlived the last run: their steps then wait for the server.
 */
export function openRoute({ kycStatus, redeemRoute, navigationData }: KycState): string {
  const needsRecord = kycStatus === 'FACE' || kycStatus === 'GFACE' || kycStatus === 'ESIGN';
  return needsRecord && !navigationData ? '' : redeemRoute;
}
