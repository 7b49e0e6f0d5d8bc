/*
 * Runs the gift tray, the purses and the sending of gifts. A gift is paid for by payFor, which may
 * refuse it, and is counted only after that; for live gifts the host's history, the receiver's
 * purse, the leaderboards and the live goal all follow from that one payment. Feed gifts touch
 * just the sender's purse and the leaderboards. The purses, the tray's settings and the received
 * gifts are shared state that other modules can change, and the answers read them at the time of
 * the request.
 */
import type { PickerMethod } from '../../src/app/constants';
import type {
  FeedGiftComment,
  GiftData,
  GiftsData,
  LiveGiftBody,
  LiveGiftComment,
  ReceivedGiftRecord,
  ReceivedGiftsResponse,
} from '../../src/gifting/data/types';
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { countGift, gifters, topGifters } from './gifters';
import { banners, categories, giftsById, picture, refusedGift } from './gifts';
import { book } from './ledger';
import { countForGoal } from './liveGoals';
import { senderOf } from './sender';

const HOUR = 3_600_000;
const MINUTE = 60_000;

/** Gifts on one page of a category, and rows on one of the received gifts. */
const GIFTS_PAGE = 12;
const HISTORY_PAGE = 10;

const FREE_CHEERS = 50;

/**
 * Senders pay in DORUZ, and receivers earn in ZODA.
 */
type Purse = Record<'DORUZ' | 'ZODA', number>;

/** What each user owns. */
export const purses = serverState<Record<UserName, Purse>>(() => ({
  asha: { DORUZ: 1250, ZODA: 8400 },
  ravi: { DORUZ: 730, ZODA: 21_700 },
}));

/** Other servers book what has fallen due before anybody hears of a balance. */
export const beforeBalance = new Set<() => void>();

/** How the tray is set up. */
export const giftTray = serverState(() => ({
  pickerMethod: 'DEFAULT' as `${PickerMethod}`,
  pickerValues: [1, 5, 10, 50, 100, 500],
  maxValue: 10_000,
  hasBanners: true,
  hasFlashSale: true,
  isThemedGiftsEnabled: true,
  defaultCategory: '',
}));

/** What the host of the live stream was given, newest first. */
export const received = serverState(() => ({
  earned: 3120,
  history: Object.values(gifters)
    .slice(1, 25)
    .map(({ userHandle }, index) => {
      // The remainder keeps to the first twelve gifts of the first category, so that list must
      // have at least twelve. The cast holds only as long as it does.
      const gift = categories[0]?.giftList[index % 12] as GiftData;
      // Quantities go round from 1 to 4, and each row is seven minutes older than the one before,
      // which gives the newest-first order that later gifts keep by going in at the front.
      return receivedGift(userHandle, gift, (index % 4) + 1, Date.now() - index * 7 * MINUTE);
    }),
}));

function receivedGift(
  senderHandle: string,
  { giftName, thumb = '', inFlowCurrency = 0 }: GiftData,
  quantity: number,
  timestamp: number,
): ReceivedGiftRecord {
  // The receiver gets half of the list price, rounded up, whatever discount the sender had. One
  // Rose at 1 coin brings 1, and Fireworks at 299 bring 150 though the sender pays 199.
  const outFlowCurrency = Math.ceil((inFlowCurrency * quantity) / 2);
  return {
    senderHandle,
    profilePic: picture(`avatar-${senderHandle}`),
    giftName,
    giftThumb: thumb,
    quantity,
    outFlowCurrency,
    totalGifted: outFlowCurrency,
    timestamp,
  };
}

/** Without the gifts that the tray has moved to the front, or with them there. */
function giftPage(gifts: GiftData[], pageNo: number, { filter, giftIds }: Record<string, string>) {
  const start = pageNo * GIFTS_PAGE;
  // The chosen gift is taken out before the page is cut, so that it can't turn up a second time on
  // a later page. Without giftIds nothing is taken out.
  const others = gifts.filter(({ giftId }) => giftId !== giftIds);
  const page = others.slice(start, start + GIFTS_PAGE);
  const first = gifts.find(({ giftId }) => giftId === giftIds);
  // The chosen gift comes on top of the twelve, so such a page can hold thirteen. With any other
  // filter it is missing from the answer.
  return first && filter === 'MOVE_TO_FRONT' ? [first, ...page] : page;
}

/**
 * The category wanted is a separate argument because the live address calls it category and the
 * video address categories.
 */
