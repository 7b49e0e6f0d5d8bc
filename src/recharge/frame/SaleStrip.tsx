/*
 * Draws two banners that tell of a sale: a plain strip with a text handed to it, and a coloured
 * bar that takes its texts from the sale itself and can end in a countdown. Both begin with the
 * same discount icon.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { FlashSaleBannerBackgroundSVG } from './FlashSaleBannerBackgroundSVG';
import { type RunningSale, SaleCountdown } from './SaleCountdown';

/**
 * One element serves both banners, which works because React elements are never changed after they
 * are made.
 */
const discount = (
  <Icon iconUrl={ImageUrls.DISCOUNT_ICON_URL} iconSize="5" rightMargin="2" tintColor="white" />
);

/** Tells of the sale where the packs are plain. */
export const SaleStrip = ({ text }: { text: string }) => (
  <View style={tw.style('center-h w-full px-4 py-1.5 bg-banner')}>
    {discount}
    <Text style={tw.style('subHeadBold text-white shrink')}>{text}</Text>
  </View>
);

/** Tells of the sale, and how long it lasts, in the colours that the packs wear for it. */
export function SaleBar(sale: RunningSale) {
  // These defaults replace undefined alone, so an empty text stays empty, and the countdown goes
  // away when `showTimer` is false, not when it is missing.
  const {
    flashSaleMainText = 'Flash Sale >',
    flashSaleSubText = 'Exclusive Offers',
    showTimer = true,
  } = sale.flashSale;
  // The second text takes the width that is left, which pushes the countdown to the right edge.
  return (
    <View style={tw.style('flex-row items-center h-[38px] px-4')}>
      <FlashSaleBannerBackgroundSVG style="absolute inset-0" />
      {discount}
      <Text numberOfLines={1} style={tw.style('subHeadBold text-white shrink mr-2')}>
        {flashSaleMainText}
      </Text>
      <Text numberOfLines={1} style={tw.style('caption text-white flex-1')}>
        {flashSaleSubText}
      </Text>
      {showTimer && (
        <SaleCountdown
          {...sale}
          leftComponent={<Icon iconUrl={ImageUrls.TIMER} iconSize="3.5" tintColor="white" />}
          containerStyle="ml-2 px-2 py-1 rounded-full bg-red"
          textStyle="captionBold text-white"
        />
      )}
    </View>
  );
}
