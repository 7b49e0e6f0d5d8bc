/*
 * Drives `useDeleteSchedule` against simulated servers and a simulated host. The network's
 * condition and the signed-in user decide how a deletion ends, and the callbacks, the toasts and
 * the recorded traffic show what came of it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import { type NetworkCondition, network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { signIn } from '../../../simulator/host/signIn';
import { startHost } from '../../../simulator/host/startHost';
import type { UserName } from '../../../simulator/host/users';
import { ScheduleLivestreamService } from '../service';
import type { ScheduleDetails } from '../types';
import { useDeleteSchedule } from './useDeleteSchedule';

const SONG = 'schedule-song';
const NOT_DELETED = 'Schedule could not be deleted';
const NO_INTERNET = 'No internet connection, Connect to the internet and try again';

function start(user: UserName) {
  startHost('android');
  startServers();
  signIn(user);
  const outcomes: string[] = [];
  const { result } = renderHook(() =>
    useDeleteSchedule({
      onDeleted: () => outcomes.push('deleted'),
      onFailure: () => outcomes.push('failed'),
    }),
  );
  return {
    outcomes,
    isDeleting: () => result.current.isDeleting(SONG),
    // Both calls come from one render and start before either is answered. The second returns
    // early because the first puts the id into the hook's set before it awaits anything.
    async pressTwice() {
      const { deleteSchedule } = result.current;
      await act(() => Promise.all([deleteSchedule(SONG), deleteSchedule(SONG)]));
    },
  };
}

const deletions = () => traffic.filter(({ method }) => method === 'DELETE').length;
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

// The columns are the user, the network, the callback that is told and the toasts. After an error
// the hook asks for the schedule, so a lost answer can still end as deleted.
test.each<[string, UserName, NetworkCondition, string, string[]]>([
  ['goes well', 'ravi', 'good', 'deleted', []],
  ['loses its answer', 'ravi', 'answer lost', 'deleted', []],
  ['is refused', 'asha', 'good', 'failed', [NOT_DELETED]],
  ['meets broken servers', 'ravi', 'failing', 'failed', [NOT_DELETED]],
  // Nobody knows what became of it.
  ['has no network', 'ravi', 'offline', 'failed', [NO_INTERNET]],
])('a deletion that %s', async (_what, user, condition, outcome, said) => {
  const { outcomes, isDeleting, pressTwice } = start(user);
  network.condition = condition;
  await pressTwice();
  // Counts the deletion alone; the question that follows an error is a GET.
  expect(deletions()).toBe(1);
  expect(outcomes).toEqual([outcome]);
  expect(toasts()).toEqual(said);

  // What is gone can't be deleted again. The rest can be tried again.
  expect(isDeleting()).toBe(outcome === 'deleted');
  await pressTwice();
  // A failure takes the id out of the set, so pressing twice again sends one more request, 2 in
  // all. After a success the id stays and the count remains 1.
  expect(deletions()).toBe(outcome === 'deleted' ? 1 : 2);
});

// `null` leaves the simulated server to answer for itself; the other row puts a record with the
// deleted status in place of the next answer.
test.each([
  ['has forgotten', null],
  ['keeps as deleted', { data: { livestreamInfo: { livestreamStatus: 'SCHEDULE_DELETED' } } }],
])('another phone was faster: the server %s the schedule', async (_how, kept) => {
  const { outcomes, pressTwice } = start('ravi');
  // Goes past the hook, whose set therefore doesn't hold the id yet, and its own deletion is still
  // sent.
  await ScheduleLivestreamService.deleteSchedule(SONG);
  const ask = jest.spyOn(ScheduleLivestreamService, 'getSchedule');
  if (kept) ask.mockResolvedValueOnce(kept as ScheduleDetails);
  await pressTwice();
  expect(outcomes).toEqual(['deleted']);
  expect(toasts()).toEqual([]);
});
