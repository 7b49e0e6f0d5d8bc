import settings from '../../settings.json';
import { address } from '../app/api/address';
import { checkAnswer } from '../app/api/checkAnswer';
import { codeText } from '../app/api/refusal';
import { config } from '../app/config';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { Toast } from '../app/host/Toast';
import { RoutesList } from '../app/router/paths';
import { useBackHandler } from '../app/router/useBackHandler';
import { type TextKey, translate } from '../app/texts';
import { getUserId } from '../app/user/identity';
import { useUserStore } from '../app/user/userStore';
import { balanceProof } from '../wallet/balanceProof';
import { useCashoutStore } from '../wallet/kyc/store';
import { CashoutService } from '../wallet/service';
import { WalletEventsTracking } from '../wallet/WalletEventsTracking';
import type { FacePhotos, PanForm } from './kit/types';
import { useKYCSDK } from './kit/useKYCSDK';

// The identity kit knows nothing of this module: whatever it needs of us is handed in from here.

export const CashoutServiceWrapper = {
  checkPanKyc: (form: PanForm) => CashoutService.checkPanKyc({ ...form, ...balanceProof() }),

  faceVerify: ({ idSelfieImage, idFrontImage, relation }: FacePhotos) =>
    CashoutService.faceVerify({
      idSelfieImage,
      idFrontImage,
      relation,
      userConsent: true,
      idType: 'PAN',
      ...balanceProof(),
    }),

  /** The user has signed already, so the kit goes on even when we can't tell the server. */
  async updateAadhaarEsignResult(payload: object, contractId: string): Promise<void> {
    const userId = getUserId();
    const { getRedeemStatus } = CashoutServiceWrapper;
    try {
      const result = { ...payload, ...balanceProof() };
      await checkAnswer(CashoutService.aadhaarEsignResult(result, contractId));
    } catch (error) {
      ErrorHandler.reportStringError(
        'Error while updating aadhaar verification status after successful authentication',
        codeText(error),
      );
      // The server may know of the signature all the same: only its answer got lost.
      await getRedeemStatus();
      const { kycVerified, redeemRoute } = useCashoutStore.getState();
      // There is no route when it couldn't be asked.
      const isSigned = kycVerified && redeemRoute;
      if (!isSigned && getUserId() === userId) {
        Toast.show('There was a problem while e-signing please try again.', Toast.SHORT);
      }
      return;
    }
    // Whoever has closed the page meanwhile is back in the wallet, and that has asked too early.
    getRedeemStatus();
  },

  getRedeemStatus: () => useCashoutStore.getState().getRedeemStatus(),

  aadhaarEsignInit: CashoutService.aadhaarEsignInit,
  getEsignTerms: CashoutService.getEsignTerms,
  getUserRedeemData: CashoutService.getUserRedeemData,
};

/** The e-sign page for one request. A login may come between two of them. */
export function aadhaarWebViewSource(requestId: string) {
  const { userData, codePushData } = useUserStore.getState();
  return {
    uri:
      settings.aadhaarEsignUrl + address`?requestId=${requestId}&environment=${config.activeEnv}`,
    method: 'GET',
    headers: {
      'X-QUARLO-USERID': userData?.userId ?? '',
      'X-QUARLO-SECRET': userData?.secret ?? '',
      'APP-VERSION': String(userData?.appVersion ?? ''),
      'CODE-PUSH-VERSION': codePushData?.label ?? '',
    },
  };
}

// biome-ignore lint/correctness/useHookAtTopLevel: it is none, whatever its name
export const { KYCVerification, FaceVerification, AadhaarWebView, ESign } = useKYCSDK({
  RoutesList: {
    KYC_VERIFICATION: RoutesList.FULLSCREEN_KYC_VERIFICATION,
    FACE_VERIFICATION: RoutesList.FULLSCREEN_FACE_VERIFICATION,
    AADHAAR_VERIFICATION: RoutesList.FULLSCREEN_AADHAAR_VERIFICATION,
    E_SIGN: RoutesList.FULLSCREEN_E_SIGN,
  },
  CashoutService: CashoutServiceWrapper,
  ErrorHandler,
  WalletEventsTracking,
  useBackHandler,
  source: aadhaarWebViewSource,
  translate: (key) => translate(key as TextKey),
});
