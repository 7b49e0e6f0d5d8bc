/*
 * Checks what an announcer does when the answer to a creation is lost or makes no sense. It then
 * looks for the event in the list of schedules, and the try succeeds only if it finds it there.
 * Both calls of the service are spied on, and each test queues their answers in the order in which
 * the announcer will ask for them.
 */
import { ScheduleLivestreamService } from '../service';
import type { ScheduleRecord } from '../types';
import { createAnnouncer } from './announcer';

const START = new Date(2024, 2, 5, 19, 30).getTime();
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const entries = (start: number) => ({
  coverPicture: '',
  eventTime: String(start),
  eventTitle: '',
  topic: '',
  description: '',
});
const creation = { preLivestreamId: '', coverPicStatus: 'Default', createdId: '1002-7' } as const;

const create = jest.spyOn(ScheduleLivestreamService, 'createLiveStreamSchedule');
const list = jest.spyOn(ScheduleLivestreamService, 'getScheduleLivestreams');
const listed = (scheduleTs: number, scheduleStatus: ScheduleRecord['scheduleStatus']) => ({
  data: { upcomingSchedules: [{ scheduleId: '1', hostId: '1002', scheduleTs, scheduleStatus }] },
});

// The limit is less than a minute either way: a start 30,000 ms early still matches, while one
// exactly 60,000 ms late doesn't.
test.each([
  ['that starts then', START, 'IN_REVIEW', true],
  ['whose start the server has rounded', START - 30_000, 'APPROVED', true],
  ['a minute later', START + MINUTE, 'APPROVED', false],
  ['that was rejected', START, 'REJECTED', false],
] as const)('a lost answer is made up for by a schedule %s: %d %s %s', async (...row) => {
  const [, scheduleTs, status, isFound] = row;
  create.mockRejectedValueOnce(new Error('timeout'));
  list.mockResolvedValueOnce(listed(scheduleTs, status));
  const sending = createAnnouncer()(entries(START), '', creation);
  const outcome = await sending.then(
    () => true,
    () => false,
  );
  expect(outcome).toBe(isFound);
});

test('a hotel’s login page in place of an answer doesn’t mean that there is a schedule', async () => {
  // This promise resolves, so the failure has to come from the check of the answer itself. The
  // list that follows holds no schedules and confirms nothing.
  create.mockResolvedValueOnce('<html>Room and name, please</html>');
  list.mockResolvedValueOnce({ data: {} });
  await expect(createAnnouncer()(entries(START), '', creation)).rejects.toThrow();
});

test.each([
  ['has arrived meanwhile, which stays alone', START, START, [0]],
  ['has not, which is made now', START - HOUR, START + HOUR, [0, HOUR]],
])('another time, after a try that %s', async (_, planned, scheduled, sent) => {
  const announce = createAnnouncer();
  create.mockReset().mockRejectedValueOnce(new Error('timeout')).mockResolvedValueOnce({});
  // The first list fails too, so the first try stays in doubt. The second list is asked for at the
  // start of the next try, before anything is sent.
  list.mockRejectedValueOnce(new Error('away')).mockResolvedValueOnce(listed(planned, 'APPROVED'));
  await expect(announce(entries(START), '', creation)).rejects.toThrow('timeout');
  expect(await announce(entries(START + HOUR), '', creation)).toEqual(entries(scheduled));
  // Offsets from START of what was really sent: [0] means that the second try made no request of
  // its own.
  expect(create.mock.calls.map(([{ scheduleTs }]) => scheduleTs - START)).toEqual(sent);
});
