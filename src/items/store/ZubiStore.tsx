import { useLayoutEffect } from 'react';
import { Text, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { countCoins } from '../../gifting/data/countCoins';
import { useVgStore } from '../../gifting/data/store';
import { BottomSheet } from '../../ui/BottomSheet';
import { Coin } from '../../ui/Coin';
import { Header } from '../../ui/Header';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { ConditionalWrapper } from '../../ui/themed/ConditionalWrapper';
import { tw } from '../../ui/tw';
import { BuyStoreItemModal } from './BuyStoreItemModal';
import { LinearGradientBackground } from './LinearGradientBackground';
import { Shelves } from './Shelves';
import { useZubiStore } from './store';
import { useIsFullScreenStore } from './useIsFullScreenStore';
import { useSelectedItem } from './useSelectedItem';
import { useZubiStoreEvents } from './useZubiStoreEvents';

/** Sells frames and other things to wear, for coins. */
export function ZubiStore() {
  const { isFullScreen } = useIsFullScreenStore();
  const { height } = useOrientation();
  const { fireStoreOpenEvent, fireStoreCloseEvent } = useZubiStoreEvents();
  const { storeItem, selectItem, closeModal } = useSelectedItem();

  // Before the first frame, which would show the catalogue of the last visit.
  // biome-ignore lint/correctness/useExhaustiveDependencies: by the end the host's data may be gone
  useLayoutEffect(() => {
    fireStoreOpenEvent();
    useZubiStore.getState().fetchStoreItemsData();
    countCoins();
    return fireStoreCloseEvent;
  }, []);

  return (
    <ConditionalWrapper
      isWrapped={!isFullScreen}
      Wrapper={BottomSheet}
      // A small phone keeps an area to tap above the sheet.
      wrapperProps={{ style: ['w-full', { height: Math.min(580, height - 48) }] }}
    >
      <View style={tw.style('flex-1 bg-black')}>
        <LinearGradientBackground />
        <SafeAreaViewWrapper underHomeBar style="flex-1">
          <StoreHeader />
          <Shelves onBuyStoreItem={selectItem} />
        </SafeAreaViewWrapper>
        <BuyStoreItemModal
          storeItem={storeItem}
          cancel={() => selectItem(null)}
          closeModal={closeModal}
        />
      </View>
    </ConditionalWrapper>
  );
}

function StoreHeader() {
  const balance = useVgStore((state) => state.isInflowBalanceKnown && state.inflowBalance);
  return (
    <View>
      <View pointerEvents="none" style={tw.style('absolute inset-0 center-h')}>
        <Text accessibilityRole="header" style={tw.style('body1 text-white')}>
          Store Items
        </Text>
      </View>
      <Header backIconColor="white">
        {/* Who gets no answer to a purchase is told to look here: an old number would mislead them. */}
        {balance !== false && <Coin amount={balance} textColor="white" />}
      </Header>
    </View>
  );
}
