/*
 * Fills the place of the rows with a picture and an invitation to schedule a live, shown when
 * there is no schedule to list.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

export const EmptyListing = () => (
  <View style={tw.style('flex-1 center-v px-8 gap-2')}>
    <StyledImage url={ImageUrls.EMPTY} resizeMode="contain" style="w-[140px] h-[140px]" />
    <Text style={tw.style('body2Bold text-center')}>
      No scheduled events yet. Schedule a live today!
    </Text>
    <Text style={tw.style('subHead text-disabled text-center')}>
      Let your fans know when you’re coming Live. They will be able to set reminders and join you as
      soon as you go live
    </Text>
  </View>
);
