import { useAtomValue } from 'jotai';
import { isAndroid } from '../../app/constants';
import { baseComponentDataAtom } from '../../app/screenValues';
import { LazyScreen, type LoadScreen } from '../../ui/shells/LazyScreen';
import { GameCenterSheet } from './GameCenterSheet';

/** The games that we know. Each of them is the whole game centre where it is the only one. */
const screens = new Map<string, LoadScreen>([
  ['Zirudi Vovi', async () => (await import('../greedy/DevuzaZuzu')).DevuzaZuzu],
  ['WEXO Spinwheel', async () => (await import('../spin/Spinwheel')).Spinwheel],
]);

/** For hosts that don't say which games the live stream has. */
const GAMES_LIST = [...screens.keys()].map((name) => ({ name, enabled: true }));

/** The games of a live stream. */
export function GameCenter() {
  const { vgGameList, gamesData } = useAtomValue(baseComponentDataAtom) ?? {};
  const games = (isAndroid ? vgGameList : gamesData) ?? GAMES_LIST;
  const enabled = Array.isArray(games) ? games.filter((game) => game.enabled === true) : [];

  const [only, ...others] = enabled;
  const load = others.length === 0 && only && screens.get(only.name);
  return load ? <LazyScreen key={only.name} load={load} /> : <GameCenterSheet games={enabled} />;
}
