/*
 * Confirms a finished sale with the item's picture, a fixed sentence and a button.
 * `BuyStoreItemModal` puts it in the place of the question and passes the same callback as for
 * "Cancel", so closing takes the whole modal away.
 */
import { ScrollView, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { StoreGift } from './types';

/**
 * The backdrop is positioned absolutely and takes up no room, so the thumb, drawn after it, lies
 * on top.
 */
export const BoughtItem = ({ item, close }: { item: StoreGift; close: () => void }) => (
  <ScrollView
    alwaysBounceVertical={false}
    contentContainerStyle={tw.style('items-center gap-4 p-4')}
  >
    <View style={tw.style('w-56 h-44 items-center')}>
      <StyledImage
        url={ImageUrls.STORE_PURCHASE_SUCCESS}
        accessible={false}
        resizeMode="contain"
        style="absolute inset-0"
      />
      <StyledImage url={item.thumb} accessible={false} resizeMode="contain" style="w-24 h-24" />
    </View>
    <Text style={tw.style('body2Bold text-white text-center')}>
      {'The purchased frame is successfully applied to \n your profile'}
    </Text>
    <Button
      text={translate('close')}
      onClick={close}
      bgColour="purple"
      textColor="white"
      textSize="body2Bold"
      containerStyle="w-full h-11 rounded-lg"
    />
  </ScrollView>
);
