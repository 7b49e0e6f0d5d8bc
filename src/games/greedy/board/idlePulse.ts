import { Animated } from 'react-native';
import { animateHelper, type BoardMotion } from './boardMotion';

/** Shows whoever hasn't chosen yet where to tap: one food after another shrinks for a moment. */
export function pulse(board: BoardMotion, count: number): () => void {
  const foods = board.items.slice(0, count).map(({ itemImageAnimation }) => itemImageAnimation);
  let isOver = false;

  function shrink(place: number) {
    const food = foods[place];
    if (!food || isOver) return;
    Animated.sequence([animateHelper(food, 0.6), animateHelper(food, 1)]).start(() =>
      shrink((place + 1) % foods.length),
    );
  }
  shrink(0);

  return () => {
    isOver = true;
    for (const food of foods) food.setValue(1);
  };
}
