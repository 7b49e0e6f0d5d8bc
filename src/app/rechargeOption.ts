import type { PaymentOptionType } from './constants';

/** How the servers write a way to pay. */
export type GatewayCode = `${PaymentOptionType}`;

/**
 * A pack of coins for sale. The host app, the wheel, the welcome offers and the premium checkout
 * make such records too, with fewer fields.
 */
export interface RechargeOption {
  optionId: string;
  /** Coins. */
  virtualAmount: number;
  /** Rupees. */
  amount: number;
  tag?: string;
  discountOffer?: DiscountOffer;
  extraVirtualAmountOffer?: ExtraCoinsOffer;
  /** Offers that hold for one way to pay only. */
  paymentGatewayOffer?: PaymentGatewayOffer[];
  googlePlayProductId?: string;
  razorPayProductId?: string;
  appleStoreProductId?: string;
  razorPayCstmProductId?: string;
  /** Bonus coins, already counted in `virtualAmount`. */
  extraVirtualAmount?: number;
  productDisabled?: boolean;
  /** Shown when a disabled pack is tapped. */
  disabledMessage?: { title: string; text: string };
  isUserMobileVerifiedReqd?: boolean;
}

export interface DiscountOffer {
  /** Percent. */
  offer: number;
  /** Rupees. */
  finalAmount: number;
}

export interface ExtraCoinsOffer {
  extraVirtualAmount: number;
}

export interface PaymentGatewayOffer {
  offerTitle?: string;
  gatewayName: GatewayCode;
  discountOffer?: DiscountOffer;
  extraVirtualAmountOffer?: ExtraCoinsOffer;
}
