import type { Animated } from 'react-native';
import type { GifterLeaderboardRecord } from '../../gifting/types';

export interface PinnedRowProps {
  /** The viewer's own. */
  record: GifterLeaderboardRecord;
  /** Those in the list below. */
  records: GifterLeaderboardRecord[];
  /** Of the list's area, in points. */
  height: number;
  /** How far the list is scrolled. */
  offset: Animated.Value;
}

export function PinnedRow(_: PinnedRowProps) {
  return null;
}
