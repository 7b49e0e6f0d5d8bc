import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { Badge } from '../types';

/** How far a family has come. */
export const FamilyBadge = ({ badgeUrl, familyBadgeName }: Badge) => (
  <View style={tw.style('w-[82px] h-6 ml-2 pl-5 center-v')}>
    <StyledImage url={badgeUrl} resizeMode="stretch" style="absolute inset-0" />
    <Text numberOfLines={1} style={tw.style('captionBold text-white text-center')}>
      {familyBadgeName}
    </Text>
  </View>
);
