import settings from '../../../settings.json';

/** Benefits that lead somewhere. */
export const BENEFIT_KEYS = { SPOT_DISCOUNT_10p: 'spotDiscount_10p' } as const;

/** Where videos are promoted. */
export const ZUBI_SPOT_DEEP_LINK = `${settings.websiteUrl}zubispot?referrer=zubiBlue`;
