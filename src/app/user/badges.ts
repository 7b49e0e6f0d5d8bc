// What a user has earned or is new at, as servers tell it with every row about them.

/** Beside a user's handle, and around their picture. */
export interface UserGamification {
  badgesMeta?: {
    showBadges?: boolean;
    /** The badges to draw, in this order: values of `BadgerPriorityEnum`. */
    badgesPriority?: string[];
  };
  profile?: { currLevel?: { badge?: { url?: string }; frame?: { url?: string } } };
  streaks?: { iconUrl?: string };
}

export interface UserBadgeStyle {
  backgroundColor?: { code?: string; alpha?: number };
  text?: string;
  /** A colour of the theme. */
  textColor?: string;
}

/** Marks somebody who is new. With both, they are a new user. */
export interface AdditionalUserBadges {
  newUser?: UserBadgeStyle;
  newGifter?: UserBadgeStyle;
}
