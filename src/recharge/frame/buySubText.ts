import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';

export interface BuySubTextCase {
  isAndroid: boolean;
  /** The user's variant of the platform's experiment with payments on our website. */
  redirection: string;
  /** The user's variant of the experiment with this very text. */
  buyCta: string;
}

/** Of these the editors may have written none. */
interface SubTexts {
  website?: string;
  methods?: string;
}

const { variants: redirections } = LIVE_EXPERIMENTS.ZUBI_LIVE_ANDROID_UNVERIFIED_REDIRECTION;
const { variants: buyCtas } = LIVE_EXPERIMENTS.ZUBI_RECHARGE_BUY_CTA_EXP;

/** What stands under "Buy": that it leads to our website, or how one can pay. */
export function buySubText(
  { isAndroid, redirection, buyCta }: BuySubTextCase,
  { website = '', methods = '' }: SubTexts,
): string {
  if (redirection === redirections.VARIANT2) return website;
  const isTried = buyCta === buyCtas.VARIANT2 || buyCta === buyCtas.VARIANT3;
  return isAndroid && isTried ? methods : '';
}
