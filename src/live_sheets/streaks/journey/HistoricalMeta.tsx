/*
 * Draws one day as a narrow column, with a picture above and a line of text below. The picture is
 * the day's badge or, without one, its title in a ring. The line is a countdown for a current day
 * that isn't reached yet, and the subtitle otherwise.
 */
import { Text, View } from 'react-native';
import { StyledImage } from '../../../ui/StyledImage';
import { Timer } from '../../../ui/Timer';
import { tw } from '../../../ui/tw';
import type { StreakDay } from '../types';
import { isReached } from './dayLook';

/** One of the days around today. */
export function HistoricalMeta({ metaData }: { metaData: StreakDay }) {
  // The halo needs a badge, the current day and the status "PENDING" together, while the green
  // border needs only the badge and the current day. A current day without a badge gets neither,
  // just the white ring around its title.
  const { badgeIconUrl, title, subtitle, currentDay, status, expiresAt } = metaData;
  return (
    <View style={tw.style('items-center w-14')}>
      <View style={tw.style('w-10 h-10 center-v')}>
        {badgeIconUrl ? (
          <>
            {currentDay && status === 'PENDING' && (
              <View testID="halo" style={tw.style('absolute inset-0 center-v')}>
                <View style={tw.style('absolute w-10 h-10 rounded-full bg-streakGreen/15')} />
                <View style={tw.style('w-8 h-8 rounded-full bg-streakGreen/40')} />
              </View>
            )}
            <StyledImage
              url={badgeIconUrl}
              style={['w-6 h-6 rounded-full', currentDay && 'border border-streakGreen']}
            />
          </>
        ) : (
          <View style={tw.style('w-6 h-6 rounded-full border border-white center-v')}>
            <Text numberOfLines={1} style={tw.style('overlineBold text-white')}>
              {title}
            </Text>
          </View>
        )}
      </View>
      {currentDay && !isReached(metaData) ? (
        <Timer
          // A countdown keeps the end that it began with.
          key={expiresAt}
          withoutSuffix
          expirationTime={expiresAt}
          timerOffset={0}
          textStyle="caption text-streakGreen"
        />
      ) : (
        <Text numberOfLines={1} style={tw.style('caption text-white')}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}
