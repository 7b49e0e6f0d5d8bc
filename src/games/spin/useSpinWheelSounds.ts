import { useEffect, useState } from 'react';
import { createGameSounds } from '../sounds/gameSounds';

/** Out of ten: the host of the live room is to be heard. */
const VOLUME = 2;

export function useSpinWheelSounds() {
  const [sounds] = useState(() =>
    createGameSounds(['WEXO_SPIN_SOUND', 'WEXO_WIN_SOUND', 'WEXO_LOOSE_SOUND']),
  );
  useEffect(() => {
    sounds.load();
    sounds.setAllVolume(VOLUME);
    return sounds.release;
  }, [sounds]);
  return sounds;
}
