/*
 * Sends each event of the table once and compares what reaches EventModule. The clock and the user
 * are set beforehand, because the tracking code reads both at the moment of sending.
 */
import { EventModule } from '../app/analytics/EventModule';
import { useUserStore } from '../app/user/userStore';
import { ScheduleLiveStreamTracking } from './tracking';

const NOW = 1_700_000_000_000;
const time = { time: NOW };
const hostId = { hostId: '1002' };
const language = { language: 'Hindi' };

// What each event tells besides what its caller hands in.
test.each([
  ['livestreamSchedulePageOpened', 880, { ...hostId, ...language }],
  ['livestreamScheduleCreateNewEvent', 881, { ...hostId, ...language }],
  ['liveStreamCreatedOrCancelled', 882, { ...time, ...language }],
  ['liveStreamScheduleDelete', 883, { ...time, ...hostId, ...language }],
  ['scheduledLivePageOpened', 885, time],
  ['livestreamScheduleEventMissedWidget', 886, { ...hostId, ...language }],
  ['livestreamScheduleShareClicked', 888, time],
  ['livestreamScheduleShareShared', 889, time],
  ['livestreamScheduleTeaserVideoClicked', 955, { ...hostId, ...language }],
] as const)('%s is event %i, with %j', (name, eventId, known) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const track = jest.spyOn(EventModule, 'trackEvent').mockImplementation();
  const userData = { userId: '1002', userLanguage: 'Hindi' };
  useUserStore.setState({ userData: userData as never });

  // The events demand different fields by type; the cast lets a lone scheduleId do for each.
  const send = ScheduleLiveStreamTracking[name] as (fields: object) => void;
  send({ scheduleId: 'song' });
  // lastCall is a list of arguments, hence the array. toEqual also fails on an additional field
  // with a value, so an event that gains a reader needs its row changed.
  expect(track.mock.lastCall).toEqual([{ eventId, ...known, scheduleId: 'song' }]);
});
