import { useEffect, useState } from 'react';
import { Animated, Text, useAnimatedValue, View } from 'react-native';
import { screenHeight } from '../../../app/device';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ProgressBar } from '../../../ui/ProgressBar';
import { tw } from '../../../ui/tw';
import { useGreedyDocument } from '../document';
import { useGreedyGameStore } from '../showing';
import type { GameState } from '../state';
import { untilNextGame } from './nextGame';
import { ResultCard } from './ResultCard';

/** Out of view however the phone is held. */
const AWAY = screenHeight;

/** From the food that stands out above the card to the bar below it. */
const CONTENT_HEIGHT = 430;

/** How the game has ended, for the player and for the best. */
export function ResultScreen() {
  const { resultScreenMeta, resultStartingGameText } = useGreedyDocument().document;
  const result = useGreedyGameStore(({ gameResultState }) => gameResultState);
  const game = useGreedyGameStore(({ gameState }) => gameState);
  const isShown = game?.phaseStatus === 'RESULT_PHASE';

  const [height, setHeight] = useState(CONTENT_HEIGHT);

  // It stays from game to game, and slides in and out from below.
  const translateY = useAnimatedValue(AWAY);
  useEffect(() => {
    const toValue = isShown ? 0 : AWAY;
    Animated.timing(translateY, { toValue, duration: 600, useNativeDriver: true }).start();
  }, [translateY, isShown]);

  const look = resultScreenMeta?.[result?.selfRank?.status || 'NON_PARTICIPANT'];
  if (!look) return null;
  return (
    <Animated.View
      aria-hidden={!isShown}
      // The game's header can be seen behind it, and holds the way out.
      pointerEvents={isShown ? 'box-none' : 'none'}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        tw.style('absolute inset-0 items-center justify-center bg-[#000a]'),
        { transform: [{ translateY }] },
      ]}
    >
      <View
        pointerEvents="box-none"
        style={tw.style('items-center pt-14', {
          // Held sideways, a phone has less room.
          transform: [{ scale: Math.min(1, height / CONTENT_HEIGHT) }],
        })}
      >
        <ResultCard result={result} look={look} />
        <Text style={tw.style('subHeadSemiBold text-white text-center mt-3 mb-2')}>
          {resultStartingGameText}
        </Text>
        {isShown && <NextGameBar key={game.gameId} game={game} />}
      </View>
    </Animated.View>
  );
}

/** Full when the next game begins. */
function NextGameBar({ game }: { game: GameState }) {
  const [run] = useState(() => untilNextGame(game));
  return (
    <ProgressBar
      {...run}
      percentage={100}
      background={{ bgColor: 'purpleGreedy', style: 'w-[280px] h-[11px]' }}
      progress={{ url: ImageUrls.GREEDY_PROGRESS_BAR, style: 'h-[5px]' }}
    />
  );
}
