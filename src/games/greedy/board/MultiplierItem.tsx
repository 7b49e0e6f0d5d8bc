/*
 * Draws one food of the board and turns taps on it into bids. The outer component connects the
 * press handler to the tap area and to the bubble of the demo, and the inner one draws the
 * picture, the bid and the tick. Bids and selection come from the game store, while the movement
 * comes from the animated values that `useShowing` keeps for each place.
 */
import { Animated, type View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { StyledImage } from '../../../ui/StyledImage';
import { useIsCopy } from '../../../ui/tooltips/ToolTipV2';
import { tw } from '../../../ui/tw';
import { StepOnboardingToolTip } from '../demo/StepOnboardingToolTip';
import { useGreedyGameStore, useShowing } from '../showing';
import { currentStep } from '../state';
import type { GameItem } from '../types';
import { BidAmount } from './BidAmount';
import { BidChange } from './BidChange';
import { ItemBackground } from './ItemBackground';
import { TapArea } from './TapArea';
import { useItemPress } from './useItemPress';

interface FoodProps {
  item: GameItem;
  /** Clockwise from the top left. */
  place: number;
}

/** Where the bubble of the demo has room: beside a food, or below or above those in the middle. */
const BUBBLES = ['right', 'bottom', 'left', 'left', 'left', 'top', 'right', 'right'] as const;

/** One food, with what the player has put on it. */
export function MultiplierItem({
  item,
  place,
  askToLogIn,
}: FoodProps & { askToLogIn: () => void }) {
  // Bubble and food share this handler, so during the demo a tap on either one does the same.
  const press = useItemPress(item, place, askToLogIn);
  // `index` is compared strictly, so a step that gives its place as the text '3' would not match
  // place 3.
  const isExplained = useGreedyGameStore(({ gameState }) => {
    const step = currentStep(gameState);
    return step?.type === 'ITEM' && step.index === place;
  });
  return (
    <StepOnboardingToolTip
      isVisible={isExplained}
      position={BUBBLES[place]}
      onPress={press}
      style="flex-1 m-1"
    >
      <TapArea accessibilityLabel={item.itemName} onPress={press} style={tw.style('w-full')}>
        <Food item={item} place={place} />
      </TapArea>
    </StepOnboardingToolTip>
  );
}

/**
 * The input runs from -1 (lifted) over 0 (at rest) to 1 (set back). At 0.5 a food has opacity 0.75
 * and scale 0.9; at -0.5 it keeps full opacity and grows to 1.075.
 */
const EMPHASIS = { inputRange: [-1, 0, 1] };

function Food({ item, place }: FoodProps) {
  const { board } = useShowing();
  const isCopy = useIsCopy();
  // A bid of 0, left when the last chip is taken back, counts as no bid, and the plain look
  // returns.
  const hasBid = useGreedyGameStore(({ biddingAmounts }) =>
    Boolean(biddingAmounts.biddings[item.itemId]),
  );
  const isSelected = useGreedyGameStore((game) => game.selectedMultiplier?.itemId === item.itemId);
  // This must stay below the hooks: the early return for a place without motion would otherwise
  // change how many hooks run.
  const motion = board.items[place];
  if (!motion) return null;

  const { itemAnimation, itemImageAnimation, itemAmountAnimation } = motion;
  // Keeps the view of the amount row in the shared motion object, where code outside this
  // component can reach it. The function is new on each drawing, so React clears the field and
  // sets it again in the same commit. A copy drawn for the bubble gets no ref, or it would replace
  // the row of the real board and leave null behind when it goes.
  const register = (view: View | null) => {
    motion.amountRow = view;
  };
  return (
    <Animated.View
      style={[
        tw.style('w-full items-center', { aspectRatio: 0.95918 }),
        {
          opacity: itemAnimation.interpolate({ ...EMPHASIS, outputRange: [1, 1, 0.5] }),
          transform: [
            { scale: itemAnimation.interpolate({ ...EMPHASIS, outputRange: [1.15, 1, 0.8] }) },
          ],
        },
      ]}
    >
      <ItemBackground hasBid={hasBid} />
      <Animated.View
        style={[tw.style('w-[74%] h-[72%]'), { transform: [{ scale: itemImageAnimation }] }]}
      >
        <StyledImage url={item.itemIcon} resizeMode="contain" style="w-full h-full" />
      </Animated.View>
      <BidChange itemId={item.itemId} />
      <Animated.View
        ref={isCopy ? undefined : register}
        collapsable={false}
        style={[
          tw.style('absolute inset-x-0 bottom-[4%]'),
          { transform: [{ scale: itemAmountAnimation }] },
        ]}
      >
        <LinearGradientBg
          horizontal
          gradientBgColor={hasBid ? WITH_BID : WITHOUT_BID}
          gradientOpacity={FROM_CLEAR}
          style={tw.style('mx-[5%] center-h')}
        >
          <StyledImage url={item.multiplierIcon} resizeMode="contain" style="w-7 h-5" />
          <Icon iconUrl={ImageUrls.CHEERS_LG} iconSize="3.5" leftMargin="0.5" rightMargin="0.5" />
          <BidAmount itemId={item.itemId} />
        </LinearGradientBg>
      </Animated.View>
      {isSelected && (
        <Icon iconUrl={ImageUrls.GREEDY_SELECT_TICK} iconSize="5" style="absolute top-1 right-1" />
      )}
    </Animated.View>
  );
}

/**
 * Both stops have the same colour; what changes along the row is the opacity in `FROM_CLEAR`, from
 * 0 to 1.
 */
const WITH_BID = ['#A51469', '#A51469'];
const WITHOUT_BID = ['#A042FE', '#A042FE'];
const FROM_CLEAR = [0, 1];
