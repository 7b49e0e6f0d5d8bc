import type { GatewayCode, RechargeOption } from '../app/rechargeOption';
import type { WalletBanner, WalletDescription } from '../wallet/types';

// What the server sells. Its prices are in paise, its times in milliseconds since 1970.

export interface RechargeListData {
  products: RechargeProduct[];
  /** The running flash sale. */
  offersMeta?: FlashSaleMeta;
  viewMeta?: RechargeViewMeta;
  /** The first one's first banner stands above the packs. */
  tab?: { data?: WalletBanner[] }[];
  currencyDescription?: string;
  description?: WalletDescription;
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
  vendorProducts?: VendorProducts;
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
  offerPercentage?: number;
  /** The gateways that an offer of a gateway category holds for. */
  offerGateway?: 'ALL' | string[];
  /** What is bought under the offer. */
  vendorProducts?: VendorProducts;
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
  ui?: RechargeBannerLook;
  // Only of a dynamic banner.
  labelText?: string;
  title?: string;
  subtitle?: string;
  /** Chooses the bar over the subtitle. */
  showProgressBar?: boolean;
  progress?: {
    current?: number;
    target?: number;
    /** What is counted. */
    type?: string;
    showProgressBarText?: boolean;
    text?: { start?: string; end?: string };
  };
  expiresAt?: number;
  serverTime?: number;
  rewards?: RechargeReward[];
  rewardCount?: number;
}

export interface RechargeBannerLook {
  background?: string;
  titleColor?: string;
  titleCdnUrl?: string;
  subtitleColor?: string;
  subtitleCdnUrl?: string;
  expiresAtColor?: string;
  label?: { textColor?: string; backgroundColor?: BannerGradient };
  progressColor?: BannerGradient;
}

/** An alpha of 0 counts as none given. */
export interface BannerGradient {
  startColor?: string;
  endColor?: string;
  startColorAlpha?: number;
  endColorAlpha?: number;
}

export interface RechargeReward {
  iconUrl?: string;
  isLocked?: boolean;
  showRewardName?: boolean;
  rewardSubtype?: string;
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
  title?: string;
  /** The first one is bought. Unlike everywhere else its `amount` is in paise. */
  options?: RechargeOption[];
  /** Prices in rupees. */
  buttonMeta?: {
    text?: string;
    offerPrice?: number | string;
    originalPrice?: number | string;
  };
  congratsSection?: CongratsSection;

  // For new users
  isEligible?: boolean;
  /** For who isn't. */
  fallBackText?: string;
  assetsV2?: {
    welcomePackRibbon?: string;
    subTitleText?: string;
    packDescription?: string;
    treasureBoxImage?: string;
    treasureDescription?: string;
    bannerText?: string;
    storeItemImage?: string;
  };
  rewardValue?: number | string;

  // For returning users
  topImage?: string;
  subtitleText?: string;
  backgroundGradient?: { start?: { code?: string }; end?: { code?: string } };
  rewards?: { imageUrl?: string; text?: string }[];
  banner?: string;
}

export interface WelcomeOffer extends WelcomeOfferResponse {
  /** The app store's own choice of payment may be offered. */
  isGIAPEnabled?: boolean;
  creditAmount: number;
  /** The ways to pay, or, when the user may not buy coins, all that the server says about it. */
  availablePaymentOptions: GatewayCode[] | PaymentMethodsData;
}

/** What the wallet tells the welcome pack, which it shows over itself. */
export interface WelcomePackRouteState {
  mode?: 'WALLET';
  handleEmptyArea?: () => void;
  /** Opens the payment in place of the sheet. */
  handleWelcomePackPayClick?: (offer: WelcomeOffer) => void;
}
