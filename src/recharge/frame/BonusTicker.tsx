/*
 * Draws the bonus from the shared config atom, which RechargeBanners fills, so it appears once
 * that answer is in. It takes no props, and memo keeps it from being drawn again with the header,
 * whose balance changes.
 */
import { useAtomValue } from 'jotai';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { Expiry } from '../../ui/Expiry';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { gamificationRechargeConfigDataAtom } from '../values';

/** The bonus that the next purchase brings, at the right edge of the header. */
export const BonusTicker = memo(function BonusTicker() {
  // The atom may still be null, and either part may be absent; the fallback object makes both
  // undefined.
  const { tickerEnabled, bonusCheers } =
    useAtomValue(gamificationRechargeConfigDataAtom)?.rechargeConfigs ?? {};
  // Both flags are needed: one for the ticker, one for the bonus.
  if (!tickerEnabled || !bonusCheers?.rechargeBonusAvailable) return null;

  // expiresAt is already in the device's time, so Expiry gets no offset. A second line of text
  // makes the box taller.
  const { text, maxUsageLimitText, expiresAt, uiConfig } = bonusCheers;
  return (
    <View style={tw.style('items-end')}>
      <View style={tw.style('center-h w-35 px-2', maxUsageLimitText ? 'h-10' : 'h-7.5')}>
        <StyledImage url={uiConfig?.backgroundUrl} resizeMode="stretch" style="absolute inset-0" />
        <View style={tw.style('shrink items-center')}>
          <Text numberOfLines={1} style={tw.style('captionBold text-white')}>
            {text}
          </Text>
          {maxUsageLimitText ? (
            <Text numberOfLines={1} style={tw.style('overline text-white')}>
              {maxUsageLimitText}
            </Text>
          ) : null}
        </View>
        <Icon iconUrl={ImageUrls.CHEERS_STACK_LG} leftMargin="1" />
      </View>
      {!!expiresAt && (
        <Expiry
          expiresAt={expiresAt}
          color={uiConfig?.validityTimerColor}
          style="mt-0.5 mr-4"
          textStyle="captionBold"
        />
      )}
    </View>
  );
});
