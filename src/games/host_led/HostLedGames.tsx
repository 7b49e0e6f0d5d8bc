/*
 * Lists the games on offer and starts the one that is tapped. `Content` loads the list and chooses
 * between the loading, error and empty screens and the games; `Games` remembers which one is
 * starting and shows the text that `startGame` yields as a toast.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Toast } from '../../app/host/Toast';
import { LivestreamService } from '../../app/LivestreamService';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { LivestreamRNWrapper } from '../../ui/shells/LivestreamRNWrapper';
import { useIsInLivestream } from '../../ui/shells/useIsInLivestream';
import { tw } from '../../ui/tw';
import { GameCard } from './GameCard';
import { startGame } from './startGame';
import type { HostLedGameEntry, HostLedGamesConfig } from './types';

/** Games that the host of a live stream can start. */
export const HostLedGames = () => (
  <LivestreamRNWrapper>
    <SafeAreaViewWrapper underHomeBar>
      <Content />
    </SafeAreaViewWrapper>
  </LivestreamRNWrapper>
);

function Content() {
  // The function is passed with its type filled in, not called: `useFetchData` makes the request,
  // and `reload` repeats it.
  const { loading, error, data, reload } = useFetchData(
    LivestreamService.fetchHostLedGamesList<{ data?: HostLedGamesConfig }>,
  );
  // A sheet is left by a tap above it.
  const showHeader = !useIsInLivestream();

  // The header goes to these screens too, so that a full page can be left before there are any
  // games.
  if (loading) return <LoadingScreen showHeader={showHeader} />;
  if (error) return <ErrorScreen showHeader={showHeader} onRefresh={reload} />;
  // An answer without `data`, without a list or with an empty one ends at the empty screen, where
  // `reload` asks again.
  const { titleIcon, gamesUiConfig } = data?.data ?? {};
  return (
    <LinearGradientBg gradientBgColor={['#9146EB', '#1B0538']} style={tw.style('flex-1')}>
      {showHeader && <Header />}
      {gamesUiConfig?.length ? (
        <>
          <StyledImage url={titleIcon} resizeMode="contain" style="w-full h-[66px] my-2" />
          <Games games={gamesUiConfig} />
        </>
      ) : (
        <CustomEmptyScreen bgColor="transparent" onRefresh={reload} />
      )}
    </LinearGradientBg>
  );
}

function Games({ games }: { games: HostLedGameEntry[] }) {
  const { livestreamId } = useLivestreamData();
  // The identifier of the game that is starting, or null. One value is enough, since starts don't
  // overlap.
  const [starting, setStarting] = useState<string | null>(null);

  // One guard for all cards: while the first start runs, a tap on another game sends nothing. A
  // guard in each card would let two different games start.
  const start = useOneAtATime(async (gameIdentifier: string) => {
    setStarting(gameIdentifier);
    // The spinner stays until the text is there. `startGame` has to yield text for failures as
    // well, because a rejection would skip the reset below and leave the card busy.
    Toast.show(await startGame(gameIdentifier, livestreamId), Toast.LONG);
    setStarting(null);
  });

  return (
    <ScrollView
      {...aboveHomeBar}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={tw.style('px-4 pb-6 gap-3')}
    >
      {games.map((game) => (
        <GameCard
          key={game.gameIdentifier}
          game={game}
          isStarting={starting === game.gameIdentifier}
          onPress={() => start(game.gameIdentifier)}
        />
      ))}
    </ScrollView>
  );
}
