import type { IdDocument } from '../types';

/** What becomes of the photo that was taken last. */
export type PhotoUpload =
  | { step: 'none' }
  | { step: 'running' }
  /** With the server's reason, if it gave one. */
  | { step: 'failed'; reason?: string };

/** What the user has done so far to prove who they are. */
export interface IdProof {
  /** By the id of the selector. */
  choices: Record<'accountType' | 'idType', string> & Record<string, string>;
  /** Where the photo is. "" without one. */
  idUrl: string;
  /** The name that the check has read on the photo. "" where nothing was checked. */
  adminName: string;
  hasAgreed: boolean;
  upload: PhotoUpload;
}

export const EMPTY_PROOF: IdProof = {
  choices: { accountType: 'Creator', idType: 'Driving License' },
  idUrl: '',
  adminName: '',
  hasAgreed: false,
  upload: { step: 'none' },
};

/** The photo was taken of what was chosen before. */
export const withChoice = ({ choices }: IdProof, id: string, name: string): Partial<IdProof> => ({
  choices: { ...choices, [id]: name },
  idUrl: '',
});

export const hasTakenPhoto = ({ idUrl, upload }: IdProof) => !!idUrl || upload.step === 'failed';

export const isComplete = ({ idUrl, hasAgreed }: IdProof) => !!idUrl && hasAgreed;

/** The servers know no other selectors than these two. */
export const documentOf = ({ choices, idUrl }: IdProof): Omit<IdDocument, 'subscriptionId'> => ({
  accountType: choices.accountType,
  idType: choices.idType,
  idUrl,
});
