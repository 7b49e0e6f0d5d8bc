/*
 * Shows a tile's banners one at a time in a list that scrolls by itself, and opens the target of
 * the one that is pressed. Each banner is made exactly as wide as the space measured for the tile.
 * The user cannot scroll the list by hand.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useHistory } from '../../app/router/Router';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { GiftTrayBanner } from '../data/types';
import { followBanner } from './followBanner';

interface GiftBannerProps {
  banner: GiftTrayBanner;
  width: number;
}

function GiftBanner({ banner, width }: GiftBannerProps) {
  const history = useHistory();
  return (
    <StyledImage
      url={banner.url}
      resizeMode="contain"
      style={['h-26 rounded-xl', { width }]}
      onPress={() => followBanner(banner, history)}
    />
  );
}

/** What the tray advertises. The banners take turns in the place of one gift. */
export function GiftBanners({ banners }: { banners: readonly GiftTrayBanner[] }) {
  // Zero until the first layout, and the list waits for it, since both the pictures and the
  // offsets depend on it. At a width of 90, the third banner starts at 2 * 90 = 180.
  const [width, setWidth] = useState(0);
  return (
    <View
      style={tw.style('h-26')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <AutoScrollList
          horizontal
          data={banners}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => <GiftBanner banner={item} width={width} />}
          getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
          scrollEnabled={false}
          showsHorizontalScrollIndicator={false}
          showDotsInside
        />
      )}
    </View>
  );
}
