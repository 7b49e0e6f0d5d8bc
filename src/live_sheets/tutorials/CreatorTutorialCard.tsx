/*
 * Draws one tutorial as a tile: its picture with the length at the foot, and its title below. The
 * status picks the extras: COMPLETED lays the replay overlay on the picture, NEW adds a badge
 * before the title, and STARTED or no status adds neither.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { CardImage } from '../../ui/CardImage';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import { BottomView } from './BottomView';
import { ReplayOverlay } from './ReplayOverlay';
import type { TutorialResource } from './types';

interface CreatorTutorialCardProps {
  tutorial: TutorialResource;
  onPress: () => void;
}

export function CreatorTutorialCard({ tutorial, onPress }: CreatorTutorialCardProps) {
  // Without resourceMeta the empty object keeps the tile drawable. The title must be a string for
  // the split below: "Go live" becomes " Go" and " live", two texts that wrap separately.
  const { status, resourceMeta: { title = '', thumbUrl, length } = {} } = tutorial;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={tw.style('w-1/2 p-2')}
    >
      <View style={tw.style('h-[258px] rounded-lg overflow-hidden')}>
        <CardImage url={thumbUrl} />
        {status === 'COMPLETED' && <ReplayOverlay />}
        <BottomView videoLength={length} />
      </View>
      <View style={tw.style('flex-row flex-wrap items-center mt-2')}>
        <Icon iconUrl={ImageUrls.PLAY} iconSize="4" tintColor={theme.colors.primary} />
        {status === 'NEW' && (
          <Text style={tw.style('overlineBold text-white bg-red rounded px-1 ml-1')}>New</Text>
        )}
        {/* Word by word, so that the second line begins under the icon. */}
        {title.split(' ').map((word, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a word may stand here twice
          <Text key={place} style={tw.style('subHeadSemiBold text-white')}>{` ${word}`}</Text>
        ))}
      </View>
    </TouchableOpacity>
  );
}
