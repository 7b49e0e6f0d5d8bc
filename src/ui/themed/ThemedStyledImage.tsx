import FastImage from '@d11/react-native-fast-image';
import { BaseImage, type ImageProps } from '../BaseImage';
import { useTailwind } from './useTailwind';

/** For pictures of this device too: every address is asked for exactly as it is. */
export function ThemedStyledImage(props: ImageProps) {
  return <BaseImage {...props} tw={useTailwind()} />;
}

ThemedStyledImage.preload = FastImage.preload;
