import settings from '../../settings.json';
import type { SimulatedHost } from './SimulatedHost';
import { users } from './users';

// What the host's live room does with what the module asks of it.

const post = (url: string, body: object, headers = {}) =>
  // Unit tests may run without servers.
  fetch(url, { method: 'POST', body: JSON.stringify(body), headers }).catch(() => {});

/** A member thinks about an invitation for so long. */
const INVITED_FOR = 3000;

/** How the room answers what the mini profile asks for. */
export function memberCalls(host: SimulatedHost) {
  let invitation: ReturnType<typeof setTimeout> | undefined;

  function tell(memberId: string, outcome: object) {
    if (host.memberAnswer !== 'none') {
      host.send('MINI_PROFILE', { miniProfileEventData: { memberId, ...outcome } });
    }
  }

  return {
    followUser(memberId: string) {
      if (!host.user) {
        host.show({ page: { kind: 'login' } });
        return;
      }
      const isSuccess = host.memberAnswer === 'works';
      if (isSuccess) {
        const headers = { 'x-quarlo-secret': users[host.user].sessionToken };
        const url = `${settings.environments.production.apiUrl}requestType49`;
        post(url, { message: { f: 1, u: memberId } }, headers);
      }
      tell(memberId, {
        followUser: { isSuccess },
        ...(!isSuccess && { errorMessage: 'You follow too many people' }),
      });
    },

    addToLivestream(memberId: string, addUser: boolean) {
      clearTimeout(invitation);
      if (!addUser) return;
      const isBusy = host.memberAnswer === 'refused';
      invitation = setTimeout(
        () => tell(memberId, isBusy ? { errorMessage: 'They are in another live right now' } : {}),
        INVITED_FOR,
      );
    },
  };
}

/** A goal runs in the room until its host ends it. */
export const goalCalls = (host: SimulatedHost) => ({
  setLivestreamLiveGoalsGift(
    giftId: string,
    giftThumb: string,
    giftName: string,
    target: number,
    giftCheers: number,
  ) {
    const gift = { giftId, giftThumb, giftName, giftCheers };
    const endBattleTs = Date.now() + 15 * 60_000;
    const goal = { ...gift, heading: 'Help me get there', target, quantity: 0, endBattleTs };
    host.show({ place: 'live room', goal });
    post('/simulator/live-goal', { giftId });
  },
  endLiveGoal: () => host.show({ goal: null }),
});

/** Older hosts get a flat record, newer ones the server's. */
interface SentGift {
  giftId?: string;
  quantity?: number;
  content?: { giftId: string; quantity: number };
}

export function countForGoal(host: SimulatedHost, gift: SentGift) {
  const { goal } = host.view;
  const { giftId, quantity = 1 } = gift.content ?? gift;
  if (!goal || goal.giftId !== giftId) return;
  const reached = (goal.quantity ?? 0) + quantity;
  host.show({ goal: { ...goal, quantity: reached } });
  host.send('UPDATE_LIVE_GOAL_PROGRESS', { target: goal.target, quantity: reached });
}
