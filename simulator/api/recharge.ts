/*
 * Plays the coin shop: the packs and their offers, the flash sale, the ways to pay and the banners
 * with bonuses. The packs are built once, when the module loads, and both the shop window and
 * coinsOf read them, so what is shown and what a purchase brings come from one list. coinShop
 * holds the switches, and also the end of a timed sale once somebody has asked for the packs.
 */
import type {
  PaymentMethodsData,
  RechargeBanner,
  RechargeGamificationConfig,
  RechargeListData,
  RechargeOfferData,
  RechargeProduct,
  VendorProducts,
} from '../../src/recharge/types';
import type { WalletBanner, WalletDescription } from '../../src/wallet/types';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { picture } from './gifts';
import { wheelCoins } from './spinWheel';
import { packOf, welcomeCoins, welcomeOffers } from './welcomeOffers';

const HOUR = 3_600_000;

/** How coins are sold today. */
export const coinShop = serverState(() => ({
  hasFlashSale: true,
  /** In seconds from when the packs are first asked for. Without it a sale ends every full hour. */
  saleLasts: 0,
  saleEnd: 0,
  /** This user may not buy coins. */
  isRechargeBlocked: false,
  /** On Android the user may choose between the store's billing and ours. */
  isGIAPEnabled: false,
  /** A picture above the packs. */
  hasPromotion: false,
  viewMeta: { newColorThemes: true, higherPacks: true } as RechargeListData['viewMeta'],
}));

/**
 * One id for each gateway. An offer gets a set of its own, which is how a purchase at the offer's
 * terms is told from one at the usual terms.
 */
const vendorProducts = (id: string): VendorProducts => ({
  GPLAY: { vendorProductId: `${id}.gplay` },
  RZPAY: { vendorProductId: `${id}.rzpay` },
  APPST: { vendorProductId: `${id}.appst` },
  RZPCT: { vendorProductId: `${id}.rzpct` },
});

/** Some coins for some rupees. */
function pack(
  creditAmount: number,
  price: number,
  { offer, ...more }: Partial<RechargeProduct> & { offer?: Partial<RechargeOfferData> } = {},
): RechargeProduct {
  const productId = `coins-${creditAmount}`;
  // Amounts are in hundredths of a rupee: 49.99 becomes 4999. Rounding removes what floating point
  // may leave behind.
  const purchaseAmount = Math.round(price * 100);
  const product = { productId, creditAmount, purchaseAmount, ...more };
  if (!offer) return { ...product, vendorProducts: vendorProducts(productId), offers: [] };
  const offerId = `${productId}.offer`;
  // An offer starts from the pack's own coins and price, and its fields then replace what differs.
  // The 250 pack's offer keeps the price of 24900 but brings 300 coins.
  const sold = { creditAmount, purchaseAmount, vendorProducts: vendorProducts(offerId) };
  return {
    ...product,
    vendorProducts: vendorProducts(productId),
    offers: [offerId],
    offersData: { [offerId]: { category: 'DISCOUNT', ...sold, ...offer } },
  };
}

/**
 * The price argument is in rupees, but a purchaseAmount inside an offer is already in hundredths:
 * 44_900 is ₹449, against ₹499 without the offer.
 */
export const packs: RechargeProduct[] = [
  pack(50, 49.99),
  pack(100, 99, { offer: { purchaseAmount: 7900, offerPercentage: 20 } }),
  pack(250, 249, {
    tag: 'Popular',
    offer: { category: 'ADDITIONAL_CHEERS', creditAmount: 300 },
  }),
  pack(500, 499, {
    offer: {
      category: 'GATEWAY_DISCOUNT',
      title: '10% off with UPI',
      offerGateway: ['RZPAY', 'RZPCT'],
      purchaseAmount: 44_900,
      offerPercentage: 10,
    },
  }),
  pack(1100, 999, { tag: 'Best value', extraVirtualAmount: 100 }),
  pack(2500, 2499, {
    offer: {
      category: 'GATEWAY_ADDITIONAL_CHEERS',
      title: '250 more, however you pay',
      offerGateway: 'ALL',
      creditAmount: 2750,
    },
  }),
  pack(10_000, 8999, { isUserMobileVerifiedReqd: true }),
  pack(50_000, 42_999, {
    productDisabled: true,
    disabledMessage: { title: 'Not yet', text: 'This pack opens at level 10' },
  }),
];

