import type { EntryEffectItem } from './types';

export type PlayMode = 'countdown' | 'play' | 'buy';

/**
 * What the button under the cards does with the one in view. Only an effect that the user owns may
 * play by itself, and only until they have chosen a card. Without a card there is nothing to press.
 */
export function playMode(
  inView: EntryEffectItem | undefined,
  hasChosen: boolean,
): PlayMode | undefined {
  if (!inView) return;
  if (!inView.trackingId) return 'buy';
  return hasChosen ? 'play' : 'countdown';
}
