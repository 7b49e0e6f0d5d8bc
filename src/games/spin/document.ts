import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import type { FaqEntry } from '../../ui/faq/ChildFAQs';

/** Pictures, colours and texts. What is missing, or an empty text, is the drawing's own. */
interface SpinWheelLook {
  background?: string;
  timesOutImage?: string;
  /** Behind the countdowns. */
  timerBackground?: string;
  wheelBackground?: string;
  wheel?: string;
  pointerImage?: string;
  spinBtnLabel?: string;
  btmButtonConfig?: { labelColor?: string; background?: string };
  resultScreenMeta?: {
    titleColor?: string;
    subTitleColor?: string;
    nextRoundColor?: string;
    nextRoundTimerColor?: string;
  };
  rewardItem?: {
    background?: string;
    titleColor?: string;
    subTitleColor?: string;
    subTitleBgColor?: string;
  };
  socialProof?: {
    highlightText?: string;
    highlightColor?: string;
    subText?: string;
    subTextColor?: string;
  };
  heading?: { text?: string; color?: string };
  crossIcon?: { icon?: string; tintColor?: string };
  faqIcon?: { icon?: string; tintColor?: string };
  volumeIcon?: { tintColor?: string };
}

interface SpinWheelDocument {
  commonConfig?: SpinWheelLook;
  faqConfig?: { faqs?: FaqEntry[] };
}

/** How the editors want the wheel to look, and what they say about it. */
export function useSpinWheelDocument() {
  const { data, ...reading } = useJsonStore<SpinWheelDocument>(JSON_STORE_KEYS.SPINWHEEL_META);
  const look: SpinWheelLook = data?.commonConfig ?? {};
  return { ...reading, look, faqs: data?.faqConfig?.faqs ?? [] };
}

/** Leaves the style's own colour where the editors have chosen none. */
export const inColor = (color?: string) => (color ? { color } : undefined);
