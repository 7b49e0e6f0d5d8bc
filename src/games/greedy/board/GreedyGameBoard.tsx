import { View } from 'react-native';
import { useOrientation } from '../../../app/hooks/useOrientation';
import { tw } from '../../../ui/tw';
import { useGreedyGameStore } from '../showing';
import { MultiplierItem } from './MultiplierItem';
import { RoundTimer } from './RoundTimer';
import { useAskToLogIn } from './useAskToLogIn';

/** The places of the foods, clockwise from the top left. */
const ROWS = [
  [0, 1, 2],
  [7, 'timer', 3],
  [6, 5, 4],
] as const;

const WIDTH = 360;

/** Eight foods around the timer. */
export function GreedyGameBoard() {
  const items = useGreedyGameStore(({ gameState }) => gameState?.items);
  const { height, isLandscape } = useOrientation();
  const askToLogIn = useAskToLogIn();
  if (!items) return null;
  return (
    <View
      style={tw.style('grow justify-center self-center w-full', {
        // Short phones must still show what stands above and below. Sideways the board scrolls.
        maxWidth: isLandscape ? WIDTH : Math.min(WIDTH, height * 0.5),
      })}
    >
      {ROWS.map((row) => (
        <View key={row[0]} style={tw.style('flex-row items-center')}>
          {row.map((place) => {
            if (place === 'timer') return <RoundTimer key={place} />;
            const item = items[place];
            // By its food, so that a cell stays from game to game.
            if (item) return <MultiplierItem key={item.itemId} {...{ item, place, askToLogIn }} />;
            return <View key={place} style={tw.style('flex-1')} />;
          })}
        </View>
      ))}
    </View>
  );
}
