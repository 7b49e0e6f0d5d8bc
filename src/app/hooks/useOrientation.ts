/*
 * Gives the window's current size; a square one isn't landscape.
 */
import { useWindowDimensions } from 'react-native';

export function useOrientation() {
  const { height, width } = useWindowDimensions();
  return { height, width, isLandscape: width > height };
}
