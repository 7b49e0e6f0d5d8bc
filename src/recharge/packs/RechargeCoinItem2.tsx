/*
 * Fills a `PackTile` with a centred `CardFace` and, where there is some, a line of praise below
 * it. The tag is split from the rest of the face, because its form depends on `higherPacks` and
 * `isVgScreen`; the three conditions exclude each other, so a card has one form at most.
 */
import { memo } from 'react';
import { SocialProofChip } from '../../ui/SocialProofChip';
import { BandTag } from './BandTag';
import { CardFace } from './CardFace';
import { GridHigherPackSVG } from './drawings/HigherPackSVG';
import { TagSVG } from './drawings/TagSVG';
import { type CoinItemProps, PackTile } from './PackTile';
import { packFace } from './packFace';
import { SideTag } from './SideTag';

/** A pack as one of two cards in a row. */
export const RechargeCoinItem2 = memo(function RechargeCoinItem2(props: CoinItemProps) {
  const { item, viewMeta, isFlashSale, isVgScreen, socialProof } = props;
  const { newColorThemes, higherPacks } = viewMeta;
  // On the sheet a tag with `higherPacks` is a band, elsewhere it runs up the left side. Only the
  // band needs `pb-5`.
  const hasBand = higherPacks && isVgScreen;
  const { tag, ...face } = packFace(item, { newColorThemes });

  return (
    <PackTile
      {...props}
      lockStyle="justify-end"
      style={[
        'center-v grow py-2 px-5',
        isVgScreen ? 'min-h-28' : 'min-h-30',
        !newColorThemes && 'bg-surface',
        tag && !higherPacks && 'pt-6',
        tag && hasBand && 'pb-5',
      ]}
    >
      {tag && hasBand && <BandTag text={tag} isFlashSale={isFlashSale} style="h-2/3" />}
      {tag && higherPacks && !isVgScreen && (
        <>
          <GridHigherPackSVG isFlashSale={isFlashSale} />
          <SideTag text={tag} length={112} />
        </>
      )}
      {tag && !higherPacks && <TagSVG text={tag} />}
      <CardFace face={face} coinsStyle={isVgScreen && 'flex-row gap-1'} />
      {socialProof ? <SocialProofChip text={socialProof} /> : null}
    </PackTile>
  );
});
