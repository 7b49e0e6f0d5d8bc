import { TouchableOpacity, View } from 'react-native';
import { type StyleInput, tw } from '../../ui/tw';
import type { LeaderboardLook, LeaderboardRecord } from '../types';
import { NewUserBadge } from './badges/NewUserBadge';
import { FollowButton } from './follow/FollowButton';
import { HandleLine } from './HandleLine';
import { MetricItem } from './MetricItem';
import { Portrait } from './Portrait';
import { RowFrame } from './RowFrame';

interface UserItemProps {
  record: LeaderboardRecord;
  isCurrentUser?: boolean;
  containerStyle?: StyleInput;
  /** The place of a record that brings none, or a word in its stead. */
  index: number | string;
  leaderboardTab?: LeaderboardLook;
  showUserProfileModal: (record: LeaderboardRecord) => void;
  /** Offers to follow, and has the score under the handle to make room for that. */
  isPlatformLeaderboard?: boolean;
}

/** A row of the platform's boards. A tap tells more about the user. */
export function UserItem({
  record,
  isCurrentUser,
  containerStyle,
  index,
  leaderboardTab,
  showUserProfileModal,
  isPlatformLeaderboard = false,
}: UserItemProps) {
  const { gamification, user_handle, profile_pic, score } = record;
  const metric = <MetricItem score={score} look={leaderboardTab} />;
  return (
    <TouchableOpacity
      // A button would swallow the one to follow.
      accessibilityRole={isPlatformLeaderboard ? undefined : 'button'}
      activeOpacity={0.7}
      onPress={() => showUserProfileModal(record)}
    >
      <RowFrame
        board="platform"
        position={record.rank ?? index}
        isCurrentUser={isCurrentUser}
        containerStyle={containerStyle}
      >
        <NewUserBadge data={record.additionalUserBadges} />
        <Portrait url={profile_pic} gamification={gamification} style="bg-white" />
        <View style={tw.style('flex-1 ml-4 mr-2 items-start')}>
          <HandleLine handle={user_handle} gamification={gamification} />
          {isPlatformLeaderboard && metric}
        </View>
        {isPlatformLeaderboard ? <FollowButton user={record} /> : metric}
      </RowFrame>
    </TouchableOpacity>
  );
}
