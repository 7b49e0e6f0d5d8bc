/*
 * Shows the count between a minus and a plus icon. Both go through change, which tries the step on
 * the drawn count and, if it makes a difference, updates the count and reports the action.
 */
import { Text, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import { GIFTING_TRAY_ACTIONS, type GiftingTrayAction } from '../sending/sendingEvents';
import { type CounterProps, oneLess, oneMore } from './counting';

/** The chosen row in the list of numbers. */
export function QuantityStepper({
  count,
  setGiftCount,
  sendGiftingTrayEvents,
}: Omit<CounterProps, 'style'>) {
  const maxValue = useVgStore((state) => state.maxValue);

  function change(step: (count: number) => number, action: GiftingTrayAction) {
    // A step that gives back the same count has met its limit, so the press is not reported.
    if (step(count) === count) return;
    // Passes the function and not its result, so two quick presses both count even before a new
    // draw.
    setGiftCount(step);
    sendGiftingTrayEvents(action);
  }

  return (
    <View style={tw.style('between-h h-10 px-1.5 gap-2 bg-primary')}>
      <Icon
        accessibilityLabel="GiftCountDecrease"
        iconUrl={ImageUrls.MINUS_RECT}
        tintColor="black"
        hitSlop={8}
        onPress={() => change(oneLess, GIFTING_TRAY_ACTIONS.ddDecreaseGiftQuantity)}
      />
      <Text style={tw.style('body2Bold text-black')}>{count}</Text>
      <Icon
        accessibilityLabel="GiftCountIncrease"
        iconUrl={ImageUrls.PLUS_RECT}
        tintColor="black"
        hitSlop={8}
        onPress={() => change(oneMore(maxValue), GIFTING_TRAY_ACTIONS.ddIncreaseGiftQuantity)}
      />
    </View>
  );
}
