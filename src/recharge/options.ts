/*
 * Turns each server pack into one option, in the same order, with prices converted from paise to
 * rupees. Only the first of a pack's offers counts: its product ids take the place of the pack's,
 * and its category decides which benefit is added. Gateway categories pass through atGateways,
 * which ties the benefit to the gateways granting it. The option's amount stays the pack's own
 * price, and a discounted one goes into finalAmount.
 */
import type { DiscountOffer, ExtraCoinsOffer, RechargeOption } from '../app/rechargeOption';
import { ALL_GATEWAYS } from './paymentMethods';
import type { FlashSaleMeta, RechargeOfferData, RechargeProduct } from './types';

/** The server's packs as the screens show and sell them. */
export function getOptionsFromProducts(
  products: RechargeProduct[],
  flashSale?: FlashSaleMeta,
): RechargeOption[] {
  return products.map((product) => {
    // A pack whose first offer id is not found in offersData is sold as it stands, without a
    // benefit.
    const offer = product.offersData?.[product.offers?.[0] ?? ''];
    // The ids are taken as a whole from one side: an offer without vendorProducts leaves them
    // undefined and does not fall back to the pack's.
    const { GPLAY, RZPAY, APPST, RZPCT } = (offer ?? product).vendorProducts ?? {};
    // The benefits are spread last so that a list of gateways can replace the empty one.
    return {
      optionId: product.productId,
      virtualAmount: product.creditAmount,
      amount: rupees(product.purchaseAmount),
      tag: product.tag || '',
      extraVirtualAmount: product.extraVirtualAmount,
      productDisabled: product.productDisabled,
      disabledMessage: product.disabledMessage,
      isUserMobileVerifiedReqd: product.isUserMobileVerifiedReqd,
      googlePlayProductId: GPLAY?.vendorProductId,
      razorPayProductId: RZPAY?.vendorProductId,
      appleStoreProductId: APPST?.vendorProductId,
      razorPayCstmProductId: RZPCT?.vendorProductId,
      paymentGatewayOffer: [],
      ...(offer && benefits(offer, product, flashSale)),
    };
  });
}

function benefits(
  offer: RechargeOfferData,
  product: RechargeProduct,
  flashSale?: FlashSaleMeta,
): Partial<RechargeOption> {
  switch (offer.category) {
    case 'DISCOUNT':
      return { discountOffer: discount(offer, product, flashSale) };
    case 'ADDITIONAL_CHEERS':
      return { extraVirtualAmountOffer: extraCoins(offer, product) };
    case 'GATEWAY_DISCOUNT':
      return atGateways(offer, { discountOffer: discount(offer, product, flashSale) });
    case 'GATEWAY_ADDITIONAL_CHEERS':
      return atGateways(offer, { extraVirtualAmountOffer: extraCoins(offer, product) });
    // An unknown category adds no benefit, though the option already carries the offer's product
    // ids.
    default:
      return {};
  }
}

const rupees = (paise: number) => paise / 100;

function discount(
  { offerPercentage, purchaseAmount }: RechargeOfferData,
  product: RechargeProduct,
  flashSale?: FlashSaleMeta,
): DiscountOffer {
  const isCheaper = purchaseAmount !== product.purchaseAmount;
  // A percent of 0 in the offer stands, since ?? passes over null and undefined only. The flash
  // sale fills in just for an offer that names no percent.
  const percent = offerPercentage ?? flashSale?.offersDiscount ?? 0;
  // An offer of 7900 on a pack of 9900 with 20 percent gives 20 and 79; at the same price as the
  // pack the percent is 0.
  return { offer: isCheaper ? percent : 0, finalAmount: rupees(purchaseAmount) };
}

function extraCoins(offer: RechargeOfferData, product: RechargeProduct): ExtraCoinsOffer {
  // An offer's creditAmount is the total and not the addition: 125 against the pack's 100 gives
  // 25.
  return { extraVirtualAmount: offer.creditAmount - product.creditAmount };
}

/** The pack shows the benefit itself, too, as soon as one gateway grants it. */
function atGateways(
  { title, offerGateway }: RechargeOfferData,
  benefit: Pick<RechargeOption, 'discountOffer' | 'extraVirtualAmountOffer'>,
): Partial<RechargeOption> {
  // Filtering the known gateways keeps their order and drops names that are not among them.
  const gateways = ALL_GATEWAYS.filter(
    (gateway) => offerGateway === 'ALL' || offerGateway?.includes(gateway),
  );
  // With no known gateway the benefit is withheld altogether, and the caller's empty list stays.
  if (!gateways.length) return {};
  return {
    ...benefit,
    paymentGatewayOffer: gateways.map((gatewayName) => ({
      offerTitle: title,
      gatewayName,
      ...benefit,
    })),
  };
}
