import { screenWidth } from '../app/device';

/** Of the banners on a family's page. What covers the page below them begins after it. */
export const CAROUSEL = {
  width: screenWidth - 16,
  height: ((screenWidth - 16) * 10) / 41,
} as const;
