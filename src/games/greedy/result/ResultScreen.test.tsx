/*
 * Renders the result screen in a store of its own, already in the result phase, and feeds it one
 * result after another to see which texts appear. The wording comes from the document that the
 * simulated servers deliver, so `show` starts them before it renders. The last tests need no
 * screen: they stop the clock and check the numbers for the bar to the next game.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { startServers } from '../../../../simulator/api/adapter';
import { settle } from '../../../../simulator/host/openScreen';
import { ShowingProvider, useShowing } from '../showing';
import type { GameState, GreedyGameStoreApi } from '../state';
import type { GameResultRecord, GameWinner } from '../types';
import { untilNextGame } from './nextGame';
import { ResultScreen } from './ResultScreen';

/**
 * A fixed moment in the middle of the result phase, which runs from 3000 ms before it to 3000 ms
 * after it, 6000 ms in all.
 */
const now = 1_000_000;
const phases = {
  biddingPhaseEndTimestamp: 0,
  waitingPhaseEndTimestamp: now - 3000,
  resultPhaseEndTimestamp: now + 3000,
};
const game = { gameId: 'game-1', phases, serverTimeOffset: 0 } as GameState;
/**
 * Assigned while `Screen` renders, so a test may use it only after `show`.
 */
let store: GreedyGameStoreApi;

function Screen() {
  store = useShowing().store;
  // A state initialiser runs once, during the first render, so `ResultScreen` below finds the
  // result phase from the start.
  useState(() => store.setState({ gameState: { ...game, phaseStatus: 'RESULT_PHASE' } }));
  return <ResultScreen />;
}

/** Shows the results of one game after another. */
async function show(...results: GameResultRecord[]) {
  startServers();
  render(<Screen />, { wrapper: ShowingProvider });
  await settle();
  // An `act` for each result has it rendered before the next one replaces it.
  for (const gameResultState of results) act(() => store.setState({ gameResultState }));
}

const winner = (position: number): GameWinner => ({
  userId: `${position}`,
  userHandle: `user-${position}`,
  position,
});

test('who did not take part is not told of an earlier win', async () => {
  await show({ selfRank: { status: 'WINNER', inFlowCurrencyWon: 1500.75 } });
  expect(screen.getByText('You won!')).toBeOnTheScreen();
  // The amount is shown without its fraction: 1500.75 becomes 1,500.
  expect(screen.getByText('1,500')).toBeOnTheScreen();
  // This result has no `selfRank`, so the look falls back to that of a non-participant and nothing
  // of the win may remain.
  act(() => store.setState({ gameResultState: { winnersData: { text: 'Winners' } } }));
  expect(screen.queryByText('You won!')).toBeNull();
  expect(screen.getByText('Come and play')).toBeOnTheScreen();
});

test('a game that nobody has played has a result, too', async () => {
  await show({ winnersData: { text: 'No winners' } });
  expect(screen.getByText('Come and play')).toBeOnTheScreen();
  expect(screen.getByText('No winners')).toBeOnTheScreen();
});

// With a message the server's words are shown; without one, the subheading of the failure look.
test.each([
  [{ message: 'Too late' }, 'Too late'],
  [{}, 'Your coins are back'],
])('a failure is explained: %j', async (own, text) => {
  await show({ selfRank: { status: 'FAILURE', ...own } });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// The handles are listed as they stand from left to right, so the best is second as soon as there
// is a runner-up.
test.each([
  [[1], ['@user-1']],
  [
    [1, 2],
    ['@user-2', '@user-1'],
  ],
  [
    [1, 2, 3],
    ['@user-2', '@user-1', '@user-3'],
  ],
])('the best of %j stands in the middle', async (places, handles) => {
  await show({ winnersData: { winners: places.map(winner) } });
  // The "@" and the handle may be separate children of one text, so they are joined before
  // comparing.
  expect(screen.getAllByText(/^@/).map(({ props }) => [props.children].flat().join(''))).toEqual(
    handles,
  );
});

// With the server 1500 ms ahead, 1500 of 6000 ms are left: 100 - 25 = 75 percent. With 9000 ms the
// end has passed, so the time left is held at 0 and the bar is full.
test.each([
  ['half-way', 0, { startPercentage: 50, duration: 3000 }],
  ['by a server whose clock is ahead', 1500, { startPercentage: 75, duration: 1500 }],
  ['after the end', 9000, { startPercentage: 100, duration: 0 }],
])('the bar to the next game, %s', (_, serverTimeOffset, expected) => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(untilNextGame({ ...game, serverTimeOffset })).toEqual(expected);
  jest.restoreAllMocks();
});
