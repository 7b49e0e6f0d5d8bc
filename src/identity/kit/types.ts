/** Whose identity is checked: a minor's guardian signs for them. */
export type Relation = 'SELF' | 'GUARDIAN';

export interface PanForm {
  relation: Relation;
  userConsent: true;
  idType: 'PAN';
  idNumber: string;
  /** Address of the uploaded photo. */
  idFrontImage: string;
  idName: string;
  /** "DD/MM/YYYY"; only the user's own. */
  idDob?: string;
}

export interface FacePhotos {
  /** Addresses of the uploaded photos. */
  idSelfieImage: string;
  idFrontImage: string;
  relation: Relation;
}

export interface EsignForm {
  info: string;
  signerName: string;
  signerEmail: string;
  signerCity: string;
  purpose: string;
  type: string;
  userType?: 'GUARDIAN';
}

export interface EsignStart {
  requestId: string;
  contractId: string;
}

export interface EsignTerms {
  signer_name: string;
  is_adult: boolean;
  contract: EsignPage[];
}

export interface EsignPage {
  sectionId: string;
  sectionTitle?: string;
  sectionSubTitle?: string;
  data?: EsignTerm[];
}

export interface EsignTerm {
  id: string;
  type: 'paragraph' | 'list';
  /** The text of a paragraph. */
  data?: string;
  title?: string;
  header?: string;
  value?: EsignTerm[];
  footer?: string;
}

export interface IdentityStatus {
  /** The user may cash out. */
  isComplete: boolean;
  unVerifiedWith: string[];
  verifiedWith: string[];
  isAdult?: boolean;
  metaData?: {
    OCR?: { frontSideUrl?: string; signerName?: string };
    /** The guardian's. */
    GOCR?: { frontSideUrl?: string; signerName?: string };
  };
}

/** What a step's screen is opened with. */
export interface KycRouteState {
  relation?: Relation;
  /** Address of the photo that the selfie is compared with. */
  panImage?: string;
  signerName?: string;
  isAdult?: boolean;
}
