/*
 * Sends a view event for a loaded board when its tab is the one that has come to rest. The settled
 * tab's index comes from a shared atom, and the rest of the event from the livestream, game and
 * referrer hooks.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { isAndroid } from '../../../app/constants';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useVgData } from '../../../app/hooks/useVgData';
import { useReferrer } from '../../../app/router/referrer';
import type { LeaderboardPage } from '../../../leaderboards/types';
import { trackBoardView } from '../../../leaderboards/viewEvent';
import { currentTabMomentumEndAtom } from '../../../ui/tabs/tabValues';
import type { GreedyLeaderboardTabItem } from './gameTabs';

interface TabChangeEventProps {
  leaderboard: LeaderboardPage;
  tabIndex: number;
  tabItem: GreedyLeaderboardTabItem;
}

/** Tells of a board whenever its tab comes to rest. Shows nothing, so that no row is drawn for it. */
export function TabChangeEvent({ leaderboard, tabIndex, tabItem }: TabChangeEventProps) {
  const isInView = useAtomValue(currentTabMomentumEndAtom) === tabIndex;
  const { livestreamId, hostId, iosEventData } = useLivestreamData();
  const { isFeedVg, entityId } = useVgData();
  const { currentScreen } = useReferrer();

  // An effect event reads the values of the latest render without being a dependency. A new rank
  // or screen therefore changes what the next event says, but doesn't send one.
  const tell = useEffectEvent(() =>
    trackBoardView({
      livestreamId,
      hostId,
      currentScreen,
      referrerComponent: 'Dazadi Vudo',
      leaderboard_position: leaderboard.viewer_info?.rank?.toString(),
      leaderboard_name: 'Dazadi Vudo',
      leaderboard_metric: 'Ririro spent',
      leaderboard_metric_value: 'Bonus Ririro',
      ...(isFeedVg && { type: tabItem.title, videoId: entityId }),
      ...(!isAndroid && iosEventData),
      user_role: 'User',
    }),
  );
  // Runs on mount too, so a board that finishes loading after its tab has settled is still told
  // of. Leaving the tab runs it with false and sends nothing; coming back sends again.
  useEffect(() => {
    if (isInView) tell();
  }, [isInView]);

  return null;
}
