/*
 * Shows gift tiles four to a row, one for each kind of gift data, and the tabbed picker as it is
 * used for live goals. The tiles get their gifts directly as props, while the picker asks the gift
 * store to load them. Both pages write to that store in an effect after mounting, so their first
 * draw happens without the values.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { TabsContainer } from '../../src/gifting/categories/TabsContainer';
import { useVgStore } from '../../src/gifting/data/store';
import type { GiftData } from '../../src/gifting/data/types';
import { GiftComponent } from '../../src/gifting/tile/GiftComponent';
import { tw } from '../../src/ui/tw';
import { gift, picture } from '../api/gifts';

/**
 * Sub-gifts share a price of 49 and an extra amount of 10, so name and colour tell them apart.
 */
const theme = (giftName: string, themeIndicatorColor: string) =>
  gift(giftName, 49, { extraGiftMeta: { themeIndicatorColor, extraAmount: 10 } });
const lockMeta = {
  minLevelId: 5,
  lockIconUrl: picture('lock'),
  sticker: { text: 'Lv 5', color: '#8F40E9' },
};
const song = { androidAudioUrl: 'song', iosAudioUrl: 'song' };

/**
 * Most entries add a single feature to a plain gift, so a broken tile points to its cause. The
 * last one combines several with a long name, to see whether they fit together. The giftId of each
 * is its React key below, so ids must not repeat.
 */
const states: GiftData[] = [
  gift('Rose', 1),
  gift('Guitar', 99, { extraGiftMeta: song }),
  gift('Sunglasses', 149, { extraGiftMeta: { isLensGift: true } }),
  gift('Fireworks', 299, { discountPrice: 199 }),
  gift('Crown', 999, { lockMeta }),
  gift('Bouquet', 49, {
    themedSubGifts: [theme('Tulip', '#DF3ED6'), theme('Sunflower', '#FFCD0A')],
    relevantThemedGiftId: 'sunflower',
  }),
  gift('Castle in the Clouds', 1_249_999),
  gift('Diamond Ring of the Moon', 99_999, {
    thumb: picture('ring'),
    discountPrice: 79_999,
    extraGiftMeta: { ...song, isLensGift: true, themeIndicatorColor: '#FC3361' },
  }),
];

function TileStates({ isLiveGoalsSelectGift }: { isLiveGoalsSelectGift?: boolean }) {
  // The sale label is not part of a gift: it comes from the shared store and so applies to the
  // whole grid at once.
  useEffect(() => useVgStore.setState({ flashSaleInfo: { tag: picture('label') } }), []);
  return (
    <ScrollView
      style={tw.style('bg-black')}
      contentContainerStyle={tw.style('flex-row flex-wrap p-1')}
    >
      {states.map((data, giftIndex) => (
        <View key={data.giftId} style={tw.style('w-1/4 p-0.5')}>
          <GiftComponent
            categoryName="ALL"
            categoryIndex={0}
            {...{ data, giftIndex, isLiveGoalsSelectGift }}
          />
        </View>
      ))}
    </ScrollView>
  );
}

/** The same pages, for a live goal instead of a gift to send. */
function LiveGoalsPicker() {
  // The empty dependency list asks for the gifts once per mount. TabsContainer is given just the
  // flag, so this request has to be made here.
  useEffect(() => {
    useVgStore.getState().fetchGiftingSheetData('live-1', false);
  }, []);
  return (
    <View style={tw.style('flex-1 bg-black')}>
      <TabsContainer isLiveGoalsSelectGift />
    </View>
  );
}

/**
 * The two tile pages draw the same gifts and differ only in the flag, which makes them easy to
 * compare.
 */
export default {
  Tiles: () => <TileStates />,
  'Tiles for live goals': () => <TileStates isLiveGoalsSelectGift />,
  'Picker for live goals': LiveGoalsPicker,
};
