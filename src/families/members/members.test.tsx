// What opens over the page loads with its first showing, and that may take long.
import './AllMembers';
import './MemberLeaderboardScreen';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { startServers } from '../../../simulator/api/adapter';
import { follows } from '../../../simulator/api/follows';
import { traffic } from '../../../simulator/api/network';
import { people } from '../../../simulator/api/people';
import { showScreen } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';
import { useUserStore } from '../../app/user/userStore';
import { ZubiFamilyService } from '../service';

const MEMBER = 'Family, member';

beforeEach(() => {
  startServers();
  // Follows that one test has put into the store must not be known in the next.
  useUserStore.setState({ followUserList: {} });
});
afterEach(() => jest.restoreAllMocks());

/**
 * The offsets asked of the month board, in the order of the requests. They come from the query and
 * are therefore strings.
 */
const places = () =>
  traffic
    .filter(({ path }) => path.endsWith('/member-leaderboard/gifters-month'))
    .map(({ query }) => query.offset);

test('the page has the best ten of a board, and leads to all of it', async () => {
  await showScreen(MEMBER);
  // One for each board of the tab.
  const buttons = screen.getAllByLabelText('All Gifters');
  expect(buttons).toHaveLength(2);
  // The preview has asked for its first page and nothing more.
  expect(places()).toEqual(['0']);

  // The second button belongs to the second board, which is the month.
  await press(buttons[1]);
  expect(screen.getByTestId('header-title')).toHaveTextContent('All Gifters');
  // The preview below may still hold a 10, so the last match is taken. The event climbs from that
  // text to the list that handles it.
  const last = screen.getAllByText('10').at(-1) as never;
  await act(async () => fireEvent(last, 'endReached'));
  // The first 0 is the preview's, the second is the whole board's own first page, and 10 is its
  // next one.
  expect(places()).toEqual(['0', '0', '10']);
});

test('whom the viewer follows already is unfollowed with the first press', async () => {
  // The cast tells TypeScript that the first person exists.
  const [meera] = people as [(typeof people)[0]];
  // Set on the simulated server before the screen opens, so the app has to learn of it from there.
  follows.asha[meera.userId] = true;
  await showScreen(MEMBER);
  await press(screen.getAllByText('1.5K')[0]);
  await press(screen.getAllByText('Following').at(-1));
  // Had the app taken her for not followed, the first press would have followed her and left this
  // true.
  expect(follows.asha[meera.userId]).toBe(false);
});

test('members without a rank stand where they are listed, and an empty board has a hint', async () => {
  // The week board gets four records that have only a handle, and each other board gets an answer
  // without records.
  jest
    .spyOn(ZubiFamilyService, 'fetchMemberListing')
    .mockImplementation(async ({ leaderboardId }) =>
      leaderboardId === 'gifters-week'
        ? { leaderboard_records: ['a', 'b', 'c', 'd'].map((user_handle) => ({ user_handle })) }
        : {},
    );
  await showScreen(MEMBER);
  // With no rank in the records, the places come from the list: index 0 shows as 1 and index 3 as
  // 4.
  expect(screen.getByLabelText('1')).toBeOnTheScreen();
  expect(screen.getByText('4')).toBeOnTheScreen();
  expect(screen.getByText('Send Gifts to appear on Member Leaderboard')).toBeOnTheScreen();
  // Both boards of this tab are empty, so the hint says "Earn" and the footer has no button.
  await press(screen.getByText('Hosts'));
  expect(screen.getByText('Earn Gifts to appear on Member Leaderboard')).toBeOnTheScreen();
  expect(screen.queryByLabelText('All Hosts')).toBeNull();
});

// The last column holds the families whose board is expected to be requested. Without a family the
// title still shows, but nothing is fetched.
test.each([
  ['of a family', { familyId: 'tigers' }, ['tigers']],
  ['of none', {}, []],
])('the host may open a whole board %s', async (_, family, asked) => {
  await showScreen('/zubi-family/home/member-leaderboard', {
    routeState: { ...family, leaderboardTab: { key: 'all-time' }, leaderboardType: 'Hosts' },
  });
  expect(screen.getByText('All Hosts')).toBeOnTheScreen();
  const boards = traffic.filter(({ path }) => path.endsWith('/member-leaderboard/all-time'));
  // In a path that ends in tigers/member-leaderboard/all-time, the third segment from the end is
  // the family.
  expect(boards.map(({ path }) => path.split('/').at(-3))).toEqual(asked);
});
