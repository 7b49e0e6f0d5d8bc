import { SizedIcon, type SizedIconProps } from '../SizedIcon';
import { ThemedStyledImage } from './ThemedStyledImage';
import { useTailwind } from './useTailwind';

export function ThemedIcon(props: SizedIconProps) {
  return <SizedIcon {...props} Image={ThemedStyledImage} tw={useTailwind()} />;
}
