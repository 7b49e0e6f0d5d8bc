import type { ReactNode } from 'react';
import { View } from 'react-native';
import { matchPath } from '../../app/router/matchPath';
import { ParamsProvider, useLocation } from '../../app/router/Router';
import { type StyleInput, tw } from '../tw';
import { BlackPage } from './BlackPage';
import { LazyScreen, type LoadScreen } from './LazyScreen';

export interface Overlay {
  /** A path that the page's own route fits, too. */
  route: string;
  load: LoadScreen;
  style?: StyleInput;
}

interface PageWithOverlaysProps {
  overlays: readonly Overlay[];
  /** The page is a sheet, or brings the black ground itself. */
  hasOwnShell?: boolean;
  /** It ends in a list. */
  underHomeBar?: boolean;
  /** Whoever takes the back button on the page leaves it to what covers it. */
  children: (isCovered: boolean) => ReactNode;
}

/** A page that stays as it is while another screen lies over it, as the path says. */
export function PageWithOverlays({
  overlays,
  hasOwnShell,
  underHomeBar,
  children,
}: PageWithOverlaysProps) {
  const { pathname } = useLocation();
  const overlay = overlays.find(({ route }) => matchPath(pathname, route));
  const params = overlay && matchPath(pathname, overlay.route)?.params;
  const page = children(overlay !== undefined);
  return (
    <>
      {hasOwnShell ? page : <BlackPage underHomeBar={underHomeBar}>{page}</BlackPage>}
      {overlay && (
        <View style={tw.style('absolute inset-0', overlay.style)}>
          <ParamsProvider value={params ?? {}}>
            <LazyScreen key={overlay.route} load={overlay.load} />
          </ParamsProvider>
        </View>
      )}
    </>
  );
}
