import type { RechargeOption } from '../../src/app/rechargeOption';
import type { WelcomeOfferResponse } from '../../src/recharge/types';
import { serverState } from './endpoint';
import { picture } from './gifts';

/** What the user is offered today. */
export const welcomeDesk = serverState(() => ({
  hasOffers: true,
  /** The user is new enough for the welcome pack. */
  isEligible: true,
  /** Without it an offer names nothing to buy, by mistake. */
  hasPack: true,
}));

/** One pack of coins; its price is in paise here. */
const pack = (optionId: string, virtualAmount: number, amount: number): RechargeOption => ({
  optionId,
  virtualAmount,
  amount,
  googlePlayProductId: `${optionId}.gplay`,
  razorPayProductId: `${optionId}.rzpay`,
  razorPayCstmProductId: `${optionId}.rzpct`,
  appleStoreProductId: `${optionId}.appst`,
});

const packs = [pack('welcome-pack', 100, 2900), pack('welcome-back', 250, 7900)] as const;

/** What a gateway's product brings, if it is one of these packs. */
export const welcomeCoins = (productId: string) =>
  packs.find(({ optionId }) => productId.startsWith(`${optionId}.`))?.virtualAmount ?? 0;

const offers: Record<string, Record<string, WelcomeOfferResponse>> = {
  WELCOME_PACK: {
    welcomePackResponse: {
      title: 'Welcome Pack',
      fallBackText: 'This pack is for new members only',
      assetsV2: {
        welcomePackRibbon: picture('pack-ribbon'),
        subTitleText: 'Only once, only for you',
        packDescription: '100 Ririro+10 for free',
        treasureBoxImage: picture('gift'),
        treasureDescription: '10 Ririro extra',
        bannerText: 'Save 50%',
        storeItemImage: picture('sparkles'),
      },
      buttonMeta: { text: 'Get it for', offerPrice: 29, originalPrice: 59 },
      options: [packs[0]],
      rewardValue: 80,
      congratsSection: {
        title: 'Congratulations!',
        animationUrl: picture('party-popper'),
        descriptionText: '_ Ririro are yours',
        descriptionTextV2: 'and _ more as a reward',
        buttonMeta: { action: 'OPEN_GIFTING_BOTTOM_SHEET', text: 'Send a gift' },
      },
    },
  },
  WELCOME_BACK: {
    welcomeBackResponse: {
      topImage: picture('waving-hand'),
      backgroundGradient: { start: { code: '#C558F0' }, end: { code: '#7F3BE6' } },
      subtitleText: 'We missed you',
      title: 'Welcome back!',
      rewards: [
        { imageUrl: picture('coin'), text: '250 Ririro' },
        { imageUrl: picture('rose'), text: 'A free rose' },
      ],
      buttonMeta: { text: 'Get it for', offerPrice: 79, originalPrice: 149 },
      banner: 'For today only',
      options: [packs[1]],
      congratsSection: {
        topImage: picture('party-popper'),
        subtitle: 'Good to see you',
        title: '250 Ririro are yours',
        animationUrl: picture('coin'),
        descriptionText: 'Your friends are live right now',
        descriptionTextV2: 'Send them a rose',
        buttonMeta: {
          action: 'OPEN_LIVE_FEED',
          text: 'Watch live',
          redirectionUrl: 'https://zubi.example/live/live-1',
        },
      },
    },
  },
};

/** The pack that an offer is about. */
export const packOf = (name = '') => Object.values(offers[name] ?? {})[0]?.options?.[0];

/** What the list of coin packs also holds when it is asked for with the name of an offer. */
export function welcomeOffers(name = '') {
  const { hasOffers, isEligible, hasPack } = welcomeDesk;
  if (!hasOffers) return {};
  return Object.fromEntries(
    Object.entries(offers[name] ?? {}).map(([field, { options, ...offer }]) => [
      field,
      { ...offer, isEligible, options: hasPack ? options : [] },
    ]),
  );
}
