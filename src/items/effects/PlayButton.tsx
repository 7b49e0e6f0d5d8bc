/*
 * Turns the mode into one of three buttons that share a frame: one that buys, one that plays after
 * a countdown, and one that only plays when pressed. The parent decides the mode and what playing
 * and buying mean.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '../../ui/Button';
import { Coin, CoinTextType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import { useIsBuying } from '../purchase';
import { PlayButtonProgressSVG } from './PlayButtonProgressSVG';
import type { PlayMode } from './playMode';
import { useCountdown } from './useCountdown';

interface PlayButtonProps {
  mode: PlayMode;
  /**
   * Used in the "buy" mode only.
   */
  price?: number;
  /** In points. */
  width: number;
  onPlay: () => void;
  onPurchase: () => void;
}

/**
 * The space at the end is part of the shown text: "Play Entry Effect (10s)".
 */
const LABEL = 'Play Entry Effect ';

/**
 * The countdown lives in a component of its own, so changing the mode unmounts it and stops its
 * timer.
 */
export function PlayButton({ mode, price, width, onPlay, onPurchase }: PlayButtonProps) {
  if (mode === 'buy') return <BuyButton price={price} width={width} onClick={onPurchase} />;
  if (mode === 'countdown') return <CountdownButton width={width} onPlay={onPlay} />;
  return <Frame width={width} text={LABEL} testId="entry-effect-play-cta" onClick={onPlay} />;
}

function CountdownButton({ width, onPlay }: Pick<PlayButtonProps, 'width' | 'onPlay'>) {
  // `end` changes when the countdown begins anew; as the key it remounts the progress bar, which
  // then starts full again.
  const { seconds, end } = useCountdown(onPlay);
  return (
    <Frame
      width={width}
      text={`${LABEL}(${seconds}s)`}
      testId="entry-effect-play-cta"
      onClick={onPlay}
      behind={<PlayButtonProgressSVG key={end} width={width} />}
    />
  );
}

/** Stays pressable while something is being paid: each press is counted, and only one buys. */
function BuyButton({ price, ...frame }: { price?: number; width: number; onClick: () => void }) {
  const isBuying = useIsBuying();
  return (
    <Frame {...frame} text={`${LABEL} for `} testId="entry-effect-buy-cta" isDim={isBuying}>
      <Coin amount={price} textType={CoinTextType.NORMAL} iconSize="4" textColor="surface" />
    </Frame>
  );
}

interface FrameProps extends ButtonProps {
  width: number;
  isDim?: boolean;
  /** Fills the button behind its label. */
  behind?: ReactNode;
}

/**
 * Clips the progress bar as it slides out to the left. The button is transparent and drawn last,
 * so the bar shows behind the label.
 */
const Frame = ({ width, isDim, behind, ...button }: FrameProps) => (
  <View
    style={[
      tw.style(
        'h-8 rounded overflow-hidden',
        behind ? 'bg-disabled' : 'bg-white',
        isDim && 'opacity-60',
      ),
      { width },
    ]}
  >
    {behind}
    <Button {...button} bgColour="transparent" containerStyle="h-full p-0 rounded-none" />
  </View>
);
