/*
 * Runs the live goal sheet in a simulated app and checks what is on the screen, what the host was
 * asked and what went to the server. A named opening gives each test its starting data; `reach`
 * then sends progress as the host does and waits until the app has settled. One group is about the
 * goal's figures and buttons, one about its supporters, and a last test about the questions. The
 * supporters' tests replace the service where the order or the content of its answers matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { findOpening, screenRequest } from '../../../../simulator/panel/openings';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import { VgService } from '../../../gifting/data/service';
import { useVgStore } from '../../../gifting/data/store';
import type { GifterLeaderboardPage } from '../../../gifting/data/types';

// This store lives outside the rendered tree, so one test's follows would still be there in the
// next.
beforeEach(() => useVgStore.setState({ followUserList: {} }));
afterEach(() => jest.restoreAllMocks());

async function reach(progress: { target?: number; quantity?: number }) {
  act(() => host.send('UPDATE_LIVE_GOAL_PROGRESS', progress));
  await settle();
}
const shows = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();

const supporter = (userId: string, more = {}) => ({
  userId,
  userMeta: { userHandle: userId },
  giftedAmount: 5,
  ...more,
});

describe('the goal', () => {
  test('moves with each gift, and keeps what an event leaves out', async () => {
    await openScreen('Live goal');
    shows('40/100');
    await reach({ quantity: 47 });
    // The event named no target, so the 100 has to come from what was known before.
    shows('47/100');
    await reach({ target: 60, quantity: 61 });
    // The count goes on past the target, while the bar stops at 100 per cent.
    shows('61/60');
  });

  test('another one doesn’t begin where the last has ended', async () => {
    await openScreen('Live goal');
    // Leaves a count far above the next goal's 3, so that progress kept by mistake would show as
    // 99/100.
    await reach({ target: 100, quantity: 99 });
    const opening = findOpening('Live goal');
    const liveGoalsData = { ...opening.componentData?.liveGoalsData, target: 20, quantity: 3 };
    const next = { ...opening, componentData: { ...opening.componentData, liveGoalsData } };
    act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', screenRequest(next)));
    await settle();
    shows('3/20');
  });

  test('a viewer who comes back from the gift tray finds what has come meanwhile', async () => {
    await openScreen('Live goal');
    await reach({ target: 100, quantity: 50 });
    fireEvent.press(screen.getByText('Gift Now'));
    await settle(300);
    // The count is off the screen while the tray is open, so the next event comes when the strip
    // can't be seen to follow it.
    expect(screen.queryByText('50/100')).toBeNull();
    await reach({ target: 100, quantity: 51 });
    act(() => void pressHardwareBack());
    await settle();
    shows('51/100');
  });

  test('two quick taps of the streamer end it once', async () => {
    await openScreen('Live goal, streamer');
    expect(screen.queryByText('Gift Now')).toBeNull();
    const end = screen.getByLabelText('End the goal');
    // One act around both presses keeps React from rendering between them, so the second meets the
    // same button as the first.
    act(() => {
      fireEvent.press(end);
      fireEvent.press(end);
    });
    await settle();
    expect(host.argsOf('LiveStream.endLiveGoal')).toHaveLength(1);
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  });

  test('without one the live room is free again at once', async () => {
    const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
    await openScreen('Live goal, none');
    // Nothing was pressed: the sheet asks to be closed by itself, and reports the missing goal
    // once.
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
    expect(report).toHaveBeenCalledTimes(1);
  });
});

describe('its supporters', () => {
  type Answer = (page: GifterLeaderboardPage) => Promise<void>;

  /** Servers that wait for the test. */
  function holdAnswers() {
    const answers: Answer[] = [];
    // Each call gets a promise that stays open until the test takes its entry from `answers`,
    // which are in the order of the calls.
    const service = jest.spyOn(VgService, 'getOpinionBattleLeaderBoardData').mockImplementation(
      () =>
        new Promise((resolve) => {
          // Resolving inside act has the renders that follow done before the test looks at the
          // screen.
          answers.push((page) => act(async () => resolve(page)));
        }),
    );
    return { service, answers };
  }

  test('stay in view while gifts have them fetched again, also gifts that came meanwhile', async () => {
    const { service, answers } = holdAnswers();
    // Answers the oldest open request with one supporter, on a page that says it is the last.
    const answer = (userId: string) =>
      answers.shift()?.({ records: [supporter(userId)], offset: -1 });
    await openScreen('Live goal');
    expect(service).toHaveBeenCalledTimes(1);
    await reach({ quantity: 41 });
    await reach({ quantity: 42 });
    // The first page is still awaited, so neither gift may ask for anything yet.
    expect(service).toHaveBeenCalledTimes(1);
    await answer('meera');
    shows('@meera');
    await settle();
    // Both gifts are caught up with in one request, since only the newest quantity is compared
    // with the one last fetched.
    expect(service).toHaveBeenCalledTimes(2);
    await answer('kabir');
    shows('@kabir');
    expect(service).toHaveBeenCalledTimes(2);
    // The first page is asked for again. Its offset is undefined, which toEqual passes over, so it
    // isn't listed here.
    expect(service.mock.lastCall).toEqual([
      { livestreamId: 'live-1', hostId: '1002', battleId: 'goal-1', limit: 10 },
    ]);
  });

  test('stay as they are for whoever reads on below the first ten, until back at the top', async () => {
    await openScreen('Live goal');
    // Counts the rows by the text that ends each supporter's amount for a viewer.
    const rows = () => screen.getAllByText(/Gifted$/).length;
    const sizes = { contentSize: { height: 952 }, layoutMeasurement: { height: 300 } };
    const scrollTo = (y: number) =>
      fireEvent.scroll(screen.getByText('@meera'), {
        nativeEvent: { ...sizes, contentOffset: { y } },
      });
    fireEvent(screen.getByText('@meera'), 'endReached');
    await settle();
    // Ten rows of the first page and four of the second. Having more than one page is half of what
    // holds a reload back; the other half is the scroll to 500 below.
    expect(rows()).toBe(14);
    scrollTo(500);
    await reach({ quantity: 41 });
    expect(rows()).toBe(14);
    // At 0 the gift that was held back is caught up with, and the first page alone takes the place
    // of the 14 rows.
    scrollTo(0);
    await settle();
    expect(rows()).toBe(10);
  });

  test('are followed as the server tells, and where it says nothing, as the phone knows', async () => {
    // One follow is known to the phone and one comes from the server, which makes two. Only zoya
    // is left with a button that says Follow, so the press below finds exactly one.
    useVgStore.setState({ followUserList: { kabir: true } });
    jest.spyOn(VgService, 'getOpinionBattleLeaderBoardData').mockResolvedValue({
      records: [supporter('meera', { followStatus: true }), supporter('kabir'), supporter('zoya')],
      offset: -1,
    });
    await openScreen('Live goal');
    expect(screen.getAllByText('Following')).toHaveLength(2);
    // Emptied in place, as the simulator writes to this same array. What is found afterwards was
    // sent by the press.
    traffic.length = 0;
    fireEvent.press(screen.getByText('Follow'));
    await settle();
    expect(traffic.find(({ path }) => path === '/requestType49')?.sent).toMatchObject({
      message: {
        f: 1,
        u: 'zoya',
        r: 'leaderboard_follow_button_live_goals_top_supporters',
        referrer: { currentScreen: 'livestream', livestreamId: 'live-1' },
      },
    });
  });

  test.each([
    ['Live goal', '30 Gifted'],
    ['Live goal, streamer', '30 Received'],
  ])('%s: the best has %s', async (name, text) => {
    await openScreen(name);
    shows(text);
    // With an array toMatchObject also compares the length, so the opening is tracked exactly
    // once.
    expect(trackedEvents(1018)).toMatchObject([
      { livestreamId: 'live-1', referrerComponent: 'livestream' },
    ]);
  });
});

test('questions that don’t load can be asked again, or left', async () => {
  await openScreen('Live goal');
  // Set after the sheet has opened, so that the goal is there and only the questions fail.
  network.condition = 'failing';
  fireEvent.press(screen.getByLabelText('FAQ'));
  await settle();
  fireEvent.press(screen.getByLabelText('Back'));
  // Back leads from the failed questions to the goal and doesn't close the sheet.
  shows('40/100');
  fireEvent.press(screen.getByLabelText('FAQ'));
  await settle();
  // The second try has failed as well by now, so the questions can only come from the press on
  // Refresh.
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  shows('What is a live goal?');
});
