/*
 * Shows a clock icon and a running timer up to the given end, or nothing without one. The end is
 * also the timer's key, so a new end starts a fresh timer.
 */
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { Timer } from '../../ui/Timer';
import type { StyleInput } from '../../ui/tw';

interface BonusCountdownProps {
  /** By the device's clock. */
  expiresAt?: number;
  /**
   * Tints the clock and the digits alike.
   */
  color?: string;
  containerStyle?: StyleInput;
}

/** How long a bonus can still be had. */
export const BonusCountdown = ({ expiresAt, color, containerStyle }: BonusCountdownProps) =>
  expiresAt ? (
    <Timer
      key={expiresAt}
      expirationTime={expiresAt}
      timerOffset={0}
      leftComponent={<Icon iconUrl={ImageUrls.CLOCK_ICON} iconSize="3" tintColor={color} />}
      containerStyle={containerStyle}
      textStyle={['captionBold', color ? { color } : undefined]}
    />
  ) : null;
