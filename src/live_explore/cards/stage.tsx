import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import type { ExploreCard } from '../types';

/** Tells a late answer whether the viewer still waits for it. */
export type IsWanted = () => boolean;

interface InView {
  /** Whether the category is the chosen one, and nothing lies over the page. */
  isOpen: boolean;
  /** The ids of the cards that the viewer has scrolled to. */
  cards: ReadonlySet<string>;
}

interface Stage {
  inView: StoreApi<InView>;
  press: (lead: (isWanted: IsWanted) => void) => void;
}

const StageContext = createContext<Stage | null>(null);

/** Stands around the cards of a category: what the viewer sees of them, and presses there. */
export function CardStage({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  const history = useHistory();
  const [inView] = useState(() => createStore<InView>(() => ({ isOpen: false, cards: new Set() })));
  /** Grows with each press on a card, and whenever the viewer goes elsewhere. */
  const steps = useRef(0);

  useEffect(() => {
    function look() {
      const isOnTop = matchPath(history.location.pathname, RoutesList.FULLSCREEN_LIVE_EXPLORER);
      steps.current += 1;
      inView.setState({ isOpen: isActive && isOnTop !== null });
    }
    look();
    const stopListening = history.listen(look);
    return () => {
      steps.current += 1;
      stopListening();
    };
  }, [history, inView, isActive]);

  // One guard for all cards: two quick taps lead to one place, wherever they fall.
  const press = useOneAtATime((lead: (isWanted: IsWanted) => void) => {
    steps.current += 1;
    const step = steps.current;
    lead(() => step === steps.current && history.entries.length > 0);
  });

  const [stage] = useState({ inView, press });
  return <StageContext value={stage}>{children}</StageContext>;
}

function useStage(): Stage {
  const stage = useContext(StageContext);
  if (!stage) throw new Error('There is no stage around this card');
  return stage;
}

export const usePress = () => useStage().press;

/** Whether the viewer can see the card. What moves on it rests meanwhile. */
export const useIsInView = (cardId: string) =>
  useStore(useStage().inView, ({ isOpen, cards }) => isOpen && cards.has(cardId));

/** For the list, which knows what it shows. */
export function useNoteInView() {
  const { inView } = useStage();
  return (cards: ExploreCard[]) =>
    inView.setState({ cards: new Set(cards.map(({ cardId }) => cardId)) });
}
