/*
 * Draws the count between a minus and a plus key. The number belongs to the caller: each step
 * hands setGiftCount a function, so the steps of a held key build on the latest count and not on
 * the one last drawn. The analytics event waits for the release, so a long hold is reported once.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import { GIFTING_TRAY_ACTIONS } from '../sending/sendingEvents';
import { CounterKey } from './CounterKey';
import { type CounterProps, counterBox, oneLess, oneMore } from './counting';

interface GiftCounterProps extends CounterProps {
  enableLongPress: boolean;
}

/** How many of the gift to send, one more or less with each touch. */
export function GiftCounter({
  count,
  setGiftCount,
  sendGiftingTrayEvents,
  enableLongPress,
  style,
}: GiftCounterProps) {
  const maxValue = useVgStore((state) => state.maxValue);
  const actions = GIFTING_TRAY_ACTIONS;
  // Where holding is enabled, a short touch is reported under the ph actions too.
  const [decrease, increase] = enableLongPress
    ? [actions.phDecreaseGiftQuantity, actions.phIncreaseGiftQuantity]
    : [actions.decreaseGiftQuantity, actions.increaseGiftQuantity];

  return (
    <View accessibilityLabel="GiftCounter" style={tw.style(counterBox, style)}>
      <CounterKey
        sign="−"
        accessibilityLabel="GiftCountDecrease"
        repeats={enableLongPress}
        step={() => setGiftCount(oneLess)}
        onRelease={() => sendGiftingTrayEvents(decrease)}
      />
      <Text accessibilityLabel="GiftCountValue" style={tw.style('body2Bold text-center min-w-8')}>
        {count}
      </Text>
      <CounterKey
        sign="+"
        accessibilityLabel="GiftCountIncrease"
        repeats={enableLongPress}
        step={() => setGiftCount(oneMore(maxValue))}
        onRelease={() => sendGiftingTrayEvents(increase)}
      />
    </View>
  );
}
