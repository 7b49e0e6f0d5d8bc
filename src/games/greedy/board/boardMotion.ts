import { Animated, type View } from 'react-native';

/** How one food moves. */
interface ItemMotion {
  /** -1 raised, 0 at rest, 1 dimmed. */
  itemAnimation: Animated.Value;
  /** Scales of its picture, and of the row with the bid. */
  itemImageAnimation: Animated.Value;
  itemAmountAnimation: Animated.Value;
  /** Where coins fly to. */
  amountRow: View | null;
}

/**
 * All that moves on the board, by the foods' places. The round, the chips and the foods move each
 * other through it, and nothing draws again for that.
 */
export interface BoardMotion {
  items: readonly ItemMotion[];
  /** On the whole screen. */
  coins: readonly Animated.ValueXY[];
  /** Where coins fly from, by amount. */
  chips: Map<number, View>;
}

const ITEMS = 8;
const COINS = 5;
const OUT_OF_VIEW = { x: 1500, y: 1500 };

export const createBoardMotion = (): BoardMotion => ({
  items: Array.from({ length: ITEMS }, () => ({
    itemAnimation: new Animated.Value(0),
    itemImageAnimation: new Animated.Value(1),
    itemAmountAnimation: new Animated.Value(1),
    amountRow: null,
  })),
  coins: Array.from({ length: COINS }, () => new Animated.ValueXY(OUT_OF_VIEW)),
  chips: new Map(),
});

/** Takes a coin off the screen. */
export const parkCoin = (coin: Animated.ValueXY) => coin.setValue(OUT_OF_VIEW);

/** Everything stands still, as it was at first. */
export function stopAnimations({ items, coins }: BoardMotion) {
  for (const coin of coins) parkCoin(coin);
  for (const { itemAnimation, itemImageAnimation, itemAmountAnimation } of items) {
    itemImageAnimation.setValue(1);
    itemAmountAnimation.setValue(1);
    itemAnimation.setValue(0);
  }
}

/** One move on the platform's own driver. */
export const animateHelper = (
  value: Animated.Value,
  toValue: number,
  duration = 300,
  delay?: number,
) => Animated.timing(value, { toValue, duration, delay, useNativeDriver: true });
