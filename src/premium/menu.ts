import settings from '../../settings.json';

export enum MENU_ITEM_KEYS {
  SUBSCRIPTION = 'SUBSCRIPTION',
  BENEFITS = 'BENEFITS',
  HISTORY = 'HISTORY',
  FAQ = 'FAQ',
}

/** Benefits that lead somewhere. */
export const BENEFIT_KEYS = { SPOT_DISCOUNT_10p: 'spotDiscount_10p' } as const;

/** Where videos are promoted. */
export const ZUBI_SPOT_DEEP_LINK = `${settings.websiteUrl}zubispot?referrer=zubiBlue`;

/** Where an iPhone keeps that the user wants to hear of the start. */
export const IS_OPTED_FOR_NOTIFICATION = 'isOptedforNotification';
