import FastImage from '@d11/react-native-fast-image';
import { type ImageProps, PlaceholderImage } from '../PlaceholderImage';
import { useTailwind } from './useTailwind';

/** For pictures of this device too: every address is asked for exactly as it is. */
export function ThemedStyledImage(props: ImageProps) {
  return <PlaceholderImage {...props} tw={useTailwind()} />;
}

ThemedStyledImage.preload = FastImage.preload;
