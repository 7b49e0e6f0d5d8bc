import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** In the place of an empty list. */
export const FamilyEmptyScreen = ({ text }: { text: string }) => (
  <View style={tw.style('flex-1 center-v p-4')}>
    <StyledImage
      url={ImageUrls.FAMILY_EMPTY_STATE}
      resizeMode="contain"
      style="w-[216px] h-[180px]"
    />
    <Text style={tw.style('body2 text-center text-[#E0E0E0] mt-4')}>{text}</Text>
  </View>
);
