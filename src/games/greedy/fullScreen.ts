import { createContext, useContext } from 'react';

/** Set by pages that show the game over all of theirs. Elsewhere it is a sheet over a live stream. */
export const GreedyFullScreenContext = createContext({ isFullScreen: false });

export const useIsGameFullScreen = () => useContext(GreedyFullScreenContext).isFullScreen;
