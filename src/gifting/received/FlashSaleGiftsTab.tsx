/*
 * Lays out the gifts on sale as a grid that can be looked at but not sent from, above a fixed line
 * of advice to the streamer. The list comes from the parent; nothing is fetched here.
 */
import { FlatList, Text, View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { FLASH_SALE } from '../data/constants';
import type { GiftData } from '../data/types';
import { GIFTS_IN_ROW } from '../grid/GiftGrid';
import { GiftComponent } from '../tile/GiftComponent';

/** What viewers can get for less right now. The streamer can only tell them. */
export function FlashSaleGiftsTab({ flashSaleGiftsList }: { flashSaleGiftsList: GiftData[] }) {
  // Each cell is a quarter of the width, so a change to GIFTS_IN_ROW needs a matching class. The
  // fixed share also keeps a last row of one or two gifts from stretching. Keys are gift ids, so
  // the list must not repeat one.
  return (
    <View style={tw.style('flex-1 bg-black')}>
      <FlatList
        data={flashSaleGiftsList}
        numColumns={GIFTS_IN_ROW}
        keyExtractor={({ giftId }) => giftId}
        renderItem={({ item, index }) => (
          <View style={tw.style('w-1/4 p-0.5')}>
            <GiftComponent
              data={item}
              categoryName={FLASH_SALE}
              categoryIndex={0}
              giftIndex={index}
              viewOnly
            />
          </View>
        )}
        contentContainerStyle={tw.style('p-1')}
      />
      <SafeAreaViewWrapper style="bg-banner">
        <View style={tw.style('px-4 py-2.5 bg-banner')}>
          <Text style={tw.style('subHeadBold text-white text-center')}>
            Sale is On, Ask user to send gifts on livestream
          </Text>
        </View>
      </SafeAreaViewWrapper>
    </View>
  );
}
