/*
 * Draws one pack as a full-width row. `packFace` turns the pack and the layout flags into ready
 * texts and amounts; the tag is taken out, because the row places it itself, and the rest goes on
 * to `PackPrice`. The tile's own props pass through to `PackTile`, together with the measures of a
 * row. A view with buttons gets one on rows whose pack isn't disabled, and that button hands this
 * very pack to `actions.buy`.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { Coin } from '../../ui/Coin';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { SocialProofChip } from '../../ui/SocialProofChip';
import { tw } from '../../ui/tw';
import { ListHigherPackSVG } from './drawings/HigherPackSVG';
import { PackPrice } from './PackPrice';
import { type CoinItemProps, PackTile } from './PackTile';
import { packFace } from './packFace';
import { SideTag } from './SideTag';

/** A pack in a row of its own: its coins at the left, its price at the right. */
export const RechargeCoinItem = memo(function RechargeCoinItem(props: CoinItemProps) {
  const { item, actions, viewMeta, isFlashSale, socialProof } = props;
  const { newColorThemes, higherPacks, listViewWithButton: hasButton } = viewMeta;
  // These flags change the numbers, not just the look. For 1100 coins of which 100 are a bonus, a
  // plain row says 1100, while a row with a button or the new colours says 1000 and + 100.
  const { tag, ...face } = packFace(item, { newColorThemes, hasButton, isRow: true });
  // A tag is drawn in one of two ways: with `higherPacks` it runs up the left edge over a coloured
  // light, otherwise it hangs at the top, and `pt-5` makes room for it.
  const hasRibbon = Boolean(tag && higherPacks);

  // The least height grows with the lines inside: 15 as a rule, 18 for a tag in the new colours,
  // 28 where praise and extra coins both stand under the count.
  return (
    <PackTile
      {...props}
      hasButton={hasButton}
      lockStyle="justify-center"
      style={[
        'flex-row items-center min-h-15 mx-4 mb-2 px-3 py-1.5',
        newColorThemes && tag && 'min-h-18',
        tag && !hasRibbon && 'pt-5',
        Boolean(socialProof && face.extraCoins) && 'min-h-28',
        // The ribbon begins at the edge of the list; the coins of all rows stay in line.
        hasRibbon && 'ml-0 pl-7 rounded-l-none',
      ]}
    >
      {hasRibbon && <ListHigherPackSVG isFlashSale={isFlashSale} />}
      {tag && hasRibbon && <SideTag text={tag} length={64} />}
      {tag && !hasRibbon && (
        <View pointerEvents="none" style={tw.style('absolute top-0 left-0 right-0 items-center')}>
          <Text
            numberOfLines={1}
            style={tw.style('caption text-white px-3 bg-[#A51469] rounded-b-lg')}
          >
            {tag}
          </Text>
        </View>
      )}
      <Icon iconUrl={ImageUrls.CHEERS_STACK_LG} iconSize="8" rightMargin="2" />
      <View style={tw.style('flex-1 items-start')}>
        <View style={tw.style(!hasButton && 'flex-row gap-1')}>
          <Text style={tw.style('body1 text-white')}>{numberWithCommas(face.coins)}</Text>
          {face.bonus && <Text style={tw.style('body1 text-success')}>+ {face.bonus}</Text>}
        </View>
        {socialProof ? <SocialProofChip text={socialProof} /> : null}
        {face.extraCoins && (
          <View style={tw.style('flex-row items-center gap-1')}>
            <Text style={tw.style('caption text-success')}>{translate('getExtra')}</Text>
            <Coin
              amount={face.extraCoins}
              iconSize="3"
              textSize="captionBold"
              textColor="success"
            />
          </View>
        )}
      </View>
      <PackPrice
        {...face}
        style="items-end"
        discountStyle={hasButton ? 'items-end' : 'flex-row items-center gap-1'}
      />
      {hasButton && !item.productDisabled && (
        <Button
          text={translate('buy')}
          onClick={() => actions.buy(item)}
          bgColour="white"
          textColor="black"
          style="h-8 w-17.5 p-0 ml-3"
        />
      )}
    </PackTile>
  );
});
