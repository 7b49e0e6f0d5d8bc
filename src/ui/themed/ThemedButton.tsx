/*
 * Draws the base button with an icon and a style function that follow the surrounding theme. Both
 * stand after the spread, so props can't replace them.
 */
import { BaseButton, type BaseButtonProps } from '../BaseButton';
import { ThemedIcon } from './ThemedIcon';
import type { darkThemeColors } from './themes';
import { useTailwind } from './useTailwind';

export type ThemedButtonProps = BaseButtonProps<keyof typeof darkThemeColors>;

export const ThemedButton = (props: ThemedButtonProps) => (
  <BaseButton {...props} Icon={ThemedIcon} tw={useTailwind()} activeOpacity={1} />
);
