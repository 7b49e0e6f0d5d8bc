import { address } from '../app/api/address';
import { facade } from '../app/api/facade';
import type {
  Answer,
  BalanceProof,
  EsignForm,
  EsignStart,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
} from './types';

const BASE = '/payments-api-gateway/v1';

type FaceCheck = FacePhotos & BalanceProof & { userConsent: true; idType: 'PAN' };

export const CashoutService = {
  checkPanKyc: (data: PanForm & BalanceProof) =>
    facade.post<unknown>(`${BASE}/identity/pan-ocrwithnum`, data),

  faceVerify: (data: FaceCheck) => facade.post<unknown>(`${BASE}/identity/pan-face`, data),

  aadhaarEsignInit: (data: EsignForm) =>
    facade.post<Answer<EsignStart>>(`${BASE}/contract/sign`, data),

  aadhaarEsignResult: (data: object, contractId: string) =>
    facade.patch<unknown>(BASE + address`/contract/${contractId}`, data),

  getEsignTerms: ({ signerName, isAdult }: { signerName: string; isAdult: boolean }) =>
    facade.get<Answer<EsignTerms>>(
      BASE + address`/contract/terms?signerName=${signerName}&isAdult=${isAdult}`,
    ),

  /** How far the user has come with the given checks. */
  getUserRedeemData(types: string[], requireMeta = false) {
    const query = types.map((type) => address`type=${type}`);
    if (requireMeta) query.push('meta=true');
    return facade.get<Answer<IdentityStatus>>(`${BASE}/identity?${query.join('&')}`);
  },
};
