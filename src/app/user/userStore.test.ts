/*
 * Runs the user store against the simulated host and servers. The tests cover follow marks under
 * single and overlapping taps, currency settings merged over the defaults, and what the identity
 * getters answer with and without a user. Each test starts with asha signed in and no marks, and a
 * spy on the error reports lets the overlap cases count refusals.
 */
import { startServers } from '../../../simulator/api/adapter';
import { follows } from '../../../simulator/api/follows';
import { network, traffic } from '../../../simulator/api/network';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import { users } from '../../../simulator/host/users';
import { ErrorHandler } from '../errors/ErrorHandler';
import { storesReady } from '../storage/persistentStore';
import { getSessionId, getUserId, getUserLanguage } from './identity';
import type { UserData } from './types';
import { userService } from './userService';
import { useUserStore } from './userStore';

const store = useUserStore.getState;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const mark = () => store().followUserList.ravi;

beforeEach(async () => {
  startHost('android');
  startServers();
  // Drops the recorded calls but keeps the silent implementation, so each test counts its reports
  // from zero.
  report.mockClear();
  await storesReady();
  signIn('asha');
  useUserStore.setState({ followUserList: {} });
});

describe('following', () => {
  test('two taps follow and unfollow', async () => {
    // Not awaited yet, because the next line must see the mark change while the request is still
    // on its way.
    const first = store().followUser('ravi', 'live', 'profile', 'badge');
    expect(mark()).toBe(true);
    expect(await first).toEqual({ follow: true });
    expect(follows.asha.ravi).toBe(true);
    expect(await store().followUser('ravi', '', '')).toEqual({ follow: false });
    expect(mark()).toBe(false);

    // The second call passes empty texts and no referrer, so the store fills in "livestream" and
    // the leaderboard button, while the livestream id stays empty.
    const source = { clientType: 'android', currentScreen: 'profile', livestreamId: 'live' };
    const unknown = { clientType: 'android', currentScreen: 'livestream', livestreamId: '' };
    const button = 'leaderboard_follow_button';
    expect(traffic.map(({ sent }) => sent)).toEqual([
      {
        message: {
          f: 1,
          t: 0,
          u: 'ravi',
          r: 'badge',
          referrer: { ...source, referrerSource: 'badge' },
        },
        userId: users.asha.userId,
      },
      {
        message: {
          f: 0,
          t: 0,
          u: 'ravi',
          r: button,
          referrer: { ...unknown, referrerSource: button },
        },
        userId: users.asha.userId,
      },
    ]);
  });

  // The first tap follows and the second unfollows. When the second fails before the first
  // succeeds, the mark stays false until the first one ends; then the confirmed value true is
  // written back. When both succeed and the second ends first, the late answer of tap 1 is
  // ignored, since tap 2 was already taken, and the mark stays false.
  test.each([
    // Two quick taps on a member who is not followed: which requests fail, and in which order they end.
    ['both fail', [false, false], [0, 1], false],
    ['both fail, the second first', [false, false], [1, 0], false],
    ['only the second fails', [true, false], [0, 1], true],
    ['only the second fails, and first', [true, false], [1, 0], true],
    ['only the first fails', [false, true], [0, 1], false],
    ['both succeed', [true, true], [0, 1], false],
    ['both succeed, the second first', [true, true], [1, 0], false],
  ])('the mark is what the server knows when %s', async (_, outcomes, order, expected) => {
    // Each fake request parks its own ending here, so a row can settle them in its own order. Both
    // calls reach their request without waiting, so both entries exist before the loop starts.
    const ends: ((isTaken: boolean) => void)[] = [];
    jest.spyOn(userService, 'followUser').mockImplementation(
      () =>
        new Promise((resolve, reject) => {
          ends.push((isTaken) => (isTaken ? resolve({}) : reject(new Error('refused'))));
        }),
    );
    const taps = [store().followUser('ravi'), store().followUser('ravi')];
    for (const index of order) {
      ends[index]?.(outcomes[index] === true);
      // The store catches the refusal, so a failed tap doesn't throw here. Waiting lets one tap
      // finish completely before the next one ends.
      await taps[index];
    }
    expect(mark()).toBe(expected);
    expect(report).toHaveBeenCalledTimes(outcomes.filter((isTaken) => !isTaken).length);
    jest.mocked(userService.followUser).mockRestore();
  });

  test('the next user of the phone starts without marks', async () => {
    store().setFollowUserList({ ravi: true, meera: true });
    store().setUserData({ userId: '-1' } as UserData);
    expect(store().followUserList).toEqual({});
    signIn('asha');
    store().setFollowUserList({ ravi: true, meera: true });

    network.condition = 'failing';
    const lateFailure = store().followUser('ravi');
    store().setUserData({ userId: 'dev' } as UserData);
    await lateFailure;
    expect(store().followUserList).toEqual({});
  });
});

test('the coins keep their names when the host leaves some out', () => {
  // Only the display name "Gems" replaces a default. The switch "TRUE" counts as off because only
  // the exact text "true" is on, and the unknown field rate passes through.
  store().setVgConfig({
    configParsed: { inFlowCurrency: { displayName: 'Gems' }, rate: 2 },
    inflow_enabled: 'true',
    outflow_enabled: 'TRUE',
  });
  const expected = {
    inFlowCurrency: { currencyName: 'DORUZ', displayName: 'Gems' },
    outFlowCurrency: { currencyName: 'ZODA', displayName: 'Diviv' },
    inflow_enabled: true,
    outflow_enabled: false,
    rate: 2,
  };
  expect(store().vgConfigData).toEqual(expected);

  const leaderboard = { isEnabled: true, tooltipDuration: 3, toolTipText: 'Look' };
  // Without configParsed the currencies from the call before must survive, though the leaderboard
  // changes.
  store().setVgConfig({ platformLeaderboardConfig: leaderboard });
  expect(store()).toMatchObject({
    vgConfigData: expected,
    platformLeaderboardConfig: leaderboard,
  });
  store().setVgConfig({});
  expect(store().platformLeaderboardConfig).toMatchObject({ isEnabled: false, tooltipDuration: 7 });
});

test('an absent switch changes nothing', () => {
  store().setLiveStreakConfig({ timespent_enabled: true });
  store().setLiveStreakConfig(null);
  expect(store().liveSteakConfig).toEqual({ timespent_enabled: true });
});

test('nobody has a name too', () => {
  // The getters read the store at each call, so a state set here shows at once.
  useUserStore.setState({ userData: { sessionId: 's1', userLanguage: 'Hindi' } as UserData });
  expect([getUserId(), getSessionId(), getUserLanguage()]).toEqual(['unknown', 's1', 'Hindi']);
  useUserStore.setState({ userData: null });
  expect([getUserId(), getSessionId(), getUserLanguage()]).toEqual(['unknown', '', 'unknown']);
});
