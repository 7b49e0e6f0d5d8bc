/*
 * Lays out one tournament: banner, header, rewards, leaderboard and rules in a scrolling page,
 * with the entry buttons below it. The side in force is settled here and handed to the header, the
 * rewards and the leaderboard, so they change together; the header reports a press back through
 * `select`. Colour and badge are worked out from the details and the store's configuration.
 * Rewards, leaderboard and rules are left out when their data is missing.
 */
import { type ComponentProps, useState } from 'react';
import { Animated, View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { DETAILS_PAGE } from '../constants';
import { useCurrentUser } from '../entry';
import { badgeOf, colorOf } from '../look';
import type { Side } from '../sides';
import { useLeagueStore } from '../store';
import type { TournamentDetails } from '../types';
import { type TournamentFacts, useLeagueEvent } from '../useLeagueEvent';
import { BottomActions } from './BottomActions';
import { Rewards } from './Rewards';
import { Rules } from './Rules';
import { startSide } from './startSide';
import { TournamentHeader } from './TournamentHeader';
import { TournamentLeaderboard } from './TournamentLeaderboard';

interface TournamentProps {
  tournamentId: string;
  details: TournamentDetails;
  tournamentEventDetails: TournamentFacts;
  /**
   * Typed as the prop of `Animated.ScrollView`, so that an animated event fits here as well as a
   * plain function.
   */
  onScroll: ComponentProps<typeof Animated.ScrollView>['onScroll'];
}

/** One tournament, as its hosts or its gifters see it. */
export function Tournament({
  tournamentId,
  details,
  tournamentEventDetails,
  onScroll,
}: TournamentProps) {
  const { creatorAccess, rewardsDetail, leaderboard, rules, tnc } = details;
  const config = useLeagueStore((state) => state.config);
  const color = colorOf(details, config);

  const { currentScreen } = useReferrer();
  const { isHost } = useLivestreamData();
  const { currentUser, hideCta } = useCurrentUser();
  // Undefined until somebody presses the switch. Storing the start side here instead would freeze
  // it at the first render, even if the user or the screen it depends on changed later.
  const [chosenSide, chooseSide] = useState<Side>();
  // A pressed side wins for as long as this page stays mounted.
  const side = chosenSide ?? startSide({ currentUser, currentScreen, isHost, creatorAccess });

  const trackLeague = useLeagueEvent(DETAILS_PAGE);
  function select(pressed: Side) {
    trackLeague('Toggle Tournament Details', tournamentEventDetails);
    chooseSide(pressed);
  }

  // The banner lies absolutely inside the scrolled content: it moves along but takes no room, and
  // the header, drawn after it, stands on top. The buttons are outside the scroll view and so stay
  // in place; they need a live tournament and a user for whom `hideCta` isn't set.
  return (
    <>
      <Animated.ScrollView
        {...aboveHomeBar}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={tw.style('pt-16 pb-8')}
      >
        <View style={tw.style('absolute top-0 inset-x-0')}>
          <StyledImage url={details.banner} accessible={false} style="w-full h-60" />
          <LinearGradientBg
            gradientBgColor={['black', 'black']}
            gradientOpacity={[0, 1]}
            style={tw.style('absolute bottom-0 inset-x-0 h-32')}
          />
        </View>
        <TournamentHeader
          details={details}
          badge={badgeOf(details, config)}
          side={side}
          onSelect={select}
        />
        {rewardsDetail && <Rewards rewardsDetail={rewardsDetail} side={side} color={color} />}
        {leaderboard && (
          <TournamentLeaderboard
            leaderboard={leaderboard}
            side={side}
            tournamentEventDetails={tournamentEventDetails}
          />
        )}
        {rules && tnc && <Rules rules={rules} tnc={tnc} />}
      </Animated.ScrollView>
      {details.isTournamentLive && !hideCta && (
        <BottomActions tournamentId={tournamentId} creatorAccess={creatorAccess} color={color} />
      )}
    </>
  );
}
