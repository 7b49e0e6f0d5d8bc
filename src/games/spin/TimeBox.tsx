/*
 * Shows the time that is left on a picture chosen by the document, or on the stock picture when
 * the document names none. An end that is missing or 0 mounts no Timer: fixed zeros stand there
 * instead, and onEnd is not called.
 */
import { Text } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { Timer } from '../../ui/Timer';
import { tw } from '../../ui/tw';
import { useSpinWheelDocument } from './document';

interface TimeBoxProps {
  /** On the server's clock. */
  end?: number;
  /**
   * The server's clock minus the device's, passed on so that Timer can compare end with the
   * device's time.
   */
  serverTimeOffset: number;
  onEnd: () => void;
}

/** The countdown above the wheel, and above a prize. */
export function TimeBox({ end, serverTimeOffset, onEnd }: TimeBoxProps) {
  const { timerBackground } = useSpinWheelDocument().look;
  return (
    <StyledImage
      url={timerBackground || ImageUrls.SPIN_TIMER}
      resizeMode="stretch"
      style="w-40 h-12 center-h"
    >
      {end ? (
        <Timer
          expirationTime={end}
          timerOffset={serverTimeOffset}
          separator=" : "
          showHourMinSec
          textStyle="title text-white"
          onEnd={onEnd}
        />
      ) : (
        <Text style={tw.style('title text-white')}>00m: 00s</Text>
      )}
    </StyledImage>
  );
}
