import { View } from 'react-native';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';

/** The campaign's own artwork, which holds its text, too. */
export const Description = () => (
  <>
    <View style={tw.style('self-center w-full max-w-[360px] px-4')}>
      <StyledImage
        url={ImageUrls.JQX_TEXT_SECTION}
        resizeMode="contain"
        style="self-center w-full max-w-[328px] h-[408px]"
      />
    </View>
    <StyledImage url={ImageUrls.JQX_DIVIDER_BANNER} style="w-full h-[22px] my-4" />
  </>
);
