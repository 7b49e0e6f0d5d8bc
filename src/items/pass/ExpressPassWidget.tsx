/*
 * Draws the offer of a pass from expressPassConfig, as a gradient card with the row of levels or
 * as a slim strip with the picture of the last level alone. Both forms share Offer for their
 * words. Mounting reports NudgeShown; a press reports CheckoutScreenTriggered and then asks the
 * parent to show the checkout, so the widget keeps no state of its own.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { screenWidth } from '../../app/device';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { ThemedStyledImage } from '../../ui/themed/ThemedStyledImage';
import { tw } from '../../ui/tw';
import { LevelRow } from './LevelRow';
import type { ExpressPassConfig } from './types';
import { offerOnLevelsPage, usePassFunnel } from './usePassFunnel';

interface ExpressPassWidgetProps {
  /** Shows all levels that the pass leads over. */
  expandedMode?: boolean;
  setShowCheckout: (isShown: boolean) => void;
  expressPassConfig: ExpressPassConfig;
  storeFunnelId?: string;
}

/** Offers the pass on the levels page. The whole of it is one button. */
export function ExpressPassWidget({
  expandedMode = true,
  setShowCheckout,
  expressPassConfig,
  storeFunnelId,
}: ExpressPassWidgetProps) {
  const { background, levelPreviewImages, price } = expressPassConfig;
  // Built anew on each render, so a press reports the item id of the present config, while
  // NudgeShown goes out once per mount with the id known then. Without a price the id is undefined
  // and the events still go out.
  const offer = offerOnLevelsPage(price?.button?.meta?.storeItemId, storeFunnelId);
  const track = usePassFunnel(offer, 'NudgeShown');

  function openExpressPassCheckout() {
    track('CheckoutScreenTriggered');
    setShowCheckout(true);
  }

  // The width leaves 40 points of the screen free: 320 on a screen of 360.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={openExpressPassCheckout}
      style={{ width: screenWidth - 40 }}
    >
      {expandedMode ? (
        <LinearGradientBg
          gradientBgColor={background?.previewGradient?.bgColor}
          gradientOpacity={background?.previewGradient?.opacity}
          style={tw.style('rounded-2xl overflow-hidden border border-white/30 px-4 py-3')}
        >
          <LevelRow {...levelPreviewImages} />
          <Offer {...expressPassConfig} style="mt-2" />
        </LinearGradientBg>
      ) : (
        <View
          style={tw.style('flex-row items-center rounded-2xl px-3 py-2', {
            backgroundColor: background?.color,
          })}
        >
          <ThemedStyledImage
            url={levelPreviewImages?.endImage}
            resizeMode="contain"
            style="w-11 h-11 mr-2"
          />
          <Offer {...expressPassConfig} style="flex-1" />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The pill with ctaText is plain text without a press action, since the touchable around it takes
 * every press. Titles are cut after one line and subtitles after two, which bounds the height
 * whatever the config holds.
 */
const Offer = ({
  title,
  subTitle,
  ctaText,
  price,
  style,
}: ExpressPassConfig & { style: string }) => (
  <View style={tw.style('between-h', style)}>
    <View style={tw.style('flex-1 mr-3')}>
      <Text numberOfLines={1} style={tw.style('body2Bold text-white')}>
        {title}
      </Text>
      <Text numberOfLines={2} style={tw.style('caption2Light text-white')}>
        {subTitle}
      </Text>
    </View>
    <Text
      style={tw.style('subHeadBold rounded-full overflow-hidden px-4 py-2', {
        backgroundColor: price?.button?.backgroundColor,
        color: price?.button?.textColor,
      })}
    >
      {ctaText}
    </Text>
  </View>
);
