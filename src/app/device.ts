import { Dimensions, Platform } from 'react-native';

/** The whole screen of the device as it was at the start, whatever the window and rotation do. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');

/** Every iPhone more than twice as long as it is wide has a notch, and none of the others has. */
export const isNotchIphone =
  Platform.OS === 'ios' &&
  !Platform.isPad &&
  Math.max(screenHeight, screenWidth) > 2 * Math.min(screenHeight, screenWidth);
