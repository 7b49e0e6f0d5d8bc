import { languageLeaderboardFallbackText } from '../app/constants';
import { getUserLanguage } from '../app/user/identity';
import { useUserStore } from '../app/user/userStore';

/** Whether there is a leaderboard for the user's language, and what its tooltip says. */
export function isLanguageLeaderBoardEnabled() {
  const { platformLeaderboardConfig } = useUserStore.getState();
  const language = getUserLanguage();
  const text = platformLeaderboardConfig?.toolTipText || languageLeaderboardFallbackText;
  return {
    isEnabled: platformLeaderboardConfig?.isEnabled === true,
    language,
    platformLeaderboardConfig: {
      ...platformLeaderboardConfig,
      toolTipText: text.replace('[Language]', () => language),
    },
  };
}
