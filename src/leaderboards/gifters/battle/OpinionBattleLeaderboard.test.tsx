/*
 * Checks the battle leaderboard from opening to refresh: which sides are asked for, how an
 * announced battle takes over, how old the places are said to be, and what stands there without
 * gifters or without a battle. The tests share one log of requests, which `asked` reads and
 * empties, so each call tells only of what came after the last one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { follows } from '../../../../simulator/api/follows';
import { traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { inBattle } from '../../../../simulator/panel/leaderboardOpenings';

// Puts back the real clock, even when the test that replaced it fails.
afterEach(() => jest.restoreAllMocks());

/** What the servers were asked about battles, since the last look. */
function asked() {
  const seen = traffic.filter(({ path }) => path.includes('/battles/'));
  // `filter` has made a new array, so emptying the log leaves `seen` whole.
  traffic.length = 0;
  // The piece at index 7 is the battle's id. `limit` is left out, so that the expected queries
  // name only the side and the offset.
  return seen.map(({ path, query: { limit, ...query } }) => [path.split('/')[7], query]);
}

/**
 * Looked up anew at each call, since a refresh may replace the row.
 */
const best = () => screen.getAllByText('@meera')[0] as (typeof screen)['root'];

async function pullDown() {
  // The event is fired on a row and climbs to the list, which has the handler.
  await act(async () => fireEvent(best(), 'refresh'));
  await settle();
}

test.each([
  ['creators', 'Top Players', [{ hostId: '1002' }, { hostId: 'g3' }]],
  // The third is too far away yet.
  ['opinions', 'Supporters', [{ opinionId: 'opinion-1' }, { opinionId: 'opinion-2' }]],
  ['communities', 'Supporters', [{ battleType: 'COMMUNITY_BATTLE' }]],
  ['gifters', 'Battle Gifters', [{}]],
])('a battle of %s shows "%s", and asks for each side', async (kind, title, queries) => {
  await openScreen(`Battle of ${kind}`);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(asked()).toEqual(queries.map((query) => ['battle-1', query]));
});

test.each([
  ['CREATOR_BATTLE', 'Opponent', [{ hostId: '1002' }, { hostId: 'g3' }]],
  ['OPINION_BATTLE', 'Tea', [{ opinionId: 'opinion-1' }, { opinionId: 'opinion-2' }]],
  ['GIFTER_BATTLE', 'Battle Gifters', [{}]],
] as const)('a refresh shows the next battle with its own sides: %s', async (type, text, sides) => {
  await openScreen('Battle of creators');
  asked();
  const { battleData, opinionBattle } = inBattle(type, 'battle-2');
  act(() => host.send('UPDATE_BATTLE_DATA', { battleData, opinionBattle }));
  // The announcement alone changes nothing: the old sides stay until somebody refreshes.
  expect(screen.getByText('Opponent')).toBeOnTheScreen();

  await pullDown();
  // `battle-1` is not asked again. The refresh finds the next battle before it sends anything, and
  // the new lists then ask for themselves.
  expect(asked()).toEqual(sides.map((side) => ['battle-2', side]));
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(best()).toBeOnTheScreen();
});

test('a battle that is over keeps its gifters', async () => {
  await openScreen('Battle of creators');
  asked();
  act(() => host.send('UPDATE_BATTLE_DATA', {}));
  await pullDown();
  // Only the list that was pulled asks again, so the other side is missing here.
  expect(asked()).toEqual([['battle-1', { hostId: '1002' }]]);
  expect(best()).toBeOnTheScreen();
});

test('the header tells how old the first places are, however many pages came since', async () => {
  await openScreen('Battle of gifters');
  const opened = Date.now();
  // The clock stands 90 seconds on, which reads as 1m. Had the second page renewed the time, it
  // would read 0s.
  jest.spyOn(Date, 'now').mockReturnValue(opened + 90_000);
  asked();
  await act(async () => fireEvent(best(), 'endReached'));
  await settle();
  // The second page starts at 10, the length of the first.
  expect(asked()).toEqual([['battle-1', { offset: '10' }]]);
  expect(screen.getByText('Updated 1m ago')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Refresh'));
  await settle();
  expect(screen.getByText('Updated 0s ago')).toBeOnTheScreen();
});

test('whom the viewer follows already is marked', async () => {
  await openScreen('Battle of gifters');
  expect(screen.queryByText('Following')).toBeNull();
  // Changed on the simulated server only, so the mark can't show before the next fetch.
  follows.asha.g1 = true;
  await pullDown();
  expect(screen.getAllByText('Following')).toHaveLength(1);
});

test('without a battle there is only the way out', async () => {
  // Takes `battleData` out and opens the screen with the rest of the live room.
  const { battleData, ...liveRoom } = inBattle('GIFTER_BATTLE');
  await openScreen('Battle of gifters', { componentData: liveRoom });
  expect(asked()).toEqual([]);
  fireEvent.press(screen.getByText('Close'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test.each([
  ['a viewer of gifters', 'gifters', 'asha', /^Send gifts to participate/, 1],
  ['the streamer among gifters', 'gifters', 'ravi', /^Battle has no active/, 0],
  ['a viewer of creators, but not for the opponent', 'creators', 'asha', /^Send gifts and be/, 1],
] as const)('without gifters, %s', async (_, kind, user, text, buttons) => {
  await openScreen(`Battle of ${kind}`, {
    phone: { user },
    servers: { gifterBoards: { isEmpty: true } },
  });
  expect(screen.getAllByText(text)).not.toHaveLength(0);
  // Both sides of a creator battle may draw the empty text, so only the buttons are counted: one,
  // for the viewer's own stream.
  expect(screen.queryAllByText('Start Gifting')).toHaveLength(buttons);
});
