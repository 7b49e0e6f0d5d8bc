/** What somebody who leaves without buying is told, and how often. */
export interface RechargeJourneyMeta {
  /** On this phone. */
  dailyLimit?: number | string;
  lifeTimeLimit?: number | string;
  control?: JourneyContent;
  /** In place of `control` during a flash sale. */
  flashSale?: JourneyContent;
}

export interface JourneyContent {
  title?: string;
  subtitle?: string;
  socialProof?: string;
  /** From top to bottom, with an opacity for each colour. */
  background?: { gradientColor?: string[]; gradientOpacity?: number[] };
  /** Of the pack. */
  cheersInfo?: { borderColor?: string; textColor?: string; shadowColor?: string };
}
