/*
 * Exercises the store of a schedule's page without drawing it, against simulated servers and a
 * simulated host. Reminder and follow change the state at once, before their request is answered,
 * so these tests look at the state twice: while the request runs and after it has settled. The
 * rest covers what may be merged into a loaded schedule: the answer to the live question, a
 * renewed teaser, and a load that brought no schedule.
 */
import { startServers } from '../../simulator/api/adapter';
import { network, traffic } from '../../simulator/api/network';
import { host } from '../../simulator/host/host';
import { signIn } from '../../simulator/host/signIn';
import { startHost } from '../../simulator/host/startHost';
import { facade } from '../app/api/facade';
import { useUserStore } from '../app/user/userStore';
import { hasReminder, isFollowed, reminderOf } from './details';
import { ScheduleLivestreamService } from './service';
import { createScheduleEventStore } from './store';
import type { ScheduleDetails, ScheduledLive, Teaser } from './types';

const SCHEDULE = 'schedule-song';
const RAVI = '1002';

/** A page that has loaded, with what the test wants to have been answered. */
async function openStore(answer: Partial<ScheduleDetails> = {}) {
  // Each test gets a store of its own, so no reminder or follow carries over.
  const store = createScheduleEventStore();
  await store.getState().fetchSchedule(SCHEDULE);
  // Laid over the fetched answer at its top level only: a given `subscriptionDetails` or
  // `hostMeta` replaces the fetched one whole.
  store.setState(({ schedule }) => ({ schedule: { ...(schedule as ScheduleDetails), ...answer } }));
  // Forgets the page's own load, so that the recorded traffic holds just what the test causes.
  traffic.length = 0;
  // The spread copies the state as it is now. `schedule` is therefore replaced by a function that
  // reads the store anew, or later changes would not be seen.
  return { ...store.getState(), schedule: () => store.getState().schedule as ScheduleDetails };
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

beforeEach(() => {
  startHost('android');
  startServers();
  signIn('asha');
});
// Some tests spy on the service or the facade, which all tests share.
afterEach(() => jest.restoreAllMocks());

const toSchedule = { entityId: SCHEDULE, metaData: { scheduleId: SCHEDULE } };

// `more` is laid over the common fields of the request. Ending a reminder for all of a host's live
// streams names the host as entity, while `metaData` still holds the schedule; `entityType` goes
// along only when subscribing.
test.each([
  [undefined, 'SUBSCRIBE_CURRENT', { entityType: 'LIVESTREAM_SCHEDULE' }],
  ['SUBSCRIBE_CURRENT', 'UNSUBSCRIBE_CURRENT', {}],
  ['SUBSCRIBE_ALL', 'UNSUBSCRIBE_ALL', { entityId: RAVI }],
  ['UNSUBSCRIBED', 'SUBSCRIBE_CURRENT', { entityType: 'LIVESTREAM_SCHEDULE' }],
])('a reminder that is %s: a press sends %s', async (status, action, more) => {
  const subscriptionDetails = status ? { data: [{ status }] } : undefined;
  const { subscribeEvent, schedule } = await openStore({ subscriptionDetails });

  // Left pending on purpose, so that the next lines meet the state while the request is under way.
  const isDone = subscribeEvent();
  // The button has changed by now, and a second press comes too early.
  expect(reminderOf(schedule())).toBe(status ? undefined : 'SUBSCRIBE_CURRENT');
  // A press during a running request resolves to undefined and sends nothing, which the single
  // entry in the traffic confirms below.
  expect(await subscribeEvent()).toBeUndefined();
  expect(await isDone).toBe(action);

  expect(traffic.map(({ sent }) => sent)).toEqual([{ ...toSchedule, action, ...more }]);
  // The host gets the schedule's id for each action, even where the request named the live
  // stream's host.
  expect(host.argsOf('LiveStream.updateReminderWithScheduleId')).toEqual([[action, SCHEDULE]]);
  expect(hasReminder(schedule())).toBe(action === 'SUBSCRIBE_CURRENT');
});

test('what the server refuses is taken back', async () => {
  const subscriptionDetails = { data: [{ status: 'SUBSCRIBE_ALL' }] };
  // An `f` of "1" marks the host as followed, so both presses undo something and both have to be
  // restored.
  const page = await openStore({ subscriptionDetails, hostMeta: { f: '1' } });
  network.condition = 'failing';
  const requests = [page.subscribeEvent(), page.followUser()];
  // Read before the requests are awaited: both changes already show.
  expect([hasReminder(page.schedule()), isFollowed(page.schedule().hostMeta)]).toEqual([
    false,
    false,
  ]);
  await Promise.all(requests);
  expect([reminderOf(page.schedule()), isFollowed(page.schedule().hostMeta)]).toEqual([
    'SUBSCRIBE_ALL',
    true,
  ]);
  // The two requests run side by side, so the order of their toasts is left open.
  expect(toasts()).toEqual(
    expect.arrayContaining(['Remind status could not be changed', 'Follow user failed']),
  );
  // The host is not told of a change that didn't last.
  expect(host.argsOf('LiveStream.updateReminderWithScheduleId')).toEqual([]);
});

test('a reminder and a follow whose answers got lost count, and the boards know of the follow', async () => {
  const page = await openStore();
  // Set after the page has loaded, as the load itself needs its answer.
  network.condition = 'answer lost';
  expect(await page.subscribeEvent()).toBe('SUBSCRIBE_CURRENT');
  await page.followUser();
  expect([hasReminder(page.schedule()), isFollowed(page.schedule().hostMeta)]).toEqual([
    true,
    true,
  ]);
  expect(toasts()).toEqual([]);
  // The follow also goes into the user store, under the host's id, where it can be read outside
  // this page.
  expect(useUserStore.getState().followUserList[RAVI]).toBe(true);
});

test('a reminder that is set when somebody else has logged in is none of theirs', async () => {
  const { subscribeEvent } = await openStore();
  const isDone = subscribeEvent();
  // The user changes while the request is still running. The press then resolves to undefined, and
  // the host is not told of a reminder that belongs to the one before.
  signIn('ravi');
  expect(await isDone).toBeUndefined();
  expect(host.argsOf('LiveStream.updateReminderWithScheduleId')).toEqual([]);
});

const LINK = 'https://zubi.example/live/1';

// The columns are the live stream before, the server's answer and the live stream after. The
// answer's `status` is stored as `livestreamStatus`, other fields such as the title survive, and a
// link is taken only where there was none: an empty one is replaced, but "other" never displaces
// `LINK`.
test.each<[string, ScheduledLive | undefined, object[], ScheduledLive | undefined]>([
  [
    'brings the link that there was none of before',
    { title: 'Talk', livestreamLink: '' },
    [{ livestreamInfo: { status: 'ACTIVE', livestreamLink: LINK } }],
    { title: 'Talk', livestreamStatus: 'ACTIVE', livestreamLink: LINK },
  ],
  [
    'keeps the link that was fetched',
    { livestreamLink: LINK },
    [{ livestreamInfo: { status: 'ACTIVE', livestreamLink: 'other' } }],
    { livestreamStatus: 'ACTIVE', livestreamLink: LINK },
  ],
  [
    'tells of a live stream that the schedule said nothing of',
    undefined,
    [{ livestreamInfo: { status: 'ACTIVE', livestreamLink: LINK } }],
    { livestreamStatus: 'ACTIVE', livestreamLink: LINK },
  ],
  ['may know nothing', { livestreamStatus: 'SCHEDULED' }, [], { livestreamStatus: 'SCHEDULED' }],
])('the question whether it has begun %s', async (_, livestreamInfo, data, after) => {
  const { checkLiveStreamStatusPing, schedule } = await openStore();
  // Writes into the stored record itself. `Object.assign` copies undefined too, so the third row
  // really removes what the load had brought.
  Object.assign(schedule().data, { livestreamInfo });
  jest
    .spyOn(ScheduleLivestreamService, 'scheduleCurrentStatusPing')
    .mockResolvedValueOnce({ data } as never);
  await checkLiveStreamStatusPing();
  expect(schedule().data.livestreamInfo).toEqual(after);
});

test('a new teaser comes alone, and to the page of its schedule', async () => {
  const teaser: Teaser = { status: 'PENDING' };
  const page = await openStore();
  const before = page.schedule();
  // A teaser for another schedule leaves the page as it was.
  page.renewTeaser({ ...before.data, scheduleId: 'another', teaser });
  expect(page.schedule()).toEqual(before);
  // The changed `scheduleTs` of 0 must not arrive: only the teaser is taken from the record.
  page.renewTeaser({ ...before.data, scheduleTs: 0, teaser });
  expect(page.schedule()).toEqual({ ...before, data: { ...before.data, teaser } });
});

test('an answer without the schedule is a failed load', async () => {
  // Replaced at the facade, below the service, so that the check for `data` in `getSchedule` still
  // runs and throws.
  jest.spyOn(facade, 'get').mockResolvedValueOnce({ serverTs: 1 });
  // Not `openStore`, which expects its load to bring a schedule.
  const store = createScheduleEventStore();
  await store.getState().fetchSchedule(SCHEDULE);
  expect(store.getState()).toMatchObject({ schedule: null, error: true, scheduleLoading: false });
});
