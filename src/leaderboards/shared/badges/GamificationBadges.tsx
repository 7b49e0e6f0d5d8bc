/*
 * Draws a user's badges in the order of the server's list, each kind through a component of its
 * own. A kind that is not handled here keeps its turn but draws nothing, and a badge without a
 * picture is left out by its component, not here.
 */
import { Fragment } from 'react';
import type { UserGamification } from '../../../app/user/badges';
import type { StyleInput } from '../../../ui/tw';
import { BadgerPriorityEnum } from '../../constants';
import { LeaderBoardStreak } from './LeaderBoardStreak';
import { UserLevelBadge } from './UserLevelBadge';

interface GamificationBadgesProps {
  gamification?: UserGamification;
  isLiveStreakDisabled?: boolean;
  streakStyle?: StyleInput;
  userLevelStyle?: StyleInput;
}

/** What a user has earned, right after their handle. The server says which badges, and their order. */
export function GamificationBadges({
  gamification = {},
  isLiveStreakDisabled = false,
  streakStyle,
  userLevelStyle,
}: GamificationBadgesProps) {
  const { badgesMeta, profile, streaks } = gamification;
  // A user without any gamification ends here as well, because the empty default has no
  // `badgesMeta`.
  if (!badgesMeta?.showBadges) return null;
  return badgesMeta.badgesPriority?.map((badge) => (
    <Fragment key={badge}>
      {badge === BadgerPriorityEnum.USER_LEVEL && (
        <UserLevelBadge badge={profile?.currLevel?.badge} style={userLevelStyle} />
      )}
      {badge === BadgerPriorityEnum.STREAKS && !isLiveStreakDisabled && (
        <LeaderBoardStreak streaks={streaks} style={streakStyle} />
      )}
    </Fragment>
  ));
}
