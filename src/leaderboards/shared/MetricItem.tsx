/*
 * Draws a score as an optional icon and a text, both following the look of the board. The wording
 * is left to metricText.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { tw } from '../../ui/tw';
import type { LeaderboardLook } from '../types';
import { metricText } from './metricText';

interface MetricItemProps {
  score?: number;
  /** Of the board. */
  look?: LeaderboardLook;
}

/** A score, behind the sign of what is counted. */
export function MetricItem({ score, look = {} }: MetricItemProps) {
  // A score of 0 is still shown; just a missing one leaves the place empty.
  if (score === undefined) return null;
  return (
    <View style={tw.style('flex-row items-center')}>
      {look.icon ? <Icon iconUrl={look.icon} iconSize="4" rightMargin="1" /> : null}
      <Text style={tw.style('subHeadSemiBold')}>{metricText(score, look)}</Text>
    </View>
  );
}
