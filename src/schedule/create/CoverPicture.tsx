/*
 * Shows a cover picture at 3:4 in the middle of its space, or a placeholder icon as long as there
 * is no address.
 */
import { useWindowDimensions, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** The cover, as large as every phone has room for. */
export function CoverPicture({ value }: { value: string }) {
  // Follows the window: at a height of 800 the picture is 360 high and, by its ratio, 270 wide.
  const { height } = useWindowDimensions();
  return (
    <View style={tw.style('flex-1 center-v p-4 rounded-lg bg-surface')}>
      {value ? (
        <StyledImage
          url={value}
          resizeMode="stretch"
          style={['rounded-lg', { height: height * 0.45, aspectRatio: 3 / 4 }]}
        />
      ) : (
        <Icon iconUrl={ImageUrls.IMAGE_PLACEHOLDER} tintColor="white" />
      )}
    </View>
  );
}
