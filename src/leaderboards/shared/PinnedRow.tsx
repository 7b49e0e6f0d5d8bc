import { type ReactNode, useMemo } from 'react';
import { Animated } from 'react-native';
import { tw } from '../../ui/tw';
import { pinnedPath } from './pinnedPath';

interface PinnedRowProps {
  /** The place of the viewer's row in the list below; -1 when it isn't there. */
  index: number;
  /** Of the list's area, in points. */
  height: number;
  /** How far the list is scrolled. */
  offset: Animated.Value;
  /** The viewer's row. */
  children: ReactNode;
}

/** Keeps the viewer's own place in view, wherever it is in the list. */
export function PinnedRow({ index, height, offset, children }: PinnedRowProps) {
  const translateY = useMemo(
    () => offset.interpolate(pinnedPath(index, height)),
    [offset, index, height],
  );
  return (
    <Animated.View
      style={[
        tw.style('absolute inset-x-0 bottom-0'),
        { pointerEvents: 'none', transform: [{ translateY }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
