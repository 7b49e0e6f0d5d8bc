import { isThing } from './svg';

/** What the icon set calls otherwise, or what stands for a notion. */
export const otherNames: Record<string, string> = {
  alert: 'warning',
  badge: 'military-medal',
  booster: 'rocket',
  bronze: '3rd-place-medal',
  bubble: 'speech-balloon',
  car: 'racing-car',
  confetti: 'party-popper',
  corn: 'ear-of-corn',
  diamond: 'gem-stone',
  effect: 'sparkles',
  empty: 'package',
  error: 'face-with-spiral-eyes',
  family: 'houses',
  flag: 'triangular-flag',
  flash: 'high-voltage',
  game: 'video-game',
  gift: 'wrapped-gift',
  gifter: 'wrapped-gift',
  gold: '1st-place-medal',
  greedy: 'hamburger',
  heart: 'red-heart',
  items: 'sparkles',
  jet: 'airplane',
  leaf: 'herb',
  league: 'trophy',
  level: 'star',
  medal: 'sports-medal',
  music: 'musical-notes',
  'question-mark': 'red-question-mark',
  sad: 'frowning-face',
  silver: '2nd-place-medal',
  tournament: 'trophy',
  yacht: 'sailboat',
};

/**
 * The thing that the words name. The longest name counts, so that "teddy-bear" is no bear, and the
 * last, so that "gift-rose" is a rose.
 */
export function findThing(words: string[]): string | undefined {
  for (let length = words.length; length > 0; length--) {
    for (let start = words.length - length; start >= 0; start--) {
      const name = words.slice(start, start + length).join('-');
      if (isThing(name)) return name;
      if (Object.hasOwn(otherNames, name)) return otherNames[name];
    }
  }
}
