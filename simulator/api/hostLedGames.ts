/*
 * Lists the games a host can lead and opens a room for one of them, unless hostLedDesk says that
 * none can start.
 */
import { type Endpoint, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { senderOf } from './sender';

/**
 * While canStart is false, the list of games is still sent, but opening a room is refused with
 * 409.
 */
export const hostLedDesk = serverState(() => ({ canStart: true }));

const games = [
  {
    gameIdentifier: 'quick-quiz',
    icon: picture('question-mark'),
    title: 'Quick quiz',
    subtitle: 'Ten questions, ten seconds each. Whoever answers first wins the round.',
  },
  {
    gameIdentifier: 'tic-tac-toe',
    icon: picture('game'),
    title: 'Tic tac toe',
    subtitle: 'You against one of your viewers, and everybody else has an opinion',
  },
  {
    gameIdentifier: 'guess-the-song',
    icon: picture('guitar'),
    title: 'Guess the song from its first three notes',
    subtitle: 'Hum it, play it, or whistle it',
  },
];

export const hostLedGames: Endpoint[] = [
  [
    'GET',
    '/livestream-service/v1/public/gamesConfig',
    () => ({ data: { titleIcon: picture('game-center'), gamesUiConfig: games } }),
  ],
  [
    'POST',
    '/gameroom-matchmaking-service/v1/public/host-led/:game',
    (request) => {
      senderOf(request);
      if (!hostLedDesk.canStart) refuse(409, { message: 'Another game is still running' });
      // The room's id comes from the address alone, so quick-quiz gives room-quick-quiz each time
      // it is started. The name isn't looked up in the list above.
      return { gameRoomId: `room-${request.params.game}`, status: 'CREATED' };
    },
  ],
];
