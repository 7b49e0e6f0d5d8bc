import { useMemo } from 'react';
import { LazyScreen } from '../../ui/shells/LazyScreen';
import { ParamsProvider, useHistory, useLocation } from '../router/Router';
import { NotFoundRootScreen } from './NotFoundRootScreen';
import { findScreen } from './RouteScreens';

export function CurrentScreen() {
  const { pathname } = useLocation();
  const { openings } = useHistory();
  const found = useMemo(() => findScreen(pathname), [pathname]);
  if (!found) return <NotFoundRootScreen />;
  const { load, match } = found;
  return (
    <ParamsProvider value={match.params}>
      {/* A screen stays under its nested paths. But when the host opens the same one again, it is
          about another stream or user, and nothing of the last may be left on it. */}
      <LazyScreen key={`${openings} ${match.pattern}`} load={load} />
    </ParamsProvider>
  );
}
