/*
 * Shows one side's leaderboard: the first users on the pedestal, the rows that `boardRows` picks
 * beneath it, and a button that unfolds the rest. Without users, a picture and a hint for that
 * side take the pedestal's place. The rows depend on the users, on who is looking and on whether
 * the list is unfolded, so a press only has to flip `isExpanded`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useReferrer } from '../../app/router/referrer';
import { useUserStore } from '../../app/user/userStore';
import { LeaderboardPedestal } from '../../leaderboards/shared/podium/LeaderboardPedestal';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { DETAILS_PAGE } from '../constants';
import type { Side } from '../sides';
import type { TournamentDetails } from '../types';
import { type TournamentFacts, useLeagueEvent } from '../useLeagueEvent';
import { ArrowButton } from './ArrowButton';
import { boardRows, ON_PODIUM } from './boardRows';
import { SectionTitle } from './SectionTitle';
import { TournamentUserItem } from './TournamentUserItem';

interface TournamentLeaderboardProps {
  leaderboard: NonNullable<TournamentDetails['leaderboard']>;
  side: Side;
  tournamentEventDetails: TournamentFacts;
}

/**
 * Keyed like `Side`, so that each side finds its own hint.
 */
const NOBODY_YET = {
  hosts: 'Earn amazing Gifts during live and make your mark on the Leaderboard.',
  gifters: 'Send Gifts during live to become a Top Gifter on the Leaderboard.',
};

export function TournamentLeaderboard({
  leaderboard,
  side,
  tournamentEventDetails,
}: TournamentLeaderboardProps) {
  // Whatever comes with the users is kept together as `look` and goes to the pedestal and to each
  // row. A side that wasn't sent gives an empty look and no users.
  const { users: sent, ...look } = leaderboard[side] ?? {};
  const users = sent ?? [];
  const { currentScreen } = useReferrer();
  const userId = useUserStore((state) => state.userData?.userId);
  const trackLeague = useLeagueEvent(DETAILS_PAGE);
  // Not tied to the side: a list that was unfolded stays so when the other side is chosen.
  const [isExpanded, setExpanded] = useState(false);

  function toggle() {
    trackLeague('Expand Leaderboard', tournamentEventDetails);
    setExpanded(!isExpanded);
  }

  // The button appears only when there are more users than the pedestal holds; with exactly
  // `ON_PODIUM` of them there is nothing to unfold. Rows are keyed by `place`, which must
  // therefore differ from row to row.
  return (
    <View style={tw.style('pt-8')}>
      <View style={tw.style('px-4')}>
        <SectionTitle title="Leaderboard" />
      </View>
      {users.length ? (
        <LeaderboardPedestal
          items={users.slice(0, ON_PODIUM)}
          leaderboardTab={look}
          showUserProfileModal={showNobody}
          isPlatformLeaderboard
          referrer={DETAILS_PAGE}
          currentScreen={currentScreen}
        />
      ) : (
        <View style={tw.style('items-center px-8 pt-4')}>
          <StyledImage
            url={ImageUrls.EMPTY_LEADERBOARD}
            accessible={false}
            resizeMode="contain"
            style="w-32 h-32"
          />
          <Text style={tw.style('subHead text-center mt-3')}>{NOBODY_YET[side]}</Text>
        </View>
      )}
      {boardRows(users, userId, isExpanded).map((row) => (
        <TournamentUserItem key={row.place} look={look} {...row} />
      ))}
      {users.length > ON_PODIUM && (
        <View style={tw.style('mt-3')}>
          <ArrowButton
            text={isExpanded ? 'see less' : 'see more'}
            isActive={isExpanded}
            onPress={toggle}
          />
        </View>
      )}
    </View>
  );
}

/** Their profiles would lead away from the tournament. */
const showNobody = () => {};
