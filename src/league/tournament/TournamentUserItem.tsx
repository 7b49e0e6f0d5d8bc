/*
 * Draws one row of a tournament's board: position, portrait, handle with streaks, and score. It
 * holds no state; the record, its place and the viewer's mark come ready made as a `BoardRow`, and
 * `look` goes on to the score.
 */
import { Text, View } from 'react-native';
import { LeaderBoardStreak } from '../../leaderboards/shared/badges/LeaderBoardStreak';
import { MetricItem } from '../../leaderboards/shared/MetricItem';
import { Portrait } from '../../leaderboards/shared/Portrait';
import { RowFrame } from '../../leaderboards/shared/RowFrame';
import type { LeaderboardLook } from '../../leaderboards/types';
import { tw } from '../../ui/tw';
import type { BoardRow } from './boardRows';

interface TournamentUserItemProps extends BoardRow {
  look: LeaderboardLook;
}

export function TournamentUserItem({
  record: { rank, user_handle = '', profile_pic, gamification, score },
  place,
  isCurrentUser,
  look,
}: TournamentUserItemProps) {
  // A rank in the record wins over the place counted in the list: rank 57 at place 5 shows 57.
  // Only a missing rank falls back to the place.
  return (
    <RowFrame board="tournament" position={rank ?? place} isCurrentUser={isCurrentUser}>
      <Portrait url={profile_pic} />
      <View style={tw.style('flex-1 flex-row items-center ml-3 mr-2')}>
        <Text numberOfLines={1} style={tw.style('subHeadSemiBold shrink')}>
          @{user_handle}
        </Text>
        <LeaderBoardStreak streaks={gamification?.streaks} />
      </View>
      <MetricItem score={score} look={look} />
    </RowFrame>
  );
}
