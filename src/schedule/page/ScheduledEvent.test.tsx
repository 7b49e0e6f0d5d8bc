/*
 * Drives the page of a scheduled live stream the way a user would, against a simulated host and
 * simulated servers. Most tests open a screen by its name, press what it shows, let things settle,
 * and then read the screen, the requests sent or the calls that reached the host. Single service
 * calls are replaced where an answer has to be late, incomplete or refused. Because those
 * replacements work once, a second request in the same test goes to the simulated servers again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  type HostInstance,
  type MeasureInWindowOnSuccessCallback,
  ScrollView,
  View,
} from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { signIn } from '../../../simulator/host/signIn';
import { ParamsProvider } from '../../app/router/Router';
import { ScheduleLivestreamService } from '../service';
import type { ScheduleDetails } from '../types';
import { ScheduledEvent } from './ScheduledEvent';
import { TeaserVideo } from './teaser/TeaserVideo';

const AS_CREATOR = 'Scheduled live, creator';
const AS_CREATOR_SOON = 'Scheduled live, creator, in moments';
const LIST = 'Schedule list, no more for now';

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;
const deletions = () => traffic.filter(({ method }) => method === 'DELETE');

/**
 * Of several matches the last in tree order is pressed. With no match getAllByText throws, so a
 * missing button fails the test here.
 */
async function press(text: string, wait?: number) {
  fireEvent.press(screen.getAllByText(text).at(-1) as never);
  await settle(wait);
}
/** The finger then rests, as every guard wants it to. */
const REST = 450;

/**
 * Opens the menu, picks "Delete", rests, and then answers the question with a double tap. Whoever
 * calls this therefore also checks that two taps count as one.
 */
async function confirmDeletion() {
  fireEvent.press(screen.getByLabelText('More'));
  await press('Delete', REST);
  const button = screen.getAllByText('Delete').at(-1) as never;
  // One act around both presses keeps React from rendering in between, so the second press meets
  // the same handlers as the first.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}

// Without this, a replaced service method or ScrollView method would reach into the next test.
afterEach(() => jest.restoreAllMocks());

test('a double tap deletes once, and steps back once', async () => {
  await openScreen(LIST);
  await press('Songs on demand');
  await confirmDeletion();
  await settle();
  expect(deletions()).toHaveLength(1);
  // The page was opened from the list, so one step back stays within the app. A second one would
  // have closed the screen and made this 1.
  expect(closings()).toBe(0);
  expect(screen.getByText('A song for the rain')).toBeOnTheScreen();
});

test('the second of two quick taps neither confirms a deletion nor shares', async () => {
  await openScreen(AS_CREATOR);
  fireEvent.press(screen.getByLabelText('More'));
  // No wait, so that the next tap follows at once.
  await press('Delete', 0);
  // The menu has lain over this button, and the question comes to lie there in a moment.
  await press('Share', 350);
  // This press comes about 350 ms after the one on the menu, less than the 450 ms of REST, so the
  // question must not take it for an answer.
  await press('Delete');
  expect(screen.getByText('Delete Schedule live?')).toBeOnTheScreen();
  expect([deletions(), trackedEvents(888)]).toEqual([[], []]);
});

test('who has left a page is not sent further back when its schedule is deleted', async () => {
  await openScreen(LIST);
  await press('Songs on demand');
  // Taken before the spy is set, so that the delayed version below can still pass the request on
  // to the simulated servers.
  const { deleteSchedule } = ScheduleLivestreamService;
  // Does nothing until the replaced method runs and puts the promise's resolve here. It must
  // therefore not be called before the deletion is confirmed.
  let answer = () => {};
  jest.spyOn(ScheduleLivestreamService, 'deleteSchedule').mockImplementationOnce(async (id) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return deleteSchedule(id);
  });
  await confirmDeletion();
  // Leaves the page while the deletion is still held back.
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  answer();
  await settle();
  // The user is already on the list. A late step back from there would close the screen and be
  // counted.
  expect(closings()).toBe(0);
  // Leaving the page cancels just the step back: the host is still told of the deletion, and it is
  // still tracked.
  expect(host.argsOf('LiveStream.updateScheduleEventStatus')).toEqual([['SCHEDULE_EVENT_DELETED']]);
  expect(trackedEvents(883)).toMatchObject([
    { action: 'Deleted', scheduleId: 'schedule-soon', preLivestreamId: 'prelive-1' },
  ]);
});

test('a deletion that is refused can be confirmed again', async () => {
  await openScreen(AS_CREATOR);
  // Set after the page has opened, as the page itself could not load otherwise.
  network.condition = 'failing';
  await confirmDeletion();
  // The question has to rest again before it takes another press.
  await settle(REST);
  expect(toasts()).toEqual(['Schedule could not be deleted']);
  expect(trackedEvents(883)).toEqual([]);
  network.condition = 'good';
  await press('Delete');
  // This page was opened directly, with no list beneath it, so stepping back closes the whole
  // screen.
  expect(closings()).toBe(1);
});

