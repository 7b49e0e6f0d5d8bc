/*
 * Draws one running tournament as a wide card whose texts, icons and amounts depend on the side. A
 * press on the card opens the details page, while the button goes through the league action, which
 * is given the same opening function to use. The tournament's look and amounts are worked out by
 * shared helpers, so the card holds no state of its own.
 */
import { Pressable, Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { useLeagueAction } from '../action/useLeagueAction';
import { cardLook, datesOf, rewardOf } from '../look';
import { LeagueButton } from '../parts/LeagueButton';
import { LeagueProgressBar } from '../parts/LeagueProgressBar';
import { SIDES, type Side } from '../sides';
import type { LeagueConfig, LeagueTournament } from '../types';
import { CardGround } from './CardGround';
import { Fact } from './Fact';
import { Prize } from './Prize';
import { factsOf, startOn, useOpenTournament } from './useOpenTournament';

interface VerticalCardProps {
  config: LeagueConfig;
  tournament: LeagueTournament;
  /**
   * Picks the reward, its icon and currency, the race that is drawn, and the user the details page
   * begins with.
   */
  side: Side;
}

/** A running tournament, as one of the sides sees it. */
export function VerticalCard({ config, tournament, side }: VerticalCardProps) {
  const { id, name, participants, poolPrize, creatorAccess, progressBar } = tournament;
  // Colours and badge have a last resort, but the button's colour may be undefined when neither
  // the tournament nor its tier gives one.
  const { colors, badge, buttonColor } = cardLook(tournament, config);
  const { user, icon, currency } = SIDES[side];

  const openTournament = useOpenTournament();
  // A tournament without an id stops inside the opening function, before anything is tracked or
  // opened.
  const openDetails = () => openTournament(factsOf(tournament), startOn(side));
  const enter = useLeagueAction({
    tournamentId: id,
    openDetails,
    selectedStatus: user,
  });

  // The button inside takes its own touch, so pressing it doesn't press the card as well. The card
  // itself is no single element for screen readers; its name carries the button role in its place.
  // A race without entries for this side draws nothing, even where the progress data is there.
  return (
    // Its button can be reached by itself.
    <Pressable accessible={false} onPress={openDetails}>
      <CardGround shape="wide" colors={colors} style="mx-4 mb-4">
        <View style={tw.style('flex-row px-4 pt-4 pb-3')}>
          <View style={tw.style('flex-1')}>
            <Text numberOfLines={2} accessibilityRole="button" style={tw.style('title text-white')}>
              {name}
            </Text>
            <Text style={tw.style('caption2 mt-0.5')}>{datesOf(tournament)}</Text>
            <Fact icon={icon} amount={rewardOf(tournament, side)} unit={currency} />
            <Fact icon={ImageUrls.USER_GROUP} amount={participants ?? 0} unit="Participants" />
          </View>
          <View style={tw.style('center-h w-24 h-24 ml-2')}>
            <StyledImage url={ImageUrls.LEAGUE_BG} accessible={false} style="absolute inset-0" />
            <StyledImage url={badge} accessible={false} resizeMode="contain" style="w-18 h-18" />
          </View>
        </View>
        {progressBar && <LeagueProgressBar barData={progressBar} side={side} />}
        <LinearGradientBg
          gradientBgColor={['#ffffff', '#ffffff']}
          gradientOpacity={[0.2, 0]}
          style={tw.style('flex-row items-center px-4 py-3 mt-2')}
        >
          <Prize amount={poolPrize} style="flex-1 mr-2" />
          <LeagueButton
            text="Check Leaderboard"
            color={buttonColor}
            onPress={() => enter(creatorAccess)}
          />
        </LinearGradientBg>
      </CardGround>
    </Pressable>
  );
}
