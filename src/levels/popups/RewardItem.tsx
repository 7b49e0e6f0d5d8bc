import { Text, View } from 'react-native';
import { Expiry } from '../../ui/Expiry';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { CurrentReward } from '../types';

/** A reward that waits to be collected. It fills its row, and gives way where two are too wide. */
export const RewardItem = ({ item }: { item: CurrentReward }) => (
  <View
    style={tw.style(
      'center-v w-37.5 shrink p-1 rounded-xl border border-white/20 bg-black/50 overflow-hidden',
    )}
  >
    <StyledImage
      url={item.itemMeta?.iconUrl}
      resizeMode="contain"
      style="h-1/2 shrink aspect-square"
    />
    <Text numberOfLines={1} style={tw.style('subHeadSemiBold text-white mt-2')}>
      {item.rewardName}
    </Text>
    {!!item.expiry && <Expiry expiresAt={item.expiry} style="mt-1" />}
  </View>
);
