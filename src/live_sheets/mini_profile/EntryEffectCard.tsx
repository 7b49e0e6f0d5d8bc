/*
 * Fetches one item of the store by its id and offers it on a card whose button opens the checkout.
 * Until an item with a price has come, the card takes no room in the panel.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { newStoreFunnelId } from '../../items/useStoreFunnel';
import { Button } from '../../ui/Button';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface StoreItems {
  data?: { storeItems?: { price?: number; iconUrl?: string; itemName?: string }[] };
}

/** Offers the entry effect that the host names, as long as it is for sale. */
export function EntryEffectCard({ storeItemId }: { storeItemId: string }) {
  const openScreen = useOpenScreen();
  // Made once, so the fetch gets the very same object at each render, with the id that the card
  // was mounted with.
  const [request] = useState({ itemIds: storeItemId });
  const { data: item } = useFetchData(LivestreamService.fetchStoreItem<StoreItems>, {
    fetchParams: request,
    // One id was asked for, so the first item is the one. An empty list gives undefined.
    transformData: ({ data }) => data?.storeItems?.[0],
  });
  // Covers the wait for the answer, an item that isn't found, and one whose price is missing or 0.
  if (!item?.price) return null;

  // The funnel id is made at the press, not at the render, so each press has one made for it.
  const playEffect = () =>
    openScreen(screenPath(RoutesList.ENTRY_EFFECT_CHECKOUT) + addReferrer('rn_mini_profile'), {
      storeItemId,
      storeFunnelId: newStoreFunnelId(),
    });
  return (
    <View style={tw.style('flex-row items-center mx-4 mb-3 p-2 rounded-xl bg-surface')}>
      <StyledImage url={item.iconUrl} accessible={false} resizeMode="contain" style="w-16 h-16" />
      <Text numberOfLines={1} style={tw.style('body2 flex-1 mx-3')}>
        {item.itemName}
      </Text>
      <Button text="Play Effect" onClick={playEffect} containerStyle="px-4" />
    </View>
  );
}
