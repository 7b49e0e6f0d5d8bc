import { UnreadableAnswer } from '../../app/api/facade';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useFetchData } from '../../app/hooks/useFetchData';
import { CashoutService } from '../service';
import type { InvoiceQuestion } from './invoiceRequest';

/** Each new question is sent, and may make an invoice: hand in the same record while it is the same. */
export function useInvoice(question: InvoiceQuestion | null) {
  const { outFlowCurrency: currency } = useCurrency();

  async function ask(asked: InvoiceQuestion) {
    if ('invoiceId' in asked) {
      const { data } = await CashoutService.getInvoice(asked);
      if (data) return data;
    } else {
      const request = { ...asked, currency, withdrawalCurrency: 'INR' as const };
      const { data } = await CashoutService.createInvoice(request);
      // Without its number it can't be paid out.
      if (data?.id) return data;
    }
    throw new UnreadableAnswer();
  }

  return useFetchData(ask, { enabled: question !== null, fetchParams: question ?? undefined });
}
