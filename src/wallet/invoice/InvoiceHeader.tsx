/*
 * Draws the header of the invoice screen, titled "Invoice" unless the caller has a title.
 */
import { Header } from '../../ui/Header';

export const InvoiceHeader = ({ title = 'Invoice' }: { title?: string }) => (
  <Header title={title} />
);
