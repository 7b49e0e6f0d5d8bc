import { View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { ExtraGiftMeta } from '../data/types';

/** Tells that a gift can be heard, or changes how its receiver looks. */
export function GiftBadges({ androidAudioUrl, iosAudioUrl, isLensGift }: ExtraGiftMeta) {
  const badges = [
    ...(androidAudioUrl && iosAudioUrl ? [ImageUrls.AUDIO] : []),
    ...(isLensGift ? [ImageUrls.LENS_GIFT] : []),
  ];
  return (
    <View style={tw.style('absolute top-1 right-1 gap-0.5')}>
      {badges.map((url) => (
        <Icon key={url} iconUrl={url} iconSize="3.5" />
      ))}
    </View>
  );
}
