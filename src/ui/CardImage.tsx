import { memo, useState } from 'react';
import { View } from 'react-native';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { StyledImage } from './StyledImage';
import { type StyleInput, tw } from './tw';

interface CardImageProps {
  url?: string;
  containerStyle?: StyleInput;
}

/** The picture of a card. It fills its parent, which shows that it loads until it has come. */
export const CardImage = memo(function CardImage({ url = '', containerStyle }: CardImageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string | null>(null);
  return (
    <View style={tw.style('w-full h-full center-h', containerStyle)}>
      {loadedUrl !== url && <Icon iconUrl={ImageUrls.LOADING} iconSize="10" />}
      <StyledImage
        testID="cardImg"
        url={url}
        priority="high"
        style="absolute inset-0"
        onLoad={() => setLoadedUrl(url)}
      />
    </View>
  );
});
