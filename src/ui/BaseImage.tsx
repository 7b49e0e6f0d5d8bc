import FastImage, { type FastImageProps } from '@d11/react-native-fast-image';
import { useState } from 'react';
import { TouchableWithoutFeedback } from 'react-native';
import type { StyleInput, Tw } from './tw';

export interface ImageProps extends Omit<FastImageProps, 'source' | 'style'> {
  url?: string | null;
  /** Stands in for the picture until that has loaded. */
  placeHolderUrl?: string | null;
  style?: StyleInput;
}

interface BaseImageProps extends ImageProps {
  tw: Tw;
  priority?: 'low' | 'normal' | 'high';
  onPress?: () => void;
}

/** The drawing of every picture, whichever theme and addresses it is asked with. */
export function BaseImage({
  tw,
  url,
  placeHolderUrl,
  priority,
  style,
  onPress,
  onLoadEnd,
  ...props
}: BaseImageProps) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const isWaiting = Boolean(placeHolderUrl) && !hasLoaded;

  // A press area with a view of its own would take the picture out of its parent's layout.
  const pressable = (image: React.ReactElement) =>
    onPress ? (
      <TouchableWithoutFeedback onPress={() => onPress()}>{image}</TouchableWithoutFeedback>
    ) : (
      image
    );

  return (
    <>
      {pressable(
        <FastImage
          accessible
          accessibilityRole="image"
          {...props}
          source={{ uri: url ?? '', priority }}
          style={tw.style(style, isWaiting && 'absolute')}
          onLoadEnd={() => {
            if (placeHolderUrl) setHasLoaded(true);
            onLoadEnd?.();
          }}
        />,
      )}
      {isWaiting &&
        pressable(
          <FastImage
            accessible
            accessibilityRole="image"
            {...props}
            // Both would be read out.
            accessibilityLabel={undefined}
            source={{ uri: placeHolderUrl ?? '' }}
            style={tw.style(style)}
          />,
        )}
    </>
  );
}
