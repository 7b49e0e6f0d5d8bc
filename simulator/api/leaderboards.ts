/*
 * Makes up the leaderboards of the platform and of its campaigns, without storing any scores. A
 * board's id alone decides its best score, which people it shows and which of the viewer's places
 * in boardDesk applies. boardOf builds the rows from that on each request, and the handlers cut
 * them into pages and wrap them in the shape of their endpoint. The configs hand out the same ids
 * that kindOf later takes apart, so both must agree on their form.
 */
import type {
  LeaderboardConfig,
  LeaderboardFaqPage,
  LeaderboardPage,
  LeaderboardRecord,
  LeaderboardTabConfig,
} from '../../src/leaderboards/types';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { follows } from './follows';
import { picture } from './gifts';
import { people } from './people';
import { viewerOf } from './sender';

/** The viewer's place on each kind of board; 0: none yet. */
export const boardDesk = serverState(() => ({ placeToday: 5, placeThisWeek: 2, placeEver: 0 }));

/**
 * Rows on a full board. A viewer's place beyond it still comes back as their own row, but isn't
 * listed.
 */
const LENGTH = 40;

interface BoardKind {
  viewerPlace: number;
  /** What the first one has. */
  best: number;
  /** Shifts the others, so that no two boards are alike. */
  turn: number;
}

/**
 * Reads an id of the form kind-time. `creators-today` gives best 1400, the viewer's place today
 * and, with its 14 letters and signs, a turn of 70. A kind that isn't in the table gets 3,200,000,
 * and a time other than today or week gets placeEver. `??` rather than `||` lets a place of 0
 * stand.
 */
function kindOf(id: string): BoardKind {
  const places = { today: boardDesk.placeToday, week: boardDesk.placeThisWeek };
  const [kind = '', time = ''] = id.split('-');
  const best = { creators: 1400, time: 2600 }[kind] ?? 3_200_000;
  const viewerPlace = places[time as keyof typeof places] ?? boardDesk.placeEver;
  return { viewerPlace, best, turn: id.length * 5 };
}

/** The whole board, best first, and the viewer's own row. */
function boardOf(id: string, request: EndpointRequest) {
  const viewer = viewerOf(request);
  const { viewerPlace, best, turn } = kindOf(id);
  // The first place gets exactly `best`, as 0.7 + 0.3 is 1; after that scores fall quickly, then
  // slowly. With 3,200,000 the second has 1,882,353 and the fifth 842,105.
  const scoreAt = (rank: number) => Math.round(best / (rank * 0.7 + 0.3));
  // Stays undefined without a viewer. At place 0 the score is 0 as well, since the formula would
  // give rank 0 more than the first place has.
  const own: LeaderboardRecord | undefined = viewer
    ? {
        user_id: viewer.userId,
        user_handle: viewer.handle,
        full_name: viewer.handle,
        profile_pic: viewer.profilePic,
        rank: viewerPlace,
        score: viewerPlace && scoreAt(viewerPlace),
      }
    : undefined;

  const records = Array.from({ length: LENGTH }, (_, index): LeaderboardRecord => {
    const rank = index + 1;
    // The viewer takes the place of the person who would stand here, so ranks stay without gaps.
    // Ranks begin at 1, so place 0 never matches.
    if (own && rank === viewerPlace) return own;
    // Wraps around, so a board can be longer than the list of people; somebody may then appear
    // twice.
    const person = people[(index + turn) % people.length] as (typeof people)[number];
    return {
      user_id: person.userId,
      user_handle: person.handle,
      full_name: person.handle.replace(/[._]/g, ' '),
      profile_pic: person.portrait,
      rank,
      score: scoreAt(rank),
      is_followed: viewer ? (follows[viewer.handle][person.userId] ?? index % 7 === 5) : false,
      follower_counts: person.followers,
      gamification: person.gamification,
      additionalUserBadges: person.newness,
    };
  });
  return { records, own };
}

const songs = ['Evening at the lake', 'Street dance', 'Guitar in the rain'];
/**
 * Picture and song follow from the rank, so a row keeps them from request to request: rank 1 gets
 * the cat and `Street dance`.
 */
