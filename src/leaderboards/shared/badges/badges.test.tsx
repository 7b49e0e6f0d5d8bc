/*
 * Checks which badge pictures GamificationBadges draws and in which order, and apart from that
 * what newUserLook returns for a tag. The first test renders the component and reads the names of
 * the pictures out of the drawn tree; the second calls the function and draws nothing.
 */
import { render, screen } from '@testing-library/react-native';
import type { AdditionalUserBadges, UserGamification } from '../../../app/user/badges';
import { useUserStore } from '../../../app/user/userStore';
import { GamificationBadges } from './GamificationBadges';
import { newUserLook } from './newUserLook';

const profile = { currLevel: { badge: { url: 'https://pictures/level.png' } } };
const streaks = { iconUrl: 'https://pictures/streak.png' };
/**
 * The creator level stands between the two others and has no drawing, which shows that such a
 * badge is passed over without upsetting the order.
 */
const both: UserGamification = {
  badgesMeta: { showBadges: true, badgesPriority: ['streaks', 'creatorLevel', 'userLevel'] },
  profile,
  streaks,
};

/** In their order. */
const badges = () =>
  [...JSON.stringify(screen.toJSON()).matchAll(/pictures\/(\w+)\.png/g)].map(([, name]) => name);

test.each<[string, UserGamification | undefined, boolean, string[]]>([
  ['in the order of the server', both, true, ['streak', 'level']],
  ['without days, where the host counts none', both, false, ['level']],
  ['not at all when the server says so', { ...both, badgesMeta: { showBadges: false } }, true, []],
  ['only as far as there are some', { badgesMeta: both.badgesMeta }, true, []],
  ['for nobody who has none', undefined, true, []],
])('badges are drawn %s', (_, gamification, timespent_enabled, expected) => {
  // The streak badge takes this from the store and not from a prop, so it is set before the
  // render.
  useUserStore.setState({ liveSteakConfig: { timespent_enabled } });
  render(<GamificationBadges gamification={gamification} />);
  expect(badges()).toEqual(expected);
});

const usual = { opacity: 0.5, color: '#fff' };

test.each<[string, AdditionalUserBadges | undefined, object | null]>([
  ['a new user', { newUser: {} }, { label: 'Fresher', ground: '#37E6FF', ...usual }],
  ['a new gifter', { newGifter: {} }, { label: 'New Gifter', ground: '#09CC1C', ...usual }],
  ['both', { newUser: { text: 'New' }, newGifter: {} }, { label: 'New', ground: '#37E6FF' }],
  [
    'a look of its own',
    {
      newGifter: {
        text: 'Hello',
        textColor: 'yellow',
        backgroundColor: { code: '#123456', alpha: 0.2 },
      },
    },
    { label: 'Hello', ground: '#123456', opacity: 0.2, color: '#FFCD0A' },
  ],
  ['an unknown colour', { newUser: { textColor: '#123456' } }, usual],
  ['neither', {}, null],
  ['nothing', undefined, null],
])('the tag of %s', (_, data, look) => {
  // Only the keys named in `look` are compared, so a case may leave out what it isn't about. Null
  // is no object to match and needs a check of its own.
  if (look) expect(newUserLook(data)).toMatchObject(look);
  else expect(newUserLook(data)).toBeNull();
});
