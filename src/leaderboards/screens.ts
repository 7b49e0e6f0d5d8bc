/**
 * Maps the name of each leaderboard screen to a function that imports its module. The import runs
 * when the function is called, so reading this map loads none of the screens.
 */
export const screens = {
  LeaderboardBottomSheet: () => import('./gifters/top/LeaderboardBottomSheet'),
  OpinionBattleLeaderboard: () => import('./gifters/battle/OpinionBattleLeaderboard'),
  LiveLeaderboardScreen: () => import('./platform/LiveLeaderboardScreen'),
  LiveLeaderboardFAQScreen: () => import('./platform/faq/LiveLeaderboardFAQScreen'),
  CampaignLeaderboard: () => import('./campaigns/CampaignLeaderboard'),
  VgEnablerCampaignLeaderboard: () => import('./campaigns/gifting/VgEnablerCampaignLeaderboard'),
  FullLeaderboard: () => import('./campaigns/generic/FullLeaderboard'),
};
