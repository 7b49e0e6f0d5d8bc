/*
 * Lays out the checkout of a pass: a background picture, a scrolling part with levels, words and
 * rewards, and a buy button below that stays put while the rest scrolls. Words, colours and
 * pictures come from uiConfig, where each may be missing. Nothing is fetched or paid here: onBuy
 * and onClose hand that to the caller, and useIsBuying disables the button while a purchase runs.
 */
import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import { ImageUrls } from '../../ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { CachedSvgUri } from '../../ui/svg/CachedSvgUri';
import { ThemedIcon } from '../../ui/themed/ThemedIcon';
import { ThemedStyledImage } from '../../ui/themed/ThemedStyledImage';
import { tw } from '../../ui/tw';
import { useIsBuying } from '../purchase';
import { RewardsList } from '../rewards/RewardsList';
import { LevelRow } from './LevelRow';
import type { ColoredText, ExpressPassCheckoutData } from './types';

interface PassCheckoutProps {
  pass: ExpressPassCheckoutData;
  onBuy: () => void;
  onClose: () => void;
}

/** What the pass brings, what it costs, and the button that buys it. */
export function PassCheckout({ pass, onBuy, onClose }: PassCheckoutProps) {
  // The empty default lets the reads of uiConfig below go without a check of their own. It stands
  // in for undefined only, not for null.
  const { uiConfig = {}, price, rewards, discountedCheers } = pass;
  // Comes paired with purchase from a single onlyOne call, so it follows the running purchase
  // itself and not a press on this button.
  const isBuying = useIsBuying();

  // Later siblings are drawn over earlier ones: the background has to come first, and the close
  // icon last, so that scrolled content can't cover it. The drawing behind the levels takes the
  // 180 height and the 25px side insets of its box, and is stretched to fill them.
  return (
    <>
      <ThemedStyledImage
        url={uiConfig.background}
        resizeMode="stretch"
        style="absolute inset-0 w-full h-full"
      />
      <SafeAreaViewWrapper style="shrink">
        <ScrollView contentContainerStyle={tw.style('items-center pt-12 pb-4')}>
          <View style={tw.style('w-full h-[180px] center-v px-[25px]')}>
            <View style={tw.style('absolute inset-y-0 inset-x-[25px]')}>
              <CachedSvgUri
                uri={uiConfig.levelBackground}
                width="100%"
                height={180}
                preserveAspectRatio="none"
              />
            </View>
            <LevelRow {...uiConfig.levelPreviewImages} />
            <Words {...uiConfig.title} style="title text-white mt-2" />
            <Words {...uiConfig.subTitle1} style="subHead text-white" />
          </View>
          <Words {...uiConfig.subTitle2} style="body2 text-white mx-8 mt-4" />
          <Words {...uiConfig.rewardTitle} style="body2Bold text-white mt-5 mb-3" />
          <RewardsList
            isExpressPass
            rewards={rewards}
            containerStyle="center-v bg-white/10"
            indexPrefix="entryEffect"
          />
          <View style={tw.style('center-h rounded-full bg-white/10 px-4 py-2 mt-4')}>
            <Words {...uiConfig.footerText} isOneLine style="subHeadSemiBold text-white" />
            <Coins
              iconUrl={price?.iconUrl}
              amount={discountedCheers}
              style="subHeadSemiBold text-white"
            />
          </View>
        </ScrollView>
        <View style={tw.style('px-4 pt-2 pb-4')}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityState={{ busy: isBuying }}
            activeOpacity={0.8}
            disabled={isBuying}
            onPress={onBuy}
            style={tw.style('center-h h-12 px-4 rounded-full bg-yellow', isBuying && 'opacity-50')}
          >
            <Words {...uiConfig.ctaTitle} isOneLine style="body1 text-black" />
            <Coins
              iconUrl={price?.iconUrl}
              amount={price?.value}
              color={uiConfig.ctaTitle?.color}
              style="body1 text-black"
            />
          </TouchableOpacity>
        </View>
        <ThemedIcon
          iconUrl={ImageUrls.CLOSE}
          onPress={onClose}
          accessibilityLabel={translate('close')}
          hitSlop={12}
          wrapperStyle={tw.style('absolute right-4 top-4')}
        />
      </SafeAreaViewWrapper>
    </>
  );
}

interface WordsProps extends ColoredText {
  /** Small enough to leave room for the coins beside them. */
  isOneLine?: boolean;
  style: string;
}

/**
 * Missing or empty text draws nothing at all, so its margins go too and leave no gap. On one line
 * the font and the box may both shrink, which keeps the coins beside it in view. Without a colour,
 * the one in style stays.
 */
const Words = ({ text, color, isOneLine = false, style }: WordsProps) =>
  text ? (
    <Text
      numberOfLines={isOneLine ? 1 : undefined}
      adjustsFontSizeToFit={isOneLine}
      style={tw.style('text-center', style, isOneLine && 'shrink', color && { color })}
    >
      {text}
    </Text>
  ) : null;

interface CoinsProps {
  iconUrl?: string;
  amount?: number;
  /**
   * The buy button passes the colour of its title, so that words and number match; the footer
   * passes none and stays white.
   */
  color?: string;
  style: string;
}

/**
 * A fragment, so that icon and number sit directly in the row of the parent. An amount of 0 is
 * kept as 0; only a missing one becomes an empty string.
 */
const Coins = ({ iconUrl, amount, color, style }: CoinsProps) => (
  <>
    <ThemedIcon iconUrl={iconUrl} iconSize="5" leftMargin="2" rightMargin="1" />
    <Text style={tw.style(style, color && { color })}>{numberWithCommas(amount ?? '')}</Text>
  </>
);
