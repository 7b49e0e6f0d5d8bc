/*
 * Drives createGameSounds against simulated players and reads their volume, loops and files back.
 * Fake timers carry the loading forward, and a replaced AppState subscription lets a test send the
 * app away and back. The host is started anew before each test.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { host } from '../../../simulator/host/host';
import { files, players } from '../../../simulator/host/sound';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { createGameSounds, type GameSounds } from './gameSounds';

const SPIN = 'WEXO_SPIN_SOUND';
const held = () => [...players.values()].map(({ volume, loops }) => ({ volume, loops }));
/**
 * load imports the sound package and then waits for each file. The 100 ms let both happen before a
 * test goes on.
 */
const load = async (sounds: GameSounds) => {
  sounds.load();
  await jest.advanceTimersByTimeAsync(100);
};

let tellAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  startHost('android');
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = (state) => {
      // The listener in gameSounds ignores the state it is handed and asks isAppAway, so the
      // current state has to change before it is called.
      AppState.currentState = state;
      listener(state as never);
    };
    return { remove() {} } as never;
  });
});
afterEach(() => {
  // This was assigned by hand, so restoring the mocks would not bring it back.
  AppState.currentState = 'active';
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('what is asked of a sound before it has loaded holds afterwards', async () => {
  const sounds = createGameSounds([SPIN]);
  sounds.load();
  // No player is ready yet: the count and the level are kept aside and applied by the load
  // callback. Level 5 becomes volume 0.5.
  sounds.setNoOfLoops(SPIN, 4);
  sounds.setAllVolume(5);
  sounds.setUnmute();
  await jest.advanceTimersByTimeAsync(100);
  expect(held()).toEqual([{ volume: 0.5, loops: true }]);
});

test('nothing is heard while the player or the phone wants silence', async () => {
  const sounds = createGameSounds([SPIN]);
  await load(sounds);
  const volumeAfter = (change: () => void) => {
    change();
    return held()[0]?.volume;
  };
  // The entries run in order, each on the state the last one left. Level 2 stays at 0 because
  // sounds begin muted, and unmuting gives 0.2. After setMute, coming back to the app must not
  // bring the 0.2 back.
  expect([
    volumeAfter(() => sounds.setAllVolume(2)),
    volumeAfter(sounds.setUnmute),
    volumeAfter(() => tellAppState('background')),
    volumeAfter(() => tellAppState('active')),
    volumeAfter(sounds.setMute),
    volumeAfter(() => tellAppState('inactive')),
    volumeAfter(() => tellAppState('active')),
  ]).toEqual([0, 0.2, 0, 0.2, 0, 0, 0]);
});

test('a screen gives back its own sounds, also those still on their way', async () => {
  const [wheel, game] = [createGameSounds([SPIN]), createGameSounds(['AMOUNT_TAP'])];
  await load(game);
  wheel.load();
  await jest.advanceTimersByTimeAsync(5);
  // Whatever stage loading has reached, nothing may remain: load stops after its import, or the
  // load callback finds its player no longer in the map and releases it.
  wheel.release();
  await jest.advanceTimersByTimeAsync(100);
  expect([...players.values()].map(({ file }) => file)).toEqual([
    expect.stringContaining('amount-tap'),
  ]);
});

test('only what has failed is loaded again', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  const sounds = createGameSounds([SPIN, 'WEXO_WIN_SOUND']);
  files.broken = 'spin';
  await load(sounds);
  const [win] = players.keys();
  files.broken = '';
  await load(sounds);
  // The first key must be the same as before, which shows that the win sound was kept and only the
  // spin sound opened again.
  expect([...players.keys()]).toEqual([win, expect.any(Number)]);
  expect(report).toHaveBeenCalledTimes(1);
});

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('on %s, %i sounds are played while another one still loads', async (system, count) => {
  startHost(system);
  // The win sound stays unloaded, so isBusy holds on iOS and playFromStart does nothing there.
  // Android doesn't wait for the others.
  files.missing = 'win';
  const sounds = createGameSounds([SPIN, 'WEXO_WIN_SOUND']);
  await load(sounds);
  sounds.playFromStart(SPIN);
  expect(host.argsOf('RNSound.play')).toHaveLength(count);
});

test('a host without the native half plays the games in silence', async () => {
  delete host.modules.RNSound;
  // isSoundAvailable is worked out once, on import, so the module has to be imported afresh after
  // the native half is gone.
  await jest.isolateModulesAsync(async () => {
    const silent: typeof import('./gameSounds') = await import('./gameSounds');
    expect(silent.isSoundAvailable).toBe(false);
    const sounds = silent.createGameSounds([SPIN]);
    await load(sounds);
    sounds.playFromStart(SPIN);
  });
});
