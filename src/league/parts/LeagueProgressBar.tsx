/*
 * Draws the race of one side as a track with a picture and a label for each racer. The entries are
 * first turned into places in percent, and from these come the places of the labels, so pictures
 * and labels may stand apart. All three lists share their order, and the first entry is treated as
 * the leader.
 */
import { Text, View } from 'react-native';
import { formatNumberToKMB } from '../../app/format/numbers';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { SIDES, type Side } from '../sides';
import type { LeagueProgressEntry, LeagueTournament } from '../types';
import { labelPlaces, placesOf } from './racePlaces';

interface LeagueProgressBarProps {
  barData: LeagueTournament['progressBar'];
  side: Side;
}

/** The race of a running tournament: whoever leads stands at its far end. */
export function LeagueProgressBar({ barData, side }: LeagueProgressBarProps) {
  // Missing data and a side without entries both end in no track at all.
  const entries = barData?.[side] ?? [];
  if (!entries.length) return null;
  const places = placesOf(entries);
  const labels = labelPlaces(places);
  // At four points a step the padding is 40 and half a label 36, so a label at 0 or 100 percent
  // still fits. The lit part reaches to the second racer: with places 100 and 60 it ends at 60,
  // and a lone racer lights the whole track. Of three racers the first gets a zIndex of 3 and the
  // last 1.
  return (
    // Half a label hangs over either end of the track.
    <View style={tw.style('w-full h-18 px-10')}>
      <View style={tw.style('flex-1')}>
        <View
          style={tw.style('absolute top-8 w-full h-2.5 rounded-full overflow-hidden bg-black/50')}
        >
          <LinearGradientBg
            horizontal
            gradientBgColor={['#206DB4', '#1A91FF']}
            gradientOpacity={[0.5, 1]}
            style={tw.style('absolute inset-0')}
          />
          <LinearGradientBg
            horizontal
            gradientBgColor={['#5A9BFF', '#ACCDFF']}
            testID="race-lit"
            style={tw.style('h-full', { width: `${places[1] ?? 100}%` })}
          />
        </View>
        <StyledImage
          url={ImageUrls.CROWN}
          accessible={false}
          style="absolute top-6.5 -right-6 w-5 h-5"
        />
        {entries.map(({ img }, index) => (
          // Of those who are level, the better one is in front.
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a racer is its place
            key={index}
            testID="racer"
            style={tw.style('absolute w-7 -ml-3.5 items-center', {
              left: `${places[index]}%`,
              zIndex: entries.length - index,
            })}
          >
            <StyledImage
              url={img}
              accessible={false}
              style="w-6.5 h-6.5 rounded-full border border-white bg-darkTertiaryBackground"
            />
            <View style={tw.style('w-0.5 h-1.5 bg-white')} />
          </View>
        ))}
        {entries.map((entry, index) => (
          <Label
            // biome-ignore lint/suspicious/noArrayIndexKey: a racer is its place
            key={index}
            entry={entry}
            isFirst={index === 0}
            icon={SIDES[side].icon}
            left={labels[index] as number}
          />
        ))}
      </View>
    </View>
  );
}

interface LabelProps {
  entry: LeagueProgressEntry;
  /**
   * Goes by the place in the list and not by the rank, so of two with the same rank just one is
   * golden.
   */
  isFirst: boolean;
  icon: string;
  /** In percent of the track. */
  left: number;
}

/**
 * A missing score is shown as 0. The negative margin is half the label's width, which puts its
 * middle, and not its left edge, at the given percent.
 */
function Label({ entry: { rank, score = 0 }, isFirst, icon, left }: LabelProps) {
  return (
    <View style={tw.style('absolute top-11.5 w-18 -ml-9 items-center', { left: `${left}%` })}>
      <View testID="race-place" style={tw.style('flex-row h-4.5 rounded overflow-hidden')}>
        <View style={tw.style('center-h min-w-4 px-1', isFirst ? 'bg-[#FFD865]' : 'bg-[#1ECAD4]')}>
          <Text style={tw.style('overlineBold text-black')}>{rank}</Text>
        </View>
        <View style={tw.style('center-h px-1', isFirst ? 'bg-[#B67C05]' : 'bg-[#1E9DD4]')}>
          <StyledImage url={icon} accessible={false} style="w-2.5 h-2.5 mr-0.5" />
          <Text style={tw.style('overlineBold text-white')}>{formatNumberToKMB(score)}</Text>
        </View>
      </View>
    </View>
  );
}
