/*
 * Checks the exact address that each request of the leaderboard service ends up with, path and
 * query alike, without touching the network. An axios adapter keeps the request it is handed and
 * answers with an empty record. The helper addressOf then runs one service call and turns the kept
 * request back into an address. The table covers the requests that don't depend on the user, and
 * the last test adds the user's language.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { startHost } from '../../simulator/host/startHost';
import { config } from '../app/config';
import type { UserData } from '../app/user/types';
import { useUserStore } from '../app/user/userStore';
import { LiveLeaderboardService as service } from './service';

/**
 * Written by the adapter and read by addressOf. It holds the latest request, so a service call
 * must have finished before it is read.
 */
let request: InternalAxiosRequestConfig;

beforeEach(() => {
  startHost('android');
  axios.defaults.adapter = async (sent) => {
    request = sent;
    // The body is an empty object and not a text, since the service treats a text in the record's
    // place as a failed load.
    return { data: {}, status: 200, statusText: '', headers: {}, config: sent };
  };
});

const BOARDS = 'leaderboard-service/v1/public/platform-leaderboards';
const BOARDS_V2 = 'leaderboard-service/v2/public/platform-leaderboards';
const GIFTING = 'zubi-virtual-gifting-service/v1.0.0';

/**
 * Builds the full address with its query, then cuts off the API's base, so that the expected
 * values hold whichever base is configured.
 */
async function addressOf(ask: () => Promise<unknown>) {
  await ask();
  return axios.getUri(request).replace(config.activeConfig.apiUrl, '');
}

const video = { isFeedVg: true, limit: 13 };
/**
 * Shared by both campaign requests, which send leaderboardType under different names:
 * leaderBoardType for the gifting campaign and type for the other.
 */
const campaign = { leaderboardType: 'top', limit: 10 };

// Parameters are compared in the order in which the service adds them. The id a/b must arrive as
// a%2Fb, or its slash would split the path. A live stream board drops limit and offset altogether.
// For short videos an offset of 0 drops both, while 13 sends limit=13&offset=13.
test.each([
  [
    'the boards of short videos',
    () => service.fetchLiveLeaderboardConfig({ isFeedVg: true }),
    `${BOARDS_V2}/configs?entity=SHORTVIDEO&includeLivestream=false`,
  ],
  [
    'the boards of a game',
    () => service.fetchLiveLeaderboardConfig({ entity: 'HUNGRY_GAME' }),
    `${BOARDS_V2}/configs?entity=HUNGRY_GAME`,
  ],
  [
    'a board of live streams, which has one page',
    () => service.fetchLiveLeaderboard({ leaderboardId: 'a/b', limit: 13, offset: 26 }),
    `${BOARDS}/a%2Fb/records`,
  ],
  [
    'the first page of a board of short videos',
    () => service.fetchLiveLeaderboard({ ...video, leaderboardId: 'b1', offset: 0 }),
    `${GIFTING}/platformLeaderboard/b1/records`,
  ],
  [
    'its next page',
    () => service.fetchLiveLeaderboard({ ...video, leaderboardId: 'b1', offset: 13 }),
    `${GIFTING}/platformLeaderboard/b1/records?limit=13&offset=13`,
  ],
  ['questions', () => service.fetchLiveLeaderboardFaqs('gifters'), `${BOARDS}/faqs/gifters`],
  [
    'the videos of a campaign',
    () => service.fetchJqxCampaignVideoLeaderboard(),
    `${GIFTING}/leaderboard/campaign?type=TOP_GIFTED_VIDEO&limit=20&offset=0`,
  ],
  [
    'the first page of a gifting campaign',
    () => service.fetchCampaignVideoLeaderboard({ ...campaign, campaignName: 'c1' }),
    `${GIFTING}/campaign/leaderboard?limit=10&campaignName=c1&leaderBoardType=top`,
  ],
  [
    'a next page of another campaign',
    () => service.fetchCampaignLeaderboard({ ...campaign, campaignType: 'c1', offset: 10 }),
    `${BOARDS_V2}/campaigns?limit=10&campaignType=c1&offset=10&type=top`,
  ],
])('asks for %s', async (_, ask, expected) => {
  expect(await addressOf(ask)).toBe(expected);
});

test('asks for the boards of the language of the user, where it has some', async () => {
  // The setting and the language are both given here, and the language then joins the query as its
  // last parameter.
  useUserStore.setState({
    userData: { userLanguage: 'Hindi' } as UserData,
    platformLeaderboardConfig: { isEnabled: true, tooltipDuration: 7, toolTipText: '' },
  });
  const ask = () => service.fetchLiveLeaderboardConfig({ isFeedVg: true, includeLiveStream: true });
  expect(await addressOf(ask)).toBe(
    `${BOARDS_V2}/configs?entity=SHORTVIDEO&includeLivestream=true&leaderboardLanguage=Hindi`,
  );
});