const withVideo = (record: LeaderboardRecord): LeaderboardRecord => ({
  ...record,
  post_id: `post-${record.user_id}`,
  thumb: picture(['guitar', 'cat', 'balloon', 'rose'][(record.rank ?? 0) % 4] as string),
  video: `https://videos.zubi.example/${songs[(record.rank ?? 0) % songs.length]}.mp4`,
});

/** Rows from the offset on, and where the next page begins. */
function pageFrom<Row>(rows: Row[], { query }: EndpointRequest, length: number) {
  const offset = Number(query.offset ?? 0);
  const end = offset + Number(query.limit ?? length);
  return { rows: rows.slice(offset, end), offset: end < rows.length ? end : -1 };
}

// The platform's boards

const rings = ['gold', 'silver', 'bronze'].map((metal) => picture(`${metal}-frame`));
const coins = { icon: picture('cheers'), metricType: 'number', ringIcon: rings };

/**
 * `kind` may hold no hyphen, as kindOf splits the id there. `look` replaces the coins as a whole:
 * the tab for Creators passes its own and so has no icon.
 */
const tab = (
  leaderboardLabel: string,
  kind: string,
  look: Partial<LeaderboardTabConfig> = coins,
): LeaderboardTabConfig => ({
  leaderboardLabel,
  faqKey: kind,
  subCategories: [
    { leaderboardId: `${kind}-today`, title: 'Today' },
    { leaderboardId: `${kind}-week`, title: 'This week' },
    { leaderboardId: `${kind}-ever`, title: 'All time' },
  ],
  ...look,
});

const liveConfig: LeaderboardConfig = {
  leaderboardTabs: [
    tab('Gifters', 'gifters'),
    tab('Creators', 'creators', { metricType: 'time', suffix: ' live', ringIcon: rings }),
    tab('Dazadi Vudo', 'festival'),
  ],
  assets: {
    description: 'The best of the whole platform, counted anew every hour',
    carousel: [
      { url: picture('banner-trophy'), actionType: 'INFLOW_OFFER' },
      { url: picture('banner-crown'), actionType: 'WELCOME_PACK' },
    ],
  },
};

/** The boards of the betting game are the first tab's. */
const gameConfig: LeaderboardConfig = {
  leaderboardTabs: [
    {
      ...tab('Players', 'players'),
      subCategories: [
        { leaderboardId: 'players-today', title: 'Daily' },
        { leaderboardId: 'players-week', title: 'Weekly' },
      ],
    },
  ],
};

/**
 * The ids differ with and without live streams, so the two versions of a tab lead to different
 * boards. Only the version without them has a tab for videos.
 */
const feedConfig = (withLive: boolean): LeaderboardConfig => ({
  leaderboardTabs: [
    tab('Gifters', withLive ? 'allgifters' : 'gifters'),
    tab('Creators', withLive ? 'allstars' : 'stars'),
    ...(withLive ? [] : [tab('Videos', 'videos')]),
  ],
});

/**
 * viewer_info is separate from the records, so viewers see their own row on whatever page they
 * are.
 */
const platformPage = ({ records, own }: ReturnType<typeof boardOf>): LeaderboardPage => ({
  leaderboard_records: records,
  viewer_info: own,
  last_updated_at: String(Date.now() - 12 * 60_000),
});

function feedPage(request: EndpointRequest): LeaderboardPage {
  const { id = '' } = request.params;
  const board = boardOf(id, request);
  // post_meta is added before the rows are cut, so each page has it. The id must begin with
  // `videos`, as the tab's kind does.
  const records = id.startsWith('videos')
    ? board.records.map((record) => ({
        ...record,
        post_meta: {
          id: `post-${record.user_id}`,
          thumb: withVideo(record).thumb,
          viewCount: (record.score ?? 0) * 3,
        },
      }))
    : board.records;
  const { rows, offset } = pageFrom(records, request, 13);
  return { ...platformPage({ ...board, records: rows }), offset };
}

