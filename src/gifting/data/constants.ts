/** The highest number of gifts in one go, unless the server names another. */
export const GIFT_COUNTER_MAX_VALUE = 10_000;

/** For whoever may have paid for a gift already. */
export const CHECK_BALANCE = 'Check your balance before you send again';

/** The id of the record that leads each list of gifts when the tray has banners. */
export const BANNER = 'BANNER';

/** The gift category that is never paged, and the tab of its own among the received gifts. */
export const FLASH_SALE = 'FLASH_SALE';
export const RECEIVED_GIFT = 'RECEIVED_GIFT';

/** On how many openings of the tray themed gifts are explained. */
export const TOTAL_ONBOARDING_FLOW = 5;

/** How the server calls the places from which a welcome offer opens. */
export const WelcomePackApiReferrerValues: Record<string, string | undefined> = {
  'Quick Gifts Offer Banner': 'Quick Gifts Offer Banner',
  'Welcome Pack Gifting Tray': 'gifting_bottom_sheet_banner',
  'Welcome Pack Wallet Carousel': 'wallet_carousel',
  'Welcome Pack Wallet': 'add_cheers_banner',
};

/** What analytics call the ways to change the number of gifts. */
export const GIFTING_TRAY_ACTIONS = {
  openDropdown: 'Open Dropdown',
  ddIncreaseGiftQuantity: 'Dropdown - Increase Gift Quantity',
  ddDecreaseGiftQuantity: 'Dropdown - Decrease Gift Quantity',
  ddSelectGiftQuantity: 'Dropdown - Select Gift Quantity',
  closeDropDown: 'Close Dropdown',
  phIncreaseGiftQuantity: 'Press and Hold - Increase Gift Quantity',
  phDecreaseGiftQuantity: 'Press and Hold - Decrease Gift Quantity',
  increaseGiftQuantity: 'Increase Gift Quantity',
  decreaseGiftQuantity: 'Decrease Gift Quantity',
} as const;

export type GiftingTrayAction = (typeof GIFTING_TRAY_ACTIONS)[keyof typeof GIFTING_TRAY_ACTIONS];
