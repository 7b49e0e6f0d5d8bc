import { useEffect } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { tw } from './tw';

interface RefreshButtonProps {
  iconSize?: string;
  resetLeaderBoard: () => void;
  /** Turns the icon, which takes no presses meanwhile. */
  loading?: boolean;
}

export function RefreshButton({
  iconSize = '6',
  resetLeaderBoard,
  loading = false,
}: RefreshButtonProps) {
  const turn = useAnimatedValue(0);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  useEffect(() => {
    if (!loading) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => {
      turning.stop();
      turn.setValue(0);
    };
  }, [loading, turn]);

  return (
    <Animated.View style={[tw.style(`w-${iconSize} h-${iconSize}`), { transform: [{ rotate }] }]}>
      <Icon
        iconUrl={ImageUrls.REFRESH}
        iconSize={iconSize}
        accessibilityLabel="Refresh"
        onPress={resetLeaderBoard}
        disabled={loading}
        hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
      />
    </Animated.View>
  );
}
