/*
 * Shows the league's banners in a horizontal list that scrolls by itself, each as wide as the page
 * and darkened towards its lower edge. The height is half of the smaller of page width and screen
 * height: 360 by 800 gives 180, and so does the same phone turned to 800 by 360.
 */
import { Pressable } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useReferrer, withReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { LeagueBanner } from '../types';

interface TournamentBannerProps {
  banners: readonly LeagueBanner[];
  /** Of the page. */
  width: number;
}

/** What the league wants to be seen first, one after the other. */
export function TournamentBanner({ banners, width }: TournamentBannerProps) {
  // On a turned phone the tournaments can be seen under it, too.
  const height = Math.min(width, useOrientation().height) / 2;
  // Handed on with the banner's path, so the next screen still knows the way into the league.
  const { currentScreen } = useReferrer();
  const openScreen = useOpenScreen();
  // The layout is computed from the fixed width, without measuring: at width 360 the third banner
  // starts at 720. It holds only while each item is exactly that wide.
  return (
    <AutoScrollList
      horizontal
      data={banners}
      keyExtractor={(_, place) => String(place)}
      getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
      showsHorizontalScrollIndicator={false}
      renderItem={({ item: { url, deepLinkInfo } }) => {
        // Only links of type 'RN' with a url give a path. Otherwise the banner is a plain image
        // that can't be pressed.
        const path = deepLinkInfo?.type === 'RN' && deepLinkInfo.url;
        return (
          <Pressable
            accessibilityRole={path ? 'button' : 'image'}
            testID="league-banner"
            disabled={!path}
            onPress={() =>
              path && openScreen(withReferrer(path, 'League Explore Banner', currentScreen))
            }
          >
            <StyledImage url={url} resizeMode="cover" style={{ width, height }} />
            <LinearGradientBg
              pointerEvents="none"
              gradientBgColor={['black', 'black']}
              gradientOpacity={[0, 1]}
              style={tw.style('absolute bottom-0 inset-x-0 h-14')}
            />
          </Pressable>
        );
      }}
    />
  );
}
