/*
 * Stacks up to three things under the packs: word of a sale, the reason for a block, and the Buy
 * button. The theme decides how a sale is shown, as a strip of text or as a bar with the running
 * sale, so the two don't appear together. Lists with a button in each row get the sale part alone.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import type { FlashSaleMeta, RechargeListData } from '../types';
import { BuyButton } from './BuyButton';
import type { RunningSale } from './SaleCountdown';
import { SaleBar, SaleStrip } from './SaleStrip';

export interface RechargeListFooterProps
  extends Omit<RunningSale, 'flashSale'>,
    Pick<RechargeListData, 'isRechargeBlocked' | 'rechargeBlockedMessage'> {
  /**
   * Optional here, unlike in RunningSale, since the footer also stands when no sale runs.
   */
  flashSale?: FlashSaleMeta;
  /** The packs have colours of their own. */
  newColorThemes?: boolean;
  /** Buys the picked pack. */
  onRechargeClick: () => void;
  /** Each pack has a Buy button of its own. */
  hasRowButtons?: boolean;
}

/** Stands under the packs: the sale, and Buy. */
export function RechargeListFooter({
  flashSale,
  newColorThemes = false,
  onRechargeClick,
  hasRowButtons = false,
  isRechargeBlocked = false,
  rechargeBlockedMessage,
  serverTimeOffset,
}: RechargeListFooterProps) {
  // Written as tw and Button take it: `bg-${color}` gives bg-[#A51469] during a sale and bg-purple
  // otherwise. The blocked line uses it in both themes, Buy just in the new one.
  const color = flashSale ? '[#A51469]' : 'purple';
  // Needs both the flag and a text; a block without a text adds no line.
  const blockedText = isRechargeBlocked && rechargeBlockedMessage?.text;
  return (
    <SafeAreaViewWrapper style="bg-black">
      {flashSale?.bannerText && !newColorThemes ? <SaleStrip text={flashSale.bannerText} /> : null}
      {flashSale && newColorThemes && !isRechargeBlocked && (
        <SaleBar flashSale={flashSale} serverTimeOffset={serverTimeOffset} />
      )}
      {!hasRowButtons && (
        <>
          {blockedText ? (
            <View style={tw.style('center-h px-4 py-2', `bg-${color}`)}>
              <Icon iconUrl={ImageUrls.LOCK_ICON} iconSize="4" rightMargin="2" />
              <Text style={tw.style('captionBold text-white shrink')}>{blockedText}</Text>
            </View>
          ) : null}
          <BuyButton onClick={onRechargeClick} color={newColorThemes ? color : undefined} />
        </>
      )}
    </SafeAreaViewWrapper>
  );
}
