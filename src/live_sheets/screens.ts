import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens = {
  MiniProfile: () => import('./mini_profile/MiniProfile'),
  TopSupporters: () => import('./live_goals/TopSupporters'),
  LiveGoalsSelectGift: () => import('./live_goals/LiveGoalsSelectGift'),
  LiveStreak: () => import('./streaks/LiveStreak'),
  LiveStreakV2: () => import('./streaks/LiveStreakV2'),
  CreatorTutorial: () => import('./tutorials/CreatorTutorial'),
  ConversationalCards: () => import('./conversational_cards/ConversationalCards'),
};
