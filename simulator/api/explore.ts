/*
 * Plays the explore feeds: one request names the categories, one fetches a feed page by page, and
 * one brings cards up to date that the app already shows. Live cards are not stored but worked out
 * from their number, so an item id such as "live-7" is enough to build its card again. Paging is
 * remembered per viewer and category in `served`, while `exploreDesk` holds the switches that
 * change what all viewers get.
 */
import type {
  ExploreCard,
  ExploreCardItem,
  ExploreCategories,
  ExploreItemRef,
} from '../../src/live_explore/types';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { picture } from './gifts';
import { people } from './people';
import { reminderStatus, scheduleInfo } from './schedules';
import { viewerOf } from './sender';

export const exploreDesk = serverState(() => ({
  hasCategories: true,
  /** Of each feed. */
  pages: 4,
  /** Whether the second live stream of a feed has ended since it was sent. */
  hasEnded: false,
}));

const CATEGORIES = ['For you', 'Music', 'हिंदी', 'Cricket', 'Dance', 'Talk', 'Cooking'];
const PAGE = 20;

const titles = [
  'Songs on demand',
  'Good morning from the hills, with tea and old film songs',
  'Dance with me',
  'बारिश के गाने',
  'Cricket talk before the match',
  'Cooking for eleven',
  '',
];

const battles = ['GIFTER_BATTLE', 'CREATOR_BATTLE', 'OPINION_BATTLE', 'COMMUNITY_BATTLE'] as const;

/** Every third one is in a battle. */
function live(number: number, watching: number): ExploreCardItem {
  const person = people[number % people.length] as (typeof people)[number];
  const isBattleActive = number % 3 === 2;
  // Battles fall on 2, 5, 8 and so on, where the division comes out whole: 2 gives index 0, 5
  // gives 1, and 14 gives 4 % 4 = 0 again. For other numbers the index is no whole number or
  // negative, so this is undefined, and "NONE" is sent instead.
  const battleType = battles[((number - 2) / 3) % battles.length];
  return {
    itemId: `live-${number}`,
    hostMeta: {
      profilePic: person.portrait,
      handle: person.handle,
      verifiedProfile: number % 4 === 1,
    },
    feedMeta: { rank: number },
    itemMeta: {
      livestreamMeta: {
        deepLink: `https://zubi.example/live/live-${number}`,
        livestreamType: 'LIVE',
        title: titles[number % titles.length],
        isBattleActive,
      },
      battleMeta: { battleType: isBattleActive ? battleType : 'NONE' },
      topRightElements: [{ icon: picture('user-group'), value: watching }],
    },
  };
}

/**
 * Without a given count, the number decides how many watch, from 0 to 899: live 0 has 2 * 37 = 74.
 */
const liveCard = (number: number, watching = ((number + 2) * 37) % 900): ExploreCard => ({
  cardId: `card-live-${number}`,
  cardType: 'LIVESTREAM_CARD',
  cardStatus: 'ACTIVE',
  cardItems: [live(number, watching)],
});

const banner = (name: string, action: string, more: object): ExploreCardItem => ({
  itemId: `banner-${name}`,
  itemMeta: { bannerMeta: { imgUrl: picture(`poster-${name}`), action, ...more } },
});

const bannerCard: ExploreCard = {
  cardId: 'card-banners',
  cardType: 'STATIC_BANNER',
  cardStatus: 'ACTIVE',
  cardItems: [
    banner('gifters', 'PROFILE_OPEN', { actionId: 'g1' }),
    banner('welcome', 'CUSTOM_CHROME_TAB', { actionUrl: 'https://zubi.example/welcome' }),
    banner('gifters live', 'LIVESTREAM_OPEN', { actionUrl: 'https://zubi.example/live/live-1' }),
  ],
};

