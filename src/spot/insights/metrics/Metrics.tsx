/*
 * Draws a spot's figures in one card: strips first, then boxes, then the line of news. A pressed
 * strip opens the sheet of its users, with its engagementType as the metric.
 */
import { View } from 'react-native';
import { tw } from '../../../ui/tw';
import type { SpotInsightsRecord } from '../../types';
import { Card } from '../Card';
import { tilesOf } from '../tiles';
import type { OpenSheet } from '../useSheet';
import { BoxInsight } from './BoxInsight';
import { InfoLine } from './InfoLine';
import { StripInsight } from './StripInsight';

interface MetricsProps extends Pick<SpotInsightsRecord, 'spotInsights' | 'info'> {
  open: (sheet: OpenSheet) => void;
}

/** The figures. */
export function Metrics({ spotInsights, info, open }: MetricsProps) {
  // Titles serve as keys, so they should differ within each group. Place 0, 3, 6 and so on begins
  // a row, which holds only while a box is a third wide.
  const { strips, boxes } = tilesOf(spotInsights);
  return (
    <Card>
      {strips.map((metric) => (
        <StripInsight
          key={metric.title}
          metric={metric}
          showUsers={() => open({ kind: 'users', metric: metric.engagementType ?? '' })}
        />
      ))}
      {boxes.length > 0 && (
        <View style={tw.style('flex-row flex-wrap py-2 bg-surface')}>
          {boxes.map((metric, place) => (
            <BoxInsight key={metric.title} metric={metric} isFirstInRow={place % 3 === 0} />
          ))}
        </View>
      )}
      {!!info && <InfoLine info={info} />}
    </Card>
  );
}
