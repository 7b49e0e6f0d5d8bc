/*
 * Checks nextLeagueStep as a table: who presses, from which currentScreen, and the step that must
 * come out. The presses build on one another by spreading, so a change to `viewer` reaches each
 * row.
 */
import { type LeaguePress, nextLeagueStep } from './nextLeagueStep';

const viewer = { hasDetails: false, creatorAccess: false, isHost: false, isLoggedIn: true };
const onCard = { ...viewer, hasDetails: true };
/**
 * No isHost here, so only the screen decides: profile and link give 'go live', the others fall
 * through to 'details'.
 */
const creator = { ...onCard, creatorAccess: true, selectedStatus: 'host' } as const;
/**
 * Without selectedStatus the press still counts as a creator's, since only the gifter side is
 * excluded.
 */
const goLive = { ...viewer, creatorAccess: true };

const profile = 'Profile settings page';
const preLive = 'Pre go live page';
const link = 'Deeplink';
/**
 * Matches none of the named ways in, which is how a live stream is recognised.
 */
const live = 'unknown';

// Screens are compared exactly, so the percent-encoded profile text misses the profile branch and
// ends in 'close'.
test.each<[string, Omit<LeaguePress, 'currentScreen'>, string, string]>([
  ['a creator on a card', creator, profile, 'go live'],
  ['a creator on a card', creator, link, 'go live'],
  ['a creator on a card', creator, preLive, 'details'],
  ['a creator on a card', creator, live, 'details'],
  ['the live’s host on a card', { ...creator, isHost: true }, live, 'close'],
  [
    'its host among gifters',
    { ...creator, isHost: true, selectedStatus: 'gifter' },
    live,
    'details',
  ],
  ['a creator among gifters', { ...creator, selectedStatus: 'gifter' }, profile, 'details'],
  ['a creator where only gifters race', { ...creator, creatorAccess: false }, profile, 'details'],

  ['“Go Live”', goLive, profile, 'go live'],
  ['“Go Live”', goLive, 'Profile%20settings%20page', 'close'],
  ['“Go Live” by the live’s host', { ...goLive, isHost: true }, live, 'close'],
  ['“Watch Live”', viewer, profile, 'live feed'],
  ['“Watch Live”', viewer, link, 'close'],
  ['“Watch Live”, logged out', { ...viewer, isLoggedIn: false }, live, 'log in'],
  ['“Watch Live”, logged out', { ...viewer, isLoggedIn: false }, profile, 'live feed'],
])('%s, %j, from “%s”: %s', (_who, press, currentScreen, step) => {
  expect(nextLeagueStep({ ...press, currentScreen })).toBe(step);
});