/** One for each state in which a scheduled live can be found. */
function scheduleCard(request: EndpointRequest): ExploreCard {
  // `scheduleInfo` may find nothing for an id. The item still goes out then, without time or
  // title.
  const cardItems = ['song', 'soon', 'missed', 'gone'].map((name): ExploreCardItem => {
    const scheduleId = `schedule-${name}`;
    return {
      itemId: `announced-${name}`,
      hostMeta: { profilePic: picture('man'), handle: 'ravi', verifiedProfile: true },
      itemMeta: {
        scheduleMeta: { scheduleId, scheduleTs: scheduleInfo(scheduleId)?.scheduleTs },
        subscriptionMeta: { status: reminderStatus(viewerOf(request), scheduleId) },
        livestreamMeta: { title: scheduleInfo(scheduleId)?.livestreamInfo?.title },
      },
    };
  });
  return { cardId: 'card-schedules', cardType: 'SCHEDULE_BANNER', cardStatus: 'ACTIVE', cardItems };
}

/** How many pages of each feed somebody has got. */
const served = serverState<Record<string, number>>(() => ({}));

interface CardsRequest {
  seenCards: { cards: ExploreItemRef[] };
}

function cards(request: EndpointRequest<CardsRequest>) {
  const { headers, query, body } = request;
  const category = headers.livecategory ?? '';
  // Requests without a known viewer share one feed for each category.
  const feed = `${viewerOf(request)?.handle} ${category}`;
  // A first fetch starts the feed over, whatever was served before; later ones go on from the
  // remembered page.
  const page = query.firstFetch === 'true' ? 0 : (served[feed] ?? 0);
  served[feed] = page + 1;
  // With `pages` at 4, pages 0 to 3 have cards, and each later one is empty, which ends the feed.
  if (page >= exploreDesk.pages) return { data: { cards: [] } };

  // Each category begins elsewhere, so that one sees which feed it is.
  const first = Math.max(0, CATEGORIES.indexOf(category)) * 100 + page * PAGE;
  // "Music" has index 1, so its page 2 begins at 100 + 2 * 20 = 140. An unknown category counts as
  // the first one. Up to five pages fit before a feed runs into the numbers of the next.
  const lives = Array.from({ length: PAGE }, (_, index) => liveCard(first + index));
  // The two special cards replace lives 3 and 4 of the page, so it stays at 20 cards.
  if (page === 0) lives.splice(3, 2, bannerCard, scheduleCard(request as EndpointRequest));
  const kept = body.seenCards.cards.map(({ cardItemId }) =>
    liveCard(Number(cardItemId.replace('live-', ''))),
  );
  const isKept = ({ cardId }: ExploreCard) => kept.some((card) => card.cardId === cardId);
  // Cards that the app has seen come first, and are taken out of the new page so that no card id
  // appears in both parts.
  return { data: { cards: [...kept, ...lives.filter((card) => !isKept(card))] } };
}

function sync(request: EndpointRequest<{ cards: ExploreItemRef[] }>) {
  const seen = request.body.cards.filter(({ cardType }) => cardType === 'LIVESTREAM_CARD');
  const now = seen.map(({ cardItemId }, index): ExploreCard => {
    // Counts from 1000 up can't come from `liveCard` itself, so a synced card always shows a
    // changed number.
    const card = liveCard(Number(cardItemId.replace('live-', '')), 1000 + index);
    return exploreDesk.hasEnded && index === 1 ? { ...card, cardStatus: 'ENDED' } : card;
  });
  // The schedule card is built anew, since a reminder may have been set meanwhile. Banners are
  // left out of the answer.
  const hasSchedules = request.body.cards.some(({ cardType }) => cardType === 'SCHEDULE_BANNER');
  return {
    data: { cards: hasSchedules ? [...now, scheduleCard(request as EndpointRequest)] : now },
  };
}

const render = (): ExploreCategories => ({
  categories: exploreDesk.hasCategories ? CATEGORIES : [],
  activeCategory: CATEGORIES[0],
  categoryFeedType: 'TOPIC',
});

const EXPLORE = '/livestream-explore-service';

export const explore: Endpoint[] = [
  ['POST', `${EXPLORE}/v2/public/cards/fetch`, cards],
  ['POST', `${EXPLORE}/v1/public/cards/sync`, sync],
  ['GET', `${EXPLORE}/v1/public/explore/render`, render],
];
