import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { createStore } from '../../ui/lists/createStore';
import { ZubiStoreService } from './service';
import type { StoreCategory } from './types';

interface NextPage {
  category: string;
  pageNo: number;
  /** The category's place in the catalogue. */
  index: number;
}

export interface ZubiStoreState {
  /** The catalogue. Null until it was loaded once. */
  storeItemsData: StoreCategory[] | null;
  loading: boolean;
  error: boolean;
  /** A next page is on its way, of whichever category. */
  fetchMoreLoading: boolean;

  fetchStoreItemsData: () => Promise<void>;
  /** Does nothing while another page is on its way, or after the last one. */
  fetchMoreStoreItemsData: (page: NextPage) => Promise<void>;
}

export const useZubiStore = createStore<ZubiStoreState>()((set, get) => {
  // Whoever leaves and comes back has asked twice.
  let newest = 0;

  /** The category after an attempt to load its next page. */
  async function lengthen(shown: StoreCategory, request: NextPage): Promise<StoreCategory> {
    const { category, pageNo } = request;
    try {
      const { data } = await ZubiStoreService.getStoreItems({ category, pageNo });
      const gifts = data.categories?.[0]?.giftList;
      if (!gifts) return { ...shown, pageNo: -1 };
      return {
        ...shown,
        giftList: gifts.length ? [...shown.giftList, ...gifts] : shown.giftList,
        pageNo: pageNo + 1,
        hasStalled: !gifts.length,
      };
    } catch (error) {
      ErrorHandler.reportStringError(
        `Error in fetchMoreStoreItemsData ${JSON.stringify(request)}`,
        error,
      );
      return { ...shown, hasStalled: true };
    }
  }

  return {
    storeItemsData: null,
    loading: true,
    error: false,
    fetchMoreLoading: false,

    async fetchStoreItemsData() {
      newest += 1;
      const request = newest;
      set({ loading: true });
      try {
        const { data } = await ZubiStoreService.getStoreItems({});
        const storeItemsData = (data.categories ?? []).map((category) => ({
          ...category,
          giftList: category.giftList ?? [],
          pageNo: 1,
        }));
        if (request === newest) set({ storeItemsData, loading: false, error: false });
      } catch (error) {
        ErrorHandler.reportStringError('Error in fetchStoreItemsData', error);
        if (request === newest) set({ loading: false, error: true });
      }
    },

    async fetchMoreStoreItemsData({ category, pageNo, index }) {
      const { storeItemsData: catalogue, fetchMoreLoading } = get();
      const shown = catalogue?.[index];
      if (!shown || pageNo === -1 || fetchMoreLoading) return;
      set({ fetchMoreLoading: true });
      const longer = await lengthen(shown, { category, pageNo, index });
      // In a catalogue that was loaded anew meanwhile this page has no place.
      const isWanted = get().storeItemsData === catalogue;
      set({
        fetchMoreLoading: false,
        ...(isWanted && {
          storeItemsData: catalogue.map((other) => (other === shown ? longer : other)),
        }),
      });
    },
  };
});
