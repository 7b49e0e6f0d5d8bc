import { Animated, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface BackdropProps {
  plusShare: Animated.Value;
  /** How far it has gone into black, up to 1. */
  shade: Animated.WithAnimatedValue<number>;
}

/** An iPhone's safe area begins below its notch, and the colour above it. */
const ground = tw.style('absolute inset-0', !isAndroid && '-top-16');

/** Behind the top of the page. Zubi Plus comes over Zubi Blue, so nothing shines through both. */
export const Backdrop = ({ plusShare, shade }: BackdropProps) => (
  <View pointerEvents="none" style={tw.style('absolute top-0 inset-x-0 h-[420px]')}>
    <LinearGradientBg gradientBgColor={['#32CCFF', '#2896FF']} style={ground} />
    <Animated.View style={[ground, tw.style('bg-orange'), { opacity: plusShare }]}>
      <StyledImage url={ImageUrls.LANDING_SCREEN_BG} style="flex-1" />
    </Animated.View>
    <Animated.View style={[ground, tw.style('bg-black'), { opacity: shade }]} />
  </View>
);
