/*
 * Writes a pack's price and, for a reduced one, the crossed-out full price with the percent.
 */
import { Text, View } from 'react-native';
import { type StyleInput, tw } from '../../ui/tw';
import type { PackFace } from './packFace';

/**
 * Taking the fields from PackFace lets CardFace spread a whole face into it.
 */
interface PackPriceProps extends Pick<PackFace, 'price' | 'fullPrice' | 'percent'> {
  style?: StyleInput;
  /** Of the full price and the percent. */
  discountStyle?: StyleInput;
}

/**
 * The percent depends on the full price: without a fullPrice it is not shown, even if given.
 */
export const PackPrice = ({ price, fullPrice, percent, style, discountStyle }: PackPriceProps) => (
  <View style={tw.style(style)}>
    <Text style={tw.style('body2Bold text-white')}>{price}</Text>
    {fullPrice && (
      <View style={tw.style(discountStyle)}>
        <Text style={tw.style('captionLight text-white/60 line-through')}>{fullPrice}</Text>
        {percent && <Text style={tw.style('captionBold text-success')}>{percent}</Text>}
      </View>
    )}
  </View>
);
