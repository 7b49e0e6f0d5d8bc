import { useEffect, useState } from 'react';
import { Animated, Text, useAnimatedValue, View } from 'react-native';
import { screenWidth } from '../../../app/device';
import { type StyleInput, tw } from '../../../ui/tw';
import { useGreedyGameStore, useShowing } from '../showing';
import type { SocialProof } from '../types';

const SLIDE = 500;

/** Other players’ luck, one message at a time. */
export function SocialProofs({ textStyle }: { textStyle?: StyleInput }) {
  const hasMessages = useGreedyGameStore(({ socialProof }) => !!socialProof?.messages?.length);
  return hasMessages ? <Ticker textStyle={textStyle} /> : null;
}

function Ticker({ textStyle }: { textStyle?: StyleInput }) {
  const { store } = useShowing();
  const [message, setMessage] = useState('');
  const offset = useAnimatedValue(screenWidth);

  useEffect(() => {
    let cycle: Animated.CompositeAnimation | undefined;

    // Each message waits for the end of the last one: a locked phone has nothing to catch up with.
    function show(next: number) {
      const proof = store.getState().socialProof;
      const messages = proof?.messages ?? [];
      const place = next % messages.length;
      const text = messages[place];
      if (!proof || !text) return;
      setMessage(text);
      offset.setValue(screenWidth);
      cycle = passBy(offset, place, proof);
      cycle.start(({ finished }) => finished && show(place + 1));
    }
    show(0);
    return () => cycle?.stop();
  }, [store, offset]);

  return (
    // Room for two lines, so that nothing below moves with the next message.
    <View style={tw.style('min-h-11 justify-end items-center px-4 overflow-hidden')}>
      <Animated.View style={[tw.style('max-w-full'), { transform: [{ translateX: offset }] }]}>
        <Text
          numberOfLines={2}
          style={tw.style(
            'subHead text-white text-center px-3 py-1 rounded-xl overflow-hidden bg-white/20',
            textStyle,
          )}
        >
          {message}
        </Text>
      </Animated.View>
    </View>
  );
}

/** From the right into its place, out at the left, and the pause before the next one. */
function passBy(offset: Animated.Value, place: number, proof: SocialProof) {
  const slideTo = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: SLIDE, useNativeDriver: true });
  const pause =
    // The longer pause comes after the fourth, however many there are.
    place === 3 ? proof.initialWaitTimeMs || 7000 : proof.messageWaitTimerMs || 6000;
  return Animated.sequence([
    slideTo(0),
    Animated.delay(proof.messageDisplayTimerMs || 5000),
    slideTo(-screenWidth),
    Animated.delay(pause),
  ]);
}
