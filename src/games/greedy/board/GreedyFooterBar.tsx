import { ScrollView, Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useIsGameFullScreen } from '../fullScreen';
import { useGreedyGameStore } from '../showing';
import { AmountSelector } from './AmountSelector';
import { PastResults } from './PastResults';

/** The chips, and what has won lately. */
export function GreedyFooterBar() {
  const amounts = useGreedyGameStore(({ gameState }) => gameState?.bidAmount);
  const { selectCheersHeading } = useGreedyDocument().document;
  const isFullScreen = useIsGameFullScreen();
  return (
    <View>
      {selectCheersHeading && (
        <Text style={tw.style('captionBold text-white text-center')}>{selectCheersHeading}</Text>
      )}
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={tw.style('grow-0')}
        contentContainerStyle={tw.style(
          'grow justify-evenly px-1 py-2',
          isFullScreen && 'w-full flex-wrap justify-center',
        )}
      >
        {amounts?.map((amount, index) => (
          <AmountSelector
            key={amount}
            amount={amount}
            bubbleShift={bubbleShift(index, amounts.length)}
          />
        ))}
      </ScrollView>
      <PastResults />
    </View>
  );
}

/** Keeps the demo's bubble on the screen, whichever chip it explains. */
const bubbleShift = (index: number, chips: number) => 65 - (130 * index) / Math.max(chips - 1, 1);
