/*
 * Draws a pill with an arrow made of two bars, and a text if there is one. A single animated
 * value, 0 for closed and 1 for open, turns both bars, so they stay in step. The parent holds the
 * open state: a press only calls `onPress`, and the arrow follows once `isActive` changes.
 */
import { memo, useEffect } from 'react';
import { Animated, Pressable, Text, useAnimatedValue, View } from 'react-native';
import { tw } from '../../ui/tw';

interface ArrowButtonProps {
  onPress: () => void;
  /** What it unfolds is open: the arrow points up. */
  isActive: boolean;
  text?: string;
  /** For those who hear the button, when it shows no text. */
  label?: string;
}

const TURN = 400;

export const ArrowButton = memo(function ArrowButton({
  onPress,
  isActive,
  text,
  label = text,
}: ArrowButtonProps) {
  const turn = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isActive ? 1 : 0,
      duration: TURN,
      useNativeDriver: true,
    }).start();
  }, [turn, isActive]);

  // At 0 the bars stand at 45 and -45 degrees and point down; halfway both lie flat, and at 1 they
  // point up.
  const bar = (from: string, to: string) => [
    tw.style('w-2 h-0.5 rounded-full bg-lightText'),
    { transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }] },
  ];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ expanded: isActive }}
      hitSlop={12}
      onPress={onPress}
      style={tw.style('center-h self-center h-6 px-2 rounded-full bg-white/70')}
    >
      <View style={tw.style('flex-row')}>
        <Animated.View style={bar('45deg', '-45deg')} />
        {/* Their ends meet when both lie aslant. */}
        <Animated.View style={[bar('-45deg', '45deg'), tw.style('-ml-[3px]')]} />
      </View>
      {text ? <Text style={tw.style('captionBold text-lightText ml-1.5')}>{text}</Text> : null}
    </Pressable>
  );
});
