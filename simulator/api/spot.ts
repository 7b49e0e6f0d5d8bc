/*
 * Answers the requests about a creator's promoted videos: the list of spots, the figures of one,
 * the users it reached and the payments. Nothing is stored here; each answer is worked out anew
 * from spotDesk, the clock and fixed rules, so a changed setting shows in the next answer. The
 * handlers call senderOf first, which turns visitors away with 401 before anything else is looked
 * at. The two long lists are handed out in pages by the offset in the query.
 */
import type { EngagedUser, SpotInsightsRecord, SpotMeta } from '../../src/spot/types';
import type { TransactionRecord } from '../../src/wallet/types';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { people } from './people';
import { senderOf } from './sender';

const DAY = 86_400_000;
/**
 * The server alone sets the page size. Both paged lists add it to the offset they got, so a client
 * should send back the offset of the last answer and not count for itself.
 */
const PAGE = 10;

/** What the creator has promoted. */
export const spotDesk = serverState(() => ({
  spots: 3 as 0 | 1 | 3,
  /** Of the newest one. */
  status: 'ENDED' as 'ENDED' | 'LIVE',
  isFalling: false,
  /** The lists of users. */
  engagement: 'works' as 'works' | 'fails',
  /** All but the newest spot take their time. */
  isSlow: false,
}));

/**
 * Newest first, and callers rely on it: the first entry counts as the newest spot. Cutting from
 * the front therefore drops the oldest ones. With an age of 0, 1 and 2 the spots are 2, 22 and 42
 * days old.
 */
const spots = (): SpotMeta[] =>
  [
    { spotId: 'spot-3', couponMeta: '5000 views', hint: 'Latest' },
    { spotId: 'spot-2', couponMeta: '1000 views' },
    { spotId: 'spot-1', couponMeta: '500 views', hint: '3 days' },
  ]
    .slice(0, spotDesk.spots)
    .map((spot, age) => ({ ...spot, createdOn: Date.now() - (age * 20 + 2) * DAY }));

const row = (title: string, value: number | string) => ({ title, value });

function insightsOf(spot: SpotMeta, isNewest: boolean): SpotInsightsRecord {
  // The last character of the id drives all the figures, so ids have to end in a single digit. For
  // spot-3 the place is 3 and the size 30: the amount is 297, the videos have 30K, 37K and 44K
  // views, and the 360 likes are the sum of the rows 300 and 60. Place 2 is the odd one, with four
  // videos, another currency and no targeting.
  const place = Number(spot.spotId?.at(-1));
  const size = place * 10;
  return {
    latestSpotMeta: {
      ...spot,
      amount: place * 99,
      currency: place === 2 ? 'ZODA' : 'INR',
      videos: Array.from({ length: place === 2 ? 4 : place }, (_, index) => ({
        postId: Number(`${place}0${index + 1}`),
        thumbnail: picture(`cover-${place}-${index}`),
        views: `${size + index * 7}K`,
      })),
    },
    status: isNewest ? spotDesk.status : 'ENDED',
    header: place === 1 ? 'Your promoted video' : 'Your promoted videos',
    disclaimer: isNewest && spotDesk.status === 'LIVE' ? 'Figures change every hour' : undefined,
    ctaText: 'Promote again',
    sponsorMeta: isNewest
      ? {
          title: 'A gift from',
          handle: 'meera',
          thumb: picture('avatar-meera'),
          isSponsored: true,
          userId: 'g1',
        }
      : undefined,
    multiDaySpotMeta:
      place === 1
        ? { title: 'Day 3 of 3', description: '500 views', status: 'Done', hexCode: '#00FF87' }
        : undefined,
    audienceType: {
      title: 'Audience',
      location: 'Mumbai, Pune',
      sheetDescription: 'Age: 18-24|Interests: Music, Dance|Time: 10:30 to 22:30',
      targeting: place !== 2,
    },
    goalsInsights: {
      title: 'Goal: more likes',
      text: `${size * 12} so far`,
      isClickable: true,
      goalType: 'likes',
      bottomSheet: {
        title: 'Likes',
        text: 'Since the spot began',
        rows: [
          row('From the spot', size * 10),
          row('From others', size * 2),
          row('All', size * 12),
        ],
      },
    },
    lastUpdatedDesc: Date.now() - 3_600_000,
    spotInsights: [
      {
        type: 'strip',
        title: 'Likes',
        count: size * 12,
        icon: picture('heart'),
        description: 'See who likes your videos',
        isClickable: true,
        engagementType: 'likes',
      },
      {
        type: 'strip',
        title: 'Profile visits',
        count: size * 3,
        icon: picture('user'),
        description: 'See who has looked at your profile',
        isClickable: true,
        engagementType: 'profileVisits',
      },
      { type: 'box', title: 'Views', count: `${size}K`, icon: picture('eye') },
      { type: 'box', title: 'Shares', count: size, icon: picture('share') },
      { type: 'box', title: 'Comments', count: size * 2, icon: picture('speech-balloon') },
    ],
    info: `${isNewest && spotDesk.isFalling ? '-12%' : '25%'} views against your other videos`,
  };
}

