import type { ExploreCard } from '../types';
import type { ExploreBaseData } from '../visit';

interface Neighbours {
  liveStreamList: { itemId: string; itemType: string }[];
  /** Where the tapped one stands among them. */
  activeIndex: number;
}

/**
 * The live streams that the viewer can swipe to from the tapped one: so many before it, and behind
 * it until the host has one more than its total. Without a total the host wants none.
 */
export function neighboursOf(
  cards: ExploreCard[],
  cardId: string | undefined,
  { total_lives_cnt, prev_lives_cnt }: ExploreBaseData['live_feed_sync'],
): Neighbours {
  const lives = cards.filter(({ cardType }) => cardType === 'LIVESTREAM_CARD');
  const tapped = lives.findIndex((card) => card.cardId === cardId);
  if (!total_lives_cnt || tapped < 0) return { liveStreamList: [], activeIndex: 0 };

  const first = Math.max(0, tapped - prev_lives_cnt);
  const end = Math.max(tapped, first + total_lives_cnt) + 1;
  const liveStreamList = lives.slice(first, end).map(({ cardItems }) => ({
    itemId: cardItems?.[0]?.itemId ?? '',
    itemType: cardItems?.[0]?.itemMeta?.livestreamMeta?.livestreamType ?? '',
  }));
  return { liveStreamList, activeIndex: tapped - first };
}
