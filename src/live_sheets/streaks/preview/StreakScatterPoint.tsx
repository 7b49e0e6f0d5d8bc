/*
 * Draws one day of the track as a pressable column placed around its point on the wave. The first
 * reward's thumb stands on top, the mark of the day in progress on the wave itself, and the badge
 * below. A completed day shows its badge without a number.
 */
import { Pressable, Text, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { CachedSvgUri } from '../../../ui/svg/CachedSvgUri';
import { tw } from '../../../ui/tw';
import type { TrackDay } from './track';

/** A day: what it brings above its place on the wave, and its badge below. */
export function StreakScatterPoint({
  x,
  y,
  day: { track, status, badgeIconUrl, rewards },
  isOngoing,
  onPress,
}: TrackDay & { onPress: () => void }) {
  // The box is 48 wide, so x - 24 centres it on the day. The mark starts at 32 and is 12 high, so
  // its middle is at 38, and y - 38 puts it on the wave.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Day ${track}`}
      onPress={onPress}
      style={[tw.style('absolute w-12 h-20 items-center'), { left: x - 24, top: y - 38 }]}
    >
      <RewardImage url={rewards?.[0]?.meta?.thumb} />
      {isOngoing && (
        <StyledImage
          testID="current-streak"
          url={ImageUrls.CURRENT_STREAK_POINT}
          style="absolute top-8 w-3 h-3"
        />
      )}
      <View style={tw.style('absolute top-[51px] w-[26px] h-[26px] center-v')}>
        {badgeIconUrl && <StyledImage url={badgeIconUrl} style="absolute inset-0" />}
        {status !== 'COMPLETED' && (
          <Text style={tw.style('lsEightSemiBold', badgeIconUrl ? 'text-black' : 'text-white')}>
            {track}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

function RewardImage({ url }: { url?: string }) {
  if (!url) return null;
  return url.endsWith('.svg') ? (
    <CachedSvgUri uri={url} width={24} height={24} />
  ) : (
    <StyledImage url={url} style="w-6 h-6" />
  );
}
