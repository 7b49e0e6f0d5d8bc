/*
 * Shows the menu icon and, before it, the count of mints when showMintsCount is set and the
 * platform isn't Android. Pressing the icon asks for the menu with show: true, and does nothing
 * when no handler was given. The larger hit area makes the small icon easier to touch.
 */
import { Text, View } from 'react-native';
import { isAndroid } from '../app/constants';
import { Icon } from '../ui/Icon';
import { ImageUrls } from '../ui/ImageUrls';
import { tw } from '../ui/tw';

interface HeaderActionsProps {
  mints?: number;
  /** They pay for a plan. */
  showMintsCount?: boolean;
  onMenuClick?: (menu: { show: boolean }) => void;
}

/** The right end of every premium header. */
export const HeaderActions = ({ mints, showMintsCount, onMenuClick }: HeaderActionsProps) => (
  <View style={tw.style('center-h gap-3')}>
    {showMintsCount && !isAndroid && (
      <View style={tw.style('center-h gap-1 px-2 py-1 rounded-full bg-[#1C1C1CE5]')}>
        <Icon iconUrl={ImageUrls.ZODA_ICON} iconSize="4" />
        <Text style={tw.style('subHeadBold text-white')}>{mints}</Text>
      </View>
    )}
    <Icon
      iconUrl={ImageUrls.HAMBURGER_MENU}
      accessibilityLabel="Menu"
      hitSlop={12}
      onPress={() => onMenuClick?.({ show: true })}
    />
  </View>
);
