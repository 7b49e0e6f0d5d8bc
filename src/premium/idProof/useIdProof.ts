import { atom, type PrimitiveAtom, useAtomValue } from 'jotai';
import { useLayoutEffect, useState } from 'react';
import type { Location } from '../../app/router/history';
import { useLocation } from '../../app/router/Router';
import { useRootView } from '../../app/router/useRootView';
import { getUserId } from '../../app/user/identity';
import { EMPTY_PROOF, type IdProof } from './idProof';

interface Visit {
  userId: string;
  subscriptionId: string;
  proof: PrimitiveAtom<IdProof>;
  /** The document is sent. If the server wants another one, that begins anew. */
  isOver?: boolean;
}

/**
 * By the router's entry of the screen. The terms and the pages of the menu take the screen away, but
 * leave its entry below theirs; whoever leaves in any other way, leaves the entry.
 */
const visits = new WeakMap<Location, Visit>();

function visitAt(entry: Location | undefined, subscriptionId: string): Visit {
  const userId = getUserId();
  const known = entry && visits.get(entry);
  const goesOn =
    known && !known.isOver && known.userId === userId && known.subscriptionId === subscriptionId;
  return goesOn ? known : { userId, subscriptionId, proof: atom(EMPTY_PROOF) };
}

/** What the user has done for this subscription, since they came to the screen. */
export function useIdProof(subscriptionId: string) {
  const { store, history } = useRootView();
  // Draws anew when the payment, which can lie over this screen, gives way to it.
  useLocation();
  const entry = history.entries[history.index];
  const [visit] = useState(() => visitAt(entry, subscriptionId));
  useLayoutEffect(() => {
    if (entry) visits.set(entry, visit);
  }, [entry, visit]);

  return {
    proof: useAtomValue(visit.proof),
    /** As it is now. The camera and the servers take their time. */
    read: () => store.get(visit.proof),
    change: (changes: Partial<IdProof>) =>
      store.set(visit.proof, (proof) => ({ ...proof, ...changes })),
    end() {
      visit.isOver = true;
    },
    /** False for an answer that comes after the user has left. A page over this one is no leaving. */
    goesOn: () =>
      visit.userId === getUserId() &&
      history.entries.slice(0, history.index + 1).some((entry) => visits.get(entry) === visit),
  };
}
