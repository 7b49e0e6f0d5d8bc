/*
 * Puts together the sheet on which a gift and its target are chosen. No props run between the tabs
 * and the footer: the footer follows the shared selected gift and appears once that gift has a
 * slab.
 */
import { View } from 'react-native';
import { useOrientation } from '../../../app/hooks/useOrientation';
import { TabsContainer } from '../../../gifting/categories/TabsContainer';
import { SendGiftNudge } from '../../../gifting/tray/SendGiftNudge';
import { useSupportTooltip } from '../../../gifting/tray/useSupportTooltip';
import { useTrayOpening } from '../../../gifting/tray/useTrayOpening';
import { BottomSheet } from '../../../ui/BottomSheet';
import { Header } from '../../../ui/Header';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { PurpleShade } from '../PurpleShade';
import { LiveGoalsGiftSelectionFooter } from './LiveGoalsGiftSelectionFooter';

/** Where a host picks what their next live stream is to collect. */
export function LiveGoalsSelectGift() {
  // The sheet's animation is on in landscape only.
  const { isLandscape } = useOrientation();
  useTrayOpening();
  // For the gift tray, which opens next in the live room.
  useSupportTooltip();
  // The shade comes first so that all the rest is drawn over it. The footer stands outside the
  // tabs, so it stays below the gifts.
  return (
    <BottomSheet animationEnabled={isLandscape} style="h-[440px]">
      <PurpleShade />
      <SafeAreaViewWrapper style="flex-1">
        <Header title=" Choose a Gift" />
        <TabsContainer isLiveGoalsSelectGift />
        <View>
          <LiveGoalsGiftSelectionFooter />
          <SendGiftNudge />
        </View>
      </SafeAreaViewWrapper>
    </BottomSheet>
  );
}
