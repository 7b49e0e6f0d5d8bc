/*
 * Drives the scheduling form through the simulated host and network, and judges it by what left
 * the form: the requests posted, the toasts, the closing of the screen and the final status
 * tracked as event 882. Tests open the form alone or by way of the schedule list, fill it in with
 * the small helpers, and set the network, camera or service to misbehave before pressing the
 * button. The helpers at the top read the recorded traffic and host calls afresh at each call, so
 * the order of presses and expectations matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { phoneCamera } from '../../../simulator/host/camera';
import { host } from '../../../simulator/host/host';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import { pressAndRest as press } from '../../../simulator/host/press';
import { users } from '../../../simulator/host/users';
import { BodyFailure } from '../../app/api/facade';
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { ScheduleLivestreamService } from '../service';
import type { NewSchedule } from '../types';

// Takes the spies off the service again, so that an answer faked for one test can't reach the
// next.
afterEach(() => jest.restoreAllMocks());

/**
 * Said for a refusal, a lost answer and a failed upload alike.
 */
const FAILED = 'Error while scheduling. Please try again.';
/**
 * Comes in addition to the general failure, and before it.
 */
const NO_INTERNET = 'No internet connection, Connect to the internet and try again';

/**
 * Here the form is the only screen, so leaving it closes the whole screen in the host; compare
 * `openFromList`.
 */
const open = (changes?: ScreenChanges) => openScreen('Schedule a live', changes);

/**
 * With the list underneath, leaving the form leads back there and the host's screen stays open.
 */
async function openFromList(changes?: Partial<UserData>) {
  await openScreen('Schedule list, nothing planned');
  act(() => {
    // The user is changed before the form opens, so that the form starts out with the changed
    // data.
    const { userData, setUserData } = useUserStore.getState();
    if (userData) setUserData({ ...userData, ...changes });
  });
  await press(screen.getByText('Create New Event'));
}

/**
 * Two taps in one call check that a hasty double tap sends one request.
 */
const schedule = (taps?: number) => press(screen.getByTestId('schedule-zubi-live'), taps);

/** The earliest time, at which Ravi already has a schedule, or so many days later. */
async function chooseTime(daysLater = 0) {
  // Opening the picker and setting it at once takes the earliest time, which the server refuses
  // because of the schedule already there. Tests that want success go two days further.
  fireEvent.press(screen.getByTestId('select-event-time'));
  // Each day is 40 further down, so two days later means an offset of 80.
  const contentOffset = { x: 0, y: daysLater * 40 };
  if (daysLater)
    fireEvent.scroll(screen.getByLabelText('Date'), { nativeEvent: { contentOffset } });
  await settle(150);
  await press(screen.getByTestId('set-event-time'));
}
const nameIt = (title: string) =>
  fireEvent.changeText(screen.getByTestId('add-event-title'), title);
const leave = () => press(screen.getByLabelText('Back'));

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Counts attempts, not successes: a request that never arrived is listed too, with null as its
 * status.
 */
const sent = () =>
  traffic.filter(({ method, path }) => method === 'POST' && path.endsWith('/public/schedules'));
/**
 * An empty list means that the form hasn't yet settled how it ended.
 */
const ends = () => trackedEvents(882).map(({ finalStatus }) => finalStatus);
/**
 * Stays false when the form merely goes back to the list, since the host isn't asked to close
 * anything then.
 */
const isClosed = () => host.argsOf('Launcher.closeScreen').length > 0;

