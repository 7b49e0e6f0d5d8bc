/*
 * Shows the amounts on offer as chips, under a heading if the document has one, with the past
 * results below. On a full screen the chips wrap onto more lines, otherwise they form a row that
 * scrolls sideways. The demo's bubble is shifted by the chip's position, evenly from 65 at the
 * first to -65 at the last; of five chips the middle one gets 0.
 */
import { ScrollView, Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useIsGameFullScreen } from '../fullScreen';
import { useGreedyGameStore, useShowing } from '../showing';
import { AmountSelector } from './AmountSelector';
import { PastResults } from './PastResults';
import { useScrollIntoView } from './useScrollIntoView';

/** The chips, and what has won lately. */
export function GreedyFooterBar() {
  // Undefined until there is a game state, and then no chips are drawn.
  const amounts = useGreedyGameStore(({ gameState }) => gameState?.bidAmount);
  const { selectCheersHeading } = useGreedyDocument().document;
  const isFullScreen = useIsGameFullScreen();
  const { store } = useShowing();
  const { scrollProps, show } = useScrollIntoView();
  return (
    <View>
      {selectCheersHeading && (
        <Text style={tw.style('captionBold text-white text-center')}>{selectCheersHeading}</Text>
      )}
      <ScrollView
        {...scrollProps}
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
          <View
            key={amount}
            // A chip grows when it is chosen.
            onLayout={({ nativeEvent }) => {
              // Neighbours that are pushed aside report a new layout as well, so only the chosen
              // chip may scroll the row. The choice is read from the store when the event comes.
              if (store.getState().selectedAmount === amount) show(nativeEvent.layout);
            }}
          >
            <AmountSelector amount={amount} bubbleShift={bubbleShift(index, amounts.length)} />
          </View>
        ))}
      </ScrollView>
      <PastResults />
    </View>
  );
}

/** Keeps the demo's bubble on the screen, whichever chip it explains. */
const bubbleShift = (index: number, chips: number) => 65 - (130 * index) / Math.max(chips - 1, 1);
