/*
 * Checks how server packs become options: their prices, their product ids and the benefit of their
 * first offer. The ids begin with 'pack' or 'offer', so an expectation shows which of the two they
 * were taken from. optionWith wraps the offer under test in a pack with a second one, and the
 * tables vary its category, percent and gateways.
 */
import { getOptionsFromProducts } from './options';
import type { RechargeOfferData, RechargeProduct, VendorProducts } from './types';

const sold = (at: string): VendorProducts => ({
  GPLAY: { vendorProductId: `${at}-gplay` },
  RZPAY: { vendorProductId: `${at}-rzpay` },
  APPST: { vendorProductId: `${at}-appst` },
  RZPCT: { vendorProductId: `${at}-rzpct` },
});

const product: RechargeProduct = {
  productId: 'p1',
  creditAmount: 100,
  purchaseAmount: 9900,
  vendorProducts: sold('pack'),
};

function optionWith(offer: Partial<RechargeOfferData>, offersDiscount?: number) {
  // By default the offer costs 79 rupees instead of 99 and brings 125 coins instead of 100. The
  // spread comes last so that a case can override this.
  const data = { purchaseAmount: 7900, creditAmount: 125, vendorProducts: sold('offer'), ...offer };
  // A decoy that must leave no trace, as only the first offer counts. If it were used, the extra
  // coins would be 899.
  const other = { ...data, category: 'ADDITIONAL_CHEERS', creditAmount: 999 };
  const offered = {
    ...product,
    offers: ['first', 'second'],
    offersData: { first: data, second: other } as RechargeProduct['offersData'],
  };
  // No discount given means no flash sale at all, which differs from a sale of zero percent.
  const flashSale = offersDiscount === undefined ? undefined : { offersDiscount, expiryTime: 1 };
  const [option] = getOptionsFromProducts([offered], flashSale);
  return option;
}

test('a pack without an offer keeps its price to the paisa', () => {
  const options = getOptionsFromProducts([
    { ...product, purchaseAmount: 4999, tag: 'Popular', offers: [] },
    { ...product, productId: 'p2' },
  ]);
  // toEqual passes over undefined properties, so fields that the product lacks, such as
  // disabledMessage, need no mention.
  expect(options).toEqual([
    {
      optionId: 'p1',
      virtualAmount: 100,
      amount: 49.99,
      tag: 'Popular',
      paymentGatewayOffer: [],
      googlePlayProductId: 'pack-gplay',
      razorPayProductId: 'pack-rzpay',
      appleStoreProductId: 'pack-appst',
      razorPayCstmProductId: 'pack-rzpct',
    },
    expect.objectContaining({ optionId: 'p2', amount: 99, tag: '' }),
  ]);
});

test('a pack that no gateway knows closes no shop', () => {
  const [option] = getOptionsFromProducts([{ ...product, vendorProducts: undefined }]);
  expect(option).toMatchObject({ optionId: 'p1', googlePlayProductId: undefined });
});

// The offer's own percent wins even when it is 0. In the last row the price equals the pack's
// 9900, which brings the 20 down to 0.
test.each<[string, Partial<RechargeOfferData>, number | undefined, number]>([
  ['its own', { offerPercentage: 20 }, 25, 20],
  ["the flash sale's", {}, 25, 25],
  ['none, which beats the flash sale', { offerPercentage: 0 }, 25, 0],
  ['none outside a flash sale', {}, undefined, 0],
  ['none when the price is the same', { offerPercentage: 20, purchaseAmount: 9900 }, 25, 0],
])('the percent of a discount is %s', (_, offer, offersDiscount, percent) => {
  const finalAmount = (offer.purchaseAmount ?? 7900) / 100;
  expect(optionWith({ ...offer, category: 'DISCOUNT' }, offersDiscount)).toMatchObject({
    amount: 99,
    discountOffer: { offer: percent, finalAmount },
    paymentGatewayOffer: [],
  });
});

const extra = { extraVirtualAmountOffer: { extraVirtualAmount: 25 } };
const cheaper = { discountOffer: { offer: 20, finalAmount: 79 } };
/**
 * This has to follow the order of ALL_GATEWAYS, which the result keeps. It is also why RZPCT and
 * GPLAY, asked for in that order, come out the other way round.
 */
const everywhere = ['APPST', 'GPLAY', 'RZPAY', 'RZPCT'];

test.each<[Partial<RechargeOfferData>, object, string[]]>([
  [{ category: 'ADDITIONAL_CHEERS' }, extra, []],
  [{ category: 'GATEWAY_DISCOUNT', offerGateway: ['RZPCT', 'GPLAY'] }, cheaper, ['GPLAY', 'RZPCT']],
  [{ category: 'GATEWAY_DISCOUNT', offerGateway: 'ALL' }, cheaper, everywhere],
  [{ category: 'GATEWAY_ADDITIONAL_CHEERS', offerGateway: 'ALL' }, extra, everywhere],
  [{ category: 'GATEWAY_ADDITIONAL_CHEERS', offerGateway: ['PAYTM'] }, {}, []],
  [{ category: 'FREE_GIFT' as 'DISCOUNT' }, {}, []],
])('the offer %j', (offer, benefit, gateways) => {
  const option = optionWith({ ...offer, title: 'Today', offerPercentage: 20 });
  expect(option).toMatchObject({ googlePlayProductId: 'offer-gplay', ...benefit });
  expect(option?.paymentGatewayOffer).toEqual(
    gateways.map((gatewayName) => ({ offerTitle: 'Today', gatewayName, ...benefit })),
  );
  // toMatchObject overlooks additional fields, so this makes sure that no other benefit was set.
  expect([option?.discountOffer, option?.extraVirtualAmountOffer].filter(Boolean)).toEqual(
    Object.values(benefit),
  );
});