function giftsAnswer(wanted: string, query: Record<string, string>): { data: GiftsData } {
  // The two flags steer this function and stay out of the answer; the rest of the tray's settings
  // are sent as they are.
  const { hasBanners, hasFlashSale, ...settings } = giftTray;
  const pages = categories
    .filter(({ category }) => wanted === 'ALL' || wanted === category)
    .filter(({ category }) => hasFlashSale || category !== 'FLASH_SALE')
    .map(({ giftList, ...category }) => {
      const page = giftPage(giftList, Number(query.pageNo), query);
      // Past the last gift the list is left out instead of sent empty. With 27 popular gifts,
      // pages 0 and 1 are full, page 2 has three, and page 3 has no giftList.
      return { ...category, giftList: page.length ? page : undefined };
    });
  // The sale's timer is the next full hour in epoch milliseconds: at 10:20 it says 11:00.
  return {
    data: {
      ...settings,
      categories: pages,
      banners: hasBanners ? banners : undefined,
      // There is one every hour.
      flashSaleInfo: hasFlashSale
        ? {
            description: 'Up to 40% off',
            timer: Math.ceil(Date.now() / HOUR) * HOUR,
            tag: picture('label'),
          }
        : undefined,
    },
  };
}

/** The more a gift is worth, the more of the live room it fills. */
const slabs = (
  [
    ['SMALL', 1, 99, 64],
    ['MEDIUM', 100, 999, 160],
    ['LARGE', 1000, 1e9, 320],
  ] as const
).map(([slab, minRange, maxRange, side]) => ({
  slab,
  minRange,
  maxRange,
  animationDuration: 3000,
  height: side,
  width: side,
}));

/** Takes the coins for a gift, or refuses it with words for the sender. */
function payFor(giftId = '', quantity: number, purse: Purse) {
  const gift = giftsById.get(giftId);
  if (!gift) refuse(404, { message: 'This gift is no longer available' });
  // Compares the objects themselves, which works because the catalogue and giftsById hold this
  // very object and no copy of it.
  if (gift === refusedGift) {
    refuse(409, { message: 'All golden tickets are gone for today' });
  }
  const { discountPrice, inFlowCurrency = 0, extraGiftMeta } = gift;
  // A discount replaces the list price, and the surcharge of a themed variant is added to either.
  // A Tulip costs 49 + 5 = 54, so three of them cost 162.
  const price = (discountPrice ?? inFlowCurrency) + (extraGiftMeta?.extraAmount ?? 0);
  const paid = price * quantity;
  // The check comes before the coins are taken, so a refusal leaves the purse as it was. A purse
  // with exactly the price in it may be emptied.
  if (paid > purse.DORUZ) refuse(402, { message: 'You need more coins for this gift' });
  purse.DORUZ -= paid;
  return { gift, paid };
}

/** Gifts to creators who are no users of this phone are nobody's business. */
function earn(receiverId: string, from: string, amount: number) {
  // Purses go by handle but gifts name a user id, so the handle has to be searched for.
  const names = Object.keys(users) as UserName[];
  const receiver = names.find((name) => users[name].userId === receiverId);
  if (!receiver) return;
  purses[receiver].ZODA += amount;
  // The ledger entry must carry the same amount as was added to the purse, or the history and the
  // balance drift apart.
  book(receiver, {
    orderId: `gift-of-${Date.now()}`,
    category: 'GIFTS',
    icon: picture('gift'),
    title: 'Gift received',
    subheading: `From ${from}`,
    amount,
    transactionType: 'CREDIT',
    currency: 'ZODA',
  });
}

