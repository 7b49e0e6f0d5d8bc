/**
 * Maps each screen's name to a function that imports its module when called, so listing a screen
 * here doesn't load it.
 */
export const screens = {
  MiniProfile: () => import('./mini_profile/MiniProfile'),
  TopSupporters: () => import('./live_goals/top_supporters/TopSupporters'),
  LiveGoalsSelectGift: () => import('./live_goals/select_gift/LiveGoalsSelectGift'),
  LiveStreak: () => import('./streaks/preview/LiveStreak'),
  LiveStreakV2: () => import('./streaks/journey/LiveStreakV2'),
  CreatorTutorial: () => import('./tutorials/CreatorTutorial'),
  ConversationalCards: () => import('./conversational_cards/ConversationalCards'),
};
