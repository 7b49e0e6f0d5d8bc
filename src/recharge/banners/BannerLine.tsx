/*
 * Draws a text with an optional icon behind it, shrinking the font to keep a long text on one
 * line; an empty text draws nothing, not even the icon.
 */
import { Text, View } from 'react-native';
import { Icon, type IconProps } from '../../ui/Icon';
import { tw } from '../../ui/tw';

interface BannerLineProps {
  text?: string;
  textStyle: string;
  color?: string;
  /**
   * Sized by iconSize for a square or by width and height; without an iconUrl it is left out.
   */
  icon: Pick<IconProps, 'iconUrl' | 'iconSize' | 'width' | 'height'>;
}

/** One line of a banner, as long as there is something to say. */
export const BannerLine = ({ text, textStyle, color = 'white', icon }: BannerLineProps) =>
  text ? (
    <View style={tw.style('flex-row items-center')}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={tw.style(textStyle, 'shrink', { color })}>
        {text}
      </Text>
      {icon.iconUrl ? <Icon {...icon} resizeMode="contain" leftMargin="1" /> : null}
    </View>
  ) : null;
