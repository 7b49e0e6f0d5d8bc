/*
 * Follows a press on share from the caption request to the system's sheet or the host's own view.
 * `Share.share` and the error report are replaced, so no sheet opens, while the tracking functions
 * are only watched. The servers are simulated, and their traffic shows what was asked for.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Share } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { network, traffic } from '../../../simulator/api/network';
import { signIn } from '../../../simulator/host/signIn';
import type { UserName } from '../../../simulator/host/users';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useUserStore } from '../../app/user/userStore';
import { ScheduleLivestreamService } from '../service';
import { ScheduleLiveStreamTracking } from '../tracking';
import { useShare } from './useShare';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The getter reads the flag at each access, so a test can change it after
 * the module has loaded.
 */
const mockHost = { hasShareView: false };
jest.mock('../../ui/hostViews/ShareView', () => ({
  get isShareViewAvailable() {
    return mockHost.hasShareView;
  },
}));

/**
 * Serves as the hook's options and as the fields that tracking is expected to get.
 */
const schedule = {
  scheduleId: 'schedule-song',
  livestreamId: 'live-song',
  hostId: '1002',
  currentScreen: 'livestream_schedule_page',
};
const CAPTION = 'Come and watch me live: https://zubi.example/schedule/schedule-song';

const sheet = jest.spyOn(Share, 'share');
const clicked = jest.spyOn(ScheduleLiveStreamTracking, 'livestreamScheduleShareClicked');
const shared = jest.spyOn(ScheduleLiveStreamTracking, 'livestreamScheduleShareShared');
const report = jest.spyOn(ErrorHandler, 'reportStringError');

// Clearing forgets the calls but keeps the implementations, so a sheet that one test had dismissed
// must be set back to shared here.
beforeEach(() => {
  jest.clearAllMocks();
  report.mockImplementation();
  sheet.mockResolvedValue({ action: Share.sharedAction });
  mockHost.hasShareView = false;
  startServers();
});

/**
 * With `null` the user is cleared outright, as a sign-in from an earlier test could still be in
 * the store.
 */
function open(user: UserName | null, isNativeShareView = false) {
  if (user) signIn(user);
  else useUserStore.setState({ userData: null });
  const view = renderHook(() => useShare({ ...schedule, isNativeShareView }));
  return { ...view, press: () => act(() => view.result.current.openShare()) };
}

const clicks = () => clicked.mock.calls.map(([{ action }]) => action);

// A finished share is tracked with the medium "unknown"; a dismissed one adds a second click
// event, `widget_closed`, and no share.
test.each([
  ['shared', Share.sharedAction, ['widget_clicked'], [{ ...schedule, medium: 'unknown' }]],
  ['dismissed', Share.dismissedAction, ['widget_clicked', 'widget_closed'], []],
])(
  'the system’s sheet gets the server’s words, and is %s',
  async (_how, action, clicksThen, went) => {
    sheet.mockResolvedValue({ action });
    // A host with a view of its own serves those who ask for it.
    mockHost.hasShareView = true;
    await open('ravi').press();
    expect(sheet.mock.calls).toEqual([[{ message: CAPTION }]]);
    expect(clicks()).toEqual(clicksThen);
    expect(shared.mock.calls.map(([fields]) => fields)).toEqual(went);
  },
);

// The caller asks for the host's view both times. Without one the system's sheet has to open
// instead, and the message is set either way.
test.each([
  [true, 1, 0],
  [false, 0, 1],
])('with a host’s own view: %s', async (hasShareView, views, sheets) => {
  mockHost.hasShareView = hasShareView;
  const { result, press } = open('asha', true);
  await press();
  expect([Number(result.current.showNativeShare), sheet.mock.calls.length]).toEqual([
    views,
    sheets,
  ]);
  expect(result.current.message).toBe(CAPTION);
});

// The sender type is 0 for the host of the schedule, whose id is 1002, and 2 for anybody else.
test.each([
  ['ravi', 0],
  ['asha', 2],
] as const)('%s shares as sender of type %i', async (user, senderType) => {
  await open(user).press();
  expect(traffic.at(-1)?.sent).toMatchObject({ id: 'schedule-song', senderType });
});

// A missing user is reported before any request and ends quietly, whereas a failed request and an
// empty caption both throw and share one report. The click is tracked in all three, as that
// happens first.
test.each([
  ['nobody is known', null, () => {}, 'userId missing'],
  [
    'the servers fail',
    'ravi',
    () => {
      network.condition = 'failing';
    },
    'Error in sharing caption',
  ],
  [
    'there are no words to share',
    'ravi',
    () => {
      jest.spyOn(ScheduleLivestreamService, 'getCaption').mockResolvedValueOnce({});
    },
    'Error in sharing caption',
  ],
] as const)('shares nothing when %s', async (_why, user, prepare, reported) => {
  prepare();
  const { result, press } = open(user);
  await press();
  expect(clicks()).toEqual(['widget_clicked']);
  expect(report.mock.calls.map(([message]) => message)).toEqual([reported]);
  expect(sheet).not.toHaveBeenCalled();
  expect(result.current.shareLoading).toBe(false);
});

// Both calls start before the caption has arrived, so the second has to be dropped rather than
// queued.
test('two taps open one sheet', async () => {
  const { result } = open('ravi');
  await act(() => Promise.all([result.current.openShare(), result.current.openShare()]));
  expect(sheet).toHaveBeenCalledTimes(1);
});

test('whoever has left meanwhile gets no sheet', async () => {
  // A placeholder until the promise below hands over its `resolve`, which lets the test answer
  // after the unmount.
  let answer = (_: { caption: string }) => {};
  jest.spyOn(ScheduleLivestreamService, 'getCaption').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { result, unmount } = open('ravi');
  // Not awaited, since it can't finish before `answer` is called.
  act(() => void result.current.openShare());
  unmount();
  await act(async () => answer({ caption: CAPTION }));
  expect(sheet).not.toHaveBeenCalled();
});
