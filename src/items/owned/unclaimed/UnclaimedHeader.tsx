/*
 * Draws the top of the sheet of unclaimed rewards: a fixed title, a close icon and, when the
 * section brings one, a heading in a box. Closing is left to the parent.
 */
import { Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { theme } from '../../../ui/theme';
import { tw } from '../../../ui/tw';

interface UnclaimedHeaderProps {
  /**
   * Comes with the loaded section, so it is undefined until then. An empty string is treated the
   * same, and no empty box is drawn.
   */
  heading?: string;
  onClose: () => void;
}

export function UnclaimedHeader({ heading, onClose }: UnclaimedHeaderProps) {
  // The title may shrink, so a large font does not push the close icon out of the row. The icon's
  // touch area reaches 12 beyond its edges.
  return (
    <LinearGradientBg
      gradientBgColor={[theme.colors.purpleButton, theme.colors.black]}
      style={tw.style('px-4 pt-4 pb-2')}
    >
      <View style={tw.style('between-h')}>
        <Text style={tw.style('title text-white shrink')}>Collect Rewards</Text>
        <Icon
          iconUrl={ImageUrls.CLOSE}
          onPress={onClose}
          hitSlop={12}
          accessibilityLabel={translate('close')}
        />
      </View>
      {!!heading && (
        <View style={tw.style('mt-4 px-4 py-3 rounded-xl bg-white/10')}>
          <Text style={tw.style('subHead text-white text-center')}>{heading}</Text>
        </View>
      )}
    </LinearGradientBg>
  );
}
