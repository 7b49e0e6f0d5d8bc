/*
 * Shows the balance from the gifting store beside the name that the caller passes in, and follows
 * the store as the balance changes.
 */
import { Text, View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { Coin, CoinType } from '../../ui/Coin';
import { type StyleInput, tw } from '../../ui/tw';
import { useVgStore } from '../data/store';

/** What the viewer can spend on gifts, with the name of the coins. */
export function Balance({ name, style }: { name: string; style?: StyleInput }) {
  const inflowBalance = useVgStore((state) => state.inflowBalance);
  // Free cheers change just the type given to Coin; the amount is the same inflowBalance either
  // way.
  const { freeCheersEnabled } = useLivestreamData();

  return (
    <View style={tw.style('shrink flex-row flex-wrap items-center gap-x-1', style)}>
      <Coin
        amount={inflowBalance}
        type={freeCheersEnabled ? CoinType.INFLOW_FLIP : CoinType.INFLOW}
        textSize="body2Bold"
        iconSize="4"
        spacing="1.5"
        balanceTestId="cheers-balance"
      />
      <Text style={tw.style('caption text-disabled')}>{name}</Text>
    </View>
  );
}
