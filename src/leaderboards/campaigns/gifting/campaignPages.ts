import type { ListStore, ListStorePage, ListStoreRequest } from '../../../ui/lists/listStore';
import { LiveLeaderboardService } from '../../service';
import { followSeeder } from '../../shared/follow/followSeeder';
import type { CampaignVideoLeaderboardPage, LeaderboardRecord } from '../../types';

/** The list store that holds the campaign's gifters, and with them the first answer. */
export type CampaignList = ListStore<LeaderboardRecord, CampaignVideoLeaderboardPage>;

/** Loads a campaign, page by page. The first one also brings what stands around the gifters. */
export const campaignPages = (campaignName: string, leaderboardType: string) =>
  async function campaignPage({
    offset,
  }: ListStoreRequest): Promise<ListStorePage<LeaderboardRecord, CampaignVideoLeaderboardPage>> {
    const seedFollows = followSeeder();
    const page = await LiveLeaderboardService.fetchCampaignVideoLeaderboard({
      campaignName,
      leaderboardType,
      limit: 13,
      offset: Number(offset ?? 0),
    });
    const { leaderboardDetails } = page;
    if (offset && !leaderboardDetails) throw new Error('A page without records');
    seedFollows(leaderboardDetails?.leaderboard_records);
    const next = leaderboardDetails?.offset ?? 0;
    return {
      data: leaderboardDetails?.leaderboard_records,
      offset: next > 0 ? next : -1,
      extraData: offset ? undefined : page,
    };
  };
