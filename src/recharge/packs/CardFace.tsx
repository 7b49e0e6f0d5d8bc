/*
 * Stacks a pack's coins, its bonus, a line for extra coins and its price, all from one PackFace.
 * Bonus and extra coins are optional and have no line when undefined. The whole face is spread
 * into PackPrice, which picks out the three price fields, while the styles given here centre the
 * discount in a row that may wrap.
 */
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import { Coin, CoinType } from '../../ui/Coin';
import { type StyleInput, tw } from '../../ui/tw';
import { PackPrice } from './PackPrice';
import type { PackFace } from './packFace';

interface CardFaceProps {
  /**
   * The bonus is a figure of its own beside the coins; it is not added to them here.
   */
  face: PackFace;
  /** Of the coins with their bonus. */
  coinsStyle?: StyleInput;
}

/** Coins and price below each other, as on every card. */
export const CardFace = ({ face, coinsStyle }: CardFaceProps) => (
  <>
    <View style={tw.style('items-center', coinsStyle)}>
      <Coin
        amount={face.coins}
        type={CoinType.INFLOW_STACK}
        spacing="1"
        textSize="body1"
        textColor="white"
      />
      {face.bonus && (
        <Text style={tw.style('subHeadBold text-success')}>+ {numberWithCommas(face.bonus)}</Text>
      )}
    </View>
    {face.extraCoins && (
      <View style={tw.style('flex-row flex-wrap justify-center items-center gap-x-1')}>
        <Text style={tw.style('captionLight text-disabled')}>{translate('getAdditional')}</Text>
        <Coin amount={face.extraCoins} iconSize="3" textSize="captionBold" />
      </View>
    )}
    <PackPrice
      {...face}
      style="items-center"
      discountStyle="flex-row flex-wrap justify-center items-center gap-x-1"
    />
  </>
);
