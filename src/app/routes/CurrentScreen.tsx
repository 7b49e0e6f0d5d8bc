/*
 * Finds the screen for the current path and draws it with the path's params in context. The
 * matched pattern is the key, so a change of params alone keeps the screen mounted.
 */
import { useMemo } from 'react';
import { ParamsProvider, useLocation } from '../router/Router';
import { LazyScreen } from './LazyScreen';
import { NotFoundRootScreen } from './NotFoundRootScreen';
import { findScreen } from './RouteScreens';

export function CurrentScreen() {
  const { pathname } = useLocation();
  const found = useMemo(() => findScreen(pathname), [pathname]);
  if (!found) return <NotFoundRootScreen />;
  const { load, match } = found;
  return (
    <ParamsProvider value={match.params}>
      <LazyScreen key={match.pattern} load={load} />
    </ParamsProvider>
  );
}
