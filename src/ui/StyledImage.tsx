import FastImage, { type Source } from '@d11/react-native-fast-image';
import type { ComponentProps } from 'react';
import { addAttributionParamsToImages } from '../app/urls';
import { BaseImage } from './BaseImage';
import { tw } from './tw';

export type StyledImageProps = Omit<ComponentProps<typeof BaseImage>, 'tw'>;

/** Every picture from the web. The image servers learn from its address which app asks. */
export function StyledImage({ url, placeHolderUrl, ...props }: StyledImageProps) {
  return (
    <BaseImage
      {...props}
      tw={tw}
      url={addAttributionParamsToImages(url ?? '')}
      placeHolderUrl={addAttributionParamsToImages(placeHolderUrl ?? '')}
    />
  );
}

/** Fetches pictures ahead, under the addresses at which they will be drawn. */
StyledImage.preload = (sources: Source[]) =>
  FastImage.preload(
    sources.map((source) => ({ ...source, uri: addAttributionParamsToImages(source.uri) })),
  );
