/*
 * Plays the server for planned live streams: listing, creating and deleting them, their details,
 * reminders and teasers. The schedules and reminders are shared state. Records pass through
 * `current` on their way out, because the first stream's time and status depend on the clock and
 * aren't stored with it. A deleted stream leaves the list, and its state is then worked out from
 * its absence.
 */
import type { ReminderStatus } from '../../src/app/host/LivestreamModule';
import type {
  NewSchedule,
  ScheduleCreateConfig,
  ScheduleDetails,
  ScheduleListAnswer,
  ScheduleRecord,
  Teaser,
} from '../../src/schedule/types';
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { follows } from './follows';
import { picture } from './gifts';
import { senderOf, viewerOf } from './sender';

/** How the live streams of these days are planned. */
export const scheduleDesk = serverState(() => ({
  canCreate: true,
  hasMissed: true,
  canRemind: true,
  /** Until the first one begins, in seconds from when somebody first asks. */
  startsIn: 3600,
  startsAt: 0,
}));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const teaser = (status: Teaser['status']): Teaser => ({
  status,
  video: 'https://videos.zubi.example/teaser.mp4',
  thumb: picture('guitar'),
  caption: 'Two new songs, and one that nobody has heard yet',
});

/**
 * Fields in `more` replace the defaults whole and aren't merged: whoever passes a livestreamInfo
 * must give all of it. Times are set in hours from now, and a negative number lies in the past.
 */
function schedule(
  name: string,
  title: string,
  inHours: number,
  more: Partial<ScheduleRecord> = {},
): ScheduleRecord {
  return {
    scheduleId: `schedule-${name}`,
    hostId: users.ravi.userId,
    scheduleTs: Date.now() + inHours * HOUR,
    scheduleStatus: 'APPROVED',
    livestreamInfo: {
      livestreamId: `live-${name}`,
      title,
      coverPic: picture(`cover-${name}`),
      description:
        'Bring your wishes: I sing whatever you write, for as long as my voice and the neighbours bear it. Tea is on me.',
      livestreamStatus: 'SCHEDULED',
      livestreamLink: `https://zubi.example/live/live-${name}`,
    },
    ...more,
  };
}

/**
 * One schedule for each case that the screens tell apart: approved, in review, rejected, and
 * teasers that are approved, pending or private.
 */
const planned = serverState(() => ({
  upcoming: [
    schedule('soon', 'Songs on demand', 1),
    schedule('song', 'A song for the rain', 20, { teaser: teaser('APPROVED') }),
    schedule('review', 'Midnight talk', 26, { scheduleStatus: 'IN_REVIEW' }),
    schedule('rejected', 'Win a phone', 30, {
      scheduleStatus: 'REJECTED',
      rejectionMessage: 'Prizes need our consent first',
    }),
    schedule('pending', 'Guitar for beginners, in ten easy steps', 48, {
      teaser: teaser('PENDING'),
    }),
    schedule('private', 'Open rehearsal', 100, { teaser: teaser('PRIVATE') }),
  ],
  missed: [schedule('missed', 'Breakfast with Ravi', -20)],
}));

/**
 * By user, then by schedule id. A missing entry means that there is no reminder.
 */
const reminders = serverState<Record<UserName, Record<string, string>>>(() => ({
  asha: {},
  ravi: {},
}));

type Viewer = ReturnType<typeof viewerOf>;

export const reminderStatus = (viewer: Viewer, scheduleId: string) =>
  viewer ? reminders[viewer.handle][scheduleId] : undefined;

/** The first one begins when the phone's day wants it to. */
function current(record: ScheduleRecord): ScheduleRecord {
  if (record.scheduleId !== 'schedule-soon') return record;
  // The countdown starts with the first look, whichever route it comes through, and later looks
  // keep the same moment. With startsIn 3600 the stream turns ACTIVE an hour after that.
  scheduleDesk.startsAt ||= Date.now() + scheduleDesk.startsIn * 1000;
  const isLive = Date.now() >= scheduleDesk.startsAt;
  const livestreamStatus = isLive ? 'ACTIVE' : 'SCHEDULED';
  // A copy: the stored record keeps its old time and status, so compare times on what this
  // returns.
  return {
    ...record,
    scheduleTs: scheduleDesk.startsAt,
    livestreamInfo: { ...record.livestreamInfo, livestreamStatus },
  };
}

