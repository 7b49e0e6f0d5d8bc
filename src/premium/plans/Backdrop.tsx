import { Animated, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { LinearGradientBg } from '../../ui/themed/LinearGradientBg';
import { tw } from '../../ui/tw';

/** Behind the top of the page. Zubi Plus comes over Zubi Blue, so nothing shines through both. */
export const Backdrop = ({ plusShare }: { plusShare: Animated.Value }) => (
  <View pointerEvents="none" style={tw.style('absolute top-0 inset-x-0 h-[420px]')}>
    <LinearGradientBg
      gradientBgColor={['#32CCFF', '#2896FF']}
      style={tw.style('absolute inset-0')}
    />
    <Animated.View style={[tw.style('absolute inset-0 bg-orange'), { opacity: plusShare }]}>
      <StyledImage url={ImageUrls.LANDING_SCREEN_BG} style="flex-1" />
    </Animated.View>
  </View>
);
