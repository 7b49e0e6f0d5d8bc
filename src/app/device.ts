import { Platform } from 'react-native';
import { screenHeight, screenWidth } from './hooks/screenSize';

/** Unique only as far as no two are made in the same millisecond. */
export function generateRandomTimestampId(prefix?: string): string {
  return prefix ? `${prefix}-${Date.now()}` : String(Date.now());
}

/** Every iPhone more than twice as long as it is wide has a notch, and none of the others has. */
export const isNotchIphone =
  Platform.OS === 'ios' &&
  !Platform.isPad &&
  Math.max(screenHeight, screenWidth) > 2 * Math.min(screenHeight, screenWidth);