/** What a gateway's product brings. Premium plans and promotions bring no coins. */
export function coinsOf(productId: string): number {
  const isIn = (products?: VendorProducts) =>
    Object.values(products ?? {}).some(({ vendorProductId }) => vendorProductId === productId);
  // Looks at a pack's own ids before those of its offers: coins-250.rzpay brings 250 coins,
  // coins-250.offer.rzpay brings 300.
  for (const { vendorProducts, creditAmount, offersData } of packs) {
    if (isIn(vendorProducts)) return creditAmount;
    const offer = Object.values(offersData ?? {}).find((offer) => isIn(offer.vendorProducts));
    if (offer) return offer.creditAmount;
  }
  // The wheel is asked when the welcome offers give 0 for the id.
  return welcomeCoins(productId) || wheelCoins(productId);
}

const BLOCKED = 'You have bought as many coins as you can this month';

const promotion: WalletBanner = {
  url: picture('promotion-banner-gift'),
  actionType: 'WELCOME_PACK',
};

const description: WalletDescription = {
  heading: 'What are Ririro for?',
  paragraphs: [
    { type: 'paragraph', text: 'Send gifts to the creators you love. They never expire.' },
  ],
};

/** When the running sale ends; 0 when there is none. */
function saleEnd(now: number): number {
  if (!coinShop.hasFlashSale) return 0;
  // Rounds up to the next full hour: at a quarter past, 45 minutes remain. Once that hour comes,
  // the next sale follows on.
  if (!coinShop.saleLasts) return Math.ceil(now / HOUR) * HOUR;
  // Set by the first call alone. With saleLasts 60 the sale ends a minute after the first look,
  // and asking again doesn't put it off.
  coinShop.saleEnd ||= now + coinShop.saleLasts * 1000;
  // The stored end stays after it has passed, so the sale doesn't start anew.
  return coinShop.saleEnd > now ? coinShop.saleEnd : 0;
}

/**
 * Returns a copy, since the packs are shared. The offer's data stays in place and just its id
 * leaves the list; coinsOf reads the packs themselves and still knows a purchase made at the
 * sale's price.
 */
const atFullPrice = (product: RechargeProduct): RechargeProduct =>
  product.productId === 'coins-100' ? { ...product, offers: [] } : product;

function shopWindow({ query }: EndpointRequest): { data: RechargeListData } {
  const { isRechargeBlocked, hasPromotion, viewMeta } = coinShop;
  const now = Date.now();
  // The same `now` goes into serverTime below, so the time left can be taken as expiryTime minus
  // serverTime, whatever the phone's clock says.
  const expiryTime = saleEnd(now);
  // The full price applies when saleLasts is set and no sale is running. Without saleLasts the
  // packs keep their offers, even with the flash sale switched off.
  const usual = expiryTime || !coinShop.saleLasts ? packs : packs.map(atFullPrice);
  // An offer named in the query takes the place of the whole list. Its amount is in hundredths and
  // pack expects rupees, hence the division by 100 below.
  const offered = packOf(query.offer);
  // The welcome offers are spread last, so their fields win over any of the same name. The message
  // for a blocked user is an object with a text here, but a plain string in waysToPay.
  return {
    data: {
      products: offered ? [pack(offered.virtualAmount, offered.amount / 100)] : usual,
      offersMeta: expiryTime
        ? {
            serverTime: now,
            expiryTime,
            offersDiscount: 20,
            bannerText: 'Up to 20% off on coins',
            flashSaleMainText: 'Flash Sale',
            flashSaleSubText: 'Up to 20% off',
          }
        : undefined,
      viewMeta,
      tab: hasPromotion ? [{ data: [promotion] }] : [],
      description,
      currencyDescription: 'Coins are for gifts. Send them to the creators that you love.',
      isRechargeBlocked,
      rechargeBlockedMessage: isRechargeBlocked ? { text: BLOCKED } : undefined,
      ...welcomeOffers(query.offer),
    },
  };
}

