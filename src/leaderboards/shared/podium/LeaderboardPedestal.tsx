/*
 * Fills in what Podium leaves to its caller: the rank above, the follow sign on the picture and
 * the badges under the handle. Each is a function that Podium calls with a record, so a free place
 * gets none of them. `referrer` and `currentScreen` are gathered in `follow` and handed to
 * FollowButton, whose defaults hold for what is left out.
 */
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import type { LeaderboardLook, LeaderboardRecord } from '../../types';
import { GamificationBadges } from '../badges/GamificationBadges';
import { FollowButton } from '../follow/FollowButton';
import { Podium } from './Podium';

interface LeaderboardPedestalProps {
  items: LeaderboardRecord[];
  leaderboardTab?: LeaderboardLook;
  showUserProfileModal: (record: LeaderboardRecord) => void;
  /** Writes each place's rank above it. */
  showRank?: boolean;
  /** Offers to follow. */
  isPlatformLeaderboard?: boolean;
  referrer?: string;
  currentScreen?: string;
}

const HEIGHTS = [180, 160] as const;
/**
 * 20 points more for each place than without ranks, as the line with the rank takes up height
 * inside the place.
 */
const HEIGHTS_WITH_RANK = [200, 180] as const;

/** The podium of the platform's boards and of tournaments. */
export function LeaderboardPedestal({
  items,
  leaderboardTab,
  showUserProfileModal,
  showRank = false,
  isPlatformLeaderboard = false,
  ...follow
}: LeaderboardPedestalProps) {
  return (
    <Podium
      items={items}
      leaderboardTab={leaderboardTab}
      heights={showRank ? HEIGHTS_WITH_RANK : HEIGHTS}
      onPress={showUserProfileModal}
      renderAbove={({ rank }) =>
        showRank && (
          <Text numberOfLines={1} style={tw.style('subHeadBold text-center')}>
            {rank}
          </Text>
        )
      }
      renderOnPicture={(record) =>
        isPlatformLeaderboard && (
          <View style={tw.style('absolute -bottom-2 left-[30px]')}>
            <FollowButton showImage user={record} {...follow} />
          </View>
        )
      }
      renderUnderHandle={({ gamification }) => (
        <View style={tw.style('flex-row justify-center')}>
          <GamificationBadges gamification={gamification} />
        </View>
      )}
    />
  );
}