test.each(['android', 'ios'] as const)('who goes live on %s leaves the page', async (platform) => {
  await openScreen(AS_CREATOR_SOON, { phone: { user: 'ravi', platform } });
  await press('Go Live');
  expect(host.view).toMatchObject({
    isModuleOpen: false,
    page: { request: { type: 'open_create_live', referrer: 'notification' } },
  });
  // The host may show this root view again.
  expect(screen.queryByText('Go Live')).toBeNull();
});

// The page covers 0 to 568 of the window and the button 600 to 648, so the button ends 80 points
// below the edge. The expected scroll to 96 brings it into view with 16 points to spare. Once the
// user has scrolled, the page must stay where it is.
test.each([
  ['comes into view', false, [[{ y: 96 }]]],
  ['leaves a page that was scrolled where it is', true, []],
])('"Go Live" below the edge %s', async (_, isScrolled, moves) => {
  // Builds a measureInWindow that reports at once, with a left edge of 0, a width of 360 and the
  // given top and height.
  const place = (top: number, height: number) => (tell: MeasureInWindowOnSuccessCallback) =>
    tell(0, top, 360, height);
  // Answers one measurement, the next one asked of a View. The page's own size comes from the
  // object below.
  jest.mocked(View.prototype.measureInWindow).mockImplementationOnce(place(600, 48));
  const page = { measureInWindow: place(0, 568) } as HostInstance;
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue(page);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();

  await openScreen(AS_CREATOR_SOON, { phone: { user: 'ravi' } });
  const button = screen.getByText('Go Live');
  // The scroll has to come before the layout, because the layout is what may move the page. Both
  // events are fired at the button and climb to the nearest parent that handles them.
  if (isScrolled) fireEvent.scroll(button);
  fireEvent(button, 'layout');
  expect(scrollTo.mock.calls).toEqual(moves);
});

test('the card on the explore page hears of the reminder', async () => {
  const updateExploreScheduleCard = jest.fn();
  await openScreen('Scheduled live, in moments', { routeState: { updateExploreScheduleCard } });
  await press('Reminder');
  expect(screen.getByText('Reminder Set')).toBeOnTheScreen();
  expect(updateExploreScheduleCard.mock.calls).toEqual([['SUBSCRIBE_CURRENT']]);
});

test('a visitor who wants to follow is asked to log in, once', async () => {
  await openScreen('Scheduled live', { phone: { user: 'nobody' } });
  const button = screen.getByText('Follow');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_FOLLOW_USER']]);
  expect([closings(), toasts()]).toEqual([1, []]);
});

test('two quick taps follow the creator once', async () => {
  await openScreen('Scheduled live');
  const button = screen.getByText('Follow');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(screen.getByText('Following')).toBeOnTheScreen();
  expect(traffic.filter(({ path }) => path === '/requestType49')).toHaveLength(1);
});

test('a viewer joins a live stream that has begun', async () => {
  await openScreen('Scheduled live, in moments', {
    servers: { scheduleDesk: { startsIn: 0 } },
  });
  expect(screen.getByText('LIVE NOW')).toBeOnTheScreen();
  expect(screen.queryByText('Going live on')).toBeNull();
  await press('Join Live');
  expect(host.view.page).toMatchObject({
    request: { type: 'liveStream', liveStreamLink: 'https://zubi.example/live/live-soon' },
  });
});

test('who is there before the creator need not look again', async () => {
  // The start, 0, lies 1 ms before the server's time, 1, but no live stream is given. So the time
  // is up and there is nothing to join yet.
  const data = { scheduleId: 'schedule-soon', scheduleTs: 0, scheduleStatus: 'APPROVED' };
  jest.spyOn(ScheduleLivestreamService, 'getSchedule').mockResolvedValueOnce({
    serverTs: 1,
    data,
    configs: { refreshTimer: 100 },
  } as ScheduleDetails);
  await openScreen('Scheduled live', { servers: { scheduleDesk: { startsIn: 0 } } });
  expect(screen.getByText('Live will start soon')).toBeOnTheScreen();
  // Long enough for one interval of the 100 ms refresh timer. The replaced answer is used up by
  // then, so this request gets the simulated servers' schedule, which has begun.
  await settle(150);
  expect(screen.getByText('Join Live')).toBeOnTheScreen();
});

test('a page can be left while it loads and when it has failed', async () => {
  // A promise that never settles keeps the page loading for the whole test.
  jest.spyOn(ScheduleLivestreamService, 'getSchedule').mockReturnValueOnce(new Promise(() => {}));
  await openScreen('Scheduled live');
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();

  await openScreen('Scheduled live', { condition: 'failing' });
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  network.condition = 'good';
  // The retry asks for the schedule again on the same page, now over a working network.
  await press('Refresh');
  expect(screen.getByText('A song for the rain')).toBeOnTheScreen();
});

