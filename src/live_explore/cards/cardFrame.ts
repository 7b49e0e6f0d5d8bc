import { tw } from '../../ui/tw';
import type { ExploreCard } from '../types';

export interface CardProps {
  data: ExploreCard;
  /** Its place in the category's list. */
  index: number;
}

/** Of a card in its cell. The cards with even places stand on the left. */
export const cardFrame = (index: number) =>
  tw.style(
    'flex-1 my-1 rounded-2xl overflow-hidden bg-surface',
    index % 2 ? 'ml-1 mr-2' : 'ml-2 mr-1',
  );
