/*
 * Draws the scrolling body of the tournament list from one loaded page, seen from one side. The
 * page and the side come in as props, and a press on the switch goes back up through the callback,
 * so the caller decides what is shown next. The width is the one piece of state here: it begins
 * with that of the window, is replaced by the measured one after layout, and is handed to the
 * banners and the winners, which lay out by it.
 */
import { useState } from 'react';
import { Animated, FlatList, type ScrollViewProps, Text, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { SideSwitch } from '../parts/SideSwitch';
import type { Side } from '../sides';
import type { LeagueConfig, LeagueExplorePage } from '../types';
import { HorizontalCard } from './HorizontalCard';
import { TournamentBanner } from './TournamentBanner';
import { VerticalCard } from './VerticalCard';
import { WinnersLeaderboard } from './WinnersLeaderboard';

interface TournamentsProps extends Pick<ScrollViewProps, 'onScroll'> {
  config: LeagueConfig;
  page: LeagueExplorePage;
  side: Side;
  onSelectSide: (side: Side) => void;
}

/** The content of the list, as one of the sides sees it. */
export function Tournaments({ config, page, side, onSelectSide, onScroll }: TournamentsProps) {
  // Of a turned phone, a live stream or the notch may take a part.
  const [width, setWidth] = useState(useOrientation().width);
  // Without a leaderboard the heading is left out too. With one that has nothing for this side the
  // heading stays, and the list of winners shows its invitation instead.
  const { leaderboard } = page;
  const banners = page.banners ?? [];
  // The side is part of a running card's key, so a switch of sides mounts those cards anew instead
  // of updating them.
  const running = page.currTournaments ?? [];
  // One coming tournament is enough to keep the empty notice away: 0 running and 1 upcoming show
  // the row, 0 and 0 the notice.
  const upcoming = page.upcomingTournaments ?? [];
  return (
    <Animated.ScrollView
      {...aboveHomeBar}
      style={tw.style('flex-1')}
      contentContainerStyle={tw.style('pb-8')}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {banners.length > 0 && <TournamentBanner banners={banners} width={width} />}
      <SideSwitch side={side} onSelect={onSelectSide} style="mt-2 mb-4" />

      {running.map((tournament) => (
        <VerticalCard
          key={`${side} ${tournament.id}`}
          config={config}
          tournament={tournament}
          side={side}
        />
      ))}
      {!running.length && !upcoming.length && <NoTournaments />}

      {upcoming.length > 0 && (
        <>
          <Heading text="Upcoming Tournaments" />
          <FlatList
            horizontal
            data={upcoming}
            keyExtractor={({ id }) => id}
            showsHorizontalScrollIndicator={false}
            renderItem={({ item, index }) => (
              <HorizontalCard config={config} tournament={item} index={index} />
            )}
          />
        </>
      )}

      {leaderboard && (
        <>
          <Heading text="Meet the Winners" />
          <WinnersLeaderboard
            key={side}
            leaderboard={leaderboard[side]}
            side={side}
            width={width}
          />
        </>
      )}
    </Animated.ScrollView>
  );
}

function Heading({ text }: { text: string }) {
  return <Text style={tw.style('title text-white mx-4 mt-4 mb-3')}>{text}</Text>;
}

/**
 * The picture is hidden from screen readers, as the words below it say all there is to know.
 */
function NoTournaments() {
  return (
    <View style={tw.style('items-center')}>
      <StyledImage
        url={ImageUrls.EMPTY_CURRENT_TOURNAMENTS}
        accessible={false}
        resizeMode="contain"
        style="w-full h-48"
      />
      <Text style={tw.style('title text-white text-center mt-4')}>Gear up to battle again!</Text>
      <Text style={tw.style('subHead text-disabled text-center mt-1 px-8')}>
        There are no active tournaments right now. Check this space for new tournaments
      </Text>
    </View>
  );
}
