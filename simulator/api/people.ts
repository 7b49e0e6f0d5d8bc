/*
 * Builds a fixed cast of people for boards and member lists, the same at each start. Three handles
 * are made from each name, and id, followers and badges follow from the position in the list. A
 * name put in the middle therefore changes those of everybody after it.
 */
import type { AdditionalUserBadges, UserGamification } from '../../src/app/user/badges';
import { picture } from './gifts';

/**
 * Fourteen names make 42 people, `g1` to `g42`.
 */
const names = 'meera kabir anaya vihaan zoya ishaan tara arjun diya rohan nisha dev priya neel';

interface Person {
  userId: string;
  handle: string;
  portrait: string;
  followers: number;
  gamification?: UserGamification;
  newness?: AdditionalUserBadges;
}

/** Some have earned badges, and every ninth is new. */
function marksOf(index: number): Pick<Person, 'gamification' | 'newness'> {
  // Used only at positions 4, 13, 22 and so on, which alternate between even and odd: 4 gets the
  // gifter's badge, 13 the new user's.
  const newness = index % 2 ? { newUser: {} } : { newGifter: { text: 'New here' } };
  return {
    ...(index % 3 < 2 && {
      gamification: {
        badgesMeta: { showBadges: true, badgesPriority: ['userLevel', 'streaks'] },
        profile: {
          currLevel: {
            badge: { url: picture('level-badge') },
            ...(index % 6 === 0 && { frame: { url: picture('level-frame') } }),
          },
        },
        ...(index % 3 === 0 && { streaks: { iconUrl: picture('streak-point') } }),
      },
    }),
    ...(index % 9 === 4 && { newness }),
  };
}

/** Those who fill the boards, beside the users of the phone. */
export const people: Person[] = names
  .split(' ')
  .flatMap((name) => [name, `${name}.live`, `the_real_${name}_official`])
  .map((handle, index) => ({
    userId: `g${index + 1}`,
    handle,
    portrait: picture(`avatar-${handle}`),
    followers: index % 5 === 4 ? 0 : ((index + 3) * 37) % 900,
    ...marksOf(index),
  }));
