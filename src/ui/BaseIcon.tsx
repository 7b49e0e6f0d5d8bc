import type { ComponentType } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { ImageProps } from './BaseImage';
import type { Tw } from './tw';

export interface BaseIconProps extends Omit<ImageProps, 'url' | 'hitSlop'> {
  iconUrl?: string | null;
  /** Sizes and margins are steps of the style function: "6" is 24 points. */
  iconSize?: string;
  width?: string;
  height?: string;
  rightMargin?: string;
  leftMargin?: string;
  onPress?: () => void;
  /** These three belong to the press area, which only an icon with `onPress` has. */
  disabled?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  hitSlop?: React.ComponentProps<typeof TouchableOpacity>['hitSlop'];
}

interface Props extends BaseIconProps {
  Image: ComponentType<ImageProps>;
  tw: Tw;
  wrapperTestID?: string;
}

/** The drawing of every icon, whichever theme it is asked with. */
export function BaseIcon({
  Image,
  tw,
  iconUrl,
  iconSize = '6',
  width,
  height,
  rightMargin,
  leftMargin,
  style,
  onPress,
  disabled = false,
  wrapperStyle,
  hitSlop,
  wrapperTestID,
  ...props
}: Props) {
  const icon = (
    <Image
      {...props}
      url={iconUrl}
      style={tw.style(
        `w-${width || iconSize} h-${height || iconSize}`,
        rightMargin && `mr-${rightMargin}`,
        leftMargin && `ml-${leftMargin}`,
        style,
      )}
    />
  );
  if (!onPress) return icon;
  return (
    <TouchableOpacity
      style={wrapperStyle}
      onPress={() => onPress()}
      disabled={disabled}
      hitSlop={hitSlop}
      testID={wrapperTestID}
    >
      {icon}
    </TouchableOpacity>
  );
}
