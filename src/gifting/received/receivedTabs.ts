import { translate } from '../../app/texts';
import { FLASH_SALE, RECEIVED_GIFT } from '../data/constants';
import type { GiftData } from '../data/types';
import type { ReceivedGiftsExtra } from './useReceivedGiftsService';

export interface ReceivedTab {
  key: typeof RECEIVED_GIFT | typeof FLASH_SALE;
  title: string;
  /** A picture after the title, to draw the eye. */
  tag?: string;
  giftsOnSale?: GiftData[];
}

/** The received gifts, and those on sale while there are any. */
export function receivedTabs(extra?: ReceivedGiftsExtra): ReceivedTab[] {
  const { giftList = [], title = '', titleTag } = extra?.flashSaleGifts ?? {};
  const received: ReceivedTab = { key: RECEIVED_GIFT, title: translate('receivedGifts') };
  if (!giftList.length) return [received];
  return [received, { key: FLASH_SALE, title, tag: titleTag, giftsOnSale: giftList }];
}
