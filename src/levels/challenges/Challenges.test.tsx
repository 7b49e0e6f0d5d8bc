/*
 * Opens the challenges through the simulator and checks tabs, time left, failures, rewards and
 * events. Some tests put their own answer in place with `answerWith`, others use the simulator's
 * and change the path, the user or the network. `press` waits for what follows a press, so the
 * next line can look at the result at once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { LivestreamService } from '../../app/LivestreamService';

/**
 * A text may be on the screen more than once, as title and elsewhere; the first one is pressed. If
 * there is none, `getAllByText` throws.
 */
async function press(text: string) {
  fireEvent.press(screen.getAllByText(text)[0] as never);
  await settle();
}

/**
 * Cuts each event down to the three fields that matter here, so that whole lists can be compared.
 */
const events = () =>
  trackedEvents(1996179779).map(({ widget_clicked, widget_meta, Tab }) => [
    widget_clicked,
    widget_meta,
    Tab,
  ]);

/**
 * Without an argument the answer has no data at all, which is something else than an empty list of
 * tabs.
 */
const answerWith = (tabs?: object[]) =>
  jest
    .spyOn(LivestreamService, 'getUserChallengesData')
    .mockResolvedValue({ data: tabs && { tabs } });

afterEach(() => jest.restoreAllMocks());

test('a look at another tab doesn’t give more time', async () => {
  const now = Date.now();
  // The clock stands still from before the answer arrives, so that the time left can be foretold
  // exactly.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  answerWith([
    { tabKey: 'Daily', challenges: [{ curCount: 0, targetCount: 1, remainingTime: 3_600_000 }] },
    { tabKey: 'Weekly' },
  ]);
  await openScreen('Challenges');
  expect(screen.getByText(/1:00:00/)).toBeOnTheScreen();

  // Ten minutes later, 50 of the 60 are left. Going to the other tab and back mounts the challenge
  // anew, and it must not start again from the full hour.
  clock.mockReturnValue(now + 600_000);
  await press('Weekly');
  await press('Daily');
  expect(screen.getByText(/50:00/)).toBeOnTheScreen();
});

// The name has to match exactly: "weekly" finds no tab, so the first one stays open and nothing is
// told.
test.each([
  ['Weekly', [['Tab', 'Weekly', 'Weekly']]],
  // The first one is open from the start.
  ['Daily', []],
  ['weekly', []],
])('the path names the tab %s', async (tabId, seen) => {
  await openScreen('Challenges', { path: `/user/challenges/${tabId}` });
  expect(events()).toEqual(seen);
  const [other] = tabId === 'Weekly' ? ['Daily'] : ['Weekly'];
  await press(other);
  // The second press meets the open tab, so only one event is added.
  await press(other);
  expect(events()).toEqual([...seen, ['Tab', other, other]]);
});

test.each(['Challenges', 'Challenges, profile'])(
  '%s that did not load can be left, and asked for again',
  async (opening) => {
    await openScreen(opening, { condition: 'failing' });
    fireEvent.press(screen.getByLabelText('Back'));
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);

    // Opened afresh, since the first opening was used up by leaving it.
    await openScreen(opening, { condition: 'failing' });
    // Has to come before the press, as that is what sends the new request.
    network.condition = 'good';
    await press('Refresh');
    expect(screen.getByText('Three tasks, one evening')).toBeOnTheScreen();
  },
);

test('a visitor is told why there is nothing to see', async () => {
  await openScreen('Challenges', { phone: { user: 'nobody' } });
  expect(screen.getByText('Log in to see your challenges')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});

test('an answer without tabs is a failure, and one with none isn’t', async () => {
  answerWith();
  await openScreen('Challenges');
  expect(screen.getByText('Refresh')).toBeOnTheScreen();

  answerWith([]);
  await press('Refresh');
  // Without any tab there is no name "Daily", hence the text about weekly challenges.
  expect(screen.getByText(/^Keep levelling up to unlock Weekly/)).toBeOnTheScreen();
});

test('a reward tells what is missing for it, or that it has come', async () => {
  await openScreen('Challenges, weekly');
  await press('Heart frame');
  expect(screen.getByText(/Complete the challenge to unlock Heart frame/)).toBeOnTheScreen();
  await press('Close');
  await press('Crown frame');
  expect(screen.getByText(/Crown frame collected, Use now/)).toBeOnTheScreen();
  await press('Close');
  await press('Read how levels work');
  expect(screen.getByText('Complete Challenge')).toBeOnTheScreen();
  // Leaves out the first event, which tells that the weekly tab was opened.
  expect(events().slice(1)).toEqual([
    ['Reward', 'level-5-0', 'WEEKLY_CHALLENGE'],
    ['Reward', 'level-8-0', 'WEEKLY_CHALLENGE'],
    ['Task', 'read-rules', 'WEEKLY_CHALLENGE'],
  ]);
  // The presses on this page must not be told under this other event as well.
  expect(trackedEvents(1284)).toEqual([]);
});
