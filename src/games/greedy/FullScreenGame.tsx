import { DevuzaZuzu } from './DevuzaZuzu';
import { GreedyFullScreenContext } from './fullScreen';

const FULL_SCREEN = { isFullScreen: true };

/** The game over a whole page. */
export const FullScreenGame = () => (
  <GreedyFullScreenContext value={FULL_SCREEN}>
    <DevuzaZuzu />
  </GreedyFullScreenContext>
);
