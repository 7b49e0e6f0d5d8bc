import { formatToDateTime } from '../../app/format/dates';
import type { PlanType } from '../constants';

export const BANNER_DESC = {
  REVIEW_TEXT:
    "The application review typically takes 48-72 working hours. You'll be notified once it is done. Please contact help & support for any further queries",
  UPCOMING_TEXT: 'This plan will activate after expiry of current plan.',
  BLUE_RECURRING_SUBSCRIPTION_TEXT:
    'Yay! You are now an active Zubi Blue Subscriber. Enjoy your benefits as a premium user.',
  PLUS_RECURRING_SUBSCRIPTION_TEXT:
    'Yay! You are now an active Zubi Plus Subscriber. Enjoy your benefits as a premium user.',
} as const;

/** What is marked on a plan. */
export type CardKey =
  'UNDER_REVIEW' | 'ACTIVE' | 'REJECTED' | 'EXPIRED' | 'EXPIRING_SOON' | 'UPCOMING';

export interface Chip {
  bgColor: string;
  textColor: string;
  text: string;
}

const rejected: Chip = { bgColor: '#D81643', textColor: '#FAFAF5', text: 'REJECTED' };
const expired: Chip = { bgColor: '#D81643', textColor: '#FAFAF5', text: 'EXPIRED' };
const expiringSoon: Chip = { bgColor: '#A51469', textColor: '#FAFAF5', text: 'EXPIRING SOON' };
const active: Chip = { bgColor: '#00FF87', textColor: '#000000', text: 'ACTIVE' };

export const CARD_CONFIG: Record<CardKey, Chip> = {
  UNDER_REVIEW: { bgColor: '#FFFFFF', textColor: '#000000', text: 'UNDER REVIEW' },
  ACTIVE: active,
  REJECTED: rejected,
  EXPIRED: expired,
  EXPIRING_SOON: expiringSoon,
  UPCOMING: { bgColor: '#00FF87', textColor: '#000000', text: 'UPCOMING' },
};

/** As all cards write it; "" where the server names no day. */
export const dayOf = (time?: number) => (time ? formatToDateTime(time, 'DD MMM YYYY') : '');

interface PlanDates {
  /** The end of the plan, or the start of one that is yet to come. Without it nothing is said of it. */
  date: string;
  isRecurring?: boolean;
  /** Whoever has paid for the next plan isn't told to get one. */
  hasNextPlan?: boolean;
  planName?: string;
}

interface Card extends Chip {
  /** Of the button. */
  subText?: string;
  /** The sentence under the chip. */
  desc: (plan: PlanDates) => string;
}

export const CARD_CONFIG_V2: Record<CardKey, Card> = {
  UNDER_REVIEW: {
    bgColor: '#08E0FF',
    textColor: '#000000',
    text: 'UNDER REVIEW',
    desc: () => 'Review takes 2-3 working days. You will be notified once the plan is active!',
  },
  ACTIVE: {
    ...active,
    subText: 'Extend Plan Validity',
    desc: ({ date, isRecurring, hasNextPlan }) =>
      date &&
      (isRecurring
        ? `Yay! Your plan is active and will auto-renew on ${date}. Enjoy premium benefits as a Zubi Blue user!`
        : `Auto renewal is turned off. Your plan is active until ${date}.${hasNextPlan ? '' : ' Get an extension plan today!'}`),
  },
  REJECTED: { ...rejected, desc: () => 'Your subscription got rejected.' },
  EXPIRED: {
    ...expired,
    subText: 'Get Zubi Blue again',
    desc: ({ date }) => date && `Your subscription renewal failed and your plan expired on ${date}`,
  },
  EXPIRING_SOON: {
    ...expiringSoon,
    subText: 'Extend Plan Validity',
    desc: ({ date, isRecurring, hasNextPlan }) =>
      isRecurring
        ? 'Your auto-renewal failed. We will attempt again tomorrow. Please ensure you have enough balance.'
        : date &&
          `Your plan is active until ${date}.${hasNextPlan ? '' : ' Continue enjoying benefits by purchasing an extension!'}`,
  },
  UPCOMING: {
    bgColor: '#FFCD0A',
    textColor: '#000000',
    text: 'UPCOMING',
    desc: ({ date, planName }) =>
      date
        ? `Your ${planName} plan purchase is successful & will be active from ${date}.`
        : BANNER_DESC.UPCOMING_TEXT,
  },
};

interface PackDetails {
  header: string;
  features: readonly string[];
  showBulletPoint: boolean;
}

export const PACK_DETAILS: Record<PlanType, PackDetails> = {
  PLUS: {
    header: 'Zubi Plus Subscription',
    features: [
      'If you are still seeing ads, kindly restart your application and to enjoy ads-free experience',
    ],
    showBulletPoint: false,
  },
  BLUE: {
    header: 'Your Plan Benefits',
    features: [
      'Standout from the crowd with a blue tick.',
      'A limited ads experience for you.',
      'Higher visibility in the app: More views, likes and highlight in comments section.',
    ],
    showBulletPoint: true,
  },
};
