import { useMemo } from 'react';
import { Animated } from 'react-native';
import type { GifterLeaderboardRecord } from '../../gifting/types';
import { tw } from '../../ui/tw';
import { pinnedPath } from './pinnedPath';
import { UserItem } from './UserItem';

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

/** Keeps the viewer's own place in view, wherever it is in the list. */
export function PinnedRow({ record, records, height, offset }: PinnedRowProps) {
  const index = records.findIndex(({ userId }) => userId === record.userId);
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
      {/* A place of three digits, where the server tells none. */}
      <UserItem record={record} index={100} isCurrentUser />
    </Animated.View>
  );
}
