import { BANNER, FLASH_SALE } from './constants';
import type { GiftData, GiftingSheetCategory, GiftsData } from './types';

/** The tray's categories from the first answer, each led by the banners if there are any. */
export function firstPages({ categories, banners }: GiftsData): GiftingSheetCategory[] {
  const lead: GiftData[] = banners?.length
    ? [{ giftId: BANNER, giftName: '', thumb: '', inFlowCurrency: 0, banners }]
    : [];
  return categories.map((category) => ({
    ...category,
    giftList: [...lead, ...(category.giftList ?? [])],
    pageNo: 1,
    numOfBannersInGiftList: lead.length,
  }));
}

/** The category with one more page. An answer without a list ends it; an empty list does not. */
export function addPage(category: GiftingSheetCategory, gifts?: GiftData[]): GiftingSheetCategory {
  return {
    ...category,
    giftList: [...category.giftList, ...(gifts ?? [])],
    pageNo: gifts ? category.pageNo + 1 : -1,
  };
}

/** The sale comes whole. */
export const hasMoreGifts = ({ category, pageNo }: GiftingSheetCategory) =>
  pageNo !== -1 && category !== FLASH_SALE;
