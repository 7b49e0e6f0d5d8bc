/*
 * Checks how a sync answer is merged into the cards on the screen: which cards take over new
 * values, which are replaced whole, which leave the list and which keep their object. The table
 * runs mergeSync with one shown card and one card of news, and compares both the resulting list
 * and the ended ids. The tests after it compare by identity, since an unchanged object is what
 * spares a row from being drawn again.
 */
import type { ExploreCard, ExploreItemMeta } from '../types';
import { keepSame, mergeSync } from './mergeSync';

const card = (cardType: ExploreCard['cardType'], itemMeta?: ExploreItemMeta): ExploreCard => ({
  cardId: 'card',
  cardType,
  cardItems: [{ itemId: 'item', itemMeta }],
});
/**
 * News counts only with this status. A card made by `card` alone has none, and mergeSync would
 * take it as ended.
 */
const active = (news: ExploreCard): ExploreCard => ({ ...news, cardStatus: 'ACTIVE' });

const watching = (value: number) => [{ value }];
const live = card('LIVESTREAM_CARD', {
  livestreamMeta: { title: 'Songs', isBattleActive: true },
  battleMeta: { battleType: 'GIFTER_BATTLE' },
  topRightElements: watching(5),
});
const banner = card('STATIC_BANNER', { bannerMeta: { imgUrl: 'old' } });
const newBanner = active(card('STATIC_BANNER', { bannerMeta: { imgUrl: 'new' } }));

test.each<[string, ExploreCard, ExploreCard, ExploreCard[]]>([
  [
    'a live stream has new counters and keeps its title',
    live,
    active(
      card('LIVESTREAM_CARD', {
        livestreamMeta: { title: 'Other', isBattleActive: true },
        battleMeta: { battleType: 'CREATOR_BATTLE' },
        topRightElements: watching(6),
      }),
    ),
    [
      card('LIVESTREAM_CARD', {
        livestreamMeta: { title: 'Songs', isBattleActive: true },
        battleMeta: { battleType: 'CREATOR_BATTLE' },
        topRightElements: watching(6),
      }),
    ],
  ],
  [
    'what the server no longer tells of is over',
    live,
    active(card('LIVESTREAM_CARD')),
    [
      card('LIVESTREAM_CARD', {
        livestreamMeta: { title: 'Songs', isBattleActive: false },
        battleMeta: { battleType: 'NONE' },
        topRightElements: [],
      }),
    ],
  ],
  ['a banner comes whole', banner, newBanner, [newBanner]],
  ['an announced live stream that has begun comes whole', banner, active(live), [active(live)]],
  ['a card that has ended goes', live, { ...live, cardStatus: 'ENDED' }, []],
  ['a card that the list lacks stays out', live, { ...newBanner, cardId: 'other' }, [live]],
])('%s', (_, shown, news, expected) => {
  const { data, endedIds } = mergeSync([shown], [news]);
  expect(data).toEqual(expected);
  // An empty expected list means that the card has left, so its id has to be reported; in the
  // other rows no id may be.
  expect(endedIds).toEqual(expected.length ? [] : ['card']);
});

test('a card without news is not drawn again', () => {
  for (const shown of [live, banner]) {
    // The clone has equal content in another object, so toBe passes only if the shown card itself
    // comes back. The added status makes no difference, because keepSame compares just the type
    // and the items.
    expect(mergeSync([shown], [active(structuredClone(shown))]).data[0]).toBe(shown);
  }
});

test('a new card that doesn’t say what it is stands alone, and takes no other one with it', () => {
  // Neither side has a cardType or cardItems, so a comparison alone could take the missing card
  // for an equal one and hand back undefined.
  const unknown = { cardId: 'card' } as ExploreCard;
  expect(keepSame(undefined, unknown)).toBe(unknown);
});
