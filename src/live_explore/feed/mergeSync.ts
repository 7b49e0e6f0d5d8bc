import { BattleType } from '../../app/constants';
import type { ExploreCard } from '../types';

/** Brings the list up to date. Cards that aren't on any more leave it. */
export function mergeSync(cards: ExploreCard[], answer: ExploreCard[]) {
  const news = new Map(answer.map((card) => [card.cardId, card]));
  const endedIds: string[] = [];
  const data = cards.flatMap((card) => {
    const now = news.get(card.cardId);
    if (!now) return card;
    if (now.cardStatus === 'ACTIVE') return updated(card, now);
    endedIds.push(card.cardId);
    return [];
  });
  return { data, endedIds };
}

function updated(card: ExploreCard, now: ExploreCard): ExploreCard {
  const isLive = card.cardType === 'LIVESTREAM_CARD' && now.cardType === card.cardType;
  return keepSame(card, isLive ? withLiveNews(card, now) : now);
}

/** The old object when the new one shows nothing else: a row is drawn again for every other card. */
export function keepSame(card: ExploreCard | undefined, next: ExploreCard): ExploreCard {
  if (!card) return next;
  const isSame =
    card.cardType === next.cardType &&
    JSON.stringify(card.cardItems) === JSON.stringify(next.cardItems);
  return isSame ? card : next;
}

/** Only what moves while it is on: another picture would load in front of the viewer. */
function withLiveNews(card: ExploreCard, now: ExploreCard): ExploreCard {
  const [item, ...others] = card.cardItems ?? [];
  if (!item) return card;
  const { livestreamMeta, battleMeta } = item.itemMeta ?? {};
  const news = now.cardItems?.[0]?.itemMeta;
  const itemMeta = {
    ...item.itemMeta,
    topRightElements: news?.topRightElements ?? [],
    ...(livestreamMeta && {
      livestreamMeta: {
        ...livestreamMeta,
        isBattleActive: news?.livestreamMeta?.isBattleActive ?? false,
      },
    }),
    ...(battleMeta && {
      battleMeta: { ...battleMeta, battleType: news?.battleMeta?.battleType ?? BattleType.NONE },
    }),
  };
  return { ...card, cardItems: [{ ...item, itemMeta }, ...others] };
}
