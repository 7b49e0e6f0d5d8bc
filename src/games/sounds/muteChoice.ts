import AsyncStorage from '@react-native-async-storage/async-storage';
import { create } from 'zustand';
import { safeJsonParse } from '../../app/json';

const KEY = 'mute-unmute-state';

interface MuteChoice {
  /** Null until the phone has told what it remembers. */
  isMuted: boolean | null;
  toggle: () => void;
}

/** Whether the player has silenced the games: all of them, on every screen. */
export const useMuteChoice = create<MuteChoice>((set, get) => {
  AsyncStorage.getItem(KEY)
    .catch(() => null)
    .then((text) => set({ isMuted: safeJsonParse<{ state?: unknown }>(text)?.state === true }));

  return {
    isMuted: null,
    toggle() {
      const isMuted = !get().isMuted;
      set({ isMuted });
      AsyncStorage.setItem(KEY, JSON.stringify({ state: isMuted })).catch(() => {});
    },
  };
});
