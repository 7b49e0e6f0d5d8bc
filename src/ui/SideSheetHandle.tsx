import { Pressable } from 'react-native';
import { translate } from '../app/texts';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { tw } from './tw';

interface SideSheetHandleProps {
  windowWidth: number;
  onPress: () => void;
}

/** Hangs on the left edge of a sheet that came in from the right, and closes it. */
export function SideSheetHandle({ windowWidth, onPress }: SideSheetHandleProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('close')}
      onPress={onPress}
      style={tw.style('absolute -left-6 w-6 h-20 center-h rounded-l-xl bg-surface/50', {
        top: windowWidth / 4 - 40,
      })}
    >
      <Icon iconUrl={ImageUrls.CHEVRON_RIGHT} iconSize="4" tintColor={tw.color('white')} />
    </Pressable>
  );
}
