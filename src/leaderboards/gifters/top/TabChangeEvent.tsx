import { useStore } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { isAndroid } from '../../../app/constants';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useVgData } from '../../../app/hooks/useVgData';
import { useReferrer } from '../../../app/router/referrer';
import type { GiftingLeaderboard, GiftingLeaderboardTab } from '../../../gifting/data/types';
import { currentTabMomentumEndAtom } from '../../../ui/tabs/tabValues';
import { trackBoardView } from '../../viewEvent';

interface TabChangeEventProps {
  leaderboard: GiftingLeaderboard;
  tabIndex: number;
  tabItem: GiftingLeaderboardTab;
}

/** Tells of a board whenever its tab comes to rest. Shows nothing, so that no row is drawn for it. */
export function TabChangeEvent({ leaderboard, tabIndex, tabItem }: TabChangeEventProps) {
  const values = useStore();
  const { livestreamId, hostId, iosEventData } = useLivestreamData();
  const { isFeedVg, entityId } = useVgData();
  const { referrer, currentScreen } = useReferrer();

  const tell = useEffectEvent(() => {
    const { viewerInfo } = leaderboard;
    trackBoardView({
      livestreamId,
      hostId,
      currentScreen,
      referrerComponent: referrer,
      leaderboard_name: tabItem.title,
      leaderboard_position: viewerInfo?.position?.toString(),
      leaderboard_metric: 'Ririro spent',
      leaderboard_metric_value: viewerInfo?.giftedAmount,
      ...(isFeedVg && { type: tabItem.title, videoId: entityId }),
      ...(isAndroid && iosEventData),
      user_role: 'User',
    });
  });
  useEffect(() => {
    const tellInView = () => {
      if (values.get(currentTabMomentumEndAtom) === tabIndex) tell();
    };
    // Not read while drawing: the screen before may have left the place of its own tabs in it.
    tellInView();
    return values.sub(currentTabMomentumEndAtom, tellInView);
  }, [values, tabIndex]);

  return null;
}
