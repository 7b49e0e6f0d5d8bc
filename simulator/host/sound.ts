import type { SimulatedHost } from './SimulatedHost';

interface Player {
  file: string;
  volume: number;
  isPlaying: boolean;
  /** True on Android, a number on an iPhone. */
  loops: boolean | number;
}

/** The sounds that the phone holds, by the module's key. */
export const players = new Map<number, Player>();

/** Words by which to know the files that never come, and those that can't be played. */
export const files = { missing: '', broken: '' };

const LOADING = 30;

/** The native half of react-native-sound. Nothing is to be heard, but the log tells of each play. */
export function soundModule(host: SimulatedHost) {
  players.clear();
  Object.assign(files, { missing: '', broken: '' });

  /** Like the real one, it does nothing for a key that it doesn't hold. */
  const change = (key: number, fields: Partial<Player>) => {
    const player = players.get(key);
    if (player) Object.assign(player, fields);
  };

  return {
    getDirectories: () => ({}),
    addListener() {},
    removeListeners() {},
    prepare(file: string, key: number, _: object, onEnd: (error: unknown, props?: object) => void) {
      if (files.missing && file.includes(files.missing)) return;
      setTimeout(() => {
        if (files.broken && file.includes(files.broken)) return onEnd({ what: 1, extra: -1004 });
        players.set(key, { file, volume: 1, isPlaying: false, loops: 0 });
        onEnd(null, { duration: 1 });
      }, LOADING);
    },
    play(key: number) {
      change(key, { isPlaying: true });
      const player = players.get(key);
      if (player) host.record({ name: 'RNSound.play', args: [player.file, player.volume] });
    },
    stop(key: number, onEnd: () => void) {
      change(key, { isPlaying: false });
      onEnd();
    },
    release: (key: number) => void players.delete(key),
    setVolume: (key: number, volume: number) => change(key, { volume }),
    setLooping: (key: number, loops: boolean) => change(key, { loops }),
    setNumberOfLoops: (key: number, loops: number) => change(key, { loops }),
  };
}
