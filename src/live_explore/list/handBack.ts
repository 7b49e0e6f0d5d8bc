import type { ComponentData, LiveExploreData } from '../../app/componentData';
import type { HostEventParams } from '../../app/host/hostEventParams';
import type { RefreshRule } from '../settings';

type FeedHandBack = HostEventParams['UPDATE_EXPLORE_LIST_ON_FEED_CLOSE'];

/**
 * What becomes of the list when the viewer comes back from the host's live feed. "rebuild" begins it
 * with the live streams that were there.
 */
export function listAfterFeed(
  { liveFeedTimeSpent, noOfSwipes, liveStreamList }: FeedHandBack,
  rule?: RefreshRule,
): 'rebuild' | 'refresh' | 'keep' {
  const hasLives = !!liveStreamList?.length;
  const time = Number(liveFeedTimeSpent);
  const swipes = Number(noOfSwipes);
  // Hosts that don't measure the visit hand back only lists that are to be shown.
  if (!(time >= 0 && swipes >= 0)) return hasLives ? 'rebuild' : 'keep';

  // A limit that is missing is never reached.
  const reached = [time >= Number(rule?.timespent), swipes >= Number(rule?.number_of_swipes)];
  const isDue =
    (rule?.operation === 'AND' && reached.every(Boolean)) ||
    (rule?.operation === 'OR' && reached.some(Boolean));
  if (!isDue) return 'keep';
  return hasLives ? 'rebuild' : 'refresh';
}

/** The visit as the host now tells it. */
export const withNews = (
  data: ComponentData | null,
  referer: string | undefined,
  news: LiveExploreData,
): ComponentData | null =>
  data && {
    ...data,
    referer,
    ...(data.liveExploreData && { liveExploreData: { ...data.liveExploreData, ...news } }),
  };
