/*
 * Draws a button from its props: a touch area that holds an optional picture, an icon, the label,
 * a second icon and the children, in that order. The caller hands in the icon component and the
 * style function, so the same drawing serves different themes. The disabled state selects both
 * colours and also blocks the press.
 */
import type { ComponentType, ReactNode } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import type { BaseIconProps } from './BaseIcon';
import { StyledImage, type StyledImageProps } from './StyledImage';
import type { StyleInput, Tw } from './tw';

/** `Color` are the colour names of the theme. */
export interface BaseButtonProps<Color extends string> {
  /**
   * Reads "click" when left out; an icon-only button has to pass "".
   */
  text?: string;
  /**
   * Called without the press event.
   */
  onClick?: () => void;
  disabled?: boolean;
  /**
   * Becomes part of a class name: "red" gives `bg-red`. It has no effect beside `bgImageProps`.
   */
  bgColour?: Color;
  textColor?: Color;
  disabledBgColour?: Color;
  disabledTextColour?: Color;
  /** The text class of the label. */
  textSize?: string;
  /**
   * Applied after the button's own classes and before `style`, so it overrides the former and
   * yields to the latter.
   */
  containerStyle?: StyleInput;
  style?: StyleInput;
  textStyle?: StyleInput;
  iconProps?: BaseIconProps;
  suffixIconProps?: BaseIconProps;
  /** A picture in place of the background colour. Its style places it. */
  bgImageProps?: StyledImageProps;
  accessibilityLabel?: string;
  id?: string;
  /** Of the label. */
  testId?: string;
  children?: ReactNode;
}

/**
 * What a themed wrapper adds to the public props.
 */
interface Props extends BaseButtonProps<string> {
  Icon: ComponentType<BaseIconProps>;
  tw: Tw;
  activeOpacity: number;
}

/** The drawing of every button, whichever theme it is asked with. */
export function BaseButton({
  Icon,
  tw,
  activeOpacity,
  text = 'click',
  onClick,
  disabled = false,
  bgColour = 'primary',
  textColor = 'surface',
  disabledBgColour = 'disabled',
  disabledTextColour = 'surface',
  textSize = 'subHeadBold',
  containerStyle,
  style,
  textStyle,
  iconProps,
  suffixIconProps,
  bgImageProps,
  accessibilityLabel,
  id,
  testId,
  children,
}: Props) {
  const labelColour = disabled ? disabledTextColour : textColor;
  // With a picture this is passed over for `transparent`, also while disabled; the label still
  // takes its disabled colour.
  const boxColour = disabled ? disabledBgColour : bgColour;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      id={id}
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={() => onClick?.()}
      style={tw.style(
        'p-2 min-w-14 rounded-md center-h',
        `bg-${bgImageProps ? 'transparent' : boxColour}`,
        containerStyle,
        style,
      )}
    >
      {bgImageProps && <StyledImage {...bgImageProps} />}
      {iconProps && <Icon {...iconProps} />}
      <Text
        testID={testId}
        style={tw.style(textSize, `text-${labelColour} text-center shrink`, textStyle)}
      >
        {text}
      </Text>
      {suffixIconProps && <Icon {...suffixIconProps} />}
      {children}
    </TouchableOpacity>
  );
}
