/*
 * Draws an icon, a figure with thousands separators and its unit. Figure and unit share one outer
 * Text, so they stay on a single line and are cut off together when space runs out.
 */
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface FactProps {
  icon: string;
  amount: number;
  /** What is counted. */
  unit: string;
}

/** A figure of a tournament, in one line. */
export function Fact({ icon, amount, unit }: FactProps) {
  return (
    <View style={tw.style('flex-row items-center mt-1.5')}>
      <StyledImage url={icon} accessible={false} style="w-4 h-4 mr-1.5" />
      <Text numberOfLines={1} style={tw.style('caption2 shrink')}>
        <Text style={tw.style('caption2Bold text-white')}>{numberWithCommas(amount)}</Text> {unit}
      </Text>
    </View>
  );
}
