/*
 * Turns one content block from the server into a view, chosen by the block's type. Sizes arrive as
 * text and go through lengthOf, which puts a usual length in place of what is missing or
 * unreadable. A block without the data it needs draws nothing, so one incomplete block leaves its
 * neighbours as they are. A video is not played here: a press hands its urls to setVideoData, and
 * the page around it opens the player.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../../ui/Icon';
import { ImageUrls } from '../../../../ui/ImageUrls';
import { StyledImage } from '../../../../ui/StyledImage';
import { tw } from '../../../../ui/tw';
import { ComponentDataType } from '../../../constants';
import type { CampaignContentBlock, VideoToPlay } from '../../../types';
import { lengthOf } from './lengthOf';
import { Paragraph } from './Paragraph';

interface ComponentMapperProps {
  block: CampaignContentBlock;
  setVideoData: (video: VideoToPlay) => void;
}

/** One block. Of a kind that this version doesn't know yet, nothing. */
export function ComponentMapper({ block, setVideoData }: ComponentMapperProps) {
  switch (block.type) {
    case ComponentDataType.BANNER: {
      const { url, height } = block.data ?? {};
      // A least height, not a fixed one: "90px" gives 90, and no height gives 203.
      const minHeight = lengthOf(height, 203);
      return url ? <StyledImage url={url} style={['w-full mt-4', { minHeight }]} /> : null;
    }
    case ComponentDataType.DIVIDER: {
      const { url, height } = block.data ?? {};
      const style = { height: lengthOf(height, 22) };
      return url ? <StyledImage url={url} style={['w-full mt-4', style]} /> : null;
    }
    case ComponentDataType.VIDEO: {
      const { url, thumb_url: posterUrl = '', width, height } = block.data ?? {};
      if (!url) return null;
      // A percentage stays one, so "50%" is half of the parent, while "90px" becomes the number
      // 90.
      const size = { width: lengthOf(width, 328), height: lengthOf(height, 204) };
      return (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Play video"
          onPress={() => setVideoData({ videoUrl: url, posterUrl })}
          style={tw.style('self-center center-v max-w-full mt-4', size)}
        >
          <StyledImage url={posterUrl || url} style="absolute inset-0" />
          <Icon iconUrl={ImageUrls.VIDEO_PLAY_ICON} iconSize="12" />
        </TouchableOpacity>
      );
    }
    case ComponentDataType.PARAGRAPH:
      // Spreading missing data is harmless and leaves a paragraph without text.
      return <Paragraph {...block.data} />;
    case ComponentDataType.LEADERBOARD_TOP_SECTION:
      return block.data ? <TopSection {...block.data} /> : null;
    default:
      return null;
  }
}

const TopSection = ({ heading, description }: { heading?: string; description?: string }) => (
  <View style={tw.style('items-center mt-4 px-4')}>
    <Text style={tw.style('heading text-center')}>{heading}</Text>
    <Text style={tw.style('body2light text-center')}>{description}</Text>
  </View>
);
