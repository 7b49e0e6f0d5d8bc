import { Dimensions } from 'react-native';

/** The whole screen of the device as it was at the start, whatever the window and rotation do. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
