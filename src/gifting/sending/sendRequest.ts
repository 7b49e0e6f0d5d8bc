/*
 * Turns a gift order into the parameters of the store's send call. The isFeedVg flag picks one of
 * two shapes: a short video gets a body that describes the gift itself, while a live stream gets
 * the ids in urlParams and a body about the receiver and the battles. Optional parts are left
 * undefined when they don't apply. Nothing is sent or changed here.
 */
import type { BattleData } from '../../app/componentData';
import { BattleType } from '../../app/constants';
import type { FeedGiftBody, LiveGiftBody, SendGiftParams } from '../data/types';
import type { GiftOrder } from './useGiftDraft';

/** What the store needs to send a gift. */
export function sendRequest(order: GiftOrder) {
  const { livestreamId, gift, liveFeedRequestId } = order;
  // isVgFeed tells the two shapes apart in the type, so it must agree with the body beside it.
  const serviceParams: SendGiftParams = order.isFeedVg
    ? { isVgFeed: true, body: feedBody(order) }
    : {
        isVgFeed: false,
        body: liveBody(order),
        urlParams: { livestreamId, giftId: gift.giftId },
      };
  return { serviceParams, liveFeedRequestId };
}

/**
 * The funnel is told for themed gifts only, in both kinds of body.
 */
const funnelOf = ({ gift, storeFunnelId }: GiftOrder) =>
  gift.extraGiftMeta?.isThemeGift ? storeFunnelId : undefined;

function feedBody(order: GiftOrder): FeedGiftBody {
  const { gift, entityId, source, quantity, hostId, comment } = order;
  // The gift goes to hostId; the order's receiverId is not used for a short video.
  return {
    entityId,
    source,
    quantity,
    giftId: gift.giftId,
    receiverId: hostId,
    giftName: gift.giftName,
    inFlowCurrency: gift.inFlowCurrency,
    thumb: gift.thumb,
    topicOwner: '',
    oc: comment,
    storeFunnelId: funnelOf(order),
  };
}

function liveBody(order: GiftOrder): LiveGiftBody {
  const { receiverId, hostId, isCohostGiftingEnabled, quantity, battle } = order;
  // Without co-host gifting the role stays undefined, even if the receiver is the host.
  return {
    receiverId,
    receiverRole: isCohostGiftingEnabled ? roleOf(receiverId, hostId) : undefined,
    storeFunnelId: funnelOf(order),
    quantity,
    battleMeta: battleMeta(battle),
    secondaryBattleMeta: secondaryBattleMeta(battle),
  };
}

/**
 * Whoever isn't the host counts as a co-host; there is no check that they are on stage.
 */
const roleOf = (memberId: string, hostId: string) => (memberId === hostId ? 'Host' : 'Cohost');

/** The battle that the gift counts in. */
function battleMeta({ battleId, battleType, opinionId, selectedOpinion }: BattleData) {
  // Other types, NONE and undefined among them, match no case and give undefined.
  switch (battleType) {
    case BattleType.GIFTER_BATTLE:
    case BattleType.CREATOR_BATTLE:
    case BattleType.COMMUNITY_BATTLE:
      return { battleId, battleType };
    case BattleType.OPINION_BATTLE:
      // A gift in an opinion battle counts for a side, so without an opinionId no battle is told.
      return opinionId ? { battleId, battleType, opinionId, selectedOpinion } : undefined;
  }
}

/** What runs beside the battle, such as a live goal. */
function secondaryBattleMeta({ secondaryBattleId, secondaryBattleType }: BattleData) {
  // Both id and type are needed. They are renamed to the same field names that the main battle
  // uses.
  return secondaryBattleId && secondaryBattleType
    ? { battleId: secondaryBattleId, battleType: secondaryBattleType }
    : undefined;
}
