import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** In the place of an empty list. On a low screen the picture gives way to the text. */
export const FamilyEmptyScreen = ({ text }: { text: string }) => (
  <View style={tw.style('flex-1 center-v px-3 py-2')}>
    <StyledImage
      url={ImageUrls.FAMILY_EMPTY_STATE}
      resizeMode="contain"
      style="grow shrink basis-0 w-[216px] max-h-[180px]"
    />
    <Text style={tw.style('body2 text-center text-[#E0E0E0] mt-4')}>{text}</Text>
  </View>
);
