/*
 * Lays out the inside of a tile: picture, badges, theme dots, name and price. The name, the
 * picture and the prices come from the one variant that is shown, while the dots are made from the
 * whole gift. The sale tag works as a switch too: with it come both the corner picture and the
 * struck-through price.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { Coin } from '../../ui/Coin';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { priceWithTheme } from '../data/prices';
import type { GiftData } from '../data/types';
import { shownVariant, themeColors } from '../variants';
import { GiftBadges } from './GiftBadges';
import { GiftPicture } from './GiftPicture';
import { ThemeDots } from './ThemeDots';

interface GiftFaceProps {
  gift: GiftData;
  /** The picture that marks a gift on sale. */
  saleTag?: string;
  hasBadges: boolean;
}

/** What a tile tells of its gift, whether that is selected or not. */
export const GiftFace = memo(function GiftFace({ gift, saleTag, hasBadges }: GiftFaceProps) {
  const shown = shownVariant(gift);
  // Only a missing inFlowCurrency becomes 0, which then stands as the struck-through price of a
  // gift on sale. A missing extraGiftMeta needs no default, because spreading undefined simply
  // passes no props to the badges.
  const { giftName, inFlowCurrency = 0, extraGiftMeta } = shown;
  return (
    <View style={tw.style('flex-1 center-v px-0.5')}>
      {!!saleTag && (
        <StyledImage url={saleTag} resizeMode="stretch" style="absolute top-0.5 left-0.5 w-5 h-5" />
      )}
      <GiftPicture gift={shown} style="w-12 h-12" />
      {hasBadges && <GiftBadges {...extraGiftMeta} />}
      <ThemeDots colors={themeColors(gift)} />
      <Text numberOfLines={1} style={tw.style('caption')}>
        {giftName}
      </Text>
      <View style={tw.style('flex-row flex-wrap justify-center items-center gap-x-1')}>
        <Coin
          amount={priceWithTheme(shown)}
          iconSize="3"
          textSize="captionBold"
          textColor="white"
        />
        {!!saleTag && (
          <Text style={tw.style('overline text-disabled line-through')}>
            {numberWithCommas(inFlowCurrency)}
          </Text>
        )}
      </View>
    </View>
  );
});
