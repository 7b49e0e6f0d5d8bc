/*
 * Binds the shared button drawing to this theme's icon, style function and colour names.
 */
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { Icon } from './Icon';
import type { Color } from './theme';
import { tw } from './tw';

export type ButtonProps = BaseButtonProps<Color>;

export const Button = (props: ButtonProps) => (
  <BaseButton {...props} Icon={Icon} tw={tw} activeOpacity={0.8} />
);
