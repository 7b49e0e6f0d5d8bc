/** An animation that announces its owner in a live room. */
export interface EntryEffectItem {
  itemId?: string;
  /** Of the user's own copy. An effect without one is on sale. */
  trackingId?: string;
  itemMeta?: {
    itemName?: string;
    extraMeta?: { animation?: { triggerScreenPreviewUrl?: string } };
  };
  /** Its other name. */
  extraMeta?: { animationName?: string };
  iconUrl?: string;

  // Owned: how often it can be played, and until when, in milliseconds since 1970.
  maxUseCount?: number;
  currUseCount?: number;
  ownershipExpiresAt?: number;

  // On sale: its price in coins, and how many milliseconds a copy stays with its buyer.
  price?: number;
  ownershipExpiry?: number;
}

export interface EffectCarouselAnswer {
  data: {
    /** The layout that is tried on this user: without a strip of what is on sale, or with one. */
    uiVariant?: 'control' | 'variant-1' | 'variant-2';
    userItems?: EntryEffectItem[];
    purchasableItems?: EntryEffectItem[];
  };
}

interface ColouredText {
  text?: string;
  color?: string;
}

/** One effect, and how the server wants it to be sold. */
export interface EffectPopup {
  item?: {
    itemName?: string;
    iconUrl?: string;
    /** "DORUZ": it is paid in cheers; else in mints. */
    currencyType?: string;
    price?: number;
  };
  popupUi?: {
    card?: { bgColor?: string };
    note?: ColouredText;
    cta?: { text?: string; textColor?: string };
    footer?: ColouredText;
  };
}

export interface EffectPopupAnswer {
  data: { data: EffectPopup };
}
