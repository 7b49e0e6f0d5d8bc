import { Text, View } from 'react-native';
import { useRechargeList } from '../../recharge/useRechargeList';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { Timer } from '../../ui/Timer';
import { tw } from '../../ui/tw';

/** Tells that coins are on sale, and for how long. */
export function FlashSaleStrip() {
  const { data, serverTimeOffset, reload } = useRechargeList({ isBottomSheet: true });
  const sale = data?.data.offersMeta;
  if (!sale) return null;
  return (
    <View style={tw.style('center-h h-8 w-full bg-red/20')}>
      <Icon iconUrl={ImageUrls.FLASH_ICON} iconSize="4" rightMargin="1" />
      <Text style={tw.style('captionBold text-white')}>Flash sale is on</Text>
      <Timer
        // A countdown keeps the end that it began with.
        key={sale.expiryTime}
        expirationTime={sale.expiryTime}
        timerOffset={serverTimeOffset}
        onEnd={() => reload(false)}
        textStyle="captionBold text-yellow"
      />
    </View>
  );
}
