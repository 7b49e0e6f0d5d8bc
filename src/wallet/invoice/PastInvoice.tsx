/*
 * Shows an invoice that already exists, with a download link below it. The link is drawn even
 * without a documentUrl; onDownloadInvoice decides what a press does then.
 */
import { ScrollView } from 'react-native';
import { tw } from '../../ui/tw';
import type { InvoiceRecord } from '../cashoutTypes';
import { DownloadLink } from './DownloadLink';
import { InvoiceBody } from './InvoiceBody';
import { onDownloadInvoice } from './onDownloadInvoice';

export const PastInvoice = ({ invoice }: { invoice: InvoiceRecord }) => (
  <ScrollView contentContainerStyle={tw.style('p-4 gap-4')}>
    <InvoiceBody {...invoice} />
    <DownloadLink onPress={() => onDownloadInvoice(invoice.documentUrl, 'invoice')} />
  </ScrollView>
);
