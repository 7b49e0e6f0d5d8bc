/*
 * Plays the identity checks that lead to a signed contract, and remembers for each user which
 * steps are done. The check endpoints record their steps through pass, and the status endpoint
 * works out by openSteps what is left. The name on a guardian's card is kept with the steps,
 * because the contract terms need it later. The switches of identityDesk are read on each request,
 * so they change the outcome without touching what a user has done.
 */
import type {
  EsignForm,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
  Relation,
} from '../../src/identity/kit/types';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { esignTerms } from './esignTerms';
import { senderOf } from './sender';

/** What the identity checks find. */
export const identityDesk = serverState(() => ({
  /** Every user has passed them all. */
  isVerified: false,
  /** Every user is too young to sign, and needs a guardian. */
  isMinor: false,
  /** The selfie is that of the person on the card. */
  facesMatch: true,
  /** What was passed once isn't checked again. */
  checksOnce: false,
}));

interface Identity {
  done: string[];
  metaData: NonNullable<IdentityStatus['metaData']>;
}

/**
 * A function, so that each user gets a list and a record of their own; one shared object would mix
 * their progress.
 */
const unknown = (): Identity => ({ done: [], metaData: {} });

/** How far each user has come. */
export const identities = serverState<Record<UserName, Identity>>(() => ({
  asha: unknown(),
  ravi: unknown(),
}));

const identityOf = (request: Pick<EndpointRequest, 'headers'>) =>
  identities[senderOf(request).handle];

function pass(identity: Identity, relation: Relation, ...steps: string[]) {
  // A guardian's steps are kept apart by a G in front: OCR and NUM become GOCR and GNUM, the names
  // that openSteps looks for.
  const passed = relation === 'GUARDIAN' ? steps.map((step) => `G${step}`) : steps;
  // Refuses only if all the steps were done before; one new step among them lets the whole call
  // through.
  if (identityDesk.checksOnce && passed.every((step) => identity.done.includes(step))) {
    refuse(409, { error: { message: 'This has been checked before' } });
  }
  // Repeated checks add their steps again. That doesn't disturb openSteps, which asks only whether
  // a step is in the list.
  identity.done.push(...passed);
  return { data: {} };
}

/**
 * The answer follows from the switches and the done list at this moment: turning isMinor on opens
 * the guardian's steps for somebody who had finished. ESIGN stays last, after all the checks.
 */
function openSteps({ done }: Identity) {
  if (identityDesk.isVerified) return [];
  const guardian = identityDesk.isMinor ? ['GOCR', 'GNUM', 'GFACE'] : [];
  return ['OCR', 'NUM', 'FACE', ...guardian, 'ESIGN'].filter((step) => !done.includes(step));
}

/** A card that the tax office doesn't know. */
const UNKNOWN_CARD = 'ABCDE0000F';

export const identityChecks: Endpoint[] = [
  [
    'POST',
    '/payments-api-gateway/v1/identity/pan-ocrwithnum',
    (request: EndpointRequest<PanForm>) => {
      const { relation, idFrontImage, idName, idNumber } = request.body;
      const identity = identityOf(request);
      // Refused before anything is stored, so the details of an earlier card remain.
      if (idNumber === UNKNOWN_CARD) {
        refuse(400, { error: { cause: { idNumber: 'There is no card with this number' } } });
      }
      const record = relation === 'GUARDIAN' ? 'GOCR' : 'OCR';
      // Kept under the same name as the step, and read again for the status and for the contract
      // terms.
      identity.metaData[record] = { frontSideUrl: idFrontImage, signerName: idName };
      return pass(identity, relation, 'OCR', 'NUM');
    },
  ],
  [
    'POST',
    '/payments-api-gateway/v1/identity/pan-face',
    (request: EndpointRequest<FacePhotos>) => {
      const identity = identityOf(request);
      if (!identityDesk.facesMatch) {
        const externalServiceError = 'This face is not the one on the PAN card';
        refuse(400, { error: { cause: { externalServiceError } } });
      }
      return pass(identity, request.body.relation, 'FACE');
    },
  ],
  [
    'GET',
    '/payments-api-gateway/v1/identity',
    (request): { data: IdentityStatus } => {
      const identity = identityOf(request);
      const unVerifiedWith = openSteps(identity);
      // verifiedWith shows the steps really done, so it can be empty while isVerified makes
      // isComplete true. The card details are sent only if the query has meta=true.
      return {
        data: {
          isComplete: !unVerifiedWith.length,
          unVerifiedWith,
          verifiedWith: identity.done,
          isAdult: !identityDesk.isMinor,
          metaData: request.query.meta === 'true' ? identity.metaData : undefined,
        },
      };
    },
  ],
  [
    'GET',
    '/payments-api-gateway/v1/contract/terms',
    (request): { data: EsignTerms } => {
      // Query values are strings, so isAdult has to be compared with the word true; the text false
      // would count as true by itself.
      const { signerName = '', isAdult } = request.query;
      const guardian = identityOf(request).metaData.GOCR?.signerName;
      // For a minor the guardian from the GOCR card signs. Before that card is known, the name
      // from the query stands in.
      return {
        data: {
          signer_name: isAdult === 'true' ? signerName : (guardian ?? signerName),
          is_adult: isAdult === 'true',
          contract: esignTerms,
        },
      };
    },
  ],
  [
    'POST',
    '/payments-api-gateway/v1/contract/sign',
    (request: EndpointRequest<EsignForm>) => {
      senderOf(request);
      if (!request.body.signerName) refuse(400, { error: { message: 'Who signs?' } });
      // The contract id must be the one that the PATCH below accepts, or signing can't be
      // completed.
      return { data: { requestId: 'esign-1', contractId: 'contract-1' } };
    },
  ],
  [
    'PATCH',
    '/payments-api-gateway/v1/contract/:contractId',
    (request) => {
      const identity = identityOf(request);
      if (request.params.contractId !== 'contract-1') {
        refuse(404, { error: { message: 'No such contract' } });
      }
      // Recorded as SELF even if a guardian signs, since openSteps knows ESIGN but no GESIGN.
      return pass(identity, 'SELF', 'ESIGN');
    },
  ],
];
