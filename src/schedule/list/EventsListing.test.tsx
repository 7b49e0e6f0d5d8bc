/*
 * Opens the whole list screen against a simulated server and host, taps through it and reads the
 * outcome from the screen, the requests, the toasts and the tracked events. Most of the cases are
 * about timing: double taps, answers that come late or out of order, and dialogs that compete for
 * the screen. Where the moment of an answer matters, a spy holds it back until the test lets it
 * go.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import { pressAndRest as press } from '../../../simulator/host/press';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { ScheduleLivestreamService } from '../service';

afterEach(() => jest.restoreAllMocks());

const SONG = 'A song for the rain';
const REJECTED = 'Win a phone';

/** Ravi's list, with no warning over it. */
const open = (changes?: ScreenChanges) =>
  openScreen('Schedule list', { servers: { scheduleDesk: { hasMissed: false } }, ...changes });

const sees = (text: string) => screen.queryByText(text) !== null;
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const requests = (method: string) => traffic.filter((exchange) => exchange.method === method);
const actions = (eventId: number) => trackedEvents(eventId).map(({ action }) => action);

/** The question's own button is drawn last. */
const confirm = (taps?: number) => press(screen.getAllByText('Delete').at(-1) as never, taps);
/**
 * Two taps stand for a hasty user, whose second one must change nothing.
 */
const tap = (text: string, taps?: number) => press(screen.getByText(text), taps);
const tapDelete = (title: string, taps?: number) =>
  press(screen.getByLabelText(`Delete ${title}`), taps);

