/*
 * Shows either the item now in use, with its icon, name and expiry over a fading tint, or the
 * section's zero state when there is none. It keeps no state, so it changes as soon as the page
 * passes another item.
 */
import { Text, View } from 'react-native';
import { Expiry } from '../../../ui/Expiry';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { UserItemEntry, ZeroState } from '../../types';

interface CurrentActiveItemBannerProps {
  item?: UserItemEntry;
  zeroState?: ZeroState;
}

/** At the head of a tab: what others see beside the user's name. */
export function CurrentActiveItemBanner({ item, zeroState }: CurrentActiveItemBannerProps) {
  // With no item the zero state stands in. It may be missing as well, and then the row is drawn
  // without a description.
  if (!item) {
    return (
      <View style={tw.style('flex-row items-center gap-4 px-4 py-4 bg-surface')}>
        <StyledImage url={zeroState?.imageUrl} resizeMode="contain" style="w-16 h-16" />
        <Text style={tw.style('subHead text-primary flex-1')}>{zeroState?.description}</Text>
      </View>
    );
  }
  // storeItem is read with optional chaining throughout, so an entry without one gives a banner
  // without a name instead of a crash.
  const { storeItem, expiryFallback } = item;
  return (
    <LinearGradientBg
      horizontal
      gradientBgColor={TINT}
      gradientOpacity={[0.3, 0]}
      style={tw.style('flex-row items-center gap-4 px-4 py-4')}
    >
      <StyledImage url={storeItem?.itemMeta?.iconUrl} resizeMode="contain" style="w-20 h-20" />
      <View style={tw.style('flex-1 gap-1')}>
        <Text numberOfLines={2} style={tw.style('titleBold text-white')}>
          {storeItem?.itemMeta?.itemName}
        </Text>
        <Expiry expiresAt={storeItem?.ownershipExpiresAt} text={expiryFallback?.heading} />
        <Text style={tw.style('caption text-primary')}>Active on your Profile</Text>
      </View>
    </LinearGradientBg>
  );
}

/**
 * Both stops have the same colour, so the fade comes from the opacity alone, from 0.3 to 0. The
 * constant may stand below the component because it is read on render, after the module has
 * loaded.
 */
const TINT = ['#057EA6', '#057EA6'];
