import { useMemo } from 'react';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import type { WalletBanner } from '../../wallet/types';
import type { OnboardingStep, ResultBidStatus } from './types';

/** What a result is told with. A colour that is missing is the drawing's own. */
export interface ResultLook {
  heading?: string;
  smallHeading?: string;
  subheading?: string;
  image?: string;
  /** From start to end. */
  upperBgColor?: string[];
  bottomBgColor?: string[];
  /** Fill and outline, each from start to end. */
  headingBgColor?: string[];
  winnerTagColor?: string[];
  winnerBorderColor?: string;
}

/** The game's texts, pictures and optional parts, as its editors have written them. */
export interface GreedyDocument {
  /** A picture's address, or the colours of a gradient from top to bottom. */
  gameBackground: string | readonly string[];
  /** From 0 to 10, in a live stream: for who is on air, and for who watches. */
  hostVolumeLevel: number;
  userVolumeLevel: number;

  titleHeading: string;
  totalHeading: string;
  todayHeading: string;
  balanceHeading: string;
  selectCheersHeading?: string;
  pastResultHeading: string;
  timerCenterImage?: string;
  maxLimitToast: string;
  placeBidFailedText: string;
  leaderBoardTitle: string;

  resultScreenMeta?: Partial<Record<ResultBidStatus, ResultLook>>;
  noWinnerImage?: string;
  resultStartingGameText: string;

  /** Without it, bids can't be withdrawn. */
  cancelBidMeta?: {
    heading?: string;
    text?: string;
    showCancelDisclaimer?: boolean;
    cancelDisclaimerHeading?: string;
    cancelDisclaimerText?: string;
  };
  purchaseBannerMeta?: { image?: string; text?: string; ctaText?: string };
  faqMetaData?: {
    faqHeading?: string;
    carouselData?: WalletBanner[];
    tncHeading?: string;
    tnc?: string[];
  };
  closeGameMeta?: {
    heading?: string;
    subheading?: string;
    leftCtaText?: string;
    rightCta?: string;
  };

  onboardingSteps: OnboardingStep[];
  onBoardingMeta?: { startCtaText?: string; skipCtaText?: string };
}

const DEFAULTS = {
  gameBackground: ['#0E0020', '#3B077D', '#0E0020'],
  hostVolumeLevel: 0.3,
  userVolumeLevel: 0.5,
  titleHeading: 'Dazadi vudo',
  totalHeading: 'Total earnings',
  todayHeading: 'Todays earnings',
  balanceHeading: 'Balance',
  pastResultHeading: 'Past Results',
  maxLimitToast: 'Max limit reached',
  placeBidFailedText: 'Purchase failed. Pls try again...',
  leaderBoardTitle: 'Hungry Leaderboard',
  resultStartingGameText: 'Starting new game in few sec',
  onboardingSteps: [],
} satisfies Partial<GreedyDocument>;

/** An empty text or a 0 is what editors leave where they want the default, but not in the timer. */
export function withDefaults(document?: Partial<GreedyDocument> | null): GreedyDocument {
  const written = Object.entries(document ?? {}).filter(
    ([key, value]) => value || (key === 'timerCenterImage' && value === ''),
  );
  return { ...DEFAULTS, ...Object.fromEntries(written) };
}

const KEY = JSON_STORE_KEYS.GREEDY_GAME_META;

/** For views. The game's screen waits for the document before it shows any of the others. */
export function useGreedyDocument() {
  const { data, ...reading } = useJsonStore<Partial<GreedyDocument>>(KEY);
  const document = useMemo(() => withDefaults(data), [data]);
  return { ...reading, document };
}

/** For actions. */
export const greedyDocument = () =>
  withDefaults(JsonFetchService.getCache(KEY) as Partial<GreedyDocument> | undefined);

/** For the load of the game, which asks again after a failure. */
export async function loadGreedyDocument() {
  if (!JsonFetchService.getCache(KEY)) await JsonFetchService.fetchKey(KEY);
  return greedyDocument();
}
