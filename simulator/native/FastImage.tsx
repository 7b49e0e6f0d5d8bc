import type { ComponentProps } from 'react';
import { Image } from 'react-native-web';

type FastImageProps = ComponentProps<typeof Image> & { tintColor?: string };

function FastImage({ tintColor, style, ...props }: FastImageProps) {
  return <Image {...props} style={tintColor ? [style, { tintColor }] : style} />;
}

export default Object.assign(FastImage, {
  resizeMode: { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' },
  priority: { low: 'low', normal: 'normal', high: 'high' },
  cacheControl: { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' },
  preload: (sources: { uri: string }[]) => sources.forEach(({ uri }) => void Image.prefetch(uri)),
  clearDiskCache: async () => {},
  clearMemoryCache: async () => {},
});
