import type {
  EsignForm,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
  Relation,
} from '../../src/wallet/identityTypes';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { senderOf } from './sender';

const unchecked = () => ({
  open: ['OCR', 'NUM', 'FACE', 'ESIGN'],
  done: [] as string[],
  metaData: {} as NonNullable<IdentityStatus['metaData']>,
});

/** How far each user has come with the identity checks. */
export const identities = serverState<Record<UserName, ReturnType<typeof unchecked>>>(() => ({
  asha: unchecked(),
  ravi: unchecked(),
}));

const identityOf = (request: Pick<EndpointRequest, 'headers'>) =>
  identities[senderOf(request).handle];

function pass(identity: ReturnType<typeof unchecked>, relation: Relation, ...steps: string[]) {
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
    (request: EndpointRequest<PanForm>) => {
      const { relation, idFrontImage, idName } = request.body;
      const identity = identityOf(request);
      const record = relation === 'GUARDIAN' ? 'GOCR' : 'OCR';
      identity.metaData[record] = { frontSideUrl: idFrontImage, signerName: idName };
      return pass(identity, relation, 'OCR', 'NUM');
    },
  ],
  [
    'POST',
    '/payments-api-gateway/v1/identity/pan-face',
    (request: EndpointRequest<FacePhotos>) =>
      pass(identityOf(request), request.body.relation, 'FACE'),
  ],
  [
    'GET',
    '/payments-api-gateway/v1/identity',
    (request): { data: IdentityStatus } => {
      const { open, done, metaData } = identityOf(request);
      return {
        data: {
          isComplete: !open.length,
          unVerifiedWith: open,
          verifiedWith: done,
          isAdult: true,
          metaData: request.query.meta === 'true' ? metaData : undefined,
        },
      };
    },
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
    (request: EndpointRequest<EsignForm>) => {
      senderOf(request);
      if (!request.body.signerName) refuse(400, { error: { message: 'Who signs?' } });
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
      return pass(identity, 'SELF', 'ESIGN');
    },
  ],
];
