import { Dimensions, PixelRatio } from 'react-native';
import { isAndroid } from '../app/constants';

/** The window as it was at the start. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');

const scales = { width: SCREEN_WIDTH / 375, height: SCREEN_HEIGHT / 667 };

/** Scales a size from the 375 × 667 points that screens are designed for to this device. */
export function normalize(size: number, based: keyof typeof scales = 'width'): number {
  const points = Math.round(PixelRatio.roundToNearestPixel(size * scales[based]));
  return isAndroid ? points - 2 : points;
}
