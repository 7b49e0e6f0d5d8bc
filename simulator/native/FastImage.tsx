import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native-web';
import settings from '../../settings.json';

type ImageProps = ComponentProps<typeof Image>;

interface FastImageProps extends Omit<ImageProps, 'source'> {
  source?: { uri?: string };
  tintColor?: string;
  children?: ReactNode;
}

/**
 * The browser has no files of the phone. The picture host draws what the camera would have taken. It
 * answers where the page came from, which the servers' records don't know.
 */
function reachable(uri = ''): string {
  if (uri && !/^(https?|data|blob):/.test(uri)) {
    return settings.images.cdnUrl + uri.split('/').at(-1);
  }
  return uri.replace(/^http:\/\/localhost:\d+/, window.location.origin);
}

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
  preload(sources: { uri: string }[]) {
    // A picture that can't be had ahead is missing later, and nobody hears of it.
    for (const { uri } of sources) Image.prefetch(reachable(uri)).catch(() => {});
  },
  clearDiskCache: async () => {},
  clearMemoryCache: async () => {},
});
