/*
 * Draws a narrow card for a row of tournaments and opens the tournament when pressed. cardLook
 * picks the colours and the badge from the tournament and the config; CardGround paints the
 * colours, and the name, prize, number of participants and dates lie on top. The whole card is one
 * button, so its images are hidden from screen readers.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { cardLook, datesOf } from '../look';
import type { LeagueConfig, LeagueTournament } from '../types';
import { CardGround } from './CardGround';
import { Prize } from './Prize';
import { factsOf, useOpenTournament, WITHOUT_BUTTONS } from './useOpenTournament';

interface HorizontalCardProps {
  config: LeagueConfig;
  tournament: LeagueTournament;
  /** In its row. */
  index: number;
}

/** A tournament still to come. */
export function HorizontalCard({ config, tournament, index }: HorizontalCardProps) {
  // A missing poolPrize or participants is shown as 0, the former by Prize and the latter here.
  // Only the card with index 0 has a left margin; the others rely on the right margin of the card
  // before, so the gaps don't double.
  const { name, poolPrize, participants } = tournament;
  // CardGround reads the colours by position: light, fading, sheen. A third one may be missing,
  // and the sheen is then transparent.
  const { colors, badge } = cardLook(tournament, config);
  const openTournament = useOpenTournament();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={tw.style('w-38 mr-4', index === 0 && 'ml-4')}
      onPress={() => openTournament(factsOf(tournament), WITHOUT_BUTTONS)}
    >
      <CardGround shape="tall" colors={colors} style="flex-1">
        <View style={tw.style('flex-1 items-center px-3 py-4')}>
          <StyledImage url={badge} accessible={false} resizeMode="contain" style="w-16 h-16" />
          <Text numberOfLines={1} style={tw.style('body2Bold text-white text-center my-2')}>
            {name}
          </Text>
          <Prize amount={poolPrize} style="items-center" />
          <View style={tw.style('w-full h-px my-3 bg-white/20')} />
          <View style={tw.style('flex-row items-center')}>
            <StyledImage url={ImageUrls.USER_GROUP} accessible={false} style="w-3.5 h-3.5 mr-1" />
            <Text style={tw.style('captionBold text-white')}>
              {numberWithCommas(participants ?? 0)}
            </Text>
          </View>
          <Text style={tw.style('overline')}>Joined</Text>
          <Text style={tw.style('captionBold text-white mt-2')}>{datesOf(tournament)}</Text>
          <Text style={tw.style('overline')}>Dates</Text>
        </View>
      </CardGround>
    </TouchableOpacity>
  );
}
