import type { GatewayCode, RechargeOption } from '../app/rechargeOption';

export interface Price {
  /** Rupees before any discount. */
  listPrice: number;
  /** What is paid, in rupees. */
  finalPrice: number;
  hasDiscount: boolean;
  coins: number;
  extraCoins: number;
  finalCoins: number;
  offerTitle?: string;
}

/** What a pack costs and brings through a gateway, whose own offer comes before the pack's. */
export function priceOf(pack: RechargeOption | null | undefined, gateway?: GatewayCode): Price {
  const own = pack?.paymentGatewayOffer?.find(({ gatewayName }) => gatewayName === gateway);
  const discount = own?.discountOffer ?? pack?.discountOffer;
  const extra = own?.extraVirtualAmountOffer ?? pack?.extraVirtualAmountOffer;
  const listPrice = pack?.amount ?? 0;
  const coins = pack?.virtualAmount ?? 0;
  const extraCoins = extra?.extraVirtualAmount ?? 0;
  return {
    listPrice,
    finalPrice: discount?.finalAmount || listPrice,
    hasDiscount: Boolean(discount),
    coins,
    extraCoins,
    finalCoins: coins + extraCoins,
    offerTitle: own?.offerTitle,
  };
}
