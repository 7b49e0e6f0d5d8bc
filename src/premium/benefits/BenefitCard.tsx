/*
 * Draws one benefit as a wide gradient box, with the title and text at the left, an optional
 * button under them and the picture at the right. The card keeps no state and doesn't know where
 * its button leads: a press goes straight to the caller's onPress. The benefit's id and expId
 * aren't read here, so choosing by them is the caller's work.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { THEME_COLORS } from '../constants';

export interface Benefit {
  icon?: string;
  title?: string;
  text?: string;
  /** The offer that it belongs to. */
  expId?: string;
  /** Decides what its button does. */
  id?: string;
  /**
   * The button's label. Missing or empty, it leaves the button out even where onPress is given.
   */
  ctaText?: string;
}

interface BenefitCardProps {
  benefit: Benefit;
  /** Without it the card has no button. */
  onPress?: () => void;
}

export function BenefitCard({ benefit, onPress }: BenefitCardProps) {
  // The button's condition below ends in null on purpose: a bare && would hand an empty ctaText to
  // the View, and React Native doesn't allow a string outside a Text.
  const { icon, title, text, ctaText } = benefit;
  return (
    <LinearGradientBg
      gradientBgColor={['#002F5C', '#000000']}
      style={tw.style(
        'between-h w-full p-4 pr-2 rounded-2xl border-2 border-[#1587F3] overflow-hidden',
      )}
    >
      <View style={tw.style('flex-1')}>
        <Text style={tw.style('body2Bold text-[14px] text-white')}>{title}</Text>
        <Text style={tw.style('caption2Light mt-1 text-[#94B4D3]')}>{text}</Text>
        {ctaText && onPress ? (
          <TouchableOpacity accessibilityRole="button" onPress={onPress}>
            <LinearGradientBg
              horizontal
              gradientBgColor={THEME_COLORS.BLUE}
              style={tw.style('center-h w-32 mt-3 px-2 py-2 rounded-lg overflow-hidden')}
            >
              <Text numberOfLines={1} style={tw.style('subHeadBold shrink text-black')}>
                {ctaText}
              </Text>
              <Icon iconUrl={ImageUrls.RIGHT_ARROW_BLACK} iconSize="4" leftMargin="1" />
            </LinearGradientBg>
          </TouchableOpacity>
        ) : null}
      </View>
      <StyledImage url={icon} style="w-26 h-26" />
    </LinearGradientBg>
  );
}
