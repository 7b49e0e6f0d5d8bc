import { configurePersistentStore } from './storage/persistentStore';
import { getUserId } from './user/identity';

// Whether a payment may have gone through. A doubt belongs to the user who has paid, and lies on the
// phone until somebody knows: another login, a restart or an outage in between changes nothing.

type Doubt = object & {
  /** When the money may have moved first. Without it the doubt lasts until it is ended. */
  since?: number;
};

/** Whoever has heard nothing for so long may try again. */
export const PATIENCE = 10 * 60_000;

/** The phone's clock may have been set back since. */
export const isOver = (since: number, patience = PATIENCE) =>
  Math.abs(Date.now() - since) >= patience;

type DoubtsOfUser = Record<string, Doubt | undefined>;

export const useDoubtStore = configurePersistentStore({ persistorName: 'doubts' })<{
  byUser: Record<string, DoubtsOfUser | undefined>;
}>(() => ({ byUser: {} }));

/** The one doubt that each user may have about such a thing. */
export const doubtAbout = <Details extends object>(thing: 'coins' | 'plan') => ({
  read(user = getUserId()): Details | undefined {
    const doubt = useDoubtStore.getState().byUser[user]?.[thing] as (Details & Doubt) | undefined;
    return doubt?.since && isOver(doubt.since) ? undefined : doubt;
  },

  /** Undefined ends it. */
  write(doubt: Details | undefined, user = getUserId()) {
    // Most payments leave none, and each change is written to the disk.
    if (useDoubtStore.getState().byUser[user]?.[thing] === doubt) return;
    useDoubtStore.setState(({ byUser }) => ({
      byUser: { ...byUser, [user]: { ...byUser[user], [thing]: doubt } },
    }));
  },

  /** Everybody's, for late news: whom they are about may have logged out. */
  change(update: (doubt: Details) => Details) {
    for (const [user, doubts] of Object.entries(useDoubtStore.getState().byUser)) {
      const doubt = doubts?.[thing] as Details | undefined;
      const next = doubt && update(doubt);
      if (next !== doubt) this.write(next, user);
    }
  },
});
