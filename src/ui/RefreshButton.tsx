/*
 * Shows the refresh icon as a button that turns while `loading` is true. The caller owns that
 * state: a press only calls `resetLeaderBoard`, and nothing turns until the caller passes
 * `loading` back.
 */
import { Animated } from 'react-native';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { tw } from './tw';
import { useTurning } from './useTurning';

interface RefreshButtonProps {
  /**
   * A step of the style scale, put into class names: '6' becomes `w-6 h-6`.
   */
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
  const rotate = useTurning(1500, loading);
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
