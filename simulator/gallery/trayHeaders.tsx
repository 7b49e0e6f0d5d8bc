/*
 * Shows the gift tray's headers together for viewers with different balances. The headers aren't
 * given the coins as props: the page writes balance and sale into the gifting store in an effect,
 * and free coins go through an atom. The two live stream headers also share a flag held in the
 * page.
 */
import { useSetAtom } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { freeCheersAtom } from '../../src/app/screenValues';
import { useVgStore } from '../../src/gifting/data/store';
import { Header } from '../../src/gifting/header/Header';
import { HeaderVideoFeed } from '../../src/gifting/header/HeaderVideoFeed';
import { createListStore } from '../../src/ui/lists/listStore';
import { Provider } from '../../src/ui/lists/Provider';
import { tw } from '../../src/ui/tw';
import { picture } from '../api/gifts';

/**
 * The end of the sale is fixed when the module loads: 3,725,000 ms later, which is 1 hour, 2
 * minutes and 5 seconds.
 */
const flashSaleInfo = {
  description: 'Up to 40% off',
  timer: Date.now() + 3_725_000,
  tag: picture('label'),
};

/** Every header at once, for a viewer with so many coins. */
function Headers({ coins, isOnSale = true }: { coins: number; isOnSale?: boolean }) {
  const [isGifting, setIsGifting] = useState(true);
  // Runs after the first render and again when a prop changes. Both fields are written each time,
  // with null for no sale, so a sale set by an earlier page doesn't linger in the shared store.
  useEffect(() => {
    useVgStore.setState({ inflowBalance: coins, flashSaleInfo: isOnSale ? flashSaleInfo : null });
  }, [coins, isOnSale]);

  // Passed to both live stream headers, so a switch in one shows in the other too.
  const host = { showHostGiftingFlow: isGifting, setShowHostGiftingFlow: setIsGifting };
  return (
    <Provider createStore={createListStore}>
      <View style={tw.style('flex-1 bg-surface gap-4 py-4')}>
        <Sheet title="Live stream">
          <Header {...host} />
        </Sheet>
        <Sheet title="Live stream, for its host">
          <Header isHostGiftingFlow {...host} />
        </Sheet>
        <Sheet title="Short video">
          <HeaderVideoFeed />
        </Sheet>
      </View>
    </Provider>
  );
}

/**
 * Imitates the tray below a header, with rounded upper corners and some space beneath, so the
 * header is seen against its usual outline.
 */
function Sheet({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text style={tw.style('caption text-disabled px-4 pb-2')}>{title}</Text>
      <View style={tw.style('bg-background rounded-t-3xl pb-8')}>{children}</View>
    </View>
  );
}

function FreeCoins() {
  const setFreeCheers = useSetAtom(freeCheersAtom);
  // The atom is set in an effect because rendering must not change shared state. The balance of 50
  // comes through Headers as usual.
  useEffect(() => setFreeCheers(true), [setFreeCheers]);
  return <Headers coins={50} isOnSale={false} />;
}

export default {
  'Some coins': () => <Headers coins={1250} />,
  'Many coins': () => <Headers coins={1_234_567} />,
  'Very many coins': () => <Headers coins={1_234_567_890} />,
  'Free coins': FreeCoins,
};
