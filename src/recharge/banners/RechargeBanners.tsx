/*
 * Loads the gamification config, moves its times to the device's clock, and splits the result in
 * two. The whole config goes into the shared atom, where the header's ticker and others read it,
 * while this component keeps just the banners it can draw. Those go to a carousel that scrolls by
 * itself, one banner to a page.
 */
import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { VgService } from '../../gifting/data/service';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { tw } from '../../ui/tw';
import type { RechargeBanner, RechargeGamificationConfig } from '../types';
import { gamificationRechargeConfigDataAtom } from '../values';
import { byOurClock } from './byOurClock';
import { DynamicBanner } from './DynamicBanner';
import { StaticBanner } from './StaticBanner';
import { useBannerPress } from './useBannerPress';

/**
 * The keys also serve as the filter in bannersToShow, so a type added here is let through and
 * drawn at once. The lookup in renderItem relies on that filter to find a component.
 */
const views = { STATIC_BANNER: StaticBanner, DYNAMIC_BANNER: DynamicBanner };

/**
 * The clocks are compared as soon as the answer is there; any wait before byOurClock would be
 * added to the time left.
 */
const fetchBonuses = async () => byOurClock((await VgService.getGamificationRechargeConfig()).data);

/** Newer servers may know banners that this module doesn't. */
const bannersToShow = ({ banner }: RechargeGamificationConfig) =>
  banner?.banners?.filter(({ type }) => Object.hasOwn(views, type)) ?? [];

/** What buying coins brings. Loads the bonuses for everything else that tells of them, too. */
export function RechargeBanners() {
  const { data: banners } = useFetchData(fetchBonuses, {
    transformData: bannersToShow,
    onSuccessCall: useSetAtom(gamificationRechargeConfigDataAtom),
  });
  // A carousel without banners isn't mounted, but the atom is filled all the same.
  return banners?.length ? <Carousel banners={banners} /> : null;
}

function Carousel({ banners }: { banners: RechargeBanner[] }) {
  // 0 until the first layout. The list waits for it because every page and offset is a multiple of
  // the width: at 390 points, the third banner starts at 2 * 390 = 780.
  const [width, setWidth] = useState(0);
  // Made once for the whole carousel, so its guard against double taps is shared by all the
  // banners.
  const onBannerPress = useBannerPress();
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <AutoScrollList
          horizontal
          data={banners}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => {
            const Banner = views[item.type];
            return (
              <View style={tw.style('center-h px-2', { width })}>
                <Banner banner={item} onBannerPress={onBannerPress} />
              </View>
            );
          }}
          getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
          showsHorizontalScrollIndicator={false}
          isAutoPlayCustomEnabled
          customScrollIntervals={banners.map(({ defaultScrollTime }) => defaultScrollTime)}
        />
      )}
    </View>
  );
}
