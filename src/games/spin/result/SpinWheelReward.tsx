/*
 * Draws one reward as a card: a background picture, a faint gradient over it, then the icon, a
 * title of up to three lines and a strip that tells the amount or the duration. Pictures and
 * colours come from the document where it has them, and from the styles here where it has not.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import { inColor, useSpinWheelDocument } from '../document';
import type { SpinWheelPrize } from '../types';
import { prizeText } from './prizeText';

/** One of the things that a spin has brought. */
export function SpinWheelReward({ reward }: { reward: SpinWheelPrize }) {
  // The colours are placed after the style names in tw.style, so that a chosen one takes the place
  // of the default.
  const { background, titleColor, subTitleColor, subTitleBgColor } =
    useSpinWheelDocument().look.rewardItem ?? {};
  return (
    <StyledImage
      url={background || ImageUrls.SPIN_REWARD_BACKGROUND}
      resizeMode="cover"
      style="w-[94px] h-[182px] rounded-[10px] overflow-hidden"
    >
      <LinearGradientBg
        gradientBgColor={WHITE}
        gradientOpacity={[0, 0.2]}
        style={tw.style('flex-1 items-center')}
      >
        <StyledImage url={reward.rewardIcon} style="w-[84px] h-[84px] mt-2" />
        <View style={tw.style('flex-1 center-h px-1')}>
          <Text
            numberOfLines={3}
            style={tw.style('captionBold text-center text-darkPurpleBg', inColor(titleColor))}
          >
            {reward.rewardTitle}
          </Text>
        </View>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={tw.style(
            'captionBold w-full px-1 py-1.5 text-center text-white bg-darkPurpleBg',
            inColor(subTitleColor),
            subTitleBgColor ? { backgroundColor: subTitleBgColor } : undefined,
          )}
        >
          {prizeText(reward)}
        </Text>
      </LinearGradientBg>
    </StyledImage>
  );
}

/**
 * Both ends are the same white, so only the opacity changes, from 0 to 0.2.
 */
const WHITE = ['#FFFFFF', '#FFFFFF'];
