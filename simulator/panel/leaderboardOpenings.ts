/*
 * Builds the leaderboard screens that can be opened by name, each as a path plus whatever has to
 * differ from the defaults. inBattle lays battle data over the component data of the live room,
 * while fromBanner sets the home screen and a banner referer. The record at the end mixes both
 * with plain entries, and a plain entry that gives neither place nor componentData opens as the
 * live room would open it.
 */
import type { ComponentData } from '../../src/app/componentData';
import type { BattleType } from '../../src/app/constants';
import { inLiveRoom, onShortVideo } from './hostScreens';
import type { Opening, Openings } from './opening';

/**
 * Creator, gifter and community battles share this path and differ only in battleType. The opinion
 * battle has a path of its own, and only for that type does inBattle add opinions: for the others
 * it spreads false, which adds no key.
 */
const battle = '/livestream/battle/leaderboard';

/** The live room while a battle runs in it. */
export const inBattle = (battleType: `${BattleType}`, battleId = 'battle-1') =>
  ({
    ...inLiveRoom,
    battleData: {
      battleId,
      battleType: battleType as BattleType,
      creatorBattleHostId: '1002',
      creatorBattleOpponentHostId: 'g3',
    },
    ...(battleType === 'OPINION_BATTLE' && {
      opinionBattle: {
        opinions: [
          { opinionId: 'opinion-1', text: 'Tea' },
          { opinionId: 'opinion-2', text: 'Coffee' },
          { opinionId: 'opinion-3', text: 'Lemonade with salt' },
        ],
      },
    }),
  }) satisfies ComponentData;

const topSupporters = '/livestream/leaderboard?referrer=livestream&currentScreen=livestream';
const onVideo: Opening = {
  path: '/feed-virtual-gifting/leaderboard',
  componentData: onShortVideo,
  place: 'short video',
};
/**
 * Gets /feed or /faq appended below, so it has to end without a slash or a query.
 */
const platform = '/liveleaderboard';

/** As the host opens it from a banner on its home screen. */
const fromBanner = (path: string, more?: Partial<Opening>): Opening => ({
  path,
  place: 'home',
  componentData: { referer: 'banner' },
  ...more,
});

/**
 * 'Platform boards' and 'Platform boards, live room' share one path: the first brings the banner
 * referer and the home screen, the second leaves both to the defaults.
 */
export const leaderboardOpenings: Openings = {
  'Top supporters': { path: topSupporters },
  'Top supporters, streamer': { path: topSupporters, phone: { user: 'ravi' } },
  'Top supporters, nobody yet': {
    path: topSupporters,
    servers: { gifterBoards: { isEmpty: true } },
  },
  'Top supporters, short video': onVideo,

  'Battle of creators': { path: battle, componentData: inBattle('CREATOR_BATTLE') },
  'Battle of opinions': {
    path: '/livestream/opinion-battle/leaderboard',
    componentData: inBattle('OPINION_BATTLE'),
  },
  'Battle of gifters': { path: battle, componentData: inBattle('GIFTER_BATTLE') },
  'Battle of communities': { path: battle, componentData: inBattle('COMMUNITY_BATTLE') },

  'Platform boards': fromBanner(platform),
  'Platform boards, live room': { path: platform },
  'Platform boards, feed': fromBanner(`${platform}/feed`),
  'Platform boards, questions': fromBanner(`${platform}/faq`, {
    routeState: {
      faqKeys: [
        { key: 'gifters', value: 'gifters', title: 'Gifters' },
        { key: 'creators', value: 'creators', title: 'Creators' },
      ],
    },
  }),

  'Gifting campaign': fromBanner('/jqx-campaign-video-leaderboard'),
  'Video campaign': fromBanner('/campaign-leaderboard/jqx'),
  Campaign: fromBanner('/campaign-leaderboard/t20_campaign'),
  'Campaign, live room': { path: '/campaign-leaderboard/t20_campaign' },
  'Campaign, see all': fromBanner('/campaign-leaderboard/see-all/t20_campaign'),
  'Campaign, unknown': fromBanner('/campaign-leaderboard/nobody_knows'),
};
