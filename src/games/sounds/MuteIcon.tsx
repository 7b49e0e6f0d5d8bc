import type { GameSounds } from './gameSounds';

export interface MuteIconProps {
  sounds: GameSounds;
  tintColor?: string;
  /** Hears what the player has chosen. */
  onChange: (action: 'mute' | 'unmute') => void;
}

/** Silences the games. The phone remembers it for all of them. */
export function MuteIcon(_: MuteIconProps) {
  return null;
}
