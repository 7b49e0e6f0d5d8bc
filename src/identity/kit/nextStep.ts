import { screenPath } from '../../app/router/screenPath';
import type { KitServices } from './KitServices';
import type { IdentityStatus, KycRouteState, Relation } from './types';

/** A card alone, with its photo for the selfie to be compared with; or a face too, and who it is. */
export type Accepted = { panImage: string } | { identity: IdentityStatus };

interface NextStep {
  path: string;
  state: KycRouteState;
}

/** A minor shows card and face, and then a guardian does. Whoever is of age signs. */
export function nextStep(
  { FACE_VERIFICATION, KYC_VERIFICATION, E_SIGN }: KitServices['RoutesList'],
  relation: Relation,
  accepted: Accepted,
): NextStep {
  if ('panImage' in accepted) {
    const { panImage } = accepted;
    return { path: screenPath(FACE_VERIFICATION, { relation }), state: { panImage } };
  }
  const { isAdult, metaData } = accepted.identity;
  if (relation !== 'GUARDIAN' && !isAdult) {
    return { path: screenPath(KYC_VERIFICATION, { relation: 'GUARDIAN' }), state: {} };
  }
  return {
    path: screenPath(E_SIGN),
    state: { signerName: metaData?.OCR?.signerName ?? '', isAdult: Boolean(isAdult) },
  };
}