/** From now on a deletion waits until the test ends it. */
function holdDeletion() {
  // Replaced at once, since a promise runs its executor while it is being built.
  let end = (_answer: Promise<unknown>) => {};
  jest.spyOn(ScheduleLivestreamService, 'deleteSchedule').mockReturnValueOnce(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  // Resolving with a rejected promise makes the held deletion fail, so the same function serves
  // for success and refusal.
  return (answer: Promise<unknown> = Promise.resolve({})) => act(async () => end(answer));
}

describe('a schedule', () => {
  test('is deleted once, whoever taps twice, and the others stay', async () => {
    await open();
    await tapDelete(SONG, 2);
    expect(sees('Delete Schedule live?')).toBe(true);
    await confirm(2);
    // One request, although both the row's button and the question's were tapped twice.
    expect(requests('DELETE').map(({ path }) => path.split('/').at(-1))).toEqual(['schedule-song']);
    expect([sees(SONG), sees('Open rehearsal')]).toEqual([false, true]);
    expect(toasts()).toEqual([]);
    // Arrays have to match in length too, so an event tracked twice would fail here.
    expect(trackedEvents(883)).toMatchObject(
      ['Clicked', 'Deleted'].map((action) => ({
        action,
        scheduleId: 'schedule-song',
        livestreamId: 'live-song',
        preLivestreamId: 'prelive-1',
      })),
    );
  });

  test('that was rejected is deleted at once, and once', async () => {
    await open();
    await tapDelete(REJECTED, 2);
    expect(requests('DELETE')).toHaveLength(1);
    expect(sees(REJECTED)).toBe(false);
    // A rejected schedule is deleted without a question, and none of the question's events are
    // tracked for it.
    expect(trackedEvents(883)).toEqual([]);
  });

  test('may go while another one is on its way', async () => {
    await open();
    const end = holdDeletion();
    await tapDelete(SONG);
    await confirm();
    // The row stays until the server has answered; just its own deletion is blocked, and other
    // rows can still be deleted.
    expect(screen.getByLabelText(`Delete ${SONG}`)).toBeDisabled();
    await tapDelete(REJECTED);
    expect([sees(SONG), sees(REJECTED)]).toEqual([true, false]);
    await end();
    expect(sees(SONG)).toBe(false);
  });

  test('stays when the user thinks better of it, or the server refuses', async () => {
    await open();
    await tapDelete('Midnight talk');
    await tap('No');
    await tapDelete('Midnight talk');
    // Has to be in place before 'Yes' is tapped, which sends the request.
    const refuse = holdDeletion();
    await tap('Yes');
    await refuse(Promise.reject(new Error('no')));
    await settle();
    expect(toasts()).toEqual(['Schedule could not be deleted']);
    expect(sees('Midnight talk')).toBe(true);
    // The last 'Deleted' stands for the user's confirmation: it is tracked even though the server
    // refuses.
    expect(actions(883)).toEqual(['Clicked', 'Closed', 'Clicked', 'Deleted']);
  });

  test('whose deletion ends after the list has closed loads no other list', async () => {
    await open();
    const end = holdDeletion();
    await tapDelete(REJECTED);
    await tap(SONG);
    // Counted once the other page has opened, so that its own requests aren't taken for a reload
    // of the list.
    const before = requests('GET').length;
    await end();
    await settle();
    expect(requests('GET')).toHaveLength(before);
  });
});

test('tells that it was opened, but not who comes back to it', async () => {
  await open();
  await tap(SONG);
  act(() => void pressHardwareBack());
  await settle();
  expect(sees('Open rehearsal')).toBe(true);
  expect(trackedEvents(880)).toMatchObject([
    {
      referrer: 'pre_live',
      preLivestreamId: 'prelive-1',
      scheduleSectionStatus: 'Scheduled',
      scheduleId: expect.arrayContaining(['schedule-song', 'schedule-rejected']),
    },
  ]);
});

test('an answer without schedules is an empty list', async () => {
  jest.spyOn(ScheduleLivestreamService, 'getScheduleLivestreams').mockResolvedValueOnce({});
  await open();
  expect(sees('No scheduled events yet. Schedule a live today!')).toBe(true);
  expect(trackedEvents(880)).toMatchObject([{ scheduleSectionStatus: 'Empty', scheduleId: [] }]);
});

test('a list that can’t be loaded is asked for again', async () => {
  await open({ condition: 'failing' });
  // The header lies outside the part that loads, so it stays above the error.
  expect([sees('Scheduled Events'), sees('OOPS!')]).toEqual([true, true]);
  // The network has to recover first, because 'Refresh' loads again right away.
  network.condition = 'good';
  await tap('Refresh');
  expect(sees(SONG)).toBe(true);
});

test('says why there may be no other schedule, in the server’s words or our own', async () => {
  // The servers given here replace those of open as a whole, so hasMissed has to be repeated to
  // keep the warning away.
  await open({ servers: { scheduleDesk: { canCreate: false, hasMissed: false } } });
  await tap('Create New Event', 2);
  expect([sees('One at a time'), sees('We’re on it!')]).toEqual([true, false]);
  await tap('Got it');
  expect(sees('One at a time')).toBe(false);
  expect(trackedEvents(881)).toMatchObject([
    { createType: 'not_allowed', createdId: expect.stringMatching(/^1002-\d+$/) },
  ]);
});

test('the warning of a missed live takes two taps, and none of them starts a new event', async () => {
  await open({ servers: {} });
  // Pressed without the helper's rest, so the next tap follows at once and is swallowed as the
  // second of a double tap. The one after that gets through.
  fireEvent.press(screen.getByText('Understood'));
  await tap('Create New Event');
  expect(trackedEvents(886)).toMatchObject([
    { action: 'cta_click', scheduleId: 'schedule-missed', livestreamId: 'live-missed' },
  ]);
  expect(trackedEvents(881)).toEqual([]);
  await tap('Create New Event');
  expect(trackedEvents(881)).toMatchObject([{ createType: 'allowed' }]);
});

test('the warning comes again with a new list, but over no other question', async () => {
  await open({ servers: {} });
  await tap('Understood');
  const end = holdDeletion();
  await tapDelete(REJECTED);
  await tapDelete(SONG);
  // The end of the first deletion loads a new list, which would bring the warning back, but the
  // question about the song is still open. The warning waits until that is cancelled.
  await end();
  await settle();
  expect([sees(REJECTED), sees('Understood')]).toEqual([false, false]);
  await tap('Cancel');
  expect(sees('Understood')).toBe(true);
});

test('the host’s word on an upload counts for the newest list only', async () => {
  const answers: ((statuses: Record<string, string>) => void)[] = [];
  jest
    .spyOn(LivestreamModule, 'getScheduleEventsStatus')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await open();
  await tapDelete(REJECTED);
  const uploads = () => screen.queryAllByText('Your video is getting uploaded...').length;
  // The second answer belongs to the list loaded after the deletion and comes first. The late,
  // empty answer for the first list must not wipe it out.
  await act(async () => answers[1]?.({ 'schedule-soon': 'InProgress' }));
  expect(uploads()).toBe(1);
  await act(async () => answers[0]?.({}));
  expect(uploads()).toBe(1);
});

test('a row follows the upload of its teaser, and then shows it', async () => {
  await open();
  // Other rows show this text as well, so the test counts one more instead of looking for its
  // presence.
  const inReview = () => screen.getAllByText('Your video is under review..').length;
  const before = inReview();
  const tellUpload = async (status: string) => {
    act(() => host.send('SCHEDULE_TEASER_STATUS', { scheduleId: 'schedule-soon', status }));
    await settle();
  };
  await tellUpload('InProgress');
  expect(sees('Your video is getting uploaded...')).toBe(true);
  // The server must have the teaser before the host reports success, as the row then shows the
  // schedule's new state.
  await fetch('/simulator/schedules/schedule-soon/teaser', { method: 'POST' });
  await tellUpload('Success');
  expect([sees('Your video is getting uploaded...'), inReview()]).toEqual([false, before + 1]);
});
