import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import type { ExploreCardItem } from '../types';
import { type CardProps, cardFrame } from './cardFrame';
import { StoryCarousel } from './StoryCarousel';
import { useIsInView } from './stage';

interface StoryCardProps extends CardProps {
  renderItem: (item: ExploreCardItem) => ReactNode;
  /** It is being found out where a tap leads to. Until then the card takes no other. */
  isOpening: boolean;
}

/** A card whose items take turns. */
export function StoryCard({ data, index, renderItem, isOpening }: StoryCardProps) {
  const feed = useLiveExploreStoreApi();
  const isInView = useIsInView(data.cardId);
  const items = data.cardItems ?? [];
  return (
    <View style={cardFrame(index)} pointerEvents={isOpening ? 'none' : 'auto'}>
      <StoryCarousel
        // With other items it begins at the first one.
        key={items.length}
        data={items}
        idExtractor={({ itemId }) => itemId}
        renderItem={renderItem}
        onChange={(_, position) => feed.getState().markBannerScheduleSeen(index, position)}
        isPlaying={isInView && !isOpening}
        containerStyle="flex-1"
      />
      {isOpening && (
        <View style={tw.style('absolute inset-0 center-h bg-black/50')}>
          <Icon iconUrl={ImageUrls.LOADING} iconSize="10" />
        </View>
      )}
    </View>
  );
}
