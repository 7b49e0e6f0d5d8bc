/*
 * Answers each request with the next card of a fixed list, and starts over after the last. All
 * livestreams and members share one count, whatever ids the path holds.
 */
import type { ConversationCard } from '../../src/live_sheets/conversational_cards/useConversationalCards';
import { type Endpoint, serverState } from './endpoint';

const cards: ConversationCard[] = [
  { header: 'Break the ice', content: 'What made you smile today?' },
  { header: 'Would you rather', content: 'Travel by train for a month, or by boat for a week?' },
  {
    header: 'A question for everybody who is watching tonight',
    content:
      'If you could cook one dish for all your followers, which one would it be, who taught you how to make it, and what must never be missing from it?',
  },
  { header: 'Memories', content: 'Which song brings you back to school?' },
];

/**
 * Counts on without end; the remainder picks the card. Of the four cards, draw 0 gives the first,
 * 3 the last, and 4 the first again. `resetServers` puts it back to 0.
 */
const pile = serverState(() => ({ drawn: 0 }));

export const conversationCards: Endpoint[] = [
  [
    'GET',
    '/livestream-service/v1/public/livestreams/:livestreamId/members/:memberId/conversationalCard',
    () => ({ card: cards[pile.drawn++ % cards.length] }),
  ],
];
