import { liveExploreCardTapEvent } from '../events';
import { useLiveExploreStoreApi } from '../feed/feedStore';
import type { ExploreCardItem } from '../types';
import type { CardProps } from './cardFrame';
import { type IsWanted, usePress } from './stage';

/** For a tap on one of the card's items: counts it, and goes where it leads to. */
export function useCardTap({ data: card, index: cardIndex }: CardProps) {
  const press = usePress();
  const feed = useLiveExploreStoreApi();
  return (item: ExploreCardItem, lead: (isWanted: IsWanted) => void) =>
    press((isWanted) => {
      const { category, readVisit } = feed.getState();
      liveExploreCardTapEvent({ visit: readVisit(), card, cardIndex, item, category });
      lead(isWanted);
    });
}
