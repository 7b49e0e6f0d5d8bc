/*
 * Draws one chip and turns taps on its halves into coins added to or taken off the selected food.
 * Both halves go through `press`, which in the step-by-step demo lets through only the chip being
 * explained and moves the demo on before it acts. The drawn chip enters its view in the board's
 * map under its amount, and shows by its look whether it is chosen, whether bidding is open and
 * whether the player can afford more.
 */
import { View } from 'react-native';
import { Coin, CoinTextType } from '../../../ui/Coin';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { useIsCopy } from '../../../ui/tooltips/ToolTipV2';
import { tw } from '../../../ui/tw';
import { spendableBalance } from '../balance';
import { StepOnboardingToolTip } from '../demo/StepOnboardingToolTip';
import { useIsGameFullScreen } from '../fullScreen';
import { useGreedyGameStore, useShowing } from '../showing';
import { currentStep, type GameState } from '../state';
import { TapArea } from './TapArea';
import { useCoinAnimation } from './useCoinAnimation';

const isExplained = (game: GameState | null, amount: number) => {
  const step = currentStep(game);
  // The amount is compared too, because each chip asks for itself and only one of them may answer
  // yes.
  return step?.type === 'AMOUNT' && step.amount === amount;
};

interface AmountSelectorProps {
  amount: number;
  /** How far to the right of the chip the demo explains it, in points. */
  bubbleShift: number;
}

/** A chip. Once it is chosen, its left half takes coins off the selected food and its right half adds. */
export function AmountSelector({ amount, bubbleShift }: AmountSelectorProps) {
  const { store } = useShowing();
  const { addAmount, subtractAmount } = useCoinAnimation();
  const isFullScreen = useIsGameFullScreen();
  const isStep = useGreedyGameStore(({ gameState }) => isExplained(gameState, amount));

  function press(act: typeof addAmount) {
    // Read at the tap and not taken from the last drawing, so the check holds even if the demo has
    // moved on since.
    const { gameState, incrementOnboardingStep } = store.getState();
    if (gameState?.isStepWiseOnboardingEnabled) {
      if (!isExplained(gameState, amount)) return;
      incrementOnboardingStep();
    }
    act(amount);
  }
  // Shared by the right half and the demo's tooltip, so a tap on either passes the same check.
  const add = () => press(addAmount);

  return (
    <StepOnboardingToolTip
      isVisible={isStep}
      position="top"
      xCorrection={bubbleShift}
      onPress={add}
      style={['mx-0.5', isFullScreen && 'my-1']}
    >
      <Chip amount={amount} />
      <TapArea
        accessibilityLabel={`Less: ${amount}`}
        style={tw.style('absolute inset-y-0 left-0 w-1/2')}
        onPress={() => press(subtractAmount)}
      />
      <TapArea
        accessibilityLabel={`More: ${amount}`}
        style={tw.style('absolute inset-y-0 right-0 w-1/2')}
        onPress={add}
      />
    </StepOnboardingToolTip>
  );
}

function Chip({ amount }: { amount: number }) {
  const { board } = useShowing();
  // A copy gets no ref. Otherwise it would replace the real chip's entry under the same amount,
  // and delete it on leaving.
  const isCopy = useIsCopy();
  // With 40 coins left to spend, a chip of 50 is too dear and one of 40 is not.
  const isTooDear = useGreedyGameStore((game) => spendableBalance(game) < amount);
  const isSelected = useGreedyGameStore((game) => game.selectedAmount === amount);
  const isBidding = useGreedyGameStore(
    ({ gameState }) => gameState?.phaseStatus === 'BIDDING_PHASE',
  );

  // React passes null when the chip goes away, and also just before it hands the view to a new ref
  // function, so an entry can be deleted and set again at once.
  function register(chip: View | null) {
    if (chip) board.chips.set(amount, chip);
    else board.chips.delete(amount);
  }
  return (
    <View
      ref={isCopy ? undefined : register}
      collapsable={false}
      style={tw.style('min-w-17 h-9 px-2 center-h', !isBidding && 'opacity-50')}
    >
      <StyledImage
        url={isSelected ? ImageUrls.GREEDY_AMOUNT_BG_PINK : ImageUrls.GREEDY_AMOUNT_BG}
        resizeMode="stretch"
        style="absolute inset-0"
      />
      {isSelected && <Icon iconUrl={ImageUrls.GREEDY_MINUS_ICON} iconSize="4" rightMargin="1.5" />}
      <Coin
        amount={amount}
        textType={CoinTextType.NORMAL}
        iconSize="4"
        textSize="body2Bold"
        textColor="white"
      />
      {isSelected && (
        <Icon
          iconUrl={ImageUrls.GREEDY_PLUS_ICON}
          iconSize="4"
          leftMargin="1.5"
          style={isTooDear && 'opacity-50'}
        />
      )}
    </View>
  );
}
