/*
 * Tests the league's store and service against simulated servers: ids in paths, the merged
 * configuration, the count behind the onboarding, and questions kept on the phone. Configuration
 * and onboarding use mocked answers of `getExplorePage`, while the questions go through whole
 * restarts, since only those show what was stored.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';
import { startServers } from '../../simulator/api/adapter';
import { traffic } from '../../simulator/api/network';
import { restart } from '../../simulator/host/restart';
import { storesReady } from '../app/storage/persistentStore';
import { DEFAULT_CONFIG } from './constants';
import { LiveLeagueService } from './service';
import { useLeagueStore } from './store';
import type { LeagueConfig } from './types';

const { getState: league, getInitialState, setState } = useLeagueStore;

beforeEach(async () => {
  startServers();
  await storesReady();
  // Comes after the wait for the stores, so that nothing read back from the phone lands on top of
  // the reset.
  setState(getInitialState());
});
afterEach(() => jest.restoreAllMocks());

test('an id from a link stays in its place', async () => {
  await expect(LiveLeagueService.getTournamentDetails('../explore?a=')).rejects.toThrow();
  expect(traffic.map(({ path }) => path)).toEqual([
    '/livestream-vg-service/public/v1/tournaments/..%2Fexplore%3Fa%3D',
  ]);
});

test.each([
  ['none', undefined, DEFAULT_CONFIG],
  [
    'one without all tiers’ colours',
    { leaguePageTitle: 'Night League' },
    { ...DEFAULT_CONFIG, leaguePageTitle: 'Night League' },
  ],
])(
  'the pages have a whole configuration, also when the server sends %s',
  async (_, sent, config) => {
    const answer = { config: sent as Partial<LeagueConfig> | undefined };
    jest.spyOn(LiveLeagueService, 'getExplorePage').mockResolvedValue(answer);
    await league().fetchExplorePage();
    expect(league().config).toEqual(config);
  },
);

test('the onboarding shows until it was closed as often as configured', async () => {
  const answer = { config: { onboardingConfig: { showTimes: 2 } } };
  jest.spyOn(LiveLeagueService, 'getExplorePage').mockResolvedValue(answer);
  const showings: boolean[] = [];
  // With two showings allowed, the count at each fetch is 0, 0, 1 and 2. The first visit closes
  // nothing and so uses up none, and 2 is no longer below 2.
  for (const closes of [false, true, true, false]) {
    await league().fetchExplorePage();
    showings.push(league().showOnboarding);
    if (closes) league().hideOnboarding();
  }
  expect(showings).toEqual([true, true, true, false]);
});

test('whoever closes the onboarding before the list has come sees it once on that visit', async () => {
  const answer = { config: { onboardingConfig: { showTimes: 3 } } };
  jest.spyOn(LiveLeagueService, 'getExplorePage').mockResolvedValue(answer);
  // The host took the screen away, and left it open.
  await league().fetchExplorePage();
  // Not awaited yet: the fetch has noted a count of 0 and waits for its answer. Closing raises the
  // count to 1, and only that difference keeps the onboarding hidden, as 0 is still below 3.
  const loading = league().fetchExplorePage();
  league().hideOnboarding();
  await loading;
  expect(league().showOnboarding).toBe(false);
});

test('questions outlive a failed load, in the next run, too', async () => {
  await restart('League FAQ');
  // The second round shows that the first failure didn't overwrite the stored questions either.
  for (const _ of ['the run that fails', 'the next']) {
    await restart('League FAQ', { condition: 'failing' });
    expect(screen.getByText('What counts?')).toBeOnTheScreen();
  }
});

test('a phone that once stored no questions shows the usual ones', async () => {
  await AsyncStorage.setItem('leagueStore', JSON.stringify({ state: { faq: null } }));
  // With the server failing, the text can come only from the defaults, which must win over the
  // stored null.
  await restart('League FAQ', { condition: 'failing' });
  expect(screen.getByText('Top 3 Hosts!')).toBeOnTheScreen();
});
