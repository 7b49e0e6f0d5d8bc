/*
 * Sends host events through handleHostEvent and checks the atoms, the user store, the calls to the
 * host and the error reports. Most tests share one store, so a value set by one is still there for
 * the next unless it is overwritten. The stories about gifts get a store of their own, because
 * they depend on what earlier events have left behind.
 */
import { createStore } from 'jotai';
import { startServers } from '../../../simulator/api/adapter';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { useVgStore } from '../../gifting/data/store';
import { selectedRechargeAtom } from '../../recharge/values';
import type { ComponentData } from '../componentData';
import { config } from '../config';
import { ErrorHandler } from '../errors/ErrorHandler';
import type { HostEvent } from '../host/hostEvents';
import { MemoryHistory } from '../router/history';
import {
  baseComponentDataAtom,
  battleDataAtom,
  cohostDataAtom,
  selectedCohostAtom,
  userLevelIdAtom,
} from '../screenValues';
import { useUserStore } from '../user/userStore';
import { handleHostEvent } from './handleHostEvent';

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const store = createStore();
const history = new MemoryHistory();

/**
 * The cast lets a test send names and parameters that the types forbid, as a host might.
 */
const handle = (eventAction: string, eventParams?: unknown) =>
  handleHostEvent({ eventAction, eventParams } as HostEvent, { store, history });

beforeEach(() => {
  startHost('android');
  report.mockClear();
});

// The last column tells whether the flag and the full screen mode are left alone. On Android that
// takes battleData: an opinionBattle by itself is stored as the battle, but still clears the flag.
// On iOS neither is touched.
test.each([
  ['android', { opinionBattle: { id: 1 } }, { opinionBattle: { id: 1 } }, false],
  ['android', { battleData: { battleId: 'b' } }, { battleId: 'b' }, true],
  ['android', {}, null, false],
  ['ios', { opinionBattle: { id: 1 } }, { opinionBattle: { id: 1 } }, true],
] as const)('on %s a battle update with %j', (platform, params, battle, keepsTapArea) => {
  startHost(platform);
  // The flag starts as true, so a false afterwards comes from the handler, and spotId shows that
  // the other fields survive.
  store.set(baseComponentDataAtom, { spotId: 's', shouldRemoveExtraTapableArea: true });
  handle('UPDATE_BATTLE_DATA', params);
  expect(store.get(battleDataAtom)).toEqual(battle);
  expect(store.get(baseComponentDataAtom)).toEqual({
    spotId: 's',
    shouldRemoveExtraTapableArea: keepsTapArea,
  });
  expect(host.argsOf('LiveStream.onRNFullScreenToggle')).toEqual(keepsTapArea ? [] : [[true]]);
});

test('values of the live room reach the screens', () => {
  handle('COHOST_GIFTING_DATA', { cohostGiftingEnabled: true, selectedParticipant: 'm1' });
  expect(store.get(selectedCohostAtom)).toBe('m1');
  handle('COHOST_GIFTING_DATA', { cohostGiftingEnabled: false });
  // An event without a participant stores an empty text, while entering another stream stores
  // null.
  expect(store.get(selectedCohostAtom)).toBe('');
  expect(store.get(cohostDataAtom)).toEqual({ cohostGiftingEnabled: false });
  handle('USER_LEVEL_INFO', { userLevel: { levelId: 4 } });
  expect(store.get(userLevelIdAtom)).toBe(4);
  handle('USER_LEVEL_INFO', {});
  expect(store.get(userLevelIdAtom)).toBe(0);
});

const screenOf = (componentData: ComponentData) => ({ pathName: '/a', componentData });
/**
 * The steps that the stories below are made of. A story is split at each comma and blank, so no
 * name may contain them, and a misspelt name would merely be reported as an unknown action.
 */
const events: Record<string, [action: string, params?: object]> = {
  'stream a opens': [
    'APP_ROOT_SCREEN_OPEN_SCREEN',
    screenOf({ liveStreamData: { liveStreamId: 'a' } }),
  ],
  'stream b opens': [
    'APP_ROOT_SCREEN_OPEN_SCREEN',
    screenOf({ liveStreamData: { liveStreamId: 'b' } }),
  ],
  'the wallet opens': ['APP_ROOT_SCREEN_OPEN_SCREEN', screenOf({ referer: 'profile' })],
  'it closes': ['APP_ROOT_SCREEN_CLOSE_SCREEN'],
  'meera is chosen': ['COHOST_GIFTING_DATA', { selectedParticipant: 'meera' }],
};

