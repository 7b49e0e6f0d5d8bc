import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'leaderboards'> = {
  LeaderboardBottomSheet: () => import('./gifters/top/LeaderboardBottomSheet'),
  OpinionBattleLeaderboard: () => import('./gifters/battle/OpinionBattleLeaderboard'),
  LiveLeaderboardScreen: () => import('./platform/LiveLeaderboardScreen'),
  LiveLeaderboardFAQScreen: () => import('./platform/faq/LiveLeaderboardFAQScreen'),
  CampaignLeaderboard: () => import('./campaigns/CampaignLeaderboard'),
  VgEnablerCampaignLeaderboard: () => import('./campaigns/gifting/VgEnablerCampaignLeaderboard'),
  FullLeaderboard: () => import('./campaigns/generic/FullLeaderboard'),
};
