import { Timer, type TimerProps } from '../../ui/Timer';
import type { FlashSaleMeta } from '../types';

export interface RunningSale {
  flashSale: FlashSaleMeta;
  /** The server's clock minus the device's, in milliseconds. */
  serverTimeOffset: number;
}

type SaleCountdownProps = RunningSale &
  Pick<TimerProps, 'leftComponent' | 'containerStyle' | 'textStyle'>;

/** Counts to the end of the sale. The surface loads what comes next. */
export function SaleCountdown({
  flashSale: { expiryTime },
  serverTimeOffset,
  ...look
}: SaleCountdownProps) {
  if (!expiryTime) return null;
  return (
    <Timer
      {...look}
      // A countdown keeps the end that it began with, but a sale may be extended.
      key={expiryTime}
      expirationTime={expiryTime}
      timerOffset={serverTimeOffset}
    />
  );
}
