/*
 * Draws the base icon with an image and a style function that follow the surrounding theme.
 */
import { BaseIcon, type BaseIconProps } from '../BaseIcon';
import { ThemedStyledImage } from './ThemedStyledImage';
import { useTailwind } from './useTailwind';

export function ThemedIcon(props: BaseIconProps) {
  return <BaseIcon {...props} Image={ThemedStyledImage} tw={useTailwind()} />;
}
