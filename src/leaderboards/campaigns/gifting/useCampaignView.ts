import { useEffect } from 'react';
import { isAndroid } from '../../../app/constants';
import { useLatest } from '../../../app/hooks/useLatest';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useReferrer } from '../../../app/router/referrer';
import type { CampaignVideoLeaderboardPage } from '../../types';
import { trackBoardView } from '../../viewEvent';

const known = (screen: string) => (screen === 'unknown' ? 'vg_enabler_leaderboard' : screen);

/** Where the viewer came from, by the names that this campaign gives it. */
export function useCampaignReferrer() {
  const { referrer, currentScreen } = useReferrer();
  return { referrer: known(referrer), currentScreen: known(currentScreen) };
}

/** Tells that the campaign is looked at, with every new first answer. */
export function useCampaignView(campaignName: string, page?: CampaignVideoLeaderboardPage) {
  const { referrer, currentScreen } = useCampaignReferrer();
  const { livestreamId, hostId, iosEventData } = useLivestreamData();

  const tell = useLatest(({ leaderboardDetails }: CampaignVideoLeaderboardPage) => {
    const { rank, score } = leaderboardDetails?.currentUserRecord ?? {};
    trackBoardView({
      livestreamId,
      hostId,
      currentScreen,
      referrerComponent: referrer,
      leaderboard_name: campaignName,
      leaderboard_position: rank?.toString(),
      leaderboard_metric: 'Ririro spent',
      leaderboard_metric_value: score,
      // This board's reports have them from Android alone.
      ...(isAndroid && { ...iosEventData, user_role: 'User' }),
    });
  });
  useEffect(() => {
    if (page) tell.current(page);
  }, [page]);
}
