/*
 * Draws the top of a tournament's page: the switch of sides, the badge, the name, the prize pool,
 * a row of figures, and, where the server sent them, the progress bar and a message. It keeps no
 * state: `side` comes from the parent and picks the icon, the currency, the reward and the
 * message, while a press on the switch goes back up through `onSelect`. Name, prize pool,
 * participants and dates are the same for both sides.
 */
import { Text, View } from 'react-native';
import { numberWithCommas } from '../../app/format/numbers';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { rewardOf } from '../look';
import { LeagueProgressBar } from '../parts/LeagueProgressBar';
import { SideSwitch } from '../parts/SideSwitch';
import { SIDES, type Side } from '../sides';
import type { TournamentDetails } from '../types';
import { getDateString } from './getDateString';

interface TournamentHeaderProps {
  details: TournamentDetails;
  badge?: string;
  side: Side;
  onSelect: (side: Side) => void;
}

export function TournamentHeader({ details, badge, side, onSelect }: TournamentHeaderProps) {
  // A missing prize pool or number of participants is shown as 0, whereas the dates are left out
  // unless both start and end are there.
  const { name, prizePool, participants, startDate, endDate, messageStrip, progressBar } = details;
  const { icon, currency } = SIDES[side];
  // Undefined when there is no message at all or none for this side. One without an icon isn't
  // shown either, even if it has a text.
  const strip = messageStrip?.[side];

  // The order within the badge's box matters: the background is laid out absolutely and comes
  // first, so the badge is drawn over it.
  return (
    <View style={tw.style('items-center')}>
      {/* Anew for each side, or the pill would still slide when all else has changed. */}
      <SideSwitch key={side} side={side} onSelect={onSelect} style="h-9 bg-black/50" />
      <View style={tw.style('center-v w-40 h-32 mt-2')}>
        <StyledImage
          url={ImageUrls.LEAGUE_BG}
          accessible={false}
          resizeMode="contain"
          style="absolute inset-0"
        />
        <StyledImage url={badge} accessible={false} resizeMode="contain" style="w-24 h-24" />
      </View>
      <Text style={tw.style('heading text-white text-center px-4 mt-2')}>{name}</Text>
      <View style={tw.style('center-h rounded-full bg-white/10 pl-2 pr-4 py-1.5 mt-2')}>
        <Icon iconUrl={ImageUrls.RUPEE_LG} rightMargin="2" />
        <Text style={tw.style('title text-yellow')}>{numberWithCommas(prizePool ?? 0)}</Text>
        <Text style={tw.style('subHead text-primary ml-1.5')}>Rewards</Text>
      </View>
      <View style={tw.style('flex-row justify-evenly w-full px-2 mt-5')}>
        <Figure icon={ImageUrls.USER_GROUP} caption="Participants">
          {numberWithCommas(participants ?? 0)}
        </Figure>
        {startDate && endDate ? (
          <Figure icon={ImageUrls.CLOCK} caption="Dates">
            {getDateString(startDate, endDate)}
          </Figure>
        ) : null}
        <Figure icon={icon} caption={currency}>
          {numberWithCommas(rewardOf(details, side))}
        </Figure>
      </View>
      {progressBar && (
        <View style={tw.style('w-full mt-4')}>
          <LeagueProgressBar barData={progressBar} side={side} />
        </View>
      )}
      {strip?.icon ? (
        <View style={tw.style('flex-row items-center w-full px-4 py-2 mt-5 bg-success/20')}>
          <Icon iconUrl={strip.icon} iconSize="5" rightMargin="2" />
          <Text style={tw.style('subHeadSemiBold text-white flex-1')}>{strip.desc}</Text>
        </View>
      ) : null}
    </View>
  );
}

interface FigureProps {
  icon: string;
  caption: string;
  /**
   * Text alone, as it is put inside a `Text` of a single line.
   */
  children: string;
}

/**
 * Everything around the number may shrink, so a long one is cut off at the end of its line instead
 * of pushing its neighbours off the screen.
 */
const Figure = ({ icon, caption, children }: FigureProps) => (
  <View style={tw.style('items-center shrink')}>
    <View style={tw.style('center-h')}>
      <Icon iconUrl={icon} iconSize="4" rightMargin="1" />
      <Text numberOfLines={1} style={tw.style('subHeadBold text-white shrink')}>
        {children}
      </Text>
    </View>
    <Text style={tw.style('captionLight text-disabled mt-0.5')}>{caption}</Text>
  </View>
);
