import type { UserItemEntry, UserStoreItem } from '../../types';

/** What a card says about an entry, top to bottom. */
export interface CardFacts {
  usesLeft?: string;
  imageUrl?: string;
  name?: string;
  levelName?: string;
  /** The most that the item gives. */
  limit?: string;
  expiresAt?: number;
  /** Stands in place of a countdown. */
  expiryText?: string;
  hasClock: boolean;
  /** Drawn over a locked item. */
  lockUrl?: string;
  isDim: boolean;
}

/** Of the item that the entry holds, or in the summary of the one in use. */
export function cardFacts(entry: UserItemEntry, isStoreItem: boolean): CardFacts {
  const { itemNAPlaceholder: placeholder, expiryFallback, isDisabled } = entry;
  const item = isStoreItem ? entry.storeItem : entry.activeItem;
  const isLocked = Boolean(item?.lockStatus);
  return {
    usesLeft: usesLeft(item),
    imageUrl: item?.itemMeta?.iconUrl || placeholder?.iconUrl,
    name: item?.itemMeta?.itemName || placeholder?.itemName,
    levelName: item?.itemMeta?.levelName,
    limit: getMaxUsageLimit(item),
    expiresAt: item?.ownershipExpiresAt,
    expiryText: expiryFallback?.heading || placeholder?.heading,
    hasClock: item !== undefined || placeholder?.heading === 'NA',
    lockUrl: isLocked ? item?.itemMeta?.lockIconUrl : undefined,
    isDim: isLocked || Boolean(isDisabled),
  };
}

const usesLeft = ({ maxUseCount, currUseCount = 0 }: UserStoreItem = {}) =>
  maxUseCount ? `${maxUseCount - currUseCount}/${maxUseCount}` : undefined;

const units: Record<string, string> = {
  RECHARGE_BONUS: 'Ririro',
  CHEERS_BACK: 'Ririro',
  XP_BOOSTER: 'XP',
};

function getMaxUsageLimit({ maxUsageLimit, itemType = '' }: UserStoreItem = {}) {
  if (maxUsageLimit && Object.hasOwn(units, itemType)) {
    return `Max ${maxUsageLimit} ${units[itemType]}`;
  }
}
