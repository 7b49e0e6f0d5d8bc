import { View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';

/** Leads each row of the accounts. */
export const BankSign = () => (
  <View style={tw.style('center-h w-10 h-10 rounded-full bg-darkTertiaryBackground')}>
    <Icon iconUrl={ImageUrls.BANK} iconSize="5" />
  </View>
);
