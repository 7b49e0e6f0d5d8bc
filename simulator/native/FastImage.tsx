import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native-web';
import settings from '../../settings.json';

type ImageProps = ComponentProps<typeof Image>;

interface FastImageProps extends Omit<ImageProps, 'source'> {
  source?: { uri?: string };
  tintColor?: string;
  children?: ReactNode;
}

/** The browser has no files of the phone. The picture host draws what the camera would have taken. */
const reachable = (uri = '') =>
  uri && !/^(https?|data|blob):/.test(uri) ? settings.images.cdnUrl + uri.split('/').at(-1) : uri;

function FastImage({ source, tintColor, style, children, ...props }: FastImageProps) {
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <Image
        {...props}
        source={{ uri: reachable(source?.uri) }}
        style={[StyleSheet.absoluteFill, tintColor && { tintColor }]}
      />
      {children}
    </View>
  );
}

export default Object.assign(FastImage, {
  resizeMode: { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' },
  priority: { low: 'low', normal: 'normal', high: 'high' },
  cacheControl: { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' },
  preload: (sources: { uri: string }[]) => sources.forEach(({ uri }) => void Image.prefetch(uri)),
  clearDiskCache: async () => {},
  clearMemoryCache: async () => {},
});
