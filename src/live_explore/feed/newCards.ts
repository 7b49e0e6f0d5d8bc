import type { ExploreCard } from '../types';

/** The cards of an answer that the list doesn't hold yet, each of them once. */
export function newCards(cards: ExploreCard[], knownIds: Iterable<string> = []): ExploreCard[] {
  const known = new Set(knownIds);
  return cards.filter(({ cardId }) => !known.has(cardId) && known.add(cardId));
}
