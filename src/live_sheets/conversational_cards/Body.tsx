/*
 * Draws the tray's two stacked cards and the close and next buttons below them. The card's text,
 * colours and status come from useConversationalCards, and the status decides whether a spinner,
 * the text or the empty notice fills the front card. Next and Retry both go through one guarded
 * function, so they can't start two requests at once by a double press. Closing and event tracking
 * belong to the parent, which passes them in.
 */
import { Text, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { NoContent } from './NoContent';
import { OfflineSnackbar } from './OfflineSnackbar';
import { useConversationalCards } from './useConversationalCards';

interface BodyProps {
  /**
   * Handed to the close icon as it is, so the caller has to guard it against a double press.
   */
  closeBottomSheet: () => void;
  /**
   * Runs for Next only, before the request goes out, whether or not a card then arrives.
   */
  sendNextClickEvent: () => void;
}

/**
 * Shared by both cards so that their corners and borders match. The clipping also keeps the dark
 * layer of the spinner or the empty notice inside the rounded corners.
 */
const CARD = 'rounded-2xl border-2 border-black overflow-hidden';
const BUTTON = 'h-10 px-4 center-h rounded-full border border-black bg-white';

export function Body({ closeBottomSheet, sendNextClickEvent }: BodyProps) {
  const card = useConversationalCards();
  const { cardStatus, fetchQuestion } = card;
  // Next passes its event in and Retry passes nothing, so another try isn't counted as a Next. The
  // callback runs inside the guard: a press that is dropped sends no event either.
  const ask = useOneAtATime((onAsk?: () => void) => {
    onAsk?.();
    return fetchQuestion();
  });

  // The front card starts 6 points from the left and top, and the back card ends 6 points short of
  // the right and bottom. In a 336 wide box both are therefore 330 wide, and the back one shows as
  // an edge. It comes first in the tree, so it lies beneath.
  return (
    <View
      nativeID="conversational_cards_tray"
      style={tw.style('px-4')}
      onLayout={({ nativeEvent: { layout } }) =>
        LivestreamModule.setConversationalCardHeight(layout.height)
      }
    >
      <SafeAreaViewWrapper style="bg-transparent">
        {/* Each card is 330 by 122, but grows with a long text and gives way on a small phone. */}
        <View style={tw.style('w-[336px] max-w-full self-center')}>
          <View
            style={tw.style(
              CARD,
              'absolute left-0 top-0 right-1.5 bottom-1.5',
              `bg-${card.backCardColor}`,
            )}
          />
          <View style={tw.style(CARD, 'min-h-[122px] ml-1.5 mt-1.5', `bg-${card.frontCardColor}`)}>
            {cardStatus === 'loading' && <LoadingScreen extraStyle="bg-black/50" />}
            {cardStatus === 'loaded' && (
              <View style={tw.style('grow center-v px-4 py-3')}>
                <Text
                  testID="conversational-cards-header"
                  style={tw.style('subHeadSemiBold text-white text-center')}
                >
                  {card.cardHeader}
                </Text>
                <Text
                  testID="conversational-cards-content"
                  style={tw.style('body1 text-white text-center mt-1')}
                >
                  {card.cardContent}
                </Text>
              </View>
            )}
            {(cardStatus === 'offline' || cardStatus === 'error') && <NoContent />}
          </View>
          {cardStatus === 'offline' && <OfflineSnackbar onRetry={() => ask()} />}
        </View>

        <View style={tw.style('center-h gap-4 py-4')}>
          <Icon
            iconUrl={ImageUrls.CLOSE}
            iconSize="5"
            tintColor="black"
            accessibilityLabel={translate('close')}
            testID="close-conversational-cards"
            wrapperStyle={tw.style(BUTTON)}
            onPress={closeBottomSheet}
          />
          <Button
            text="Next"
            testId="next-conversational-card"
            textColor="black"
            disabled={cardStatus === 'loading'}
            disabledBgColour="white"
            disabledTextColour="disabled"
            containerStyle={BUTTON}
            suffixIconProps={{
              iconUrl: ImageUrls.ARROW_BACK,
              iconSize: '5',
              leftMargin: '2',
              tintColor: 'black',
              style: { transform: [{ rotate: '180deg' }] },
            }}
            onClick={() => ask(sendNextClickEvent)}
          />
        </View>
      </SafeAreaViewWrapper>
    </View>
  );
}