/** A live stream that is still to come, or was missed. */
export function scheduleInfo(id: string): ScheduleRecord | undefined {
  const record = [...planned.upcoming, ...planned.missed].find(
    ({ scheduleId }) => scheduleId === id,
  );
  return record && current(record);
}

/** How the live stream of a schedule is, whatever became of it. */
function liveState(id: string) {
  // For a deleted schedule nothing is found, and the answer then holds a status and no more.
  const { livestreamInfo } = scheduleInfo(id) ?? {};
  const isMissed = planned.missed.some(({ scheduleId }) => scheduleId === id);
  const gone = isMissed ? 'SCHEDULE_MISSED' : 'SCHEDULE_DELETED';
  // A missed stream is still found with its title and picture, so being found isn't enough to
  // count as planned.
  const isPlanned = livestreamInfo && !isMissed;
  return {
    livestreamInfo: {
      ...livestreamInfo,
      status: isPlanned ? livestreamInfo.livestreamStatus : gone,
    },
  };
}

function find({ params }: EndpointRequest): ScheduleRecord {
  // Looks among the upcoming ones alone, so a missed schedule is refused here although
  // scheduleInfo finds it.
  const record = planned.upcoming.find(({ scheduleId }) => scheduleId === params.id);
  return record ? current(record) : refuse(404, { message: 'This schedule is gone' });
}

function list(request: EndpointRequest): ScheduleListAnswer {
  const { userId } = senderOf(request);
  const isOwn = ({ hostId }: ScheduleRecord) => hostId === userId;
  // Switching hasMissed off hides missed streams from this list; scheduleInfo and liveState still
  // know them.
  return {
    data: {
      upcomingSchedules: planned.upcoming.filter(isOwn).map(current),
      missedSchedules: scheduleDesk.hasMissed ? planned.missed.filter(isOwn) : [],
    },
    configs: { canCreateNewSchedule: scheduleDesk.canCreate },
    messages: { disabledModalData: { heading: 'One at a time' } },
  };
}

function details(request: EndpointRequest): ScheduleDetails {
  const data = find(request);
  const viewer = viewerOf(request);
  // Without a viewer there is no status, and the details then leave out the reminder and show the
  // host as not followed.
  const status = reminderStatus(viewer, data.scheduleId);
  return {
    serverTs: Date.now(),
    data,
    hostMeta: {
      n: 'Ravi Sharma',
      h: 'ravi',
      f: viewer && follows[viewer.handle][data.hostId] ? 1 : 0,
    },
    subscriptionDetails: status ? { data: [{ entityId: data.scheduleId, status }] } : undefined,
    configs: { timeBeforeGoLive: 3 * MINUTE, refreshTimer: 5000 },
  };
}

function create(request: EndpointRequest<NewSchedule>) {
  const { userId } = senderOf(request);
  const { scheduleTs, title, description, coverPic } = request.body;
  // Less than 30 minutes apart is too close: beside a stream at 18:00, 18:29 is taken and 18:30 is
  // free. Streams in review or rejected count too. The time comes from `current`, as the first
  // stream's stored time isn't the one shown.
  const isTaken = planned.upcoming.some(
    (other) =>
      other.hostId === userId && Math.abs(current(other).scheduleTs - scheduleTs) < 30 * MINUTE,
  );
  if (isTaken) refuse(409, { message: 'You already go live at this time' });
  const name = `new-${planned.upcoming.length}`;
  // The 0 hours are just a filler, since the scheduleTs from the request replaces the time worked
  // out from them. New streams wait in review.
  planned.upcoming.push(
    schedule(name, title ?? 'Live', 0, {
      hostId: userId,
      scheduleTs,
      scheduleStatus: 'IN_REVIEW',
      livestreamInfo: { livestreamId: `live-${name}`, title, description, coverPic },
    }),
  );
  return {};
}

