import { Animated, type View } from 'react-native';
import { animateHelper, type BoardMotion, parkCoin } from './boardMotion';

const FLIGHT = 350;
/** The next coin follows so much later. */
const DISTANCE = 100;
const SETTLING = 300;

interface Frame {
  width: number;
  height: number;
  x: number;
  y: number;
}

/** Where the root view shows something; nothing for what has gone, or was never laid out. */
function measure(view: View | null | undefined, tell: (frame: Frame) => void) {
  view?.measure((_x, _y, width, height, x, y) => {
    if (width && height && x && y) tell({ width, height, x, y });
  });
}

/** Coins fly from the chip to the food, which rises to meet them. */
export function flyCoins(board: BoardMotion, chip: number, place: number) {
  const target = board.items[place];
  if (!target) return;
  measure(board.chips.get(chip), (from) =>
    measure(target.amountRow, (to) => {
      for (const item of board.items) if (item !== target) settle(item);
      rise(target, board.coins.length);

      const end = { x: to.x + to.width / 2, y: to.y + to.height / 2 };
      board.coins.forEach((coin, index) => {
        // The end of its last flight parks it, so that has to come first.
        coin.stopAnimation();
        coin.setValue({ x: from.x + 20, y: from.y });
        Animated.timing(coin, {
          toValue: end,
          duration: FLIGHT,
          delay: index * DISTANCE,
          useNativeDriver: true,
        }).start(({ finished }) => {
          parkCoin(coin);
          if (finished && index === board.coins.length - 1) settle(target, DISTANCE);
        });
      });
    }),
  );
}

type Item = BoardMotion['items'][number];

function rise({ itemAnimation, itemAmountAnimation }: Item, coins: number) {
  animateHelper(itemAnimation, -1, 250, (DISTANCE * coins) / 2).start();
  animateHelper(itemAmountAnimation, 1.1, DISTANCE * (coins - 1), FLIGHT).start();
}

function settle({ itemAnimation, itemAmountAnimation }: Item, delay?: number) {
  animateHelper(itemAnimation, 0, SETTLING, delay).start();
  animateHelper(itemAmountAnimation, 1, SETTLING).start();
}
