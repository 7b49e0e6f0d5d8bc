/*
 * Runs one draw on jest's fake clock and disturbs it midway with moves like those of the coin
 * flight. The winner is named only later, so the highlight must keep walking until then.
 */
import { playAnimations } from '../../../../simulator/playAnimations';
import { createGameSounds } from '../../sounds/gameSounds';
import { animateHelper, createBoardMotion } from './boardMotion';
import { playDraw } from './draw';

playAnimations();

test('the highlight stops at the winner, though coins have pushed it aside', () => {
  const board = createBoardMotion();
  const heights = () =>
    board.items.map(({ itemAnimation }) => Number(JSON.stringify(itemAnimation)));
  const onEnd = jest.fn();
  let winner: number | undefined;
  const isWinner = (place: number) => place === winner;
  playDraw({ board, sounds: createGameSounds([]) }, { count: 8, isWinner, rest: 1400, onEnd });

  jest.advanceTimersByTime(300);
  // This breaks off the highlight's own step too, which must still lead on to the next food.
  for (const { itemAnimation } of board.items) animateHelper(itemAnimation, 0).start();
  jest.advanceTimersByTime(2000);
  winner = 2;
  // A full round takes 8 × 400 = 3200 ms, and the winner needs 200 more to rise.
  jest.advanceTimersByTime(3200 + 200);
  expect(heights()).toEqual([1, 1, -1, 1, 1, 1, 1, 1]);
  expect(onEnd).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1500);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
