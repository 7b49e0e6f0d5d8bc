import { useEffect, useRef, useState } from 'react';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';

interface AnimatedActiveItemsIconProps {
  openActiveRewards: () => void;
  rightMargin?: string;
  testID?: string;
}

/** For how long it moves, in milliseconds. */
const MOVES = 3000;

/** Leads to what the user owns, and moves for a moment to be seen. */
export function AnimatedActiveItemsIcon({
  openActiveRewards,
  rightMargin = '4',
  testID,
}: AnimatedActiveItemsIconProps) {
  const [isStill, setIsStill] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <Icon
      iconUrl={isStill ? ImageUrls.ACTIVE_ITEMS_ICON : ImageUrls.ACTIVE_ITEMS_ANIMATION_ICON}
      // Small, so it's there first. And it has loaded by the time that it takes over.
      placeHolderUrl={ImageUrls.ACTIVE_ITEMS_ICON}
      // A picture that couldn't be loaded ends so, too.
      onLoadEnd={() => {
        clearTimeout(timer.current);
        if (!isStill) timer.current = setTimeout(() => setIsStill(true), MOVES);
      }}
      onPress={() => {
        setIsStill(true);
        // The picture has changed before the next screen keeps the phone busy.
        requestAnimationFrame(openActiveRewards);
      }}
      rightMargin={rightMargin}
      hitSlop={8}
      accessibilityLabel="Active Items"
      testID={testID}
    />
  );
}