/** From now on a schedule waits for its answer until the test gives it. */
function holdAnswer() {
  // Replaced before `holdAnswer` returns, because a promise runs its executor at once.
  let end = (_answer: Promise<unknown>) => {};
  // Only the next call is held. It doesn't reach the simulated network, so `sent` knows nothing of
  // it.
  jest.spyOn(ScheduleLivestreamService, 'createLiveStreamSchedule').mockReturnValueOnce(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  // Resolving with a promise passes on that promise's fate, so a rejected one makes the held
  // request fail.
  return (answer: Promise<unknown>) => act(async () => end(answer));
}

test('a schedule goes out once with all that was entered, and the form closes', async () => {
  await open({ routeState: { createdId: '1002-7' } });
  // Pressed with no time chosen: the form has to ask for one and send nothing.
  await schedule();
  expect(screen.getByText('Select event time')).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  await chooseTime(2);
  nameIt('Songs');
  fireEvent.press(screen.getByTestId('select-topic'));
  fireEvent.press(screen.getByText('Dance'));
  const { coverPic, userId, secret } = useUserStore.getState().userData ?? {};
  // Makes sure a user is there. Without one, the cover and the secret expected below would both be
  // undefined.
  expect(userId).toBe(users.ravi.userId);
  await schedule(2);

  // An array has to match in length as well, so this also proves that the two taps made one
  // request.
  expect(sent()).toMatchObject([
    {
      sent: { scheduleTs: expect.any(Number), topics: ['dance'], coverPic, title: 'Songs' },
      query: {
        preLivestreamId: 'prelive-1',
        coverPicStatus: 'Default',
        createdId: '1002-7',
        sessionId: secret,
      },
    },
  ]);
  // The tracked time must be the very one that was sent, only written as text.
  const [scheduleTs] = sent().map((request) => (request.sent as NewSchedule).scheduleTs);
  expect(trackedEvents(882)).toMatchObject([
    {
      createdId: '1002-7',
      finalStatus: 'Scheduled',
      scheduleEventTime: String(scheduleTs),
      topic: ['dance'],
      coverpicStatus: 'Default',
      bannerlink: coverPic,
    },
  ]);
  expect([isClosed(), toasts()]).toEqual([true, []]);
});

test('a refusal stands under the time until that changes, and whoever then leaves has cancelled', async () => {
  await open();
  await chooseTime();
  await schedule();
  expect(screen.getByText('You already go live at this time')).toBeOnTheScreen();
  // The toast comes on top of the message under the time, and the form stays open for another try.
  expect([toasts(), isClosed()]).toEqual([[FAILED], false]);
  // Another time makes the old refusal meaningless, so its message has to go before anything is
  // sent again.
  await chooseTime(2);
  expect(screen.queryByText('You already go live at this time')).toBeNull();
  nameIt('Songs');
  await leave();
  expect(trackedEvents(882)).toMatchObject([{ finalStatus: 'Cancelled', eventTitle: 'Songs' }]);
});

// Under both conditions the schedule gets made although the form hears of no success.
describe.each(['answer lost', 'failing late'] as const)('with "%s"', (condition) => {
  test('the schedule that was made is found, and nothing is said', async () => {
    await open();
    await chooseTime(2);
    network.condition = condition;
    await schedule();
    // One request, not two: the form finds the schedule by asking for the list rather than by
    // posting again.
    expect([sent().length, toasts(), isClosed(), ends()]).toEqual([1, [], true, ['Scheduled']]);
  });

  test('when nobody can be asked, the next press looks before it sends', async () => {
    await open();
    await chooseTime(2);
    network.condition = condition;
    // Fails the look at the list as well, once, so the form can't tell whether the schedule was
    // made.
    jest
      .spyOn(ScheduleLivestreamService, 'getScheduleLivestreams')
      .mockRejectedValueOnce(new Error('timeout'));
    await schedule();
    // No final status is tracked while the outcome is unknown; the failure is told and the form
    // stays open.
    expect([toasts(), isClosed(), ends()]).toEqual([[FAILED], false, []]);
    network.condition = 'good';
    await schedule();
    // Still one request after the second press, since this time the look at the list shows the
    // schedule.
    expect([sent().length, isClosed(), ends()]).toEqual([1, true, ['Scheduled']]);
  });
});

test('a schedule that never arrived is sent by trying again', async () => {
  await open();
  await chooseTime(2);
  network.condition = 'offline';
  await schedule();
  expect(toasts()).toEqual([NO_INTERNET, FAILED]);
  network.condition = 'good';
  await schedule();
  // Two attempts, the first without a status, but one final status for both.
  expect([sent().map(({ status }) => status), ends()]).toEqual([[null, 200], ['Scheduled']]);
});

// The answers are functions so that the rejected promise comes into being only when it is handed
// over; made along with the table, it would be rejected with nobody listening.
test.each([
  ['accepted', async () => ({}), 'Scheduled', []],
  [
    'refused',
    async () => {
      throw new BodyFailure('Full', { data: { code: 409 } } as never);
    },
    'Cancelled',
    [FAILED],
  ],
])('who goes back to the list early stays there, and it was %s', async (_, answer, end, said) => {
  await openFromList();
  await chooseTime();
  const giveAnswer = holdAnswer();
  await schedule();
  expect(screen.getByText('Scheduling...')).toBeOnTheScreen();
  await leave();
  // Leaving doesn't count as cancelling while a request is under way, because the schedule may yet
  // be accepted.
  expect(ends()).toEqual([]);
  await giveAnswer(answer());
  // The answer decides the status even after the form is gone, and a refusal is still told by a
  // toast.
  expect([ends(), toasts()]).toEqual([[end], said]);
  // A late success must not close the screen, as the creator is already back on the list.
  expect(isClosed()).toBe(false);
});

test('a draft isn’t counted as that of whoever logs in meanwhile', async () => {
  await open();
  nameIt('Songs');
  act(() => host.logIn('asha'));
  await settle();
  expect(screen.queryByDisplayValue('Songs')).toBeNull();
  // Not even a cancellation: it would be booked on the account that has just logged in.
  expect(trackedEvents(882)).toEqual([]);
});

test('a server without topics leaves the rest of the form', async () => {
  // An empty config has no topics and no text limits, so the picker opens without entries and the
  // limits fall back to their defaults.
  jest.spyOn(ScheduleLivestreamService, 'getCreateScheduleConfig').mockResolvedValueOnce({});
  await open();
  fireEvent.press(screen.getByTestId('select-topic'));
  expect(screen.getByText('Select Topic')).toBeOnTheScreen();
});

describe('the cover', () => {
  const takePhoto = async () => {
    fireEvent.press(screen.getByTestId('change-cover'));
    await settle();
  };
  // Pairs each cover sent with its status, so that one without the other would show up.
  const covers = () =>
    sent().map(({ sent, query }) => [(sent as NewSchedule).coverPic, query.coverPicStatus]);

  // When the upload fails or yields no address, no schedule may be posted at all.
  test.each([
    ['works', [[expect.stringMatching(/^http.*photo-1.png$/), 'Changed']], []],
    ['fails', [], [FAILED]],
    ['no address', [], [FAILED]],
  ] as const)('is uploaded first: %s', async (upload, expected, said) => {
    // On iOS a press on the cover opens the camera directly, with no sheet in between to tap
    // through.
    await open({ phone: { platform: 'ios', user: 'ravi' } });
    phoneCamera.upload = upload;
    await takePhoto();
    await chooseTime(2);
    await schedule();
    expect([covers(), toasts()]).toEqual([expected, said]);
  });

  test('whoever leaves while it is uploaded hears no more of it', async () => {
    await open({ phone: { platform: 'ios', user: 'ravi' } });
    await takePhoto();
    await chooseTime(2);
    let fail = (_error: Error) => {};
    // Keeps the upload pending until the test makes it fail, which it does after the creator has
    // left.
    const uploadImage = () =>
      new Promise((_, reject) => {
        fail = reject;
      });
    Object.assign(host.modules.Upload ?? {}, { uploadImage });
    await schedule();
    await leave();
    await act(async () => fail(new Error('The connection was lost')));
    // The late failure neither posts a schedule nor shows a toast on whatever screen comes next.
    expect([isClosed(), sent(), toasts()]).toEqual([true, [], []]);
  });

  test.each(['no picture', 'failed'] as const)('stays when there is %s', async (outcome) => {
    await open({ phone: { platform: 'ios', user: 'ravi' } });
    phoneCamera.outcome = outcome;
    await takePhoto();
    await chooseTime(2);
    await schedule();
    // The profile's own picture is sent, and the status tells that it wasn't changed.
    expect(covers()).toEqual([[useUserStore.getState().userData?.coverPic, 'Default']]);
  });

  test('may be missing; then nothing is uploaded, and the list shows the new schedule', async () => {
    await openFromList({ coverPic: '' });
    await chooseTime();
    nameIt('Songs');
    await schedule();
    // A creator without a picture sends no cover, rather than being held up by the missing one.
    expect(covers()).toEqual([[undefined, 'Default']]);
    expect(host.argsOf('Upload.uploadImage')).toEqual([]);
    expect(screen.getByText('Songs')).toBeOnTheScreen();
    expect([isClosed(), ends()]).toEqual([false, ['Scheduled']]);
  });
});

test('no report holds the token', async () => {
  await open();
  await chooseTime();
  // Three different failures follow one another, a refusal, a failing server and no connection,
  // since each may be reported in its own way.
  await schedule();
  network.condition = 'failing';
  await schedule();
  network.condition = 'offline';
  await schedule();
  const reports = traffic.filter(({ path }) => path.startsWith('/errors/'));
  // Proves that there are reports to look through; otherwise the next expectation would hold for
  // an empty list.
  expect(JSON.stringify(reports)).toContain('Problem in creating livestream: ');
  expect(JSON.stringify(reports)).not.toContain(users.ravi.sessionToken);
});
