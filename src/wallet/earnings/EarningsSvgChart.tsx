import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { tw } from '../../ui/tw';
import { arcsOf, type EarningSource, RING } from './ring';

const centre = RING.size / 2;
const circle = { cx: centre, cy: centre, r: RING.radius, fill: 'none' };

/** Longer than the ring, so that no arc comes twice. */
const REST = 5000;

interface EarningsSvgChartProps {
  sources: readonly EarningSource[];
  /** Stands in the middle. */
  children: ReactNode;
}

/** A ring with an arc for each source. */
export function EarningsSvgChart({ sources, children }: EarningsSvgChartProps) {
  return (
    <View style={tw.style('self-center')}>
      <Svg width={RING.size} height={RING.size}>
        <Circle {...circle} stroke="#525252" strokeWidth={RING.track} />
        {/* The first one lies on top. */}
        {arcsOf(sources)
          .reverse()
          .map(({ key, colour, start, length }) => (
            <Circle
              key={key}
              {...circle}
              stroke={colour}
              strokeWidth={RING.arc}
              strokeLinecap="round"
              strokeDasharray={[0, start, length, REST]}
            />
          ))}
      </Svg>
      <View style={tw.style('absolute inset-0 center-v')}>{children}</View>
    </View>
  );
}
