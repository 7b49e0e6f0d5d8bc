import { Dimensions, type ScaledSize } from 'react-native';

const measures = ({ width, height }: Pick<ScaledSize, 'width' | 'height'>) => ({
  windowWidth: width,
  windowHeight: height,
});

/**
 * The window's size in points. It follows every turn of the phone and draws nothing again for it:
 * who draws reads what holds by then.
 */
export const dimensions = measures(Dimensions.get('window'));

Dimensions.addEventListener('change', ({ window }) => Object.assign(dimensions, measures(window)));