const wait = () => new Promise((resolve) => setTimeout(resolve, 3000));

async function insights(request: EndpointRequest): Promise<{ data: SpotInsightsRecord }> {
  senderOf(request);
  // Called just once, because the newest spot is recognised below by identity. A second call would
  // build new objects, and none would equal all[0].
  const all = spots();
  const { spotId } = request.query;
  // Without an id the newest spot is meant. An id that isn't in the list, or a desk with 0 spots,
  // ends in the short answer with a hint, still with status 200.
  const spot = spotId ? all.find((one) => one.spotId === spotId) : all[0];
  if (!spot) return { data: { ctaText: '', info: 'Promote a video, and see here how it goes' } };
  if (spotDesk.isSlow && spot !== all[0]) await wait();
  return { data: insightsOf(spot, spot === all[0]) };
}

function engagement(request: EndpointRequest) {
  senderOf(request);
  if (spotDesk.engagement === 'fails') refuse(500, { message: 'Internal server error' });
  // A missing offset becomes NaN, which gives an empty page that is also the last one.
  const start = Number(request.query.offset);
  const end = start + PAGE;
  const engagementList = people.slice(start, end).map(
    ({ userId, handle, portrait }, index): EngagedUser => ({
      userId,
      handle,
      profileThumb: portrait,
      follower: index % 3 === 0,
    }),
  );
  const header = request.query.engagementType === 'likes' ? 'Liked by' : 'Seen by';
  // Here -1 says that there are no more users. A list that ends exactly at a page's end gives -1
  // too, so no empty page follows.
  return { data: { header, engagementList, offset: end < people.length ? end : -1 } };
}

/** Three pages of them. */
const payments = (title: string, request: EndpointRequest) => {
  senderOf(request);
  const start = Number(request.query.offset);
  const end = start + PAGE;
  // All 24 are made before the page is cut out, so that index counts from the start of the list
  // and an order looks the same whichever page it is on. Refunds fall on index 3, 10 and 17, which
  // are the orders 21, 14 and 7.
  const transactions = Array.from({ length: 24 }, (_, index): TransactionRecord => {
    const isRefund = index % 7 === 3;
    return {
      icon: picture('megaphone'),
      title: isRefund ? 'Spot refunded' : title,
      subheading: index % 2 ? '1000 views' : '5000 views',
      amount: index % 2 ? 99 : 299,
      currency: 'INR',
      transactionType: isRefund ? 'CREDIT' : 'DEBIT',
      status: index === 1 ? 'PENDING' : undefined,
      createdAt: Date.now() - (index + 1) * 9 * DAY,
      orderId: `spot-order-${24 - index}`,
      isDownloadable: !isRefund,
    };
  }).slice(start, end);
  // The offsets run 10, 20 and then 0, which marks the end here, unlike the -1 of the engagement
  // list. The last page holds four.
  return { data: { transactions, offset: end < 24 ? end : 0 } };
};

const SPOT = '/post-action-service/v1.0.0/public/zubi-spot';

export const spot: Endpoint[] = [
  ['GET', `${SPOT}/insights`, insights],
  [
    'GET',
    `${SPOT}/spots`,
    (request) => {
      senderOf(request);
      const title = 'Your spots';
      return { data: { title, description: 'Choose one to see how it went', spotMetas: spots() } };
    },
  ],
  ['GET', `${SPOT}/transaction-history`, (request) => payments('Spot for a video', request)],
  ['GET', '/post-action-service/v2.0.0/public/zubi-spot/engagement-list/:spotId', engagement],
  [
    'GET',
    '/livestream-gamification-service/v1/public/live-spot/transaction-history',
    (request) => payments('Spot for a live stream', request),
  ],
];
