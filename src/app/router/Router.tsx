import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { type Location, MemoryHistory } from './history';
import { matchPath, type PathMatch, type PathParams } from './matchPath';

const HistoryContext = createContext<MemoryHistory>(new MemoryHistory());

/** One router per root view. */
export function Router({ first, children }: { first?: Location; children: ReactNode }) {
  const [history] = useState(() => new MemoryHistory(first));
  useLayoutEffect(
    () => () => {
      // Whatever the host shows in this place now, a close that still waits isn't meant for it.
      history.openings += 1;
    },
    [history],
  );
  return <HistoryContext value={history}>{children}</HistoryContext>;
}

export function useHistory(): MemoryHistory {
  return useContext(HistoryContext);
}

/** The current location; the caller is drawn again when it changes. */
export function useLocation<State = unknown>(): Location<State> {
  const history = useHistory();
  return useSyncExternalStore(history.listen, () => history.location) as Location<State>;
}

/** Whether the current path shows a nested screen of the caller. */
export function useMatch(pattern: string, exact = true): PathMatch | null {
  return matchPath(useLocation().pathname, pattern, exact);
}

const ParamsContext = createContext<PathParams>({});

/** Set by the route switch around the screen that it shows. */
export const ParamsProvider = ParamsContext.Provider;

/** The path parameters of the screen now shown. */
export function useParams<Params extends PathParams = PathParams>(): Params {
  return useContext(ParamsContext) as Params;
}
