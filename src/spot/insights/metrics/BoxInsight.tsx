/*
 * Draws one figure as a box, with its icon, count and title below each other. A long count shrinks
 * to stay on one line.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { tw } from '../../../ui/tw';
import type { SpotMetric } from '../../types';

interface BoxInsightProps {
  metric: SpotMetric;
  /**
   * The first box has no line on its left; the others are divided from their neighbour by one.
   */
  isFirstInRow: boolean;
}

/** A figure alone. Three of them fill a row. */
export function BoxInsight({ metric, isFirstInRow }: BoxInsightProps) {
  const { icon, count, title } = metric;
  return (
    <View
      style={tw.style(
        'w-1/3 items-center gap-1 px-2 py-2',
        !isFirstInRow && 'border-l border-darkTertiaryBackground',
      )}
    >
      <Icon iconUrl={icon} iconSize="6" />
      <Text numberOfLines={1} adjustsFontSizeToFit style={tw.style('title text-white text-center')}>
        {count}
      </Text>
      <Text style={tw.style('caption text-disabled text-center')}>{title}</Text>
    </View>
  );
}
