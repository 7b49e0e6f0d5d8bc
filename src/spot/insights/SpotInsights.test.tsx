/*
 * Drives the spot insights screen as a user would and checks what comes out of it. A test opens a
 * named screen of the simulator, presses texts or icons, and then reads three things: what is on
 * the screen, which calls the host got, and which spot events were tracked. Where the timing or
 * the content of an answer matters, the service is spied on for a single call.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';
import { SPOT_CAMPAIGN_EVENT_ID } from '../constants';
import { ZubiSpotService } from '../service';

/** What was told of the spot, as "action spot". */
const told = () =>
  trackedEvents(SPOT_CAMPAIGN_EVENT_ID).map(({ action, requestid }) => `${action} ${requestid}`);
/**
 * One entry per call, each the list of its arguments: [['301,302,303']] is one call with one
 * string of joined ids.
 */
const promoted = () => host.argsOf('ZubiSpotPayment.openCouponSelectionScreen');

// Puts the real service methods back, so that a spy of one test can't answer in the next.
afterEach(() => jest.restoreAllMocks());

test('nothing of the last spot stays while the chosen one loads, least of all its button', async () => {
  await openScreen('Spot insights');
  await press('Promote again', 2);
  expect(promoted()).toEqual([['301,302,303']]);

  // Taken before the spy replaces it, so that the held request can still end with the usual
  // answer.
  const { fetchZubiSpotInsights } = ZubiSpotService;
  // Does nothing until the mocked fetch has begun and put its resolver here, so it must be called
  // after Confirm.
  let answer = () => {};
  jest.spyOn(ZubiSpotService, 'fetchZubiSpotInsights').mockImplementationOnce(async (request) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return fetchZubiSpotInsights(request);
  });
  await press('Change Spot');
  await press('1000 views');
  await press('Confirm');
  // The request still hangs here, so whatever matched would be left over from spot-3.
  expect(screen.queryByText(/Promote again|30K|360 Likes/)).toBeNull();
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();

  answer();
  await settle();
  await press('Promote again');
  expect(promoted()).toEqual([['301,302,303'], ['201,202,203,204']]);
  // The first View has no id because it is told before the first answer. No such View comes
  // between spot-3 and spot-2.
  expect(told()).toEqual(['View ', 'View spot-3', 'ChangeSpotClick spot-3', 'View spot-2']);
});

test('the host may name a spot; one that fails to load can be left or asked for again', async () => {
  await openScreen('Spot insights, older spot', { condition: 'failing' });
  expect(screen.queryByText('Promote again')).toBeNull();
  network.condition = 'good';
  await press('Refresh');
  expect(screen.getByText('120 Likes')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(told()).toEqual(['View ', 'View spot-1', 'back spot-1']);
});

test('without a spot there is no date', async () => {
  await openScreen('Spot insights, none');
  expect(screen.getByText('Promote a video, and see here how it goes')).toBeOnTheScreen();
  expect(screen.queryByText(/ \| /)).toBeNull();
});

test('what the server leaves out stays empty', async () => {
  const spot = {
    latestSpotMeta: { couponMeta: 'Free' },
    audienceType: { title: 'Audience' },
    spotInsights: [{ type: 'strip', title: 'Likes' }],
  };
  jest.spyOn(ZubiSpotService, 'fetchZubiSpotInsights').mockResolvedValueOnce({ data: spot });
  await openScreen('Spot insights');
  expect(screen.queryByText(/null|undefined/)).toBeNull();
  fireEvent.press(screen.getAllByTestId('audienceTypeModal')[0] as never);
  expect(screen.getAllByTestId('closeAudienceSheet')[0]).toBeOnTheScreen();
});

test.each([
  ['Spot insights', [['302']]],
  ['Spot insights, live', []],
])('%s: a video leads to its own insights once the spot has ended', async (opening, opened) => {
  await openScreen(opening);
  await press('37K', 2);
  expect(host.argsOf('ZubiSpotPayment.openPostInsightsScreen')).toEqual(opened);
  const events = trackedEvents(SPOT_CAMPAIGN_EVENT_ID);
  // Only events with a postid count, each wrapped in a list to match the shape of the host's
  // arguments.
  expect(events.flatMap(({ postid }) => (postid ? [[postid]] : []))).toEqual(opened);
});

test('two quick taps open one sheet, which events call by its figure', async () => {
  await openScreen('Spot insights');
  // Both presses fall into one act, so the screen has not settled between them.
  act(() => {
    fireEvent.press(screen.getByText('90 Profile visits'));
    fireEvent.press(screen.getByText('360 Likes'));
  });
  await settle();
  expect(screen.getByText('Seen by')).toBeOnTheScreen();
  // The first two events are the View without an id and the View of spot-3.
  expect(told().slice(2)).toEqual(['profile_visits_list spot-3']);
});

test('the goal is told when it is opened and when it is closed', async () => {
  await openScreen('Spot insights');
  await press('Goal: more likes');
  fireEvent.press(screen.getAllByTestId('closeSpotGoals')[0] as never);
  expect(screen.queryByText('Since the spot began')).toBeNull();
  expect(told().slice(2)).toEqual(['likes_list spot-3', 'likes_list spot-3']);
});
