import { address } from '../app/api/address';
import { facade } from '../app/api/facade';
import { JqxCampaignVideoLeaderboardTab } from './constants';
import { isLanguageLeaderBoardEnabled } from './isLanguageLeaderBoardEnabled';
import type {
  CampaignLeaderboardPage,
  CampaignVideoLeaderboardPage,
  LeaderboardConfig,
  LeaderboardFaqPage,
  LeaderboardPage,
} from './types';

const BOARDS = 'leaderboard-service/v1/public/platform-leaderboards';
const BOARDS_V2 = 'leaderboard-service/v2/public/platform-leaderboards';
const GIFTING = 'zubi-virtual-gifting-service/v1.0.0';

/** A text in the record's place, such as a hotel's login page, is a failed load. */
const read = <Body>(path: string, params?: object) =>
  facade.get<Body>(path, { params, awaitsRecord: true });

interface ConfigRequest {
  /** The boards of short videos. */
  isFeedVg?: boolean;
  /** Counts the gifts of live streams, too. */
  includeLiveStream?: boolean;
  /** The boards of something else, such as a game. */
  entity?: string;
}

interface PageRequest {
  limit?: number;
  offset?: number;
}

/** One request each. Failures are the caller's to handle. */
export const LiveLeaderboardService = {
  fetchLiveLeaderboardConfig({
    isFeedVg = false,
    includeLiveStream = false,
    entity,
  }: ConfigRequest) {
    const { isEnabled, language } = isLanguageLeaderBoardEnabled();
    return read<LeaderboardConfig>(`${BOARDS_V2}/configs`, {
      ...(isFeedVg && { entity: 'SHORTVIDEO', includeLivestream: String(includeLiveStream) }),
      ...(entity && { entity }),
      ...(isEnabled && { leaderboardLanguage: language }),
    });
  },

  /** Boards of live streams come whole, the others in pages. */
  fetchLiveLeaderboard({
    leaderboardId,
    limit,
    offset,
    isFeedVg = false,
  }: PageRequest & { leaderboardId: string; isFeedVg?: boolean }) {
    if (!isFeedVg) return read<LeaderboardPage>(BOARDS + address`/${leaderboardId}/records`);
    return read<LeaderboardPage>(
      GIFTING + address`/platformLeaderboard/${leaderboardId}/records`,
      // The server chooses the length of a first page.
      limit && offset ? { limit, offset } : undefined,
    );
  },

  fetchLiveLeaderboardFaqs: (type: string) =>
    read<LeaderboardFaqPage>(BOARDS + address`/faqs/${type}`),

  fetchJqxCampaignVideoLeaderboard: (
    type: `${JqxCampaignVideoLeaderboardTab}` = JqxCampaignVideoLeaderboardTab.TOP_GIFTED_VIDEO,
  ) => read<LeaderboardPage>(`${GIFTING}/leaderboard/campaign`, { type, limit: 20, offset: 0 }),

  fetchCampaignVideoLeaderboard({
    leaderboardType,
    ...request
  }: PageRequest & { campaignName: string; leaderboardType: string }) {
    return read<CampaignVideoLeaderboardPage>(`${GIFTING}/campaign/leaderboard`, {
      ...request,
      leaderBoardType: leaderboardType,
    });
  },

  fetchCampaignLeaderboard({
    leaderboardType,
    ...request
  }: PageRequest & { campaignType: string; leaderboardType: string }) {
    return read<CampaignLeaderboardPage>(`${BOARDS_V2}/campaigns`, {
      ...request,
      type: leaderboardType,
    });
  },
};
