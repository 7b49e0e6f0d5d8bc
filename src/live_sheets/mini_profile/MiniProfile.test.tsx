/*
 * Runs the mini profile in a simulated app and checks the screen, the calls to the host, the
 * toasts, the requests and the tracked events. `tell` plays the host's answers about a member, and
 * `about` changes what an opening is about. Time matters in many of these tests: a second press
 * within REST is ignored, so a test waits that long before a press that is meant to count.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { memberDesk } from '../../../simulator/api/members';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { findOpening, screenRequest } from '../../../simulator/panel/openings';
import type { MiniProfileData } from '../../app/componentData';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { REST } from '../../app/hooks/useOneAtATime';
import type { MiniProfileEventData } from '../../app/host/hostEventParams';

const STREAMER = 'Mini profile, streamer';
/**
 * Silent for the whole file. Tests read its calls to see what was reported.
 */
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

/** The opening, about somebody or something else. */
function about(name: string, changes: MiniProfileData) {
  // Copies each level that it changes, so the opening itself stays as it is for other tests.
  const { componentData } = findOpening(name);
  const miniProfileData = { ...componentData?.miniProfileData, ...changes };
  return { componentData: { ...componentData, miniProfileData } };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * Gives the methods of the requests about comments in the order they were sent, so one comparison
 * checks both their kind and their number.
 */
const commentRequests = () =>
  traffic.filter(({ path }) => path.includes('/comments/')).map(({ method }) => method);
const tell = (miniProfileEventData: MiniProfileEventData) =>
  act(() => host.send('MINI_PROFILE', { miniProfileEventData }));

beforeEach(() => report.mockClear());
// The next test's first press must not count as the second tap of this one's last.
afterEach(() => settle(REST));

test('a sheet hears the answers for its member, and only those that come while it is open', async () => {
  await openScreen('Mini profile');
  tell({ memberId: 'g1', followUser: { isSuccess: true } });
  expect(screen.getByText('Following')).toBeOnTheScreen();
  // Opens the same sheet anew. The follow from before must not carry over to it.
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', screenRequest(findOpening('Mini profile'))));
  await settle();
  tell({ memberId: 'g2', followUser: { isSuccess: true }, errorMessage: 'About another' });
  // An exact match, so 'Following' wouldn't pass. Neither the earlier answer nor the one about g2
  // may have counted.
  expect(screen.getByText('Follow')).toBeOnTheScreen();

  tell({ memberId: 'g1', followUser: { isSuccess: true }, errorMessage: 'Almost too many' });
  expect(screen.getByText('Following')).toBeOnTheScreen();
  // The message about g2 is missing, so an answer for another member shows no toast either. The
  // one for g1 shows although the follow succeeded.
  expect(toasts()).toEqual(['Almost too many']);
});

test('a refused follow leaves a sent invite, which two quick taps don’t withdraw', async () => {
  await openScreen(STREAMER);
  press('Add to Live Streaming');
  // The row has changed its text already, so this is the second quick tap on the same row. It
  // would withdraw the invite if it counted.
  press('Invite Sent');
  host.memberAnswer = 'refused';
  press('Follow');
  expect(toasts()).toEqual(['You follow too many people']);
  // The refusal was about the follow, so only that is undone.
  expect(screen.getByText('Undo')).toBeOnTheScreen();
  await settle(REST);
  press('Undo');
  // The quick second tap left no call between the invite and its withdrawal.
  expect(host.argsOf('LiveStream.addToLivestream')).toEqual([
    ['g1', true, 'live-1'],
    ['g1', false, 'live-1'],
  ]);
});

test('an invite that the host has settled can’t be withdrawn', async () => {
  await openScreen(STREAMER);
  press('Add to Live Streaming');
  // An answer that says nothing but whom it is about is enough to settle the invite.
  tell({ memberId: 'g1' });
  expect(screen.queryByText('Undo')).toBeNull();
  await settle(REST);
  // REST has passed, so it is the disabled row that ignores this press.
  press('Invite Sent');
  expect(host.argsOf('LiveStream.addToLivestream')).toHaveLength(1);
});

test('a second quick tap reports nobody twice', async () => {
  await openScreen('Mini profile');
  press('Report Comment');
  press('Report Comment');
  expect(host.argsOf('LiveStream.reportComment')).toEqual([['comment', 'comment-1', 'g1']]);
  // One event for the sheet that was opened and one for the report. The second tap adds none.
  expect(trackedEvents(724)).toHaveLength(2);
});

test('a refused deletion says why, and the report doesn’t repeat it', async () => {
  await openScreen(STREAMER);
  memberDesk.canDelete = false;
  press('Delete Comment');
  // Pressed while the deletion is still under way, so it must not send anything.
  press('Pin Comment');
  await settle();
  expect(commentRequests()).toEqual(['DELETE']);
  expect(toasts()).toEqual(['A moderator is looking at this comment']);
  // The report has the action and the status, but not the text that the toast has already shown.
  expect(report.mock.calls).toEqual([['Mini profile: DELETE_COMMENT failed, status=409']]);
  expect(closings()).toBe(0);

  memberDesk.canDelete = true;
  await settle(REST);
  press('Delete Comment');
  // Longer than REST, so the tap guard alone wouldn't stop the press that follows. The deletion
  // has succeeded, and that has to be enough.
  await settle(REST + 50);
  expect(closings()).toBe(1);
  // The host takes its time to close the sheet.
  press('Delete Comment');
  await settle();
  // One for the refused try and one for the successful one.
  expect(commentRequests()).toEqual(['DELETE', 'DELETE']);
});

test('a deletion without an answer leaves the sheet open for another try', async () => {
  await openScreen(STREAMER);
  // Without an answer there is no reason to show, so the toast falls back to a general text.
  network.condition = 'answer lost';
  press('Delete Comment');
  await settle();
  expect(toasts()).toEqual(['Something went wrong. Please try again']);
  expect(closings()).toBe(0);
});

test('a late success closes nothing that the host has opened since', async () => {
  await openScreen(STREAMER);
  network.condition = 'slow';
  network.slowBy = 100;
  press('Delete Comment');
  // Another screen opens before the answer, which takes 100 ms. The wait of 300 lets it come in,
  // and closing then would hit the wrong screen.
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/virtual-gifting/reward' }));
  await settle(300);
  expect(commentRequests()).toEqual(['DELETE']);
  expect(closings()).toBe(0);
});

test('tells of the member who was shown, also when the host closes the screen', async () => {
  // What all three events have to say about the comment and its gift.
  const shown = {
    way: 'LiveStream',
    comment_id: 'comment-2',
    index: 5,
    commentAuthor: 'g1',
    comment_type: 'VIRTUAL_GIFT',
    gift_name: 'Rose',
    gift_category_name: 'POPULAR',
  };
  await openScreen('Mini profile, gift comment');
  press('Mention in comment/Reply');
  expect(host.argsOf('LiveStream.mentionUser')).toEqual([['meera']]);
  // Nobody presses anything here, and yet the closing has to be tracked with the same member.
  act(() => host.send('APP_ROOT_SCREEN_CLOSE_SCREEN'));
  // The array fixes the number and the order of the events, while each may have more fields than
  // those listed.
  expect(trackedEvents(724)).toEqual(
    ['widget_clicked', 'widget_action_clicked : MENTION_IN_COMMENT', 'widget_closed'].map(
      (action) => expect.objectContaining({ ...shown, action }),
    ),
  );
});

test('a member who can’t be loaded isn’t told of until a press brings them', async () => {
  await openScreen('Mini profile', { condition: 'failing' });
  expect(trackedEvents(724)).toEqual([]);
  network.condition = 'good';
  press('Refresh');
  await settle();
  expect(screen.getByText('@meera')).toBeOnTheScreen();
  // The opening is tracked when the member appears, and only once in spite of the failed try.
  expect(trackedEvents(724)).toHaveLength(1);
});

test('no way leads back from the levels to the sheet', async () => {
  await openScreen('Mini profile');
  press('Mission Zubi');
  await settle();
  act(() => {
    pressHardwareBack();
  });
  await settle();
  // If the levels had gone on top of the sheet, Back would show the member again.
  expect(screen.queryByText('@meera')).toBeNull();
});

// Each row has the name of the case, the opening, what is changed in it, and how many offers are
// expected. The three with 0 each miss one condition: another member, an item in the store, a
// viewer who isn't the host.
test.each<[string, string, MiniProfileData, number]>([
  ['another member', 'Mini profile, entry effect', {}, 1],
  ['the viewer', 'Mini profile, entry effect', { memberId: '1001' }, 0],
  ['an effect that the store doesn’t have', 'Mini profile, entry effect', { storeItemId: 'x' }, 0],
  ['the host’s own view', STREAMER, { storeItemId: 'golden-gate' }, 0],
])('offers the entry effect of %s or not', async (_, name, changes, offers) => {
  await openScreen(name, about(name, changes));
  // Gives the store time to answer. Without it a 0 could just mean that the item hasn't come yet.
  await settle();
  expect(screen.queryAllByText('Play Effect')).toHaveLength(offers);
});

test('the entry effect leads to its checkout', async () => {
  await openScreen('Mini profile, entry effect');
  press('Play Effect');
  await settle();
  const [step] = trackedEvents(2118521294);
  // The end of the funnel id differs from run to run, so only its form is checked: the viewer's
  // id, an underscore and digits.
  expect(step).toMatchObject({
    action: 'CheckoutScreenShown',
    storeItemId: 'golden-gate',
    storeFunnelId: expect.stringMatching(/^1001_\d+$/),
  });
});
