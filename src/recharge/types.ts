import type { PaymentOptionType } from '../app/constants';
import type { ParagraphType, WalletCarouselAction } from '../wallet/enums';

/** How the servers write a way to pay. */
export type GatewayCode = `${PaymentOptionType}`;

/**
 * A pack of coins for sale. The wheel, the welcome offers and the premium checkout make such
 * records too, with fewer fields.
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

// What the server sells. Its prices are in paise, its times in milliseconds since 1970.

export interface RechargeListData {
  products: RechargeProduct[];
  /** The running flash sale. */
  offersMeta?: FlashSaleMeta;
  viewMeta?: RechargeViewMeta;
  /** The first one's first banner stands above the packs. */
  tab?: { data: RechargePromotion[] }[];
  currencyDescription?: string;
  description?: RechargeDescription;
  paymentOnboardingMeta?: PaymentOnboardingMeta;
  /** This user may not buy coins: the packs are shown, but can't be chosen. */
  isRechargeBlocked?: boolean;
  rechargeBlockedMessage?: { text?: string };
  // Only when the list was asked for with the name of the offer.
  welcomePackResponse?: WelcomeOfferResponse;
  welcomeBackResponse?: WelcomeOfferResponse;
}

export interface RechargeProduct {
  productId: string;
  /** Coins. */
  creditAmount: number;
  purchaseAmount: number;
  tag?: string;
  extraVirtualAmount?: number;
  productDisabled?: boolean;
  disabledMessage?: { title: string; text: string };
  isUserMobileVerifiedReqd?: boolean;
  vendorProducts: VendorProducts;
  /** Keys of `offersData`. Only the first one counts. */
  offers?: string[];
  offersData?: Record<string, RechargeOfferData>;
}

/** The same pack as each gateway knows it. */
export type VendorProducts = Partial<Record<GatewayCode, { vendorProductId: string }>>;

export interface RechargeOfferData {
  category: 'DISCOUNT' | 'ADDITIONAL_CHEERS' | 'GATEWAY_DISCOUNT' | 'GATEWAY_ADDITIONAL_CHEERS';
  title?: string;
  /** Price and coins of the pack under the offer. */
  purchaseAmount: number;
  creditAmount: number;
  /** Without it the flash sale's holds. */
  offerPercentage?: number | null;
  /** The gateways that an offer of a gateway category holds for. */
  offerGateway?: 'ALL' | string[];
  /** What is bought under the offer. */
  vendorProducts: VendorProducts;
}

export interface FlashSaleMeta {
  serverTime?: number;
  expiryTime: number;
  /** Percent. */
  offersDiscount?: number;
  bannerText?: string;
  flashSaleMainText?: string;
  flashSaleSubText?: string;
  showTimer?: boolean;
}

/** How the packs are laid out. */
export interface RechargeViewMeta {
  newColorThemes?: boolean;
  listViewWithButton?: boolean;
  listViewWalletRecharge?: boolean;
  higherPacks?: boolean;
}

export interface RechargePromotion {
  /** The picture. */
  url: string;
  actionType: `${WalletCarouselAction}`;
  action?: unknown;
}

export interface RechargeDescription {
  heading: string;
  initiallyCollapsed?: boolean;
  paragraphs: (
    | { type: `${ParagraphType.PARA}`; text: string }
    | { type: `${ParagraphType.QNA}`; question: string; answer: string }
    | { type: `${ParagraphType.POINTS}`; points: string[] }
  )[];
  headingVideo?: { ctaText: string; ctaLeftIcon?: string; videoMeta: { videoUrl: string } };
}

/** A video that is offered after a payment. */
export interface PaymentOnboardingMeta {
  heading?: string;
  subHeading: string;
  videoMeta: { posterUrl?: string; videoUrl: string };
}

// How to pay

export interface PaymentMethodsData {
  paymentMethods?: PaymentMethod[];
  /** The app store's own choice of payment may be offered. */
  isGIAPEnabled?: boolean;
  isRechargeBlocked?: boolean;
  rechargeBlockedMessage?: string;
}

export interface PaymentMethod {
  gatewayCode: GatewayCode;
  name?: string;
}

/** The packs together with the ways to pay for them. */
export interface RechargeList extends RechargeListData {
  /** None for a user who may not buy coins. */
  availablePaymentOptions: PaymentMethod[];
  isGIAPEnabled: boolean;
  /** All that the server says to such a user. */
  blockedRecharge?: PaymentMethodsData;
}

// Bonuses for buying coins

export interface RechargeGamificationConfig {
  banner?: { banners?: RechargeBanner[]; config?: { bannerEnabled?: boolean } };
  rechargeConfigs?: { tickerEnabled?: boolean; bonusCheers?: BonusCoins };
}

export interface BonusCoins {
  rechargeBonusAvailable?: boolean;
  percentage?: number;
  text?: string;
  maxUsageLimitText?: string;
  expiresAt?: number;
  serverTime?: number;
  uiConfig?: { backgroundUrl?: string; validityTimerColor?: string };
}

export interface RechargeBanner {
  type: 'STATIC_BANNER' | 'DYNAMIC_BANNER';
  subType?: string;
  redirection?: { type: 'RN' | 'WEB'; url: string };
  /** How long the carousel stays on it, in milliseconds. */
  defaultScrollTime?: number;
  ui?: { background?: string };
}

// Welcome offers

export interface CongratsSection {
  title?: string;
  subtitle?: string;
  topImage?: string;
  animationUrl?: string;
  descriptionText?: string;
  descriptionTextV2?: string;
  buttonMeta?: { action?: string; text?: string; redirectionUrl?: string };
}

/** A pack of coins that a new or returning user is offered once. */
export interface WelcomeOfferResponse {
  options?: RechargeOption[];
  rewardValue?: number | string;
  backgroundGradient?: { start: { code: string }; end: { code: string } };
  congratsSection?: CongratsSection;
}

export interface WelcomeOffer extends WelcomeOfferResponse {
  /** The app store's own choice of payment may be offered. */
  isGIAPEnabled?: boolean;
  creditAmount: number;
  /** The ways to pay, or, when the user may not buy coins, all that the server says about it. */
  availablePaymentOptions: GatewayCode[] | PaymentMethodsData;
}
