/*
 * Checks how an order becomes the parameters of a send request, for a live stream and for a short
 * video. One order serves as the base, and each case changes only the fields it is about. The live
 * cases list what is added to a plain body, so an unexpected field with a value fails them too.
 */
import { BattleType } from '../../app/constants';
import { sendRequest } from './sendRequest';
import type { GiftOrder } from './useGiftDraft';

const rose = { giftId: 'rose', giftName: 'Rose', thumb: 'rose.png', inFlowCurrency: 10 };
/**
 * Only this flag lets the funnel id through; the plain rose is sent without it although the order
 * has one.
 */
const themed = { ...rose, extraGiftMeta: { isThemeGift: true } };

const order = {
  gift: rose,
  quantity: 3,
  hostId: 'ravi',
  receiverId: 'ravi',
  livestreamId: 'l1',
  entityId: 'v1',
  source: 'feed',
  comment: 'Well sung',
  storeFunnelId: 'funnel',
  liveFeedRequestId: 'request',
  battle: {},
} as GiftOrder;

const { GIFTER_BATTLE, OPINION_BATTLE, LIVE_GOALS, NONE } = BattleType;
const opinion = { battleId: 'b1', battleType: OPINION_BATTLE, selectedOpinion: 'Cats' };
/**
 * With co-hosts, the receiver's role is told: "Host" when it equals the host's id, otherwise
 * "Cohost".
 */
const withCohosts = { isCohostGiftingEnabled: true };

// The opinion id of a gifters' battle is dropped, and an opinion battle without a chosen side is
// left out altogether. A live goal is told even when the main battle type is NONE.
test.each<[string, Partial<GiftOrder>, object]>([
  ['a plain gift', {}, {}],
  ['a themed gift', { gift: themed }, { storeFunnelId: 'funnel' }],
  ['the host among co-hosts', withCohosts, { receiverRole: 'Host' }],
  [
    'a co-host',
    { ...withCohosts, receiverId: 'meera' },
    { receiverId: 'meera', receiverRole: 'Cohost' },
  ],
  [
    'a battle of gifters',
    { battle: { battleId: 'b1', battleType: GIFTER_BATTLE, opinionId: 'o1' } },
    { battleMeta: { battleId: 'b1', battleType: GIFTER_BATTLE } },
  ],
  [
    'a side in a battle of opinions',
    { battle: { ...opinion, opinionId: 'o1' } },
    { battleMeta: { ...opinion, opinionId: 'o1' } },
  ],
  ['a battle of opinions without a side', { battle: opinion }, {}],
  [
    'a live goal without a battle',
    { battle: { battleType: NONE, secondaryBattleId: 'g1', secondaryBattleType: LIVE_GOALS } },
    { secondaryBattleMeta: { battleId: 'g1', battleType: LIVE_GOALS } },
  ],
])('a live stream is told of %s', (_, change, fields) => {
  const { serviceParams, liveFeedRequestId } = sendRequest({ ...order, ...change });
  // toEqual treats undefined fields as absent, so optional parts of the body needn't be listed.
  expect(serviceParams).toEqual({
    isVgFeed: false,
    urlParams: { livestreamId: 'l1', giftId: 'rose' },
    body: { receiverId: 'ravi', quantity: 3, ...fields },
  });
  expect(liveFeedRequestId).toBe('request');
});

test('a short video gets the gift with its comment', () => {
  // The comment goes out as oc, and the id of the gift is in the body, since there are no
  // urlParams.
  expect(sendRequest({ ...order, isFeedVg: true }).serviceParams).toEqual({
    isVgFeed: true,
    body: {
      ...rose,
      entityId: 'v1',
      source: 'feed',
      quantity: 3,
      receiverId: 'ravi',
      topicOwner: '',
      oc: 'Well sung',
    },
  });
});
