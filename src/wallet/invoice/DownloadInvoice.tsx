interface DownloadInvoiceProps {
  /** The order's id. */
  invoiceId: string;
  isCreditNote: boolean;
  /** For the histories of other features. */
  isSpotTransactionHistory: boolean;
}

export function DownloadInvoice(_props: DownloadInvoiceProps) {
  return null;
}
