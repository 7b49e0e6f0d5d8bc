import type { ImageStyle } from 'react-native';
import { BattleType } from '../../app/constants';
import { ImageUrls } from '../../ui/ImageUrls';
import type { ExploreExpConfig } from '../settings';
import type { ExploreCardItem } from '../types';

interface Picture {
  url: string;
  style: ImageStyle;
}

interface BattlePictures {
  icon: string;
  /** As wide as the card. */
  banner: Picture;
}

const ICON_FRAME: ImageStyle = { width: 50, aspectRatio: 5 / 3, marginTop: 4, marginLeft: 8 };

/** Other battles have no pictures. */
const pictures: { [Type in BattleType]?: BattlePictures } = {
  GIFTER_BATTLE: {
    icon: ImageUrls.GIFTER_BATTLE_ICON,
    banner: {
      url: ImageUrls.GIFTER_BATTLE_UI,
      style: { width: '100%', aspectRatio: 14 / 3, marginTop: 16 },
    },
  },
  OPINION_BATTLE: {
    icon: ImageUrls.OPINION_BATTLE_ICON,
    banner: {
      url: ImageUrls.OPINION_BATTLE_UI,
      style: { position: 'absolute', left: 4, right: 4, bottom: 4, aspectRatio: 76 / 13 },
    },
  },
  COMMUNITY_BATTLE: {
    icon: ImageUrls.COMMUNITY_BATTLE_ICON,
    banner: {
      url: ImageUrls.COMMUNITY_BATTLE_UI,
      style: { width: '100%', aspectRatio: 42 / 5, marginTop: 8 },
    },
  },
  CREATOR_BATTLE: {
    icon: ImageUrls.CREATOR_BATTLE_ICON,
    banner: {
      url: ImageUrls.CREATOR_BATTLE_UI,
      // Its lower edge lies over the two creators.
      style: { width: '100%', aspectRatio: 21 / 2, marginTop: 16, zIndex: 1 },
    },
  },
};

interface BattleArtwork {
  picture?: Picture;
  /** The creator and an opponent are shown side by side, on a background of their own. */
  hasOpponents: boolean;
}

/** What a card shows of the battle in its live stream; the host's settings switch each of it on. */
export function battleArtwork(
  { itemMeta }: ExploreCardItem,
  flags: ExploreExpConfig['explore_battle_configs'],
): BattleArtwork {
  const type = itemMeta?.livestreamMeta?.isBattleActive && itemMeta.battleMeta?.battleType;
  const known = type ? pictures[type] : undefined;
  const hasOpponents = type === BattleType.CREATOR_BATTLE && !!flags?.show_battle_ui;
  if (!known) return { hasOpponents };
  if (flags?.show_battle_icon) {
    return { picture: { url: known.icon, style: ICON_FRAME }, hasOpponents };
  }
  return { picture: flags?.show_battle_ui ? known.banner : undefined, hasOpponents };
}
