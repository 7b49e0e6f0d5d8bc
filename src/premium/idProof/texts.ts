/**
 * Wording for the upload of an ID, and the values by which a request says whether a photo is only
 * uploaded or the document submitted; as const makes the texts read-only to the compiler.
 */
export const ID_UPLOAD_DESC = {
  PROCESSING_DESC:
    'Please wait a few seconds while we upload your documents for Zubi Blue Subscription.',
  PROCESSING_HEADER: 'Upload in Progress',
  FAILED_HEADING: 'Upload Failed',
  FAILED_DESC:
    "Your upload has failed because the image wasn't uploaded properly.Kindly upload your ID again. ",
} as const;

export const MASK_ID_DESC = [
  'To prevent misuse, please share only masked versions of your ID for verification.',
  'Please ensure your NAME, DOB & Gender are visible in your ID.',
] as const;

/** What is done with a document. */
export enum IdCollectionAction {
  SUBMIT = 'submit',
  UPLOAD = 'upload',
}
