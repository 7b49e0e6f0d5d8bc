import { View } from 'react-native';
import { screenWidth } from '../../app/device';
import { ThemedStyledImage } from '../../ui/themed/ThemedStyledImage';
import { tw } from '../../ui/tw';
import type { LevelImages } from './types';

/** The levels that a pass leads over, to the last and largest one. */
export function LevelRow({ startImage, midImages = [], endImage }: LevelImages) {
  const hasRoom = screenWidth >= 320 && midImages.length < 5;
  return (
    <View style={tw.style('center-h max-w-full gap-1')}>
      <ThemedStyledImage url={startImage} resizeMode="contain" style="w-12 h-12 shrink" />
      {hasRoom &&
        midImages.map((image, place) => (
          <ThemedStyledImage
            // biome-ignore lint/suspicious/noArrayIndexKey: two levels may look alike
            key={place}
            testID="level-between"
            url={image}
            resizeMode="contain"
            style="w-10 h-10 shrink opacity-50"
          />
        ))}
      <ThemedStyledImage url={endImage} resizeMode="contain" style="w-20 h-20" />
    </View>
  );
}
