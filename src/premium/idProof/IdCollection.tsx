interface IdCollectionProps {
  subscriptionId: string;
  /** The user has come from a payment on this screen. */
  isPaymentPage: boolean;
  /** The document is on its way to be reviewed. */
  onSubmission: () => void;
}

/** Takes the photo of a document, without which a paid plan doesn't begin. */
export function IdCollection(_: IdCollectionProps) {
  return null;
}
