import { screenWidth } from '../app/device';

/** What the explore page calls itself when it opens another screen. */
export const LIVE_EXPLORE_REFERRAL = 'Live explore page';

/** Of a card with its margins: two stand side by side. */
export const cardHeight = ((screenWidth / 2 - 12) * 131) / 84;

/** Under white texts on pictures. */
export const textShadow = {
  textShadowColor: 'rgba(0, 0, 0, 0.3)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 10,
};
