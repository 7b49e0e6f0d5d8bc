import { mayHaveActed } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { PickerMethod } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { getUserId } from '../../app/user/identity';
import { type BalanceSlice, knownBalance } from './balanceSlice';
import { payInCoins, tellCoinDoubt } from './coinDoubt';
import { CHECK_BALANCE, GIFT_COUNTER_MAX_VALUE } from './constants';
import { addPage, firstPages } from './giftPages';
import { VgService } from './service';
import type { Slice } from './slice';
import type {
  FlashSaleInfo,
  GiftingSheetCategory,
  GiftSendResponse,
  SendGiftParams,
} from './types';

export interface NextPage {
  liveStreamId: string;
  category: string;
  pageNo: number;
  /** The category's place in the tray. */
  index: number;
  isFeedVg: boolean;
  preSelectedGiftId?: string;
}

export interface TraySlice {
  /** The gifts for live streams and those for short videos. Null until first asked for. */
  giftingSheetData: GiftingSheetCategory[] | null;
  giftingSheetDataFeed: GiftingSheetCategory[] | null;
  fetchMoreLoading: boolean;
  flashSaleInfo: FlashSaleInfo | null;
  /** How the sender chooses a number of gifts, from which ones, and up to which. */
  pickerMethod?: `${PickerMethod}`;
  pickerValues: number[];
  maxValue: number;
  tournamentId: string | null;
  /** The category that the tray opens on. */
  defaultCategory: string | null;
  isThemedGiftsEnabled: boolean;
  /** Goes with the next gift on a short video. */
  optionalComment: string;

  /** Yields the first category's key, or nothing when there are no gifts to be had. */
  fetchGiftingSheetData: (
    liveStreamId: string,
    isFeedVg: boolean,
    source?: string,
    preSelectedGiftId?: string,
  ) => Promise<string | undefined>;
  /** Does nothing while another page is on its way, or after the last one. */
  fetchMoreGiftingSheetData: (page: NextPage) => Promise<void>;
  setDefaultCategory: (defaultCategory: string | null) => void;
  setOptionalComment: (optionalComment: string) => void;
  /**
   * Fails when the gift is refused, and when no answer tells what became of it. The user has heard of
   * it by then, and sees what is left of the coins if the server can be asked.
   */
  sendGift: (gift: {
    serviceParams: SendGiftParams;
    liveFeedRequestId?: string | null;
  }) => Promise<GiftSendResponse>;
  /** Yields how many coins the user was given, or nothing when that failed. */
  grantFreeCheers: (liveStreamId: string) => Promise<number | undefined>;
}

const trayOf = (isFeedVg: boolean, gifts: GiftingSheetCategory[]): Partial<TraySlice> =>
  isFeedVg ? { giftingSheetDataFeed: gifts } : { giftingSheetData: gifts };

/** What a report may tell of a gift: nothing about the people, and none of their words. */
function thingsOf(gift: SendGiftParams) {
  const { quantity } = gift.body;
  if (!gift.isVgFeed) return { ...gift.urlParams, quantity };
  const { entityId, giftId } = gift.body;
  return { entityId, giftId, quantity };
}

/** Nobody has to wait for it. A failure is reported where it happens. */
async function refreshBalance({ getInflowBalance }: BalanceSlice) {
  await getInflowBalance().catch(() => {});
}

export const traySlice: Slice<TraySlice, TraySlice & BalanceSlice> = (set, get) => ({
  giftingSheetData: null,
  giftingSheetDataFeed: null,
  fetchMoreLoading: false,
  flashSaleInfo: null,
  pickerMethod: PickerMethod.DEFAULT,
  pickerValues: [],
  maxValue: GIFT_COUNTER_MAX_VALUE,
  tournamentId: null,
  defaultCategory: null,
  isThemedGiftsEnabled: false,
  optionalComment: '',

  async fetchGiftingSheetData(liveStreamId, isFeedVg, source, preSelectedGiftId) {
    try {
      const { data } = await VgService.getGiftsData({
        liveStreamId,
        isFeedVg,
        source,
        ...(preSelectedGiftId && { filter: 'MOVE_TO_FRONT', giftIds: preSelectedGiftId }),
      });
      set({
        ...trayOf(isFeedVg, firstPages(data)),
        flashSaleInfo: data.flashSaleInfo ?? null,
        pickerMethod: data.pickerMethod,
        pickerValues: data.pickerValues ?? [],
        maxValue: data.maxValue ?? GIFT_COUNTER_MAX_VALUE,
        tournamentId: data.tournamentId || null,
        defaultCategory: data.defaultCategory || null,
        isThemedGiftsEnabled: data.isThemedGiftsEnabled ?? false,
      });
      return data.categories[0]?.category;
    } catch (error) {
      const message = `Error Fetching VG Gifts for livestreamId ${liveStreamId}`;
      ErrorHandler.reportStringError(message, error);
    }
  },

  async fetchMoreGiftingSheetData(page) {
    const { liveStreamId, category, pageNo, index, isFeedVg, preSelectedGiftId } = page;
    if (pageNo === -1 || get().fetchMoreLoading) return;
    set({ fetchMoreLoading: true });

    try {
      const { data } = await VgService.getGiftsData({
        liveStreamId,
        category,
        pageNo,
        isFeedVg,
        ...(preSelectedGiftId && { filter: 'REMOVE_IDS', giftIds: preSelectedGiftId }),
      });
      const gifts = get()[isFeedVg ? 'giftingSheetDataFeed' : 'giftingSheetData'];
      const shown = gifts?.[index];
      // Fresh gifts may have come meanwhile, in which this page has no place.
      if (!gifts || shown?.category !== category || shown.pageNo !== pageNo) return;
      const longer = addPage(shown, data.categories[0]?.giftList);
      set(
        trayOf(
          isFeedVg,
          gifts.map((other) => (other === shown ? longer : other)),
        ),
      );
    } catch (error) {
      const request = JSON.stringify({ liveStreamId, category, pageNo, index });
      ErrorHandler.reportStringError(`Error Fetching VG Gifts for livestreamId ${request}`, error);
    } finally {
      set({ fetchMoreLoading: false });
    }
  },

  setDefaultCategory: (defaultCategory) => set({ defaultCategory }),
  setOptionalComment: (optionalComment) => set({ optionalComment }),

  async sendGift({ serviceParams, liveFeedRequestId }) {
    const sender = getUserId();
    try {
      const gift = await payInCoins(knownBalance(get()), () =>
        VgService.sendGift(serviceParams, liveFeedRequestId),
      );
      refreshBalance(get());
      return gift;
    } catch (error) {
      const ids = JSON.stringify(thingsOf(serviceParams));
      ErrorHandler.reportStringError(`Error sending VG Gift for params ${ids}`, error);
      if (mayHaveActed(error)) await refreshBalance(get());
      // Somebody else has this phone now, and has sent nothing.
      if (getUserId() !== sender) throw error;
      if (mayHaveActed(error)) {
        tellCoinDoubt(CHECK_BALANCE, get().isInflowBalanceKnown);
      } else {
        Toast.show(serverMessage(error) || 'Gift could not be sent', Toast.SHORT);
      }
      throw error;
    }
  },

  async grantFreeCheers(liveStreamId) {
    try {
      const { freeDoruzAmount } = await VgService.grantFreeCheers(liveStreamId);
      return freeDoruzAmount;
    } catch (error) {
      ErrorHandler.reportStringError('Error granting free cheers', error);
    } finally {
      // They may have come although the answer got lost.
      refreshBalance(get());
    }
  },
});
