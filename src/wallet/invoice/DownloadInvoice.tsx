/*
 * Fetches the invoice of an order and, on a press, passes its address to onDownloadInvoice and
 * records the event with one of two trackers. While there is no address, the link is dimmed but
 * can still be pressed, and then only shows a hint to try again.
 */
import { useMemo } from 'react';
import { Toast } from '../../app/host/Toast';
import { useReferrer } from '../../app/router/referrer';
import { translate } from '../../app/texts';
import { trackSpotTransactionEvent, WalletEventsTracking } from '../WalletEventsTracking';
import { DownloadLink } from './DownloadLink';
import { onDownloadInvoice } from './onDownloadInvoice';
import { useInvoice } from './useInvoice';

interface DownloadInvoiceProps {
  /** The order's id. */
  invoiceId: string;
  /**
   * Changes the label alone; request, download and event stay the same.
   */
  isCreditNote: boolean;
  /** For the histories of other features. */
  isSpotTransactionHistory: boolean;
}

/** Asks for the invoice of an order as soon as it is shown, and hands over its document on a press. */
export function DownloadInvoice({
  invoiceId,
  isCreditNote,
  isSpotTransactionHistory,
}: DownloadInvoiceProps) {
  const { referrer } = useReferrer();
  // useInvoice sends each new question object, so one built in the render without the memo would
  // ask the server again.
  const { loading, data: invoice } = useInvoice(useMemo(() => ({ invoiceId }), [invoiceId]));
  const document = loading ? undefined : invoice?.documentUrl;

  function download() {
    if (!document) return Toast.show(translate('retryInvoice'), Toast.SHORT);
    Toast.show(translate('downloading'), Toast.SHORT);
    // Not awaited: the toast and the event stand for the press, not for a document that has
    // arrived.
    onDownloadInvoice(document, 'invoice');
    if (isSpotTransactionHistory) {
      trackSpotTransactionEvent({ action: 'download_invoice', id: invoiceId, referrer });
    } else {
      WalletEventsTracking.downloadInvoiceEvent(
        'cashin_transaction_history',
        invoice?.id,
        invoice?.orderId,
      );
    }
  }

  return (
    <DownloadLink
      text={translate(isCreditNote ? 'downloadCreditNote' : 'downloadInvoice')}
      onPress={download}
      style={!document && 'opacity-30'}
    />
  );
}
