/**
 * Maps screen names to functions that import their modules on demand.
 */
export const screens = {
  VgGiftingBottomSheet: () => import('./tray/VgGiftingBottomSheet'),
  ReceivedGiftsWithProvider: () => import('./received/ReceivedGiftsWithProvider'),
  RewardBottomSheet: () => import('./reward/RewardBottomSheet'),
};
