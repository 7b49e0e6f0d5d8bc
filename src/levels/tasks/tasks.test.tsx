/*
 * Runs the task list and the popup together on a simulated host, with a real router and a jotai
 * store that the tests can reach. A small page puts both parts side by side and prints the current
 * path, so navigation shows up as text. Questions to the server are held open by a spy, which lets
 * a test act between the press and the answer. Leaving for the live stream is seen as a call to
 * close the host's screen.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { createStore, Provider } from 'jotai';
import { Text } from 'react-native';
import { host } from '../../../simulator/host/host';
import { settle, trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { LivestreamService } from '../../app/LivestreamService';
import { createLocation } from '../../app/router/history';
import { Router, useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import type { LevelTask } from '../types';
import { selectedTaskAtom } from '../values';
import { TaskDetailsPopUp } from './TaskDetailsPopUp';
import { UserTaskList } from './UserTaskList';

/**
 * Both counts are 3, so it is complete when shown as a challenge. `actionRequired` makes a press
 * on the popup's button ask the server first.
 */
const battle: LevelTask = {
  taskId: 'battle',
  name: 'Join a battle',
  description: 'We take you to one',
  curCount: 3,
  targetCount: 3,
  pointsToCredit: 12_345,
  actionRequired: true,
};
/**
 * Differs in its id, which is what makes the popup start afresh when the selection moves here from
 * `battle`.
 */
const gifts: LevelTask = { ...battle, taskId: 'gifts', name: 'Send gifts' };

/** The finger then rests, as every guard wants it to. */
const REST = 350;

/**
 * Stands for the page's own reaction to a back press; a call means that the press got past the
 * popup.
 */
const leavePage = jest.fn(() => true);
/**
 * The same props go to list and popup, as both take the flags for challenges and creators. The
 * null in the default list checks that empty entries are skipped.
 */
function Page(look: Partial<Parameters<typeof UserTaskList>[0]>) {
  useBackHandler({ onBackPressed: leavePage });
  return (
    <>
      <Text>{useLocation().pathname}</Text>
      <UserTaskList
        activeTaskList={[battle, null, gifts]}
        userXp={950}
        userLevel="Lv 7"
        {...look}
      />
      <TaskDetailsPopUp {...look} />
    </>
  );
}

let store: ReturnType<typeof createStore>;
const show = (look?: Parameters<typeof Page>[0]) =>
  render(
    <Provider store={store}>
      <Router first={createLocation('/user/levels')}>
        <Page {...look} />
      </Router>
    </Provider>,
  );
/**
 * Sets the selection directly, without a row and its tracking event.
 */
const select = (task: LevelTask | null) => act(() => store.set(selectedTaskAtom, task));
const popup = () => screen.queryByTestId('task-item-popup');
const button = () => screen.getByRole('button', { name: /Complete/ });
const closings = () => host.argsOf('Launcher.closeScreen').length;

/** Leaves a question for a link open until the test answers it. */
function holdAnswers() {
  // Placeholders until the service is called. A test must press the button before it answers, or
  // the answer goes nowhere.
  let answer = (_link: string) => {};
  let fail = (_error: Error) => {};
  const ask = jest.spyOn(LivestreamService, 'getBattleLivestreamDeeplink').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answer = (deeplinkUrl) => resolve({ data: { deeplinkUrl } });
        fail = reject;
      }),
  );
  return {
    ask,
    // Looks up `answer` when it is called, so it settles the latest question. The async `act` lets
    // the code after the await run before the test goes on.
    answer: (path: string) => act(async () => answer(`live?path=${path}`)),
    fail: (error: Error) => act(async () => fail(error)),
  };
}

beforeEach(() => {
  startHost('android');
  // A new store for each test, so no selection carries over from the one before.
  store = createStore();
  leavePage.mockClear();
});
afterEach(() => jest.restoreAllMocks());

