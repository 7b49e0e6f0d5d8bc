import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { screenHeight } from '../../../app/device';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { Streak } from '../types';
import { dayLook } from './dayLook';
import { Island } from './Island';
import { isLeft, journeyOf, rowHeight } from './journeyOf';
import { lighthouse } from './lighthouse';
import { useCelebration } from './useCelebration';

const HEIGHT = screenHeight / 2;
/** Keeps the last day clear of the page's header, and the first one clear of the edge. */
const PADDING = { paddingTop: 96, paddingBottom: 12 };

/** The days as islands, one above the other. It opens where the viewer stands. */
export function UserStreakJourney({ streak }: { streak: Streak }) {
  const [journey] = useState(() => journeyOf(streak));
  const { days, highest, below } = journey;
  const step = useCelebration(journey);

  const list = useRef<ScrollView>(null);
  const height = days.reduce(
    (sum, day) => sum + rowHeight(day),
    PADDING.paddingTop + PADDING.paddingBottom,
  );
  const start = Math.max(0, height - below - HEIGHT);
  useLayoutEffect(() => list.current?.scrollTo({ y: start, animated: false }), [start]);

  return (
    <View style={{ height: HEIGHT }}>
      <StyledImage
        url={lighthouse.background}
        accessible={false}
        style="absolute inset-0 w-full h-full"
      />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentOffset={{ x: 0, y: start }}
        // The islands and their paths join at this width.
        contentContainerStyle={[
          tw.style('grow justify-end w-full max-w-[375px] self-center'),
          PADDING,
        ]}
      >
        {days.toReversed().map((day, place) => (
          <Island
            {...dayLook(day, highest, step)}
            // biome-ignore lint/suspicious/noArrayIndexKey: a number may come twice
            key={place}
            number={day.streakNumber}
            isLeft={isLeft(day)}
            height={rowHeight(day)}
          />
        ))}
      </ScrollView>
      <LinearGradientBg
        pointerEvents="none"
        gradientBgColor={['#010608', '#060A0E']}
        gradientOpacity={[0, 1]}
        style={tw.style('absolute bottom-0 inset-x-0 h-12')}
      />
    </View>
  );
}
