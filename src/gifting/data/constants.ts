/** The highest number of gifts in one go, unless the server names another. */
export const GIFT_COUNTER_MAX_VALUE = 10_000;

/** For whoever may have paid for a gift already. */
export const CHECK_BALANCE = 'Check your balance before you send again';

/** The id of the record that leads each list of gifts when the tray has banners. */
export const BANNER = 'BANNER';

/** The gift category that is never paged, and the tab of its own among the received gifts. */
export const FLASH_SALE = 'FLASH_SALE';
export const RECEIVED_GIFT = 'RECEIVED_GIFT';
