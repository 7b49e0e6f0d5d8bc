import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { people } from './people';

/** The goal of the live stream, and how many of its gifts each supporter has sent. */
export const liveGoal = serverState(() => ({
  battleId: 'goal-1',
  giftId: 'rose',
  /** Nobody has sent one yet. */
  isNew: false,
  sent: Object.fromEntries(
    people.slice(0, 14).map(({ userId }, place) => [userId, 30 - 2 * place]),
  ),
  handles: Object.fromEntries(people.map(({ userId, handle }) => [userId, handle])),
}));

export function countForGoal(userId: string, handle: string, giftId: string, quantity: number) {
  if (giftId !== liveGoal.giftId) return;
  if (liveGoal.isNew) Object.assign(liveGoal, { isNew: false, sent: {} });
  liveGoal.handles[userId] = handle;
  liveGoal.sent[userId] = (liveGoal.sent[userId] ?? 0) + quantity;
}

/** Who counts here is known by the gifts; whom the viewer follows this board doesn't tell. */
export function goalSupporters({ offset = 0, limit = 10 }: Record<string, string | number>) {
  const sent = liveGoal.isNew ? {} : liveGoal.sent;
  const rows = Object.entries(sent)
    .sort(([, one], [, other]) => other - one)
    .map(([userId, giftedAmount], place) => {
      const person = people.find((somebody) => somebody.userId === userId);
      const userHandle = liveGoal.handles[userId];
      return {
        userId,
        position: place + 1,
        userMeta: { userHandle, profilePic: person?.portrait },
        giftedAmount,
        gamification: person?.gamification,
        additionalUserBadge: person?.newness,
      };
    });
  const end = Number(offset) + Number(limit);
  return { records: rows.slice(Number(offset), end), offset: end < rows.length ? end : -1 };
}

export const liveGoals: Endpoint[] = [
  // The host app tells the servers which gift the goal is about.
  [
    'POST',
    '/simulator/live-goal',
    ({ body }: EndpointRequest<{ giftId: string }>) =>
      Object.assign(liveGoal, { giftId: body.giftId, isNew: true }),
  ],
];
