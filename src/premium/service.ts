import { facade } from '../app/api/facade';
import { VgService } from '../gifting/data/service';
import type { PaymentPage } from '../wallet/types';
import { ZODA_CURRENCY } from './constants';
import type {
  IdDocument,
  IdDocumentAnswer,
  MintPayment,
  SubscriptionData,
  SubscriptionRequest,
} from './types';

const PREMIUM = '/zubi-premium-service/v1';

export const ZubiPremiumService = {
  fetchSubscriptionApi: ({
    planType,
    isQuiet,
  }: {
    planType?: string | null;
    /** After a payment nobody should be told to try again. */
    isQuiet?: boolean;
  }) =>
    facade.get<SubscriptionData>(`${PREMIUM}/subscription`, {
      params: planType ? { planType } : undefined,
      awaitsRecord: true,
      isQuiet,
    }),

  /** Every purchase begins with the id of what is being bought. */
  fetchSubscriptionIdApi: (message: SubscriptionRequest) =>
    facade.post<{ subscription_id?: string }>(`${PREMIUM}/subscription`, { message }),

  fetchTransactionHistory: (page?: { offset?: number | string }) =>
    facade.get<PaymentPage>(`${PREMIUM}/subscription-transaction`, {
      headers: { offset: String(page?.offset ?? 0) },
    }),

  fetchZodaData: () => VgService.getBalance(ZODA_CURRENCY),

  /** Answers with a word: "SUCCESS", and any other when nothing was taken. */
  postDeductZodaApi: (payment: MintPayment) =>
    facade.post<unknown>(`${PREMIUM}/subscription/payment`, payment, { isQuiet: true }),

  postIdCollectionApi: (document: IdDocument) =>
    facade.post<IdDocumentAnswer | null>(`${PREMIUM}/document/submit`, document, { isQuiet: true }),
};
