/*
 * Gives BaseButton the themed icon and styles, set after the caller's props so that no caller can
 * replace them or the full opacity on press.
 */
import { BaseButton, type BaseButtonProps } from '../../../ui/BaseButton';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import type { darkThemeColors } from '../../../ui/themed/themes';
import { useTailwind } from '../../../ui/themed/useTailwind';

export type ButtonProps = BaseButtonProps<keyof typeof darkThemeColors>;

/** The button of the theme around it. */
export const Button = (props: ButtonProps) => (
  <BaseButton {...props} Icon={ThemedIcon} tw={useTailwind()} activeOpacity={1} />
);
