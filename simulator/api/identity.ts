import type {
  EsignForm,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
  Relation,
} from '../../src/wallet/types';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';

/** How far the one simulated user has come with the identity checks. */
export const identity = serverState(() => ({
  open: ['OCR', 'NUM', 'FACE', 'ESIGN'],
  done: [] as string[],
  metaData: {} as NonNullable<IdentityStatus['metaData']>,
}));

function pass(relation: Relation, ...steps: string[]) {
  const passed = relation === 'GUARDIAN' ? steps.map((step) => `G${step}`) : steps;
  identity.open = identity.open.filter((step) => !passed.includes(step));
  identity.done.push(...passed);
  return { data: {} };
}

const terms: EsignTerms['contract'] = [
  {
    sectionId: 'payout',
    sectionTitle: 'Payout terms',
    data: [{ id: 'payout-1', type: 'paragraph', data: 'Earnings are paid out in rupees.' }],
  },
];

export const identityChecks: Endpoint[] = [
  [
    'POST',
    '/payments-api-gateway/v1/identity/pan-ocrwithnum',
    ({ body }: EndpointRequest<PanForm>) => {
      const record = body.relation === 'GUARDIAN' ? 'GOCR' : 'OCR';
      identity.metaData[record] = { frontSideUrl: body.idFrontImage, signerName: body.idName };
      return pass(body.relation, 'OCR', 'NUM');
    },
  ],
  [
    'POST',
    '/payments-api-gateway/v1/identity/pan-face',
    ({ body }: EndpointRequest<FacePhotos>) => pass(body.relation, 'FACE'),
  ],
  [
    'GET',
    '/payments-api-gateway/v1/identity',
    ({ query }): { data: IdentityStatus } => ({
      data: {
        isComplete: !identity.open.length,
        unVerifiedWith: identity.open,
        verifiedWith: identity.done,
        isAdult: true,
        metaData: query.meta === 'true' ? identity.metaData : undefined,
      },
    }),
  ],
  [
    'GET',
    '/payments-api-gateway/v1/contract/terms',
    ({ query }): { data: EsignTerms } => ({
      data: {
        signer_name: query.signerName ?? '',
        is_adult: query.isAdult === 'true',
        contract: terms,
      },
    }),
  ],
  [
    'POST',
    '/payments-api-gateway/v1/contract/sign',
    ({ body }: EndpointRequest<EsignForm>) =>
      body.signerName
        ? { data: { requestId: 'esign-1', contractId: 'contract-1' } }
        : refuse(400, 'Who signs?'),
  ],
  [
    'PATCH',
    '/payments-api-gateway/v1/contract/:contractId',
    ({ params }) =>
      params.contractId === 'contract-1' ? pass('SELF', 'ESIGN') : refuse(404, 'No such contract'),
  ],
];
