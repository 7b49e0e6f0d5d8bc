import { isLanguageLeaderBoardEnabled } from '../isLanguageLeaderBoardEnabled';

/** The boards of one language bear its name. */
export function boardsTitle(usual: string) {
  const { isEnabled, language } = isLanguageLeaderBoardEnabled();
  return isEnabled ? `${language} Leaderboard` : usual;
}
