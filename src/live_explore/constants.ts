import { screenWidth } from '../app/device';

const cardWidth = screenWidth / 2 - 12;

/** Of a card with its margins: two stand side by side. */
export const cardHeight = (cardWidth * 131) / 84;

/** Under white texts on pictures. */
export const textShadow = {
  textShadowColor: 'rgba(0, 0, 0, 0.3)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 10,
};
