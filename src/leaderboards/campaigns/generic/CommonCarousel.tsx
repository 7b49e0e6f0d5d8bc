/*
 * Draws a campaign's pictures side by side in a strip that scrolls sideways, each in a frame of
 * the size that the block gives.
 */
import { ScrollView, View } from 'react-native';
import { tw } from '../../../ui/tw';
import { CommonImage } from './CommonImage';
import type { CampaignImages, CarouselBlock } from './campaignDocument';

interface CommonCarouselProps {
  carousel: CarouselBlock;
  ALL_IMAGES: CampaignImages;
}

export function CommonCarousel({ carousel, ALL_IMAGES }: CommonCarouselProps) {
  const { images = [], frameWidth, frameHeight, carouselClasses, containerClasses } = carousel;
  // Ids without a picture drop out before any frame is made, so they leave no gap, and the right
  // margin falls on the last frame really drawn. Of "lost" and "cup", with "cup" alone in the
  // document, one frame stays at index 0.
  const shown = images.filter((id) => ALL_IMAGES[id]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={tw.style('grow-0', containerClasses)}
    >
      {shown.map((id, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand here twice
          key={index}
          style={tw.style(
            'my-4 ml-4',
            index === shown.length - 1 && 'mr-4',
            { width: frameWidth, height: frameHeight },
            carouselClasses,
          )}
        >
          <CommonImage image={ALL_IMAGES[id]} />
        </View>
      ))}
    </ScrollView>
  );
}
