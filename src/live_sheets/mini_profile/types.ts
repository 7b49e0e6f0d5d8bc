import type { AdditionalUserBadges, UserGamification } from '../../app/user/badges';

export interface GiftMeta {
  name?: string;
  /** Its picture. */
  thumb?: string;
  category?: string;
  /** The co-host who got it. */
  receiverHandle?: string;
}

/** A member of the live stream, as the server shows them to this viewer. */
export interface MiniProfileRecord {
  user?: {
    /** Name, handle and picture. */
    n?: string;
    h?: string;
    pu?: string;
    /** "0" for somebody whom the viewer doesn't follow. */
    f?: string;
    /** The kind of verification. */
    vp?: number;
    badgeUrl?: string;
  };
  /** The one that the sheet was opened from. */
  comment?: {
    type?: 'TEXT' | 'VIRTUAL_GIFT' | (string & {});
    isPinned?: boolean;
    content?: {
      giftMeta?: GiftMeta;
      /** The side that the gift backs. */
      opinionBattle?: { text?: string };
      /** The oldest apps that can show the comment. */
      commentAppVersion?: { android?: number | string; ios?: number | string };
    };
  };
  gamification?: UserGamification & {
    items?: { miniProfileTheme?: { topBannerUrl?: string; backgroundUrl?: string } };
  };
  additionalUserBadge?: AdditionalUserBadges;
  /** What the viewer may do here, in the order of the rows. */
  actions?: string[];
}

/** Whom and what the sheet was opened for. */
export interface MiniProfileTarget {
  memberId: string;
  livestreamId: string;
  commentId: string;
  /** Where it was opened. Handed on as it is. */
  source: string;
}
