import { type ReactNode, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { useVgData } from '../../app/hooks/useVgData';
import { openProfile } from '../../app/links';
import type { GifterLeaderboardRecord } from '../../gifting/data/types';
import { Coin } from '../../ui/Coin';
import { debounce } from '../../ui/hooks/debounce';
import { type StyleInput, tw } from '../../ui/tw';
import { NewUserBadge } from '../shared/badges/NewUserBadge';
import { HandleLine } from '../shared/HandleLine';
import { Portrait } from '../shared/Portrait';
import { RowFrame } from '../shared/RowFrame';
import { GifterActions } from './GifterActions';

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
  /** Take the places of the coins, and of the buttons on the rows of others. */
  amount?: ReactNode;
  actions?: ReactNode;
}

/** Taps on a row that follow each other faster open one profile. */
const REST = 1000;

/** One of those who give most. On a short video, a tap opens their profile. */
export function UserItem({
  record,
  index,
  isHost = false,
  isCurrentUser = false,
  showInviteButton = true,
  containerStyle,
  currentScreen,
  referrer,
  amount,
  actions,
}: UserItemProps) {
  const { userId, position, giftedAmount, gamification, additionalUserBadge } = record;
  const { profilePic, userHandle = '' } = record.userMeta ?? {};
  const { isFeedVg } = useVgData();
  const source = referrer || (isFeedVg ? 'feed_leaderboard' : 'livestream_leaderboard');
  const latest = useLatest(() => openProfile(userId, source));
  const [openUser] = useState(() => debounce(() => latest.current(), REST, { leading: true }));

  const row = (
    <RowFrame
      board="gifters"
      position={position ?? index + 1}
      isCurrentUser={isCurrentUser}
      containerStyle={containerStyle}
    >
      <NewUserBadge data={additionalUserBadge} />
      <Portrait url={profilePic} gamification={gamification} />
      <View style={tw.style('flex-1 ml-4 mr-2 items-start')}>
        <HandleLine handle={userHandle} gamification={gamification} style={{ maxWidth: 140 }} />
        {amount ?? <Coin amount={giftedAmount} iconSize="4" />}
      </View>
      {!isCurrentUser &&
        (actions ?? (
          <GifterActions
            userId={userId}
            handle={userHandle}
            isHost={isHost}
            showInviteButton={showInviteButton}
            currentScreen={currentScreen}
            referrer={source}
          />
        ))}
    </RowFrame>
  );
  if (!isFeedVg) return row;
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={openUser}>
      {row}
    </TouchableOpacity>
  );
}