function sendLiveGift(request: EndpointRequest<LiveGiftBody>): LiveGiftComment {
  const { livestreamId = '', giftId = '' } = request.params;
  const { quantity, receiverId } = request.body;
  const sender = senderOf(request);
  // Paying comes before all the counting below, because a refusal ends the request here and must
  // leave no trace in the history or on the boards.
  const { gift, paid } = payFor(giftId, quantity, purses[sender.handle]);
  const now = Date.now();

  // This one row supplies the amount for the history, the total earned, the purse and the comment,
  // so they can't disagree.
  const row = receivedGift(sender.handle, gift, quantity, now);
  received.history.unshift(row);
  received.earned += row.outFlowCurrency;
  earn(receiverId, sender.handle, row.outFlowCurrency);
  // Leaderboards count what the sender paid, with discount and surcharge, not what the receiver
  // earned.
  countGift(sender.userId, sender.handle, paid, ['live', 'week']);
  countForGoal(sender.userId, sender.handle, giftId, quantity);
  // The slab depends on the whole sum, not on the price of one gift: three Tulips at 162 are
  // MEDIUM, and so is a sum of exactly 100. The search takes the first slab whose maximum is high
  // enough, so slabs must stay in rising order. The flyer starts at 100 coins, too.
  return {
    commentId: `gift-${now}`,
    livestreamId,
    authorId: sender.userId,
    createdAt: now,
    content: {
      giftId,
      quantity,
      giftMeta: {
        name: gift.giftName,
        giftThumb: gift.thumb,
        giftPrice: gift.inFlowCurrency,
        senderHandle: sender.handle,
        profilePic: sender.profilePic,
        receiverId,
        timestamp: now,
        receivingTime: now,
        outFlowCurrency: row.outFlowCurrency,
        slabMeta: slabs.find(({ maxRange }) => paid <= maxRange),
        extraGiftMeta: gift.extraGiftMeta,
      },
    },
    gamification: paid >= 100 ? { items: { gifterFlyer: { id: 'golden-flyer' } } } : undefined,
  };
}

type FeedGift = { giftId: string; quantity: number; entityId: string; oc: string };

/**
 * The text in oc becomes that of the comment. No purse is credited and no history row written; the
 * gift counts for the video and creator boards.
 */
function sendFeedGift(request: EndpointRequest<FeedGift>): FeedGiftComment {
  const { giftId, quantity, entityId, oc } = request.body;
  const sender = senderOf(request);
  const { gift, paid } = payFor(giftId, quantity, purses[sender.handle]);
  countGift(sender.userId, sender.handle, paid, ['video', 'creator']);
  return { cid: `comment-${Date.now()}`, entityId, text: oc, giftThumb: gift.thumb, quantity };
}

function receivedGifts(request: EndpointRequest): ReceivedGiftsResponse {
  senderOf(request);
  const start = Number(request.query.offset);
  const end = start + HISTORY_PAGE;
  // With 24 rows in the history the offsets returned are 10, 20 and then -1, which means that no
  // row follows. The total earned covers the whole history, not just this page.
  return {
    data: {
      offset: end < received.history.length ? end : -1,
      giftHistory: received.history.slice(start, end),
      outFlowCurrency: received.earned,
      received_gifts_denominations: true,
      flashSaleGifts: {
        title: 'Gifts on sale',
        titleTag: picture('label'),
        giftList: categories.find(({ category }) => category === 'FLASH_SALE')?.giftList,
      },
    },
    epochTimestamp: Date.now(),
  };
}

const LIVE = '/livestream-service/v1/public/livestreams/:livestreamId';
const VIDEO = '/zubi-virtual-gifting-service/v1.0.0';

export const gifting: Endpoint[] = [
  [
    'GET',
    '/payments-api-gateway/v1/wallets/balance/:currency',
    (request) => {
      const purse = purses[senderOf(request).handle];
      // These callbacks must run before the balance is read below, or the answer would lack what
      // they book. The purse fetched above is the shared object itself, so changes made to it in
      // place are seen.
      for (const book of beforeBalance) book();
      const availableBalance = purse[request.params.currency as keyof Purse];
      // Compares with undefined because a balance of 0 is a proper answer and must not be refused.
      if (availableBalance === undefined) refuse(404, { error: { message: 'No such currency' } });
      return { data: { availableBalance } };
    },
  ],
  ['GET', `${LIVE}/gifts`, ({ query }) => giftsAnswer(query.category ?? 'ALL', query)],
  ['GET', `${VIDEO}/gifts`, ({ query }) => giftsAnswer(query.categories ?? 'ALL', query)],
  ['PUT', `${LIVE}/sendGift/:giftId`, sendLiveGift],
  ['POST', `${VIDEO}/sendGift`, sendFeedGift],
  ['GET', `${LIVE}/receivedGifts`, receivedGifts],
  [
    'PATCH',
    '/currency-service/v2/public/wallet/free-cheers/GIFT_SENT',
    (request) => {
      // There is no limit per user here: two calls add 100 coins.
      purses[senderOf(request).handle].DORUZ += FREE_CHEERS;
      return { freeDoruzAmount: FREE_CHEERS };
    },
  ],
  ...topGifters,
];
