import { BANNER, FLASH_SALE } from './constants';
import type { GiftData, GiftingSheetCategory, GiftsData, SelectedGift } from './types';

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

/** For a place where only gifts can be picked. */
export const withoutBanners = (category: GiftingSheetCategory): GiftingSheetCategory => ({
  ...category,
  giftList: category.giftList.slice(category.numOfBannersInGiftList),
  numOfBannersInGiftList: 0,
});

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

/** A picked gift as it is offered now. Undefined when it is no longer, or no different. */
export function freshGift(
  picked: SelectedGift,
  categories: GiftingSheetCategory[],
): SelectedGift | undefined {
  const { giftId, categoryName, categoryIndex, giftIndex } = picked;
  // It can stand in several categories.
  const own = categories.filter(({ category }) => category === categoryName);
  const offered = [...own, ...categories]
    .flatMap(({ giftList }) => giftList)
    .find((gift) => gift.giftId === giftId);
  const fresh = offered && { ...offered, categoryName, categoryIndex, giftIndex };
  return JSON.stringify(fresh) === JSON.stringify(picked) ? undefined : fresh;
}
