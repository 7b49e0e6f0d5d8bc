/*
 * Draws a pack as a narrow card: `packFace` prepares the texts, `CardFace` shows them in the space
 * that is left, and praise comes last.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { SocialProofChip } from '../../ui/SocialProofChip';
import { tw } from '../../ui/tw';
import { BandTag } from './BandTag';
import { CardFace } from './CardFace';
import { TagSVG } from './drawings/TagSVG';
import { type CoinItemProps, PackTile } from './PackTile';
import { packFace } from './packFace';

/** A pack as one of three small cards in a row. */
export const RechargeCoinItem3 = memo(function RechargeCoinItem3(props: CoinItemProps) {
  const { item, viewMeta, isFlashSale, isVgScreen, socialProof } = props;
  // Here `higherPacks` alone chooses between band and tab, on the sheet as well as on a page.
  const { newColorThemes, higherPacks } = viewMeta;
  // Without `hasButton`, a lower price whose percent is 0 isn't shown as a reduction: 799 instead
  // of 999 reads just ₹799, with nothing struck out.
  const { tag, ...face } = packFace(item, { newColorThemes });

  return (
    <PackTile
      {...props}
      lockStyle="justify-end"
      style={[
        'center-v grow py-2 px-1',
        item.discountOffer ? 'min-h-33' : 'min-h-29',
        !newColorThemes && 'bg-surface',
        tag && (higherPacks ? 'pb-8' : 'pt-6'),
      ]}
    >
      {tag && higherPacks && <BandTag text={tag} isFlashSale={isFlashSale} style="h-1/3" />}
      {tag && !higherPacks && <TagSVG text={tag} />}
      <View style={tw.style('grow center-v')}>
        <CardFace face={face} coinsStyle={isVgScreen && 'flex-row gap-1'} />
      </View>
      {socialProof ? <SocialProofChip text={socialProof} /> : null}
    </PackTile>
  );
});
