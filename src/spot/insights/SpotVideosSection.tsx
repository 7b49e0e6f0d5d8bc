/*
 * Shows the promoted videos as tiles, three to a row, under an optional header. Pressing a tile
 * opens the host's insights for that post and then tells the event with both the spot and the
 * post.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { openPostInsights } from '../hostScreens';
import { trackSpot } from '../trackSpot';
import type { SpotVideo } from '../types';

interface SpotVideosSectionProps {
  /**
   * One or two videos are centred; from three on, the rows fill from the left. A video without a
   * postId is drawn but can't be pressed, and its place serves as the key.
   */
  videos?: SpotVideo[];
  /**
   * Only "LIVE" blocks the tiles. With another status, or none, they can be pressed.
   */
  status?: string;
  header?: string;
  activeSpotId: string;
}

/** The videos that a spot promotes. Each leads to its own insights once the spot has ended. */
export function SpotVideosSection({
  videos,
  status,
  header,
  activeSpotId,
}: SpotVideosSectionProps) {
  // Shared by all tiles, so that quick taps don't open several screens.
  const openVideo = useOneAtATime((postId: string) => {
    openPostInsights(postId);
    trackSpot('VideoThumbnailClick', activeSpotId, postId);
  });
  // Must stay below the hook, which has to run on every render. A header alone is enough to show
  // the section.
  if (!header && !videos?.length) return null;

  return (
    <View style={tw.style('gap-3')}>
      {!!header && <Text style={tw.style('body2 text-center px-4')}>{header}</Text>}
      <View style={tw.style('flex-row flex-wrap', (videos ?? []).length < 3 && 'justify-center')}>
        {videos?.map(({ postId, thumbnail, views }, place) => (
          <TouchableOpacity
            key={postId ?? place}
            accessibilityRole="button"
            disabled={status === 'LIVE' || !postId}
            style={tw.style('w-1/3 h-44 p-0.5')}
            onPress={() => openVideo(String(postId))}
          >
            <StyledImage url={thumbnail} style="flex-1 rounded-lg bg-surface" />
            <LinearGradientBg
              gradientBgColor={['black', 'black']}
              gradientOpacity={[0, 0.8]}
              borderRadius={8}
              style={tw.style(
                'absolute inset-x-0.5 bottom-0.5 flex-row items-center justify-end px-2 pt-6 pb-1.5',
              )}
            >
              <Icon iconUrl={ImageUrls.PLAY} iconSize="3" rightMargin="1" />
              <Text style={tw.style('subHeadBold text-white')}>{views}</Text>
            </LinearGradientBg>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}
