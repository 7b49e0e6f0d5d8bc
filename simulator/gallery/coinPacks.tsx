/*
 * Shows the simulator's coin packs in one, two and three columns, each time in several looks. A
 * page hands a record of titled looks to Lists, which draws one List under each title. Every List
 * has a jotai store of its own, in which a pack is picked once it is mounted.
 */
import { createStore, Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { getOptionsFromProducts } from '../../src/recharge/options';
import { RechargeCoins, type RechargeCoinsProps } from '../../src/recharge/packs/RechargeCoins';
import { selectedRechargeAtom } from '../../src/recharge/values';
import { tw } from '../../src/ui/tw';
import { packs } from '../api/recharge';

/**
 * Ends one hour after this module is loaded, not after a page is opened.
 */
const sale = { expiryTime: Date.now() + 3_600_000, offersDiscount: 20 };
const products = getOptionsFromProducts(packs, sale);
const socialProofs = { 249: '12K bought this', 999: '5K bought this' };

type Looks = Record<string, Partial<RechargeCoinsProps>>;

/** The same packs in one layout after the other, each with a pick of its own. */
function Lists({ looks, ...shared }: Partial<RechargeCoinsProps> & { looks: Looks }) {
  // The props of a look are spread after the shared ones, so they win where both set the same.
  return (
    <ScrollView style={tw.style('bg-black')}>
      {Object.entries(looks).map(([title, look]) => (
        <View key={title} style={tw.style('pt-3')}>
          <Text style={tw.style('caption text-disabled px-4 pb-1')}>{title}</Text>
          <List {...shared} {...look} />
        </View>
      ))}
    </ScrollView>
  );
}

function List(props: Partial<RechargeCoinsProps>) {
  // createStore is passed uncalled, so React calls it once per list. With a common store, a pick
  // in one list would show in all of them.
  const [store] = useState(createStore);
  // Picks the fourth pack, or none if there are fewer.
  useEffect(() => store.set(selectedRechargeAtom, products[3] ?? null), [store]);
  return (
    <Provider store={store}>
      <RechargeCoins
        numberOfColumns={1}
        isBalanceFresh
        products={products}
        socialProofs={socialProofs}
        {...props}
      />
    </Provider>
  );
}

const bright = { newColorThemes: true, higherPacks: true };
const looks: Looks = {
  'New colours, ribbons': { viewMeta: bright },
  'New colours, ribbons, flash sale': { viewMeta: bright, flashSale: sale },
  'New colours': { viewMeta: { newColorThemes: true } },
  Plain: {},
  'Plain, ribbons': { viewMeta: { higherPacks: true } },
  Blocked: { viewMeta: bright, isRechargeBlocked: true },
};
/**
 * Here each look has listViewWithButton on, even the plain one.
 */
const buttons: Looks = {
  'New colours, ribbons': { viewMeta: { ...bright, listViewWithButton: true } },
  Plain: { viewMeta: { listViewWithButton: true } },
  Blocked: { viewMeta: { ...bright, listViewWithButton: true }, isRechargeBlocked: true },
};

export default {
  // Without numberOfColumns the default of 1 in List applies.
  Rows: () => <Lists looks={looks} />,
  'Rows with buttons': () => <Lists looks={buttons} />,
  'Two columns': () => <Lists looks={looks} numberOfColumns={2} />,
  'Two columns on a sheet': () => <Lists looks={looks} numberOfColumns={2} isVgScreen />,
  'Three columns': () => <Lists looks={looks} numberOfColumns={3} />,
};
