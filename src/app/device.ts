import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('screen');

/** The whole screen of the upright phone, however it was held at the start, and is held now. */
export const screenWidth = Math.min(width, height);
export const screenHeight = Math.max(width, height);

/** Every iPhone more than twice as long as it is wide has a notch, and none of the others has. */
export const isNotchIphone =
  Platform.OS === 'ios' && !Platform.isPad && screenHeight > 2 * screenWidth;