/**
 * Worked out at each request, so the allowed span moves with the clock, from one hour to seven
 * days ahead. Topic ids come from the names: "Study with me" becomes study-with-me, which also
 * names its picture. Four topics have a picture chosen by hand.
 */
const config = (): ScheduleCreateConfig => ({
  creationMinTime: Date.now() + HOUR,
  creationMaxTime: Date.now() + 7 * 24 * HOUR,
  scheduleTitleMaxLen: 40,
  topics: ['Music', 'Dance', 'Cooking', 'Games', 'Cricket', 'Talk', 'Study with me', 'Art'].map(
    (topicName) => ({
      topicId: topicName.toLowerCase().replaceAll(' ', '-'),
      topicName,
      thumb: picture(
        { Music: 'music', Dance: 'party-popper', Cooking: 'hamburger', Games: 'game' }[topicName] ??
          topicName.toLowerCase().replaceAll(' ', '-'),
      ),
    }),
  ),
});

interface ReminderRequest {
  action: ReminderStatus;
  metaData: { scheduleId: string };
}

function remind(request: EndpointRequest<ReminderRequest>) {
  const { action, metaData } = request.body;
  const own = reminders[senderOf(request).handle];
  // Stands before both branches, so with canRemind off a reminder can't be removed either.
  if (!scheduleDesk.canRemind) refuse(409, { message: 'Too many reminders' });
  // Any action but SUBSCRIBE_CURRENT removes the reminder, and removing one that isn't there does
  // no harm.
  if (action === 'SUBSCRIBE_CURRENT') own[metaData.scheduleId] = action;
  else delete own[metaData.scheduleId];
  return { subscriptionId: `reminder-${metaData.scheduleId}` };
}

const LIVE = '/livestream-service/v1/public/schedules';

/**
 * Keep the configs route ahead of the one with :id, whose pattern its path fits as well.
 */
export const schedules: Endpoint[] = [
  ['GET', LIVE, list],
  ['POST', LIVE, create],
  ['GET', `${LIVE}/configs`, config],
  [
    'POST',
    `${LIVE}/info`,
    ({ body }: EndpointRequest<{ scheduleIds: string[] }>) => ({
      data: body.scheduleIds.map(liveState),
    }),
  ],
  ['GET', `${LIVE}/:id`, details],
  [
    'DELETE',
    `${LIVE}/:id`,
    (request) => {
      const { scheduleId, hostId } = find(request);
      // Comes after the search, so a schedule that is gone answers 404 to everybody, and 403 means
      // that it exists but belongs to another host.
      if (senderOf(request).userId !== hostId) refuse(403, { message: 'It isn’t yours' });
      // From here on liveState reports the id as SCHEDULE_DELETED.
      planned.upcoming = planned.upcoming.filter((other) => other.scheduleId !== scheduleId);
      return {};
    },
  ],
  ['PUT', '/livestream-subscription-service/v1/public/users/:userId/subscriptions', remind],
  [
    'POST',
    '/livestream-share-service/V1/public/livestream/getCaption',
    ({ body }: EndpointRequest<{ id: string }>) => ({
      caption: `Come and watch me live: https://zubi.example/schedule/${body.id}`,
    }),
  ],
  // The host app has uploaded a teaser.
  [
    'POST',
    '/simulator/schedules/:id/teaser',
    ({ params }) => {
      // Searches the stored records directly. `find` would hand back a copy of the first stream,
      // and a teaser set on that would be lost. An unknown id is passed over without an error.
      const record = planned.upcoming.find(({ scheduleId }) => scheduleId === params.id);
      if (record) record.teaser = teaser('PENDING');
      return {};
    },
  ],
];
