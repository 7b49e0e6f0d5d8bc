/*
 * Checks the requests that VgService builds, with no server behind them. The axios adapter is
 * replaced by one that keeps the request and answers with an empty success. A test calls a service
 * method, awaits it, and then compares the kept address, body or headers with what the server
 * should get.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { startHost } from '../../../simulator/host/startHost';
import { config } from '../../app/config';
import { BattleType } from '../../app/constants';
import { VgService } from './service';

/**
 * Holds the last request sent, so it may be read only after the call has been awaited.
 */
let request: InternalAxiosRequestConfig;

beforeEach(() => {
  startHost('android');
  // Stands at the very end of the axios chain, so what it keeps has already been through the app's
  // own request code.
  axios.defaults.adapter = async (sent) => {
    request = sent;
    return { data: {}, status: 200, statusText: '', headers: {}, config: sent };
  };
});

/**
 * These have no leading slash because the base address is cut off before the comparison.
 */
const LIVE = 'livestream-service/v1/public/livestreams';
const VIDEO = 'zubi-virtual-gifting-service/v1.0.0';

/**
 * The filter and gift ids are here to show that the short video request leaves them out.
 */
const tray = { liveStreamId: 'l1', source: 'feed', filter: 'REMOVE_IDS', giftIds: 'g1' } as const;
/**
 * The id "unknown" makes the service send the handle instead; the profile case overrides it with a
 * real id.
 */
const creator = { postID: 'p1', authorID: 'unknown', authorHandle: 'meera', showVideoTab: true };
const nextPage = { livestreamId: 'l1', leaderboardId: 'b1', limit: 20, offset: 20 };
/**
 * The empty opinion id must leave no parameter in the address.
 */
const battle = { livestreamId: 'l1', battleId: 'b1', limit: 10, offset: 0, opinionId: '' };

test.each([
  [
    'the gifts of a live stream',
    () => VgService.getGiftsData({ isFeedVg: false, liveStreamId: 'l1' }),
    `${LIVE}/l1/gifts?category=ALL&pageNo=0`,
  ],
  [
    'the gifts of a short video, which knows no filter',
    () => VgService.getGiftsData({ ...tray, isFeedVg: true, category: 'LOVE', pageNo: 2 }),
    `${VIDEO}/gifts?type=SHORTVIDEO&source=feed&isInternal=false&usePagination=true&categories=LOVE&pageNo=2`,
  ],
  [
    'a page of received gifts, for an id that somebody made up',
    () => VgService.getReceivedGiftsData(undefined, 'l1/../l2?x'),
    `${LIVE}/l1%2F..%2Fl2%3Fx/receivedGifts?offset=0`,
  ],
  [
    'a next page of gifters after an empty one',
    () => VgService.getMoreLeaderboardRecords({ ...nextPage, userIds: '' }),
    `${LIVE}/l1/leaderboard/b1?limit=20&offset=20`,
  ],
  [
    'the gifters of a community battle',
    () =>
      VgService.getOpinionBattleLeaderBoardData({
        ...battle,
        hostId: 'h1',
        battleType: BattleType.COMMUNITY_BATTLE,
      }),
    `${LIVE}/l1/battles/b1/records?limit=10&offset=0&hostId=h1&battleType=COMMUNITY_BATTLE`,
  ],
  [
    'the gifters of another battle',
    () =>
      VgService.getOpinionBattleLeaderBoardData({
        ...battle,
        battleType: BattleType.OPINION_BATTLE,
      }),
    `${LIVE}/l1/battles/b1/records?limit=10&offset=0`,
  ],
  [
    'the boards of a video whose creator is known by handle',
    () =>
      VgService.getVideoFeedLeaderboardData({
        ...creator,
        source: 'feed',
        includeLiveStreamData: true,
      }),
    `${VIDEO}/leaderboard?entity=SHORTVIDEO&authorHandle=meera&postID=p1&source=video,creator,creatorOnlyShortvideo`,
  ],
  [
    'the boards on a profile, which has no video',
    () => VgService.getVideoFeedLeaderboardData({ ...creator, authorID: 'u1', source: 'profile' }),
    `${VIDEO}/leaderboard?entity=SHORTVIDEO&authorID=u1&source=creator`,
  ],
  [
    'the ways to pay',
    () => VgService.getPaymentsMethodsData(),
    'payments-api-gateway/v2/payment-methods/android',
  ],
])('asks for %s', async (_, ask, expected) => {
  await ask();
  // Joins path and parameters as axios would send them. Undefined parameters vanish here, so the
  // expected addresses also prove what is not sent.
  const path = axios.getUri(request).replace(config.activeConfig.apiUrl, '');
  // Encoded and plain commas count as the same, which keeps the expected lists readable.
  expect(path.replaceAll('%2C', ',')).toBe(expected);
});

test('a gift for a short video carries what the server knows, and no more', async () => {
  const gift = { giftId: 'rose', giftName: 'Rose', thumb: 'rose.png', inFlowCurrency: 1 };
  // The empty topic owner is expected in the sent body, not dropped as a blank.
  const video = { entityId: 'p1', source: 'feed', receiverId: 'u1', topicOwner: '', oc: 'Great!' };
  const body = { ...gift, ...video, quantity: 2 };
  // The funnel id is added only here, so the expectation built from the same body lacks it.
  await VgService.sendGift({ isVgFeed: true, body: { ...body, storeFunnelId: 'f1' } }, 'r1');
  expect(JSON.parse(request.data)).toEqual({
    ...body,
    buyingOption: 0,
    entity: 'SHORTVIDEO',
    gemsMultiplier: 1,
  });
});

// An empty or null request id must give no header at all, not a blank one.
test.each([
  ['r1', 'r1'],
  ['', undefined],
  [null, undefined],
])('a gift in a live stream found by request %p', async (liveFeedRequestId, expected) => {
  const body = { receiverId: 'u1', quantity: 2, storeFunnelId: 'f1' };
  // The slash in the gift id must be encoded, or it would split the path into one more segment.
  const urlParams = { livestreamId: 'l1', giftId: 'a/b' };
  await VgService.sendGift({ isVgFeed: false, body, urlParams }, liveFeedRequestId);
  expect(request.url).toBe(`/${LIVE}/l1/sendGift/a%2Fb`);
  // Unlike the gift for a short video, this body goes out unchanged, funnel id included.
  expect(JSON.parse(request.data)).toEqual(body);
  expect(request.headers['x-livestream-feed-request-id']).toBe(expected);
});
