/*
 * The requests to the server about spots: transactions, insights, the list of spots, and the users
 * behind a figure. They return what the facade gives, and callers here unwrap it with dataOf.
 */
import { address } from '../app/api/address';
import { facade } from '../app/api/facade';
import type { Cursor } from '../ui/lists/listStore';
import type { PaymentPage } from '../wallet/types';
import type { EngagementAnswer, SpotInsightsAnswer, SpotsAnswer } from './types';

const PUBLIC = '/post-action-service/v1.0.0/public/zubi-spot';
/**
 * Only the engagement list uses this version; the other requests go to the first.
 */
const PUBLIC_V2 = '/post-action-service/v2.0.0/public/zubi-spot';

/**
 * The metric is sent as engagementType, while the spotId becomes part of the path. Without an
 * offset the list starts at 0.
 */
interface EngagementRequest {
  offset?: Cursor;
  spotId: string;
  metric: string;
}

export const ZubiSpotService = {
  fetchZubiSpotTransactionHistory: (page?: { offset?: Cursor }) =>
    facade.get<PaymentPage>(`${PUBLIC}/transaction-history`, {
      params: { offset: page?.offset ?? 0 },
    }),

  /** Without an id the server tells of the newest spot. */
  fetchZubiSpotInsights: ({ spotId }: { spotId: string }) =>
    facade.get<SpotInsightsAnswer>(`${PUBLIC}/insights`, {
      params: spotId ? { spotId } : undefined,
      awaitsRecord: true,
    }),

  // Called without a page, as the sheet does, it asks from offset 0.
  fetchZubiSpots: (page?: { offset?: Cursor }) =>
    facade.get<SpotsAnswer>(`${PUBLIC}/spots`, { params: { offset: page?.offset ?? 0 } }),

  /** The users behind one of a spot's figures. */
  fetchEngagementList: ({ offset, spotId, metric }: EngagementRequest) =>
    facade.get<EngagementAnswer>(PUBLIC_V2 + address`/engagement-list/${spotId}`, {
      params: { engagementType: metric, offset: offset ?? 0 },
    }),
};
