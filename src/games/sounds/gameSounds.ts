import { AppState, type NativeEventSubscription } from 'react-native';
import type Sound from 'react-native-sound';
import { isAndroid } from '../../app/constants';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { hostHas } from '../../app/host/callHost';
import { isAppAway } from '../../app/host/onReturnToApp';
import { SoundUrls } from '../../ui/SoundUrls';

export type GameSound = keyof typeof SoundUrls;

/** The sounds of one screen. What isn't loaded, or can't be, stays silent. */
export interface GameSounds {
  /** Loads those that aren't; also after a failure. */
  load: () => void;
  /** Gives all of them back to the phone. */
  release: () => void;
  /** They begin muted: whoever has silenced the games is to hear nothing at all. */
  setMute: () => void;
  setUnmute: () => void;
  /** From 0 to 10. */
  setAllVolume: (level: number) => void;
  /** How often it comes again. Android knows only never and until it is stopped. */
  setNoOfLoops: (sound: GameSound, count: number) => void;
  playFromStart: (sound: GameSound) => void;
  stop: (sound: GameSound) => void;
}

/** False where the host lacks the native half. */
export const isSoundAvailable = hostHas('RNSound', 'play');

export function createGameSounds(names: readonly GameSound[]): GameSounds {
  /** Those on their way, too. */
  const players = new Map<GameSound, Sound>();
  const loops = new Map<GameSound, number>();
  let appState: NativeEventSubscription | undefined;
  let isMuted = true;
  let level = 0;

  const adjustVolume = (player: Sound) => player.setVolume(isMuted || isAppAway() ? 0 : level);
  const adjustVolumes = () => players.forEach(adjustVolume);

  function open(name: GameSound, Player: typeof Sound) {
    const url = SoundUrls[name];
    const player = new Player(url, '', (error) => {
      // Before this moment the package neither releases a sound nor heeds what it is told of it.
      if (players.get(name) !== player) {
        player.release();
      } else if (error) {
        players.delete(name);
        ErrorHandler.reportStringError(`issue in loading sound${url}`, error);
      } else {
        player.setNumberOfLoops(loops.get(name) ?? 0);
        adjustVolume(player);
      }
    });
    players.set(name, player);
  }

  /** An iPhone does one thing after another, downloads too: what is played meanwhile comes late. */
  const isBusy = () => !isAndroid && [...players.values()].some((player) => !player.isLoaded());

  return {
    async load() {
      if (!isSoundAvailable) return;
      appState ??= AppState.addEventListener('change', adjustVolumes);
      // The package throws as soon as it is imported by a host that lacks its native half.
      const { default: Player } = await import('react-native-sound');
      const isReleased = !appState;
      if (isReleased) return;
      for (const name of names) if (!players.has(name)) open(name, Player);
    },

    release() {
      appState?.remove();
      appState = undefined;
      for (const player of players.values()) player.release();
      players.clear();
    },

    setMute() {
      isMuted = true;
      adjustVolumes();
    },
    setUnmute() {
      isMuted = false;
      adjustVolumes();
    },
    setAllVolume(newLevel) {
      level = newLevel / 10;
      adjustVolumes();
    },
    setNoOfLoops(name, count) {
      loops.set(name, count);
      players.get(name)?.setNumberOfLoops(count);
    },

    playFromStart(name) {
      if (!isBusy()) players.get(name)?.stop().play();
    },
    stop: (name) => void players.get(name)?.stop(),
  };
}