test('a press asks once for the link, shows that it does, and leads there', async () => {
  const { ask, answer } = holdAnswers();
  show();
  select(battle);
  fireEvent.press(button());
  fireEvent.press(button());
  // Waits out the rest after a press. The third press then proves that the guard holds for as long
  // as the answer is pending, not just for a moment.
  await settle(REST);
  fireEvent.press(button());
  expect(ask).toHaveBeenCalledTimes(1);
  expect(button()).toBeBusy();

  await answer('/battle');
  expect(screen.getByText('/battle')).toBeOnTheScreen();
});

test.each<[string, () => void]>([
  ['closed the task', () => fireEvent.press(screen.getByTestId('task-item-popup-close'))],
  ['gone back', () => act(() => void pressHardwareBack())],
  ['turned to another task', () => select(gifts)],
  [
    'opened it again',
    () => {
      // The null in between matters: both selections have the key `battle`, so without it the
      // popup would stay mounted and the answer would still count.
      select(null);
      select(battle);
    },
  ],
])('a late link leads nobody away who has %s', async (_, leave) => {
  const { answer } = holdAnswers();
  show();
  select(battle);
  fireEvent.press(button());
  leave();
  await answer('/battle');
  // The path is unchanged, the host's screen is still open, and the page never got the back press:
  // the answer had no effect, and leaving the task closed the popup alone.
  expect(screen.getByText('/user/levels')).toBeOnTheScreen();
  expect(closings()).toBe(0);
  expect(leavePage).not.toHaveBeenCalled();
});

test('without an answer any live stream will do', async () => {
  const { fail } = holdAnswers();
  show();
  select(battle);
  fireEvent.press(button());
  // The failure ends as an undefined link, for which `taskRoad` falls back to the live stream
  // under the page; getting there closes the screen once.
  await fail(new AxiosError('Network Error'));
  expect(closings()).toBe(1);
});

test('a page that closes with its task open leaves nothing for the next one to show', () => {
  show();
  select(battle);
  screen.unmount();
  // The store outlives the page here, so the null shows that the atom is cleared when its last
  // reader unmounts.
  expect(store.get(selectedTaskAtom)).toBeNull();
});

test('a row opens its task, and tells so once', () => {
  show();
  const row = screen.getByText('Join a battle');
  fireEvent.press(row);
  fireEvent.press(row);
  expect(popup()).toBeOnTheScreen();
  // 1284 is the event id that `trackLevels` sends. One entry in the list proves that the second
  // press reported nothing.
  expect(trackedEvents(1284)).toMatchObject([
    { widgetClicked: 'Task', widgetMeta: 'battle', userXp: 950, userLevel: 'Lv 7' },
  ]);
});

test('a challenge has an event of its own, and says when it is done', () => {
  const onTaskClickEvent = jest.fn();
  show({ isChallenges: true, onTaskClickEvent });
  expect(screen.queryByText('Challenges')).toBeNull();
  fireEvent.press(screen.getByText('Join a battle'));
  expect(onTaskClickEvent).toHaveBeenCalledWith(battle);
  // The page's own handler replaces the shared event; it doesn't come on top of it.
  expect(trackedEvents(1284)).toEqual([]);
  expect(screen.getByText('Challenge Completed')).toBeOnTheScreen();

  // Nothing was to be counted, so nothing is done yet.
  select({ taskId: 'rules' });
  expect(screen.getByText('Complete Challenge')).toBeOnTheScreen();
});

// 12,345 is shortened to 12.3K while 9999 stays whole. On a creator's page the amount has a space
// after it, and without points there is no amount at all.
test.each([
  [{ pointsToCredit: 12_345 }, false, '12.3K'],
  [{ pointsToCredit: 0 }, false, '0'],
  [{ pointsToCredit: 9999 }, true, '9999 '],
  [{}, true, null],
])('%j on a creator’s page (%s) reads %j', (points, isCreatorLevel, text) => {
  const task = { taskId: 'live', name: 'Go live', ...points };
  show({ activeTaskList: [task], isCreatorLevel });
  const row = within(screen.getByTestId('levels-task-item'));
  // `String` replaces the default normalizer, which would trim the trailing space that one row
  // looks for. With no amount expected, the name must be the row's only text.
  if (text) expect(row.getByText(text, { normalizer: String })).toBeOnTheScreen();
  else expect(row.getAllByText(/./)).toHaveLength(1);
});
