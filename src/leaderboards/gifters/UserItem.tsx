import type { GifterLeaderboardRecord } from '../../gifting/types';
import type { StyleInput } from '../../ui/tw';

export interface UserItemProps {
  record: GifterLeaderboardRecord;
  /** From 0: the place of a record that brings none. */
  index: number;
  /** Offers what a live stream's host may do with the gifter. */
  isHost?: boolean;
  isCurrentUser?: boolean;
  showInviteButton?: boolean;
  containerStyle?: StyleInput;
  currentScreen?: string;
  referrer?: string;
}

export function UserItem(_: UserItemProps) {
  return null;
}
