import type { ReactNode } from 'react';
import settings from '../../settings.json';
import { address } from '../app/api/address';
import { config } from '../app/config';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { Toast } from '../app/host/Toast';
import { RoutesList } from '../app/router/paths';
import { useBackHandler } from '../app/router/useBackHandler';
import { type TextKey, translate } from '../app/texts';
import { useUserStore } from '../app/user/userStore';
import { useVgStore } from '../gifting/store';
import { CashoutService } from '../wallet/service';
import type { BalanceProof, FacePhotos, PanForm } from '../wallet/types';
import { WalletEventsTracking } from '../wallet/WalletEventsTracking';

// The identity kit knows nothing of this module: whatever it needs of us is handed in from here.

const kycRoutesConfig = {
  KYC_VERIFICATION: {
    screenName: 'KYCVerification',
    route: RoutesList.FULLSCREEN_KYC_VERIFICATION,
    exact: true,
  },
  FACE_VERIFICATION: {
    screenName: 'KYCFaceVerification',
    route: RoutesList.FULLSCREEN_FACE_VERIFICATION,
    exact: true,
  },
  AADHAAR_VERIFICATION: {
    screenName: 'AadhaarWebView',
    route: RoutesList.FULLSCREEN_AADHAAR_VERIFICATION,
    exact: true,
  },
  E_SIGN: { screenName: 'ESign', route: RoutesList.FULLSCREEN_E_SIGN, exact: true },
};

function balanceProof(): BalanceProof {
  const { inflowBalance, outflowBalance, totalOutflowEarned } = useVgStore.getState();
  return {
    creditBalanceAmount: inflowBalance,
    debitBalanceAmount: outflowBalance,
    totalDebitEarnedAmount: totalOutflowEarned,
  };
}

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
    try {
      await CashoutService.aadhaarEsignResult({ ...payload, ...balanceProof() }, contractId);
    } catch (error) {
      Toast.show('There was a problem while e-signing please try again.', Toast.SHORT);
      ErrorHandler.reportStringError(
        'Error while updating aadhaar verification status after successful authentication',
        error,
      );
    }
  },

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

function DefaultWrapper({ children }: { children?: ReactNode }) {
  return children;
}

/** What the kit's entry is called with, in its order. */
export const kitArguments = [
  kycRoutesConfig,
  CashoutServiceWrapper,
  ErrorHandler,
  WalletEventsTracking,
  useBackHandler,
  aadhaarWebViewSource,
  'dark',
  DefaultWrapper,
  (key: string) => translate(key as TextKey),
] as const;