test('an answer may lack the creator, the settings and the live stream', async () => {
  // With a server time of 0 there are 61,000 ms left, which is 1 minute and 1 second: 00, 00, 01,
  // 01.
  const data = { scheduleId: '1', hostId: '2', scheduleTs: 61_000, scheduleStatus: 'APPROVED' };
  jest
    .spyOn(ScheduleLivestreamService, 'getSchedule')
    .mockResolvedValueOnce({ serverTs: 0, data } as ScheduleDetails);
  await openScreen('Scheduled live');
  // Picks out the countdown's boxes as the texts made of exactly two digits.
  expect(screen.getAllByText(/^\d\d$/).map(({ props }) => props.children)).toEqual([
    '00',
    '00',
    '01',
    '01',
  ]);
  expect(trackedEvents(885)).toMatchObject([
    { scheduleId: '1', hostId: '2', livestreamId: null, referrerComponent: 'deeplink' },
  ]);
});

test('what was asked for one schedule never shows on the next', async () => {
  // Rendered by hand instead of through openScreen, as the same tree has to be rendered again with
  // another id. The servers and the user must then be set up here.
  startServers();
  signIn('asha');
  const page = (id: string) => (
    <ParamsProvider value={{ id }}>
      <ScheduledEvent />
    </ParamsProvider>
  );
  // Receives the resolve of the held request, so that the test decides when the reminder is
  // answered.
  let answer = (_: object) => {};
  jest.spyOn(ScheduleLivestreamService, 'subscribeScheduleEvent').mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const { rerender } = render(page('schedule-song'));
  await settle();
  await press('Reminder');
  // The new id is also the key of the store's provider, so the second schedule starts with a store
  // of its own.
  rerender(page('schedule-soon'));
  await settle();
  // This answer belongs to the first schedule. Had it reached the second, the button would read
  // "Reminder Set".
  await act(async () => answer({ subscriptionId: '1' }));
  expect(screen.getByText('Songs on demand')).toBeOnTheScreen();
  expect(screen.getByText('Reminder')).toBeOnTheScreen();
});

/**
 * Sends upload news the way the host does. The default id is that of the schedule which the upload
 * tests open.
 */
const tellUpload = async (status: string, scheduleId = 'schedule-soon') => {
  // By the number of a root view that has gone.
  act(() => host.send('SCHEDULE_TEASER_STATUS', { scheduleId, status }, 7));
  await settle();
};

test('the page follows the upload of its teaser, and then shows it', async () => {
  await openScreen('Scheduled live, creator, in moments');
  // News of another schedule must leave this page as it is.
  await tellUpload('InProgress', 'schedule-song');
  expect(screen.getByText('Add Teaser Video')).toBeOnTheScreen();
  await tellUpload('InProgress');
  expect(screen.getByText('Your video is getting uploaded..')).toBeOnTheScreen();

  // Gives the schedule a teaser on the simulated server, so that a later reload has one to find.
  await fetch('/simulator/schedules/schedule-soon/teaser', { method: 'POST' });
  let fail = (_: Error) => {};
  jest.spyOn(ScheduleLivestreamService, 'getSchedule').mockReturnValueOnce(
    new Promise((_resolve, reject) => {
      // Kept so that the reload can be made to fail after the page has been looked at.
      fail = reject;
    }),
  );
  // Success makes the page ask for the schedule again. Until the answer comes, the upload notice
  // stays.
  await tellUpload('Success');
  expect(screen.getByText('Your video is getting uploaded..')).toBeOnTheScreen();
  // A failed reload brings no teaser, so the creator is offered to add one again.
  await act(async () => fail(new Error('away')));
  expect(screen.getByText('Add Teaser Video')).toBeOnTheScreen();
  // The failing answer was good for one request, so this reload reaches the server and finds the
  // teaser.
  await tellUpload('Success');
  expect(screen.getByText('Under review')).toBeOnTheScreen();
});

test('the card of a teaser lets the cover through', () => {
  render(<TeaserVideo teaser={{}} openNativeTeaserVideo={() => {}} />);
  // The root is the outer row, whose opacity-81 class gives this value. The fading of the card
  // inside it is separate.
  expect(screen.root).toHaveStyle({ opacity: 0.81 });
});

test('an iPhone page does not listen for uploads', async () => {
  await openScreen('Scheduled live, creator, in moments', {
    phone: { user: 'ravi', platform: 'ios' },
  });
  await tellUpload('InProgress');
  expect(screen.getByText('Add Teaser Video')).toBeOnTheScreen();
});

// In these rows Android offers the other live streams whatever the host's age. On iOS the offer
// needs a host that isn't older, and a visitor who did not come from the explore page.
test.each([
  ['android', 'no', 'deeplink', true],
  ['android', 'yes', 'deeplink', true],
  ['ios', 'yes', 'deeplink', false],
  ['ios', 'no', 'Live explore page', false],
  ['ios', 'no', 'schedule_listing', true],
] as const)(
  'other live streams: %s, older: %s, from %s',
  async (platform, older, referrer, isOffered) => {
    await openScreen('Scheduled live', {
      path: `/schedule-livestream/schedule-song?referrer=${referrer}`,
      phone: { platform, older },
    });
    const button = screen.queryByText('Check out other livestream');
    expect(button !== null).toBe(isOffered);
  },
);
