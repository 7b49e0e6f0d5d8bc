/*
 * Lists the sources under the ring in the order given, each with a bar in its arc's colour and its
 * amount in coins.
 */
import { Text, View } from 'react-native';
import { Coin, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import type { EarningSource } from './ring';

/**
 * Amounts are coins, not percent. A source without a known colour has a transparent bar, which
 * still takes its room, so the labels stay aligned.
 */
export function EarningsLegend({ sources }: { sources: readonly EarningSource[] }) {
  return (
    <View style={tw.style('gap-3 mt-6')}>
      {sources.map(({ key, label, amount, colour }) => (
        <View key={key} style={tw.style('between-h gap-2')}>
          <View style={tw.style('flex-row items-center shrink')}>
            <View style={tw.style('w-4 h-2 rounded-full mr-2', { backgroundColor: colour })} />
            <Text style={tw.style('subHead shrink')}>{label}</Text>
          </View>
          <Coin type={CoinType.OUTFLOW} amount={amount} iconSize="3" />
        </View>
      ))}
    </View>
  );
}
