import type { GamificationReward, UserStoreItem } from '../../types';

/** An owned item as the reward popup shows it. */
export const ownedReward = (item: UserStoreItem, now = Date.now()): GamificationReward => ({
  rewardId: item.itemId,
  rewardName: item.itemMeta?.itemName,
  rewardDescription: item.itemMeta?.itemName,
  rewardType: item.itemType,
  rewardSubtype: '',
  rewardMeta: { text: '' },
  itemMeta: item.itemMeta,
  expiry: item.ownershipExpiresAt && item.ownershipExpiresAt - now,
  trackingId: item.trackingId,
});
