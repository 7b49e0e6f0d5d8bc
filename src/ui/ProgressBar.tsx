import type { ColorToken } from './theme';
import type { StyleInput } from './tw';

interface BarPart {
  /** A picture in place of the colour. */
  url?: string;
  bgColor?: ColorToken;
  style?: StyleInput;
}

export interface ProgressBarProps {
  /** From 0 to 100. */
  percentage?: number;
  startPercentage?: number;
  /** Milliseconds. */
  duration?: number;
  background?: BarPart;
  progress?: BarPart;
  onEnd?: () => void;
}

/** A bar that fills from one share to another. */
export function ProgressBar(_: ProgressBarProps) {
  return null;
}
