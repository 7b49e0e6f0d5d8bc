import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'gifting'> = {
  VgGiftingBottomSheet: () => import('./tray/VgGiftingBottomSheet'),
  ReceivedGiftsWithProvider: () => import('./received/ReceivedGiftsWithProvider'),
  RewardBottomSheet: () => import('./reward/RewardBottomSheet'),
};
