import type { Answer } from '../../app/api/answer';
import type {
  EsignForm,
  EsignStart,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
} from './types';

/** What the kit needs of the module around it. Each screen is handed the part that it uses. */
export interface KitServices {
  /** The path patterns of the kit's own screens. */
  RoutesList: Record<
    'KYC_VERIFICATION' | 'FACE_VERIFICATION' | 'AADHAAR_VERIFICATION' | 'E_SIGN',
    string
  >;
  CashoutService: {
    /** Rejects when the card isn't accepted, with a reason for each field. */
    checkPanKyc: (form: PanForm) => Promise<unknown>;
    /** Rejects when the faces differ. */
    faceVerify: (photos: FacePhotos) => Promise<unknown>;
    getUserRedeemData: (types: string[], requireMeta: boolean) => Promise<Answer<IdentityStatus>>;
    getEsignTerms: (signer: {
      signerName: string;
      isAdult: boolean;
    }) => Promise<Answer<EsignTerms>>;
    aadhaarEsignInit: (form: EsignForm) => Promise<Answer<EsignStart>>;
    /** Never rejects. */
    updateAadhaarEsignResult: (payload: object, contractId: string) => Promise<void>;
    /** Has the module around the kit see how far the user has come. Never rejects. */
    getRedeemStatus: () => Promise<void>;
  };
  ErrorHandler: { reportStringError: (message: string, error?: unknown) => void };
  WalletEventsTracking: {
    /** A photo could not be uploaded. */
    walletKycVerificationActionEvent: (action: string, userRole: 'user' | 'guardian') => void;
  };
  /** Takes the hardware back button, unless told otherwise, while the caller is shown. */
  useBackHandler: (options?: { registerBackHandler?: boolean; onBackPressed?: () => boolean }) => {
    closeOrBack: () => void;
  };
  /** The e-sign page for one request. */
  source: (requestId: string) => { uri: string; method: string; headers: Record<string, string> };
}
