/*
 * Titles the live boards and, once their tabs have loaded, offers an icon that opens the questions
 * about them. The tabs travel as items in the route state, while the referrer goes into the path.
 */
import { RoutesList } from '../../app/router/paths';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import type { LeaderboardTabConfig } from '../types';
import { boardsTitle } from './boardsTitle';
import { tabItems } from './tabPage';

interface LiveLeaderboardHeaderProps {
  /** Absent until they have loaded. */
  leaderboardTabs?: LeaderboardTabConfig[];
}

export function LiveLeaderboardHeader({ leaderboardTabs }: LiveLeaderboardHeaderProps) {
  const { referrer, currentScreen } = useReferrer();
  const openScreen = useOpenScreen();
  // The icon waits for the tabs because the FAQ screen takes its own tabs from this route state
  // alone. Opened without them it would have a header and no questions.
  return (
    <Header title={boardsTitle(translate('liveLeaderboardTitle'))}>
      {leaderboardTabs && (
        <Icon
          iconUrl={ImageUrls.FAQ_ICON}
          accessibilityLabel={translate('liveLeaderboardFAQTitle')}
          hitSlop={12}
          onPress={() =>
            openScreen(
              RoutesList.FULLSCREEN_LIVE_LEADERBOARD_FAQ + addReferrer(referrer, currentScreen),
              { faqKeys: tabItems(leaderboardTabs) },
            )
          }
        />
      )}
    </Header>
  );
}
