/*
 * Lays the days of a streak along a wave that scrolls sideways. trackDays gives each day its
 * point, Wave draws the line and the area under it, and a StreakScatterPoint stands at each point.
 * The same x of the day in progress decides both where the line turns grey and where the list
 * scrolls to. Pressing a day brings that one to the middle.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { useOrientation } from '../../../app/hooks/useOrientation';
import { upload } from '../../../ui/ImageUrls';
import { CachedSvgUri } from '../../../ui/svg/CachedSvgUri';
import { tw } from '../../../ui/tw';
import { useGradientId } from '../../../ui/useGradientId';
import type { Streak } from '../types';
import { StreakScatterPoint } from './StreakScatterPoint';
import { StreakPath, StreakPathWidth, StreakTrackPoints, trackDays } from './track';

/**
 * The lowest day has y 70, which WAVE_TOP moves to 150. Its box then runs from 112 to 192 and
 * still fits.
 */
const HEIGHT = 198;
/** The banner and the rewards stand above the wave. */
const WAVE_TOP = 80;
const BACKGROUND = upload('streak-track-sky.svg');

/** The days on their wave, with the day in progress in the middle. */
export function StreakTrack({ streak }: { streak: Streak }) {
  const list = useRef<ScrollView>(null);
  const { width, isLandscape } = useOrientation();
  // Of a phone held sideways the sheet covers half.
  const middle = width / (isLandscape ? 4 : 2);
  // In portrait a width of 400 gives a middle of 200, so a day at x 500 scrolls to 300.
  const centre = (x: number) => list.current?.scrollTo({ x: x - middle });

  const days = trackDays(streak);
  // Undefined when no day carries the ongoing track number; the list then stays where it is and
  // the line is coloured up to the first point.
  const ongoing = days.find(({ isOngoing }) => isOngoing);

  return (
    <ScrollView
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => ongoing && centre(ongoing.x)}
      style={tw.style('grow-0')}
    >
      <View style={{ width: StreakPathWidth, height: HEIGHT }}>
        <View style={tw.style('absolute top-0 left-0')}>
          <CachedSvgUri uri={BACKGROUND} width={StreakPathWidth} height={HEIGHT} />
        </View>
        <View>
          <Wave end={(ongoing ?? StreakTrackPoints[0])?.x ?? 0} />
        </View>
        {days.map(({ x, y, ...day }) => (
          <StreakScatterPoint {...day} key={x} x={x} y={y + WAVE_TOP} onPress={() => centre(x)} />
        ))}
      </View>
    </ScrollView>
  );
}

/** Warm up to the day in progress, and grey from there on. */
function Wave({ end }: { end: number }) {
  const area = useGradientId();
  const stroke = useGradientId();
  // A share of the whole width: 550 of 1100 gives 0.5. Two stops share this offset, so orange
  // turns to grey at once instead of fading.
  const reached = end / StreakPathWidth;
  return (
    <Svg width={StreakPathWidth} height={HEIGHT}>
      <Defs>
        <LinearGradient id={area} x1="0" y1="1" x2="0" y2="0">
          <Stop offset="0" stopColor="#000000" />
          <Stop offset="0.35" stopColor="#150A38" />
          <Stop offset="0.7" stopColor="#2D1B7A" />
          <Stop offset="1" stopColor="#2F5BE0" />
        </LinearGradient>
        <LinearGradient
          id={stroke}
          gradientUnits="userSpaceOnUse"
          x1="0"
          y1="0"
          x2={StreakPathWidth}
          y2="0"
        >
          <Stop offset="0" stopColor="#FFE45C" />
          <Stop offset={reached} stopColor="#FF8700" />
          <Stop offset={reached} stopColor="#8A8A8F" />
          <Stop offset="1" stopColor="#8A8A8F" />
        </LinearGradient>
      </Defs>
      <G y={WAVE_TOP}>
        <Path d={`${StreakPath} L1100 150 L0 150`} fill={`url(#${area})`} />
        <Path d={StreakPath} fill="none" stroke={`url(#${stroke})`} strokeWidth="1" />
      </G>
    </Svg>
  );
}
