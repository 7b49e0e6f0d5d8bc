/*
 * Checks how the user's language and the stored settings combine into the tooltip's text.
 */
import type { UserData } from '../app/user/types';
import { useUserStore } from '../app/user/userStore';
import { isLanguageLeaderBoardEnabled } from './isLanguageLeaderBoardEnabled';

const fallback = (language: string) => `Check out top leaders across ${language} Livestreams`;

// An empty text counts as none and gives way to the fallback. A text of its own has [Language]
// filled in, so "Best in [Language]" becomes "Best in Hindi".
test.each([
  [undefined, {}, false, 'unknown', fallback('unknown')],
  ['Hindi', { isEnabled: true, toolTipText: '' }, true, 'Hindi', fallback('Hindi')],
  ['Hindi', { isEnabled: true, toolTipText: 'Best in [Language]' }, true, 'Hindi', 'Best in Hindi'],
])('for the language %s with %j', (userLanguage, config, isEnabled, language, toolTipText) => {
  // The settings of each case come last and override the defaults before them.
  useUserStore.setState({
    userData: { userLanguage } as UserData,
    platformLeaderboardConfig: { isEnabled: false, tooltipDuration: 7, toolTipText: '', ...config },
  });
  expect(isLanguageLeaderBoardEnabled()).toMatchObject({
    isEnabled,
    language,
    platformLeaderboardConfig: { toolTipText },
  });
});
