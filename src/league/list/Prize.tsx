/*
 * Draws a rupee amount with its caption. A long amount shrinks its font to stay on one line, and a
 * missing one reads as 0.
 */
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';

interface PrizeProps {
  /** In rupees. */
  amount?: number;
  /**
   * Goes to the outer View, so a card can align amount and caption together, as HorizontalCard
   * does with "items-center".
   */
  style?: StyleInput;
}

/** All that a tournament gives away. */
export function Prize({ amount, style }: PrizeProps) {
  return (
    <View style={tw.style(style)}>
      <View style={tw.style('flex-row items-center')}>
        <StyledImage url={ImageUrls.RUPEE_LG} accessible={false} style="w-5 h-5 mr-1.5" />
        <Text numberOfLines={1} adjustsFontSizeToFit style={tw.style('body1 text-white shrink')}>
          {numberWithCommas(amount ?? 0)}
        </Text>
      </View>
      <Text style={tw.style('caption')}>Total Rewards</Text>
    </View>
  );
}
