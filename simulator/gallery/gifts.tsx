import { useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import settings from '../../settings.json';
import { createLocation } from '../../src/app/router/history';
import { Router } from '../../src/app/router/Router';
import { baseComponentDataAtom, userLevelIdAtom } from '../../src/app/screenValues';
import { TabsContainer } from '../../src/gifting/categories/TabsContainer';
import { useVgStore } from '../../src/gifting/store';
import { GiftThemeTray } from '../../src/gifting/themes/GiftThemeTray';
import { GiftComponent } from '../../src/gifting/tile/GiftComponent';
import { LockedGiftToast } from '../../src/gifting/tile/LockedGiftToast';
import { selectedGiftAtom } from '../../src/gifting/trayValues';
import type { GiftData } from '../../src/gifting/types';
import { BottomSheet } from '../../src/ui/BottomSheet';
import { tw } from '../../src/ui/tw';

const DISCLAIMER = { text: 'Themes are sent with their own animation' };

/** The tray without its header and footer. */
function Tray({ isFeedVg = false, children }: { isFeedVg?: boolean; children: ReactNode }) {
  const hasThemes = Boolean(useAtomValue(selectedGiftAtom)?.themedSubGifts?.length);
  const setUserLevel = useSetAtom(userLevelIdAtom);
  const setComponentData = useSetAtom(baseComponentDataAtom);
  useEffect(() => {
    setUserLevel(4);
    setComponentData({
      liveStreamData: { liveStreamId: 'l1', giftThemeMeta: { disclaimer: DISCLAIMER } },
    });
    useVgStore.getState().fetchGiftingSheetData('l1', isFeedVg);
  }, [isFeedVg, setUserLevel, setComponentData]);

  return (
    <View style={tw.style('flex-1 bg-darkPurpleBg')}>
      <BottomSheet>
        {children}
        {hasThemes && <GiftThemeTray storeFunnelId="gallery" />}
        <LockedGiftToast />
      </BottomSheet>
    </View>
  );
}

const picture = (name: string) => `${settings.images.cdnUrl}${name}.png`;
const gift = (giftName: string, inFlowCurrency: number, more: Partial<GiftData> = {}) => ({
  giftId: giftName,
  giftName,
  thumb: picture(giftName.toLowerCase().replaceAll(' ', '-')),
  inFlowCurrency,
  ...more,
});
const theme = (giftName: string, themeIndicatorColor: string) =>
  gift(giftName, 49, { extraGiftMeta: { themeIndicatorColor, extraAmount: 10 } });
const lockMeta = {
  minLevelId: 5,
  lockIconUrl: picture('lock'),
  sticker: { text: 'Lv 5', color: '#8F40E9' },
};
const song = { androidAudioUrl: 'song', iosAudioUrl: 'song' };

const states: GiftData[] = [
  gift('Rose', 1),
  gift('Guitar', 99, { extraGiftMeta: song }),
  gift('Sunglasses', 149, { extraGiftMeta: { isLensGift: true } }),
  gift('Fireworks', 299, { discountPrice: 199 }),
  gift('Crown', 999, { lockMeta }),
  gift('Bouquet', 49, {
    themedSubGifts: [theme('Tulip', '#DF3ED6'), theme('Sunflower', '#FFCD0A')],
    relevantThemedGiftId: 'Sunflower',
  }),
  gift('Castle in the Clouds', 1_249_999),
  gift('Diamond Ring of the Moon', 99_999, {
    thumb: picture('ring'),
    discountPrice: 79_999,
    extraGiftMeta: { ...song, isLensGift: true, themeIndicatorColor: '#FC3361' },
  }),
];

function TileStates({ isLiveGoalsSelectGift }: { isLiveGoalsSelectGift?: boolean }) {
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

export default {
  Tray: () => (
    <Tray>
      <TabsContainer storeFunnelId="gallery" />
    </Tray>
  ),
  'Short video': () => (
    <Router first={createLocation('/feed-virtual-gifting/send')}>
      <Tray isFeedVg>
        <TabsContainer isFeedVg storeFunnelId="gallery" />
      </Tray>
    </Router>
  ),
  Tiles: () => <TileStates />,
  'Tiles for live goals': () => <TileStates isLiveGoalsSelectGift />,
};
