import { Animated } from 'react-native';
import type { GameSounds } from '../../sounds/gameSounds';
import { animateHelper, type BoardMotion, stopAnimations } from './boardMotion';

const DIMMED = 1;
const RAISED = -1;

interface Draw {
  /** How many foods there are. */
  count: number;
  /** Asked before each step of the highlight. */
  isWinner: (place: number) => boolean;
  /** How long the winner stays in view before `onEnd`. */
  rest?: number;
  onEnd: () => void;
}

/** A highlight walks around the board until it comes to the winner. Yields what breaks it off. */
export function playDraw(
  { board, sounds }: { board: BoardMotion; sounds: GameSounds },
  { count, isWinner, rest = 0, onEnd }: Draw,
): () => void {
  const foods = board.items.slice(0, count).map(({ itemAnimation }) => itemAnimation);
  let isOver = false;

  function highlight(place: number) {
    const food = foods[place];
    if (!food) return;
    // Coins may still have been on their way, and moved other foods.
    for (const other of foods) other.setValue(DIMMED);
    const steps = [animateHelper(food, RAISED, 200), animateHelper(food, DIMMED, 200)];
    Animated.sequence(steps).start(() => {
      if (isOver) return;
      const next = (place + 1) % foods.length;
      if (isWinner(next)) celebrate(foods[next] as Animated.Value);
      else highlight(next);
    });
  }

  function celebrate(winner: Animated.Value) {
    sounds.stop('SUSPENSE_SCREEN');
    sounds.playFromStart('WINNING_FOOD_ITEM_SOUND');
    const steps = [animateHelper(winner, RAISED, 200), Animated.delay(rest)];
    Animated.sequence(steps).start(() => {
      if (isOver) return;
      isOver = true;
      onEnd();
    });
  }

  sounds.setNoOfLoops('SUSPENSE_SCREEN', 5);
  sounds.playFromStart('SUSPENSE_SCREEN');
  highlight(0);

  return () => {
    // Who has won stays raised behind the result.
    if (isOver) return;
    isOver = true;
    sounds.stop('SUSPENSE_SCREEN');
    stopAnimations(board);
  };
}