const faq = (type: string): LeaderboardFaqPage => ({
  carousel: type === 'gifters' ? liveConfig.assets?.carousel : [],
  title: 'How the places are counted',
  description: 'Everybody begins at nothing each morning, each Monday, or once for good.',
  faqs: [
    { question: 'What counts?', answer: 'Every gift that reaches its creator.' },
    { question: 'When is it counted?', answer: 'Every hour, and once more at midnight.' },
    { question: 'What do I win?', answer: 'A ring around your picture for the whole next day.' },
  ],
});

// Campaigns

const campaignBlocks = [
  { type: 'banner', data: { url: picture('banner-gift'), height: '180px' } },
  {
    type: 'paragraph',
    data: {
      heading: 'Gift, and win a day with your star',
      description: 'The three who give most until Sunday are invited.',
      orderedList: { items: ['Open a live stream', 'Send a gift', 'Look for your place below'] },
    },
  },
  {
    type: 'video',
    data: { url: 'https://videos.zubi.example/campaign.mp4', thumb_url: picture('banner-star') },
  },
  { type: 'divider', data: { url: picture('divider-banner') } },
  {
    type: 'leaderboardTopSection',
    data: { heading: 'Top gifters', description: 'Counted every hour' },
  },
];

function giftingCampaign(request: EndpointRequest) {
  const { records, own } = boardOf('campaign-ever', request);
  const { rows, offset } = pageFrom(records, request, 13);
  // Rank 41 is one past the forty rows, and 20 is less than the last of them has (113,074), so the
  // viewer appears just below the board. The copy leaves boardOf's row unchanged.
  const currentUserRecord = own && { ...own, rank: 41, score: 20 };
  return {
    metaData: {
      bannerDetails: { components: campaignBlocks, leaderboardTopUserAssets: coins },
    },
    leaderboardDetails: { leaderboard_records: rows, currentUserRecord, offset },
  };
}

function videoCampaign(request: EndpointRequest): LeaderboardPage {
  // Without a type, or with an unknown one, the videos are shown. The two boards have ids of
  // different length, so they begin with different people.
  const isOfVideos = request.query.type !== 'TOP_GIFTER';
  const { records } = boardOf(isOfVideos ? 'campaign-week' : 'gifting-week', request);
  const rows = records.slice(0, 20);
  return { leaderboard_records: isOfVideos ? rows.map(withVideo) : rows };
}

function campaign(request: EndpointRequest) {
  const { records } = boardOf(`${request.query.type}-today`, request);
  // Cut to 25 before paging, so the pages hold 10, 10 and 5 rows and the third one ends with -1.
  const { rows, offset } = pageFrom(records.slice(0, 25), request, 10);
  return { records: rows, offset };
}

const BOARDS = '/leaderboard-service/v1/public/platform-leaderboards';
const BOARDS_V2 = '/leaderboard-service/v2/public/platform-leaderboards';
const VIDEO = '/zubi-virtual-gifting-service/v1.0.0';

/**
 * The records under BOARDS come whole, all forty at once; those under VIDEO go through feedPage
 * and come in pages. The query holds text, so includeLivestream is compared with 'true'.
 */
export const leaderboards: Endpoint[] = [
  [
    'GET',
    `${BOARDS_V2}/configs`,
    ({ query: { entity, includeLivestream } }) => {
      if (entity === 'HUNGRY_GAME') return gameConfig;
      return entity === 'SHORTVIDEO' ? feedConfig(includeLivestream === 'true') : liveConfig;
    },
  ],
  ['GET', `${BOARDS_V2}/campaigns`, campaign],
  ['GET', `${BOARDS}/faqs/:type`, ({ params }) => faq(params.type ?? '')],
  [
    'GET',
    `${BOARDS}/:id/records`,
    (request) => platformPage(boardOf(request.params.id ?? '', request)),
  ],
  ['GET', `${VIDEO}/platformLeaderboard/:id/records`, feedPage],
  ['GET', `${VIDEO}/leaderboard/campaign`, videoCampaign],
  ['GET', `${VIDEO}/campaign/leaderboard`, giftingCampaign],
];
