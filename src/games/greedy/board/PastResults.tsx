/*
 * Shows the icons of earlier winners in a strip that scrolls sideways, after a heading from the
 * game's document. It keeps no state and follows the store.
 */
import { ScrollView, Text, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useGreedyGameStore } from '../showing';

export function PastResults() {
  // Any missing link in this chain gives undefined, and then the heading stands alone beside an
  // empty strip until the results are there.
  const winners = useGreedyGameStore(
    ({ gameState }) => gameState?.gameMeta?.previousGames?.winnerItems,
  );
  const { pastResultHeading } = useGreedyDocument().document;
  return (
    <View style={tw.style('flex-row items-center px-3 py-1 border-t border-white/20')}>
      <Text style={tw.style('caption text-white mr-2')}>{pastResultHeading}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {winners?.map(({ itemIcon }, game) => (
          <Icon
            // biome-ignore lint/suspicious/noArrayIndexKey: a food may win several times
            key={game}
            iconUrl={itemIcon}
            iconSize="6.25"
            leftMargin="1"
            rightMargin="1"
          />
        ))}
      </ScrollView>
    </View>
  );
}
