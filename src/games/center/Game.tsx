import { Text, TouchableOpacity } from 'react-native';
import type { LiveGame } from '../../app/componentData';
import { createLocation } from '../../app/router/history';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { useReferrer, withReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** What the editors say about a game. */
export interface GameMeta {
  /** The path of its screen. */
  redirectUrl?: string;
  banner?: string;
  displayName?: string;
}

interface GameProps {
  game: LiveGame;
  /** Empty until it has loaded. */
  meta: GameMeta;
  index: number;
}

/** Leads to a game. */
export function Game({ game, meta, index }: GameProps) {
  const { redirectUrl, banner, displayName } = meta;
  const { currentScreen } = useReferrer();
  const openScreen = useOpenScreen();

  return (
    <TouchableOpacity
      testID={`game-${index}`}
      accessibilityRole="button"
      disabled={!redirectUrl || !isOurs(redirectUrl)}
      style={tw.style('w-1/2 items-center')}
      onPress={() =>
        openScreen(withReferrer(redirectUrl as string, 'Game Centre Bottom sheet', currentScreen))
      }
    >
      <StyledImage url={banner} accessible={false} resizeMode="contain" style="w-30 h-30" />
      <Text numberOfLines={1} style={tw.style('body2 text-white text-center')}>
        {displayName || game.name}
      </Text>
    </TouchableOpacity>
  );
}

/** The document may name games that only a later version of this module has. */
function isOurs(path: string): boolean {
  const { pathname } = createLocation(path);
  return Object.values(RoutesList).some((route) => matchPath(pathname, route));
}