// What decides is the stream id remembered with the choice. In the first story it is "a", outlives
// the closing, and differs from "b", so the choice is dropped. In the third the choice has no
// stream until "a" opens and claims it; the wallet brings no id and changes nothing. In the fourth
// the choice comes while no screen is open, so the id is null and "b" takes the choice over.
test.each([
  ['stream a opens, meera is chosen, it closes, stream b opens', null],
  ['stream a opens, meera is chosen, stream b opens', null],
  ['meera is chosen, stream a opens, it closes, the wallet opens, stream b opens', null],
  ['stream a opens, it closes, meera is chosen, stream b opens', 'meera'],
  ['stream a opens, meera is chosen, it closes, stream a opens', 'meera'],
])('%s: the next gift is for %p', (story, receiver) => {
  const rootView = { store: createStore(), history };
  for (const name of story.split(', ')) {
    const [eventAction, eventParams] = events[name] ?? [];
    handleHostEvent({ eventAction, eventParams } as HostEvent, rootView);
  }
  expect(rootView.store.get(selectedCohostAtom)).toBe(receiver);
  // Gifting data and chosen person must go together, or a screen would have one without the other.
  expect(rootView.store.get(cohostDataAtom) !== null).toBe(receiver !== null);
});

test('what the host opens sells nothing that was picked on an earlier visit', () => {
  store.set(selectedRechargeAtom, { optionId: 'coins-500', virtualAmount: 500, amount: 499 });
  handle('APP_ROOT_SCREEN_OPEN_SCREEN', screenOf({}));
  expect(store.get(selectedRechargeAtom)).toBeNull();
});

test('after a login the balance is asked for in the name of the new user', async () => {
  startServers();
  startHost('android', { user: 'ravi' });
  // The handler's promise isn't handed back by handleHostEvent, so the test waits for the balance
  // request itself and notes who the user is at that moment. A request sent before bootstrap had
  // stored the user would not give 1002.
  const askedBy = new Promise((resolve) => {
    const getInflowBalance = async () => {
      resolve(useUserStore.getState().userData?.userId);
      return { balance: 0 };
    };
    useVgStore.setState({ getInflowBalance });
  });
  handle('USER_LOGIN_SUCCESS');
  expect(await askedBy).toBe('1002');
});

// The order matters: the third call shows that a missing token clears the "two" stored by the
// second.
test('the token for test servers counts in staging only', () => {
  const send = (environment: string, token?: string) => {
    config.setActiveEnv(environment);
    handle('UPDATE_SANDBOX_ID', { token });
    return useUserStore.getState().sandboxHeader;
  };
  expect(send('production', 'one')).toBe('');
  expect(send('staging', 'two')).toBe('two');
  expect(send('staging')).toBe('');
  // The environment is shared by the whole file, so it is put back for the tests that follow.
  config.setActiveEnv('production');
});

// "toString" exists on every plain object, so it would pass for a handler if inherited names
// counted. The last row fails when the handler takes apart parameters that are undefined.
test.each([
  ['SOMETHING_NEW', {}, 'Unknown Action dispatched from Native: {"eventAction":"SOMETHING_NEW"'],
  ['toString', {}, 'Unknown Action dispatched from Native: '],
  ['APP_ROOT_SCREEN_OPEN_SCREEN', '', 'Error while opening screen : '],
  ['UPDATE_BATTLE_DATA', undefined, 'Error while updating the battle data screen : '],
])('the event %s with %j is reported', (action, params, message) => {
  handle(action, params);
  expect(report.mock.calls).toEqual([[expect.stringContaining(message), expect.any(Error)]]);
});

// Such a name has a handler that does nothing, which keeps it from being reported as unknown.
test('events for single screens pass by', () => {
  handle('REFRESH_LIVE_EXPLORE', {});
  expect(report).not.toHaveBeenCalled();
});
