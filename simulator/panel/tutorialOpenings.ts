import type { Opening, Openings } from './opening';

/** Where creators learn how to go live. */
const lessons: Opening = {
  path: '/creator-tutorial/home?referrer=Pre go live page',
  place: 'home',
  componentData: { referer: 'profile' },
  phone: { user: 'ravi' },
};

/** For whoever is on air and out of words. */
const cards: Opening = { path: '/livestream/conversational-cards', phone: { user: 'ravi' } };

const onIPhone = (opening: Opening): Opening => ({
  ...opening,
  phone: { ...opening.phone, platform: 'ios' },
});

export const tutorialOpenings: Openings = {
  'Creator tutorials': lessons,
  'Creator tutorials, none': { ...lessons, servers: { tutorialDesk: { hasTutorials: false } } },
  'Creator tutorials, iPhone': onIPhone(lessons),
  'Conversation cards': cards,
  'Conversation cards, iPhone': onIPhone(cards),
};
