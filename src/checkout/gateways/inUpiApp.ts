/**
 * Orders that are open in a UPI app. The checkout page makes an order with each tap, and nobody should
 * pay for the second one, too.
 */
export const inUpiApp = new Set<string | undefined>();