function waysToPay({ params, query }: EndpointRequest): { data: PaymentMethodsData } {
  // Plans are paid on our own page, whatever the phone.
  if (query.entity === 'ZUBI_PREMIUM')
    return { data: { paymentMethods: [{ gatewayCode: 'RZPCT' }] } };
  // A blocked user still gets the list of gateways, together with the flag and the message. Any
  // platform other than android is offered the app store alone.
  const { isRechargeBlocked, isGIAPEnabled } = coinShop;
  return {
    data: {
      paymentMethods:
        params.platform === 'android'
          ? [{ gatewayCode: 'RZPAY' }, { gatewayCode: 'GPLAY' }]
          : [{ gatewayCode: 'APPST' }],
      isGIAPEnabled,
      isRechargeBlocked,
      rechargeBlockedMessage: isRechargeBlocked ? BLOCKED : undefined,
    },
  };
}

/**
 * A function, not a constant, so that the times are fresh: the bonus has two hours left at each
 * request and never runs out. The goal's bar stands at a quarter, 2500 of 10,000.
 */
const dynamicBanners = (): RechargeBanner[] => [
  {
    type: 'DYNAMIC_BANNER',
    subType: 'RECHARGE_GOAL',
    redirection: { type: 'RN', url: '/wallet/cheers/recharge' },
    defaultScrollTime: 8000,
    ui: {
      background: picture('welcome-pack'),
      label: {
        textColor: '#FFFFFF',
        backgroundColor: {
          startColor: '#FF0F46',
          endColor: '#FF8700',
          startColorAlpha: 1,
          endColorAlpha: 0.6,
        },
      },
      titleColor: '#FFFFFF',
      titleCdnUrl: picture('wrapped-gift'),
      progressColor: {
        startColor: '#FFCD0A',
        endColor: '#FF8700',
        startColorAlpha: 1,
        endColorAlpha: 1,
      },
    },
    labelText: 'THIS WEEK',
    title: 'Recharge and win a frame',
    showProgressBar: true,
    progress: {
      current: 2500,
      target: 10_000,
      type: 'Ririro',
      showProgressBarText: true,
      text: { start: 'Lv 1', end: 'Lv 2' },
    },
    rewards: [
      { iconUrl: picture('frame'), isLocked: true, showRewardName: true, rewardSubtype: 'Frame' },
      { iconUrl: picture('trophy') },
    ],
    rewardCount: 3,
  },
  {
    type: 'DYNAMIC_BANNER',
    subType: 'BONUS',
    redirection: { type: 'WEB', url: 'https://zubi.example/bonus' },
    ui: {
      background: picture('plus-banner-bg'),
      titleColor: '#FFFFFF',
      subtitleColor: '#FFEDA0',
      subtitleCdnUrl: picture('coin'),
      expiresAtColor: '#FFFFFF',
    },
    title: '10% extra on your next recharge',
    subtitle: 'Up to 500 more',
    serverTime: Date.now(),
    expiresAt: Date.now() + 2 * HOUR,
  },
];

/**
 * The bonus here and the one in the banner read the clock separately, so their times may differ
 * slightly.
 */
const bonuses = (): { data: RechargeGamificationConfig } => ({
  data: {
    banner: {
      config: { bannerEnabled: true },
      banners: [
        ...dynamicBanners(),
        {
          type: 'STATIC_BANNER',
          subType: 'TOP_GIFTERS',
          redirection: { type: 'WEB', url: 'https://zubi.example/top-gifters' },
          ui: { background: picture('first-banner') },
        },
      ],
    },
    rechargeConfigs: {
      tickerEnabled: true,
      bonusCheers: {
        rechargeBonusAvailable: true,
        percentage: 10,
        text: '10% extra',
        maxUsageLimitText: 'Once a day',
        serverTime: Date.now(),
        expiresAt: Date.now() + 2 * HOUR,
        uiConfig: { backgroundUrl: picture('flash-sale-banner'), validityTimerColor: '#FFCD0A' },
      },
    },
  },
});

const GATEWAY = '/payments-api-gateway';

/**
 * The last route flattens the offers of all packs into one list. Packs without an offer add
 * nothing, so the eight packs give four offers, whether or not a sale is running.
 */
export const recharge: Endpoint[] = [
  ['GET', `${GATEWAY}/v1/products`, shopWindow],
  ['GET', `${GATEWAY}/v2/payment-methods/:platform`, waysToPay],
  ['GET', '/livestream-gamification-service/v1/public/recharge/configs', bonuses],
  [
    'GET',
    '/currency-service/v1/public/products/rechargeOffers',
    () => packs.flatMap(({ offersData }) => Object.values(offersData ?? {})),
  ],
];
