/*
 * Draws a battle on a live card in two layers: a backdrop, and above it the battle's picture, the
 * two opponents or both. Both components derive what to show from the same card and the same
 * remote settings through useArtwork, so they agree on whether there are opponents.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { screenWidth } from '../../app/device';
import { CardImage } from '../../ui/CardImage';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { CachedSvgUri } from '../../ui/svg/CachedSvgUri';
import { tw } from '../../ui/tw';
import { cardHeight } from '../constants';
import { exploreExpConfigAtom } from '../settings';
import type { ExploreCardItem } from '../types';
import { battleArtwork } from './battleArtwork';

interface BattleProps {
  cardItem: ExploreCardItem;
}

/**
 * Reads an atom, so it is a hook and has to be called before any early return. Until the settings
 * are there, battleArtwork gets undefined for them.
 */
const useArtwork = (cardItem: ExploreCardItem) =>
  battleArtwork(cardItem, useAtomValue(exploreExpConfigAtom)?.explore_battle_configs);

/** In place of the creator's picture while two creators compete. */
export function CreatorBattleBackground({ cardItem }: BattleProps) {
  // A battle that has only a picture leaves the creator's own image in place.
  if (!useArtwork(cardItem).hasOpponents) return null;
  return (
    <StyledImage
      url={ImageUrls.EXPLORE_CREATOR_BACKGROUND}
      priority="high"
      style="absolute inset-0 bg-black"
    />
  );
}

/** What kind of battle it is. Takes the room between the card's texts. */
export function CardBattleView({ cardItem }: BattleProps) {
  const { picture, hasOpponents } = useArtwork(cardItem);
  // Picture and opponents are independent, and either is enough. With neither, no empty view is
  // left to take up room.
  if (!picture && !hasOpponents) return null;
  return (
    <View style={tw.style('flex-1')}>
      {picture && <StyledImage {...picture} priority="low" resizeMode="stretch" />}
      {hasOpponents && <Opponents host={cardItem.hostMeta?.profilePic} />}
    </View>
  );
}

/** Who the host competes with isn't known here. */
const Opponents = ({ host }: { host?: string }) => (
  <View
    style={tw.style('flex-row items-center justify-center gap-[2.4px] -top-[2.4px]', {
      aspectRatio: screenWidth / cardHeight,
    })}
  >
    <CardImage url={host} containerStyle="w-auto flex-1" />
    <StyledImage url={ImageUrls.DUMMY_USER} style="flex-1 h-full" />
    <View style={tw.style('absolute')}>
      <CachedSvgUri uri={ImageUrls.VS_ICON} width={40} height={40} />
    </View>
  </View>
);
