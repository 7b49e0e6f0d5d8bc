import { Text } from 'react-native';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { type StyleInput, tw } from '../../ui/tw';
import { saleColor } from './drawings/HigherPackSVG';

interface BandTagProps {
  text: string;
  isFlashSale: boolean;
  /** How much of the card it covers. */
  style: StyleInput;
}

/** The tag's text at the foot of a card, on a colour that rises out of the card's. */
export const BandTag = ({ text, isFlashSale, style }: BandTagProps) => (
  <LinearGradientBg
    gradientBgColor={[saleColor(isFlashSale), saleColor(isFlashSale)]}
    gradientOpacity={[0, 1]}
    pointerEvents="none"
    style={tw.style(
      'absolute left-0 right-0 bottom-0 rounded-b-lg overflow-hidden justify-end items-center',
      style,
    )}
  >
    <Text numberOfLines={1} style={tw.style('captionBold text-white px-1 pb-1')}>
      {text}
    </Text>
  </LinearGradientBg>
);
