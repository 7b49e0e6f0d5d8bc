/*
 * Draws a white, rounded button that is pulled up over the cover by a negative margin and hands
 * its press to the caller. The row around it takes no touches itself, so those beside the button
 * reach what lies below.
 */
import { View } from 'react-native';
import { Button } from '../../../ui/Button';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';

/** For the creator, at the lower edge of the cover. */
export const AddTeaserComponent = ({
  openNativeTeaserVideo,
}: {
  openNativeTeaserVideo: () => void;
}) => (
  <View pointerEvents="box-none" style={tw.style('center-h -mt-5')}>
    <Button
      text="Add Teaser Video"
      textSize="subHeadSemiBold"
      bgColour="white"
      containerStyle="rounded-full px-4"
      iconProps={{
        iconUrl: ImageUrls.ADD,
        iconSize: '4',
        rightMargin: '2',
        tintColor: tw.color('surface'),
      }}
      onClick={openNativeTeaserVideo}
    />
  </View>
);
