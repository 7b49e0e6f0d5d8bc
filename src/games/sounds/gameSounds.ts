/** Every sound of the games. */
export type GameSound =
  // The betting game
  | 'CHEERS_ADDED'
  | 'CHEERS_DEDUCTED'
  | 'RESULT_SCREEN'
  | 'WINNING_FOOD_ITEM_SOUND'
  | 'SUSPENSE_SCREEN'
  | 'AMOUNT_TAP'
  | 'LAST_FIVE_SECONDS'
  // The wheel
  | 'WEXO_SPIN_SOUND'
  | 'WEXO_WIN_SOUND'
  | 'WEXO_LOOSE_SOUND';

/** The sounds of one screen. What isn't loaded, or can't be, stays silent. */
export interface GameSounds {
  /** Loads those that aren't; also after a failure. */
  load: () => void;
  /** Gives all of them back to the phone. */
  release: () => void;
  setMute: () => void;
  setUnmute: () => void;
  /** From 0 to 10. */
  setAllVolume: (level: number) => void;
  setNoOfLoops: (sound: GameSound, count: number) => void;
  playFromStart: (sound: GameSound) => void;
  stop: (sound: GameSound) => void;
}

/** False where the host lacks the native half. */
export const isSoundAvailable = false;

export function createGameSounds(_sounds: readonly GameSound[]): GameSounds {
  return {
    load() {},
    release() {},
    setMute() {},
    setUnmute() {},
    setAllVolume() {},
    setNoOfLoops() {},
    playFromStart() {},
    stop() {},
  };
}
