import type { Animated } from 'react-native';
import type { GifterLeaderboardRecord } from '../../gifting/data/types';
import { PinnedRow } from '../shared/PinnedRow';
import { UserItem } from './UserItem';

export interface OwnRowProps {
  /** The viewer's own. */
  record: GifterLeaderboardRecord;
  /** Those in the list below. */
  records: GifterLeaderboardRecord[];
  height: number;
  offset: Animated.Value;
}

/** The viewer among those who give most. */
export const OwnRow = ({ record, records, ...area }: OwnRowProps) => (
  <PinnedRow index={records.findIndex(({ userId }) => userId === record.userId)} {...area}>
    {/* A place of three digits, where the server tells none. */}
    <UserItem record={record} index={100} isCurrentUser />
  </PinnedRow>
);
