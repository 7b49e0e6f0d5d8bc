/*
 * Renders the leaderboard panel inside the real Router, against simulated servers and host. Most
 * cases first change what the network or the service answers, then open the panel and read what is
 * on screen. The order matters: an answer has to be set before open or press sets off the request.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { startServers } from '../../../../simulator/api/adapter';
import { network } from '../../../../simulator/api/network';
import { settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { startHost } from '../../../../simulator/host/startHost';
import { Router } from '../../../app/router/Router';
import { LiveLeaderboardService } from '../../../leaderboards/service';
import type { LeaderboardPage } from '../../../leaderboards/types';
import { GreedyLeaderboard } from './GreedyLeaderboard';

beforeEach(() => {
  startServers();
  startHost('android');
});
// Takes back the spies on the service, so that a mocked board doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

const close = jest.fn();

async function open() {
  render(<GreedyLeaderboard close={close} openFaq={() => {}} />, { wrapper: Router });
  await settle();
}

/**
 * The same text can be on screen more than once; the first one found is pressed.
 */
async function press(name: string) {
  fireEvent.press(screen.getAllByText(name)[0] as ReturnType<typeof screen.getByText>);
  await settle();
}

test('without an answer the panel can be left, and asks again when told to', async () => {
  network.condition = 'offline';
  await open();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(close).toHaveBeenCalledTimes(1);
  network.condition = 'good';
  await press('Refresh');
  expect(screen.getByText('Weekly')).toBeVisible();
});

test('a board that did not load is none without players', async () => {
  // Rejects every request until mockRestore, so both boards fail at first. After the first Refresh
  // is pressed one OOPS! is left, and the Follow buttons show that players have arrived.
  const fetchBoard = jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockRejectedValue(new Error('away'));
  await open();
  expect(screen.getAllByText('OOPS!')).toHaveLength(2);
  fetchBoard.mockRestore();
  await press('Refresh');
  expect(screen.getAllByText('OOPS!')).toHaveLength(1);
  expect(screen.getAllByText('Follow')).not.toHaveLength(0);
});

// The last column is the place shown for the viewer: rank 250 stays 250, rank 0 shows as 100, and
// without viewer_info there is no number at all.
test.each<[string, LeaderboardPage, string | undefined]>([
  ['far down', { viewer_info: { user_id: '1001', rank: 250 } }, '250'],
  ['without a place', { viewer_info: { user_id: '1001', rank: 0 } }, '100'],
  ['unknown', {}, undefined],
])('a viewer who is %s', async (_, page, place) => {
  const records = [{ user_id: '7', user_handle: 'meera', rank: 1 }];
  jest
    .spyOn(LiveLeaderboardService, 'fetchLiveLeaderboard')
    .mockResolvedValue({ leaderboard_records: records, ...page });
  await open();
  // Both boards get the same mocked answer, so everything is found twice.
  expect(screen.getAllByText('@meera')).toHaveLength(2);
  expect(screen.queryAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual(
    place ? [place, place] : [],
  );
});

// The count after Daily covers the opening as well, and is 1 in total; the change to Weekly makes
// it 2.
test('tells of the tab that is looked at, and not again of the same', async () => {
  await open();
  await press('Daily');
  expect(trackedEvents(1018)).toHaveLength(1);
  await press('Weekly');
  expect(trackedEvents(1018)).toHaveLength(2);
});
