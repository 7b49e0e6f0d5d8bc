import type { GamificationReward } from '../types';

/** The levels that a pass leads over. */
export interface LevelImages {
  startImage?: string;
  midImages?: string[];
  endImage?: string;
}

/** How the levels page offers a pass. */
export interface ExpressPassConfig {
  title?: string;
  subTitle?: string;
  ctaText?: string;
  background?: {
    color?: string;
    previewGradient?: { bgColor?: string[]; opacity?: number[] };
  };
  levelPreviewImages?: LevelImages;
  price?: {
    button?: {
      backgroundColor?: string;
      textColor?: string;
      meta?: { storeItemId?: string };
    };
  };
  /** The last level at which it is offered. */
  maxLevelId?: number;
}

/** Words of the server in its colour. */
export interface ColoredText {
  text?: string;
  color?: string;
}

export interface ExpressPassCheckoutData {
  uiConfig?: {
    background?: string;
    /** A vector drawing. */
    levelBackground?: string;
    levelPreviewImages?: LevelImages;
    title?: ColoredText;
    subTitle1?: ColoredText;
    subTitle2?: ColoredText;
    rewardTitle?: ColoredText;
    footerText?: ColoredText;
    ctaTitle?: ColoredText;
  };
  price?: {
    iconUrl?: string;
    value?: number;
    button?: {
      /** Where the pass is bought: a path of our servers or a whole address. */
      actionUrl?: string;
      /** Sent back with the purchase. */
      meta?: object;
    };
  };
  rewards?: GamificationReward[];
  /** What the rewards would cost by themselves. */
  discountedCheers?: number;
}
