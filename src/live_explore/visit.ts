import type { ComponentData } from '../app/componentData';

/**
 * What the host has said about this visit to the explore page. It tells more while the page is open:
 * whoever acts reads it at that moment.
 */
export function getExploreBaseData(data: ComponentData | null) {
  const { live_feed_sync: window, ...visit } = data?.liveExploreData ?? {};
  return {
    ...visit,
    referrer: data?.referer,
    screencast_livestream: visit.screencast_livestream ?? false,
    exploreFeedFromLiveIcon: visit.exploreFeedFromLiveIcon ?? false,
    liveSessionTimeSpent: visit.liveSessionTimeSpent ?? 0,
    liveStreamList: visit.liveStreamList ?? [],
    extraParam: visit.extraParam ?? {},
    live_feed_sync: {
      total_lives_cnt: Number(window?.total_lives_cnt) || 0,
      prev_lives_cnt: Number(window?.prev_lives_cnt) || 0,
    },
  };
}

export type ExploreBaseData = ReturnType<typeof getExploreBaseData>;
