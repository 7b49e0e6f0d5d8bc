/*
 * Checks `taskRoad` as a table: each row gives a task, the link from the server and the
 * circumstances of the visit, and names the road expected. Rows with several possible answers show
 * which one wins, for instance a creator's page over a task's own link.
 */
import settings from '../../../settings.json';
import type { LevelTask } from '../types';
import { type TaskRoad, taskRoad } from './taskRoad';

const live = { isAndroid: true, isFromProfile: false, isCreator: false };
const profile = { ...live, isFromProfile: true };
/**
 * Spread after `live` or `profile`, so that it overrides their `isAndroid`.
 */
const onIphone = { isAndroid: false };

/**
 * The path is percent-encoded inside the query. Decoded, `%2F` is a slash, `%3F` a question mark
 * and `%3D` an equals sign, which gives the path in `battle` with its own `id=7`.
 */
const BATTLE = 'https://zubi.example/live?path=%2Flivestream%2Fbattle%2Fleaderboard%3Fid%3D7';
const battle: TaskRoad = { to: 'screen', path: '/livestream/battle/leaderboard?id=7' };

const plain: Partial<LevelTask> = {};
const page: Partial<LevelTask> = {
  actionMeta: { actionType: 'WEB_LINK' },
  redirection: 'https://zubi.example/rules',
};
const linked: Partial<LevelTask> = {
  actionMeta: { actionType: 'LIVESTREAM_RN_LINK' },
  redirection: BATTLE,
};
const unlinked = { ...linked, redirection: '' };

test.each<[string, Partial<LevelTask>, string | undefined, typeof live, TaskRoad]>([
  ['a creator in their live', linked, BATTLE, { ...live, isCreator: true }, { to: 'live stream' }],
  ['a creator at home', linked, BATTLE, { ...profile, isCreator: true }, { to: 'go live' }],

  ['a page', page, BATTLE, live, { to: 'web page', url: 'https://zubi.example/rules' }],
  [
    'a page without an address',
    { ...page, redirection: '' },
    BATTLE,
    live,
    { to: 'web page', url: '' },
  ],

  ['a task in any live', plain, undefined, live, { to: 'live stream' }],
  ['a screen that the server names', plain, BATTLE, live, battle],
  ['a screen of its own', linked, 'https://zubi.example/live', live, battle],
  ['no screen of its own', unlinked, BATTLE, live, battle],
  ['a screen, on an iPhone', linked, undefined, { ...live, ...onIphone }, { to: 'live stream' }],

  ['from a profile', plain, '', profile, { to: 'link', url: `${settings.websiteUrl}live` }],
  ['from a profile, with a link', linked, undefined, profile, { to: 'link', url: BATTLE }],
  ['from an iPhone’s profile', linked, BATTLE, { ...profile, ...onIphone }, { to: 'live feed' }],
])('%s', (_name, task, link, visit, road) => {
  // The rows hold partial tasks, so the one required field is filled in here.
  expect(taskRoad({ taskId: '1', ...task }, link, visit)).toEqual(road);
});
