/*
 * Shows the ribbon across the top and lays the title over it once the ribbon's wrapper reports a
 * height above 0. The title is positioned absolutely, so it adds nothing to the height that is
 * measured, and touches pass through to what lies beneath.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { CachedSvgUri } from '../../../ui/svg/CachedSvgUri';
import { tw } from '../../../ui/tw';

/** The title can't be read without the ribbon under it. */
export function StreakTopBanner({ title }: { title?: string }) {
  const [isDrawn, setIsDrawn] = useState(false);
  return (
    <View pointerEvents="none" style={tw.style('absolute top-0 inset-x-0 items-center')}>
      <View onLayout={({ nativeEvent }) => setIsDrawn(nativeEvent.layout.height > 0)}>
        <CachedSvgUri uri={ImageUrls.STREAKS_TOP_BANNER} width={300} height={45} />
        {isDrawn && (
          <View style={tw.style('absolute inset-0 center-v px-10')}>
            <Text numberOfLines={1} style={tw.style('body1 text-white')}>
              {title}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}
