import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { formatTimeForTimerComponent, secondsToHms } from '../app/format/durations';
import { type StyleInput, tw } from './tw';

const TICK = 500;
/** How long "00s" stands before the owner hears of the end. */
const ON_END_TIMEOUT_LIMIT = 1000;
const DAY = 86_400_000;

export interface Countdown {
  /** Milliseconds since 1970. Without it nothing counts. */
  expirationTime?: number | null;
  /** The server's clock minus the device's, in milliseconds; 0 where the device's will do. */
  timerOffset: number;
  separator?: string;
  /** How many units to show at most. */
  counterLength?: number;
  /** Shows hours, minutes and seconds even when they are zero. */
  showHourMinSec?: boolean;
  /** Writes less than a day like a clock: 1:02:05. */
  withoutSuffix?: boolean;
  onEnd?: () => void;
}

/** Counts as it was told when it was first shown: another countdown needs another one of these. */
export function CountdownText({ style, ...props }: Countdown & { style?: StyleInput }) {
  const [countdown] = useState(props);
  const [time, setTime] = useState(() =>
    countdown.expirationTime ? writeTime(timeLeft(countdown), countdown) : '',
  );

  useEffect(() => {
    if (!countdown.expirationTime) return;
    let ending: ReturnType<typeof setTimeout> | undefined;
    const ticking = setInterval(() => {
      const milliseconds = timeLeft(countdown);
      setTime(writeTime(milliseconds, countdown));
      if (milliseconds >= 1000) return;
      clearInterval(ticking);
      ending = setTimeout(() => countdown.onEnd?.(), ON_END_TIMEOUT_LIMIT);
    }, TICK);
    return () => {
      clearInterval(ticking);
      clearTimeout(ending);
    };
  }, [countdown]);

  return <Text style={tw.style('subHead', style)}> {time}</Text>;
}

function timeLeft({ expirationTime, timerOffset }: Countdown): number {
  return (expirationTime ?? 0) - (Date.now() + timerOffset);
}

function writeTime(
  milliseconds: number,
  { withoutSuffix, separator, counterLength, showHourMinSec }: Countdown,
): string {
  if (milliseconds < 1000) return '00s';
  if (withoutSuffix && milliseconds < DAY) return secondsToHms(milliseconds / 1000);
  return formatTimeForTimerComponent({ milliseconds, separator, counterLength, showHourMinSec });
}
