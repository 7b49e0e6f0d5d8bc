/*
 * Shows one past tournament: a pill with its name and badge, and below it the pedestal of its
 * winners. The press opens the tournament's page on the side that is shown now, through the same
 * hook as the cards of the list.
 */
import { Text, TouchableOpacity } from 'react-native';
import { useReferrer } from '../../app/router/referrer';
import { LeaderboardPedestal } from '../../leaderboards/shared/podium/LeaderboardPedestal';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { LIST_PAGE } from '../constants';
import type { Side } from '../sides';
import type { LeagueWinnersEntry } from '../types';
import { startOn, useOpenTournament } from './useOpenTournament';

/** Who won a tournament. Its name leads to its page. */
export function Winners({ entry, side }: { entry: LeagueWinnersEntry; side: Side }) {
  // Whatever isn't named here goes to the pedestal as its tab. A field taken out of the entry here
  // no longer reaches it.
  const { id, leagueName, badge, users, ...look } = entry;
  const { currentScreen } = useReferrer();
  const openTournament = useOpenTournament();
  // The badge is drawn after the pill and lies over its left end. At four points a step it covers
  // 16 to 60, and the text begins at 68. Without users the name stands alone.
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!id}
        style={tw.style('flex-row items-center self-center h-11 max-w-full px-4')}
        onPress={() => openTournament({ tournamentId: id }, startOn(side))}
      >
        <LinearGradientBg
          horizontal
          borderRadius={16}
          gradientBgColor={['#04AFD4', '#04AFD4']}
          gradientOpacity={[0.55, 0.05]}
          style={tw.style('shrink ml-5 pl-8 pr-5 py-1.5')}
        >
          <Text numberOfLines={1} style={tw.style('body2Bold text-white')}>
            {leagueName}
          </Text>
        </LinearGradientBg>
        <StyledImage
          url={badge}
          accessible={false}
          resizeMode="contain"
          style="absolute left-4 w-11 h-11"
        />
      </TouchableOpacity>
      {users?.length ? (
        <LeaderboardPedestal
          isPlatformLeaderboard
          items={users}
          leaderboardTab={look}
          showUserProfileModal={() => {}}
          referrer={LIST_PAGE}
          currentScreen={currentScreen}
        />
      ) : null}
    </>
  );
}
