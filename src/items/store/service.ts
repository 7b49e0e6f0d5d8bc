/*
 * Asks the server for the store's catalogue and sends purchases; neither call catches a failure,
 * so that is up to the caller.
 */
import { facade } from '../../app/api/facade';
import type { StoreCategoryPage } from './types';

const STORE = '/livestream-vg-service/public/v1/STORE/STORE_ID';

interface StoreItemsRequest {
  pageNo?: number;
  /** All of them when absent. */
  category?: string;
}

interface Purchase {
  giftId: string;
  quantity: number;
  /** The buyer. */
  receiverId: string;
}

export const ZubiStoreService = {
  // Pages count from 0: {} asks for page 0 of all categories, and a category's next page is 1.
  getStoreItems: ({ pageNo = 0, category }: StoreItemsRequest) =>
    facade.get<{ data: { categories?: StoreCategoryPage[] } }>(`${STORE}/getGifts`, {
      params: { pageNo, category },
    }),

  buyStoreItem: (body: Purchase) => facade.put(`${STORE}/sendGift`, body, { isQuiet: true }),
};
