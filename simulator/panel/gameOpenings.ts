/*
 * Describes the ready openings of the betting game, the spin wheel, the game centre and the
 * host-led games as data. An entry names a path and adds small pieces by spreading: the phase in
 * which the game opens, the place it is opened from, or the games that the host offers. The
 * spreads are shallow, so two pieces can be combined only when they set different top-level
 * fields.
 */
import type { LiveGame } from '../../src/app/componentData';
import { inLiveRoom } from './hostScreens';
import type { Opening, Openings } from './opening';

/**
 * The bare path, so that the demo can add its own query; the wallet has separate paths of its own.
 */
const game = '/livestream/greedy-game';
const wheel = '/livestream/spinwheel';

/**
 * Builds the servers field for gameTable. Further settings go beside the phase, so
 * opensIn('BIDDING_PHASE', { bidding: 600 }) gives servers: { gameTable: { opensIn:
 * 'BIDDING_PHASE', bidding: 600 } }. An entry that spreads this must not set servers again, as the
 * later one would replace it.
 */
const opensIn = (phase: string, more?: object) => ({
  servers: { gameTable: { opensIn: phase, ...more } },
});

/** Its bidding takes as long as a person wants to look at it. */
const calm = opensIn('BIDDING_PHASE', { bidding: 600 });

/**
 * Opens from the home page with the profile as referrer, in place of the data from a live room.
 */
const onWallet: Partial<Opening> = { place: 'home', componentData: { referer: 'profile' } };

/**
 * Keeps the data of the live room and puts the same list under both vgGameList and gamesData, so
 * that the two can't disagree. Every name given is enabled; a game is switched off by leaving it
 * out. It sets only componentData, so it can be combined with calm, which sets only servers.
 */
const withGames = (...names: string[]) => {
  const games: LiveGame[] = names.map((name) => ({ name, enabled: true }));
  return { componentData: { ...inLiveRoom, vgGameList: games, gamesData: games } };
};

/**
 * Entries for the host-led games log in as Ravi, because he is the host of the simulated live
 * room; the second one takes that room away by spreading onWallet.
 */
export const gameOpenings: Openings = {
  'Betting game': { path: game },
  'Betting game, calm': { path: game, ...calm },
  // Its step at the timer lasts as long as the real bidding.
  'Betting game, demo': { path: `${game}?demo=true`, ...opensIn('WAITING_PHASE') },
  'Betting game, waiting': { path: game, ...opensIn('WAITING_PHASE') },
  'Betting game, result': { path: game, ...opensIn('RESULT_PHASE') },
  'Betting game, logged out': { path: game, phone: { user: 'nobody' }, ...calm },
  'Betting game, iPhone': { path: game, phone: { platform: 'ios' }, ...calm },
  'Betting game, wallet': {
    path: '/wallet/greedy-game?referrer=wallet_main',
    ...onWallet,
    ...calm,
  },

  'Spin wheel': { path: wheel },
  'Spin wheel, coins': { path: wheel, servers: { wheelDesk: { prize: 0, button: 'RECHARGE' } } },
  'Spin wheel, no prize': { path: wheel, servers: { wheelDesk: { prize: 5 } } },
  'Spin wheel, almost over': { path: wheel, servers: { wheelDesk: { lasts: 15 } } },
  'Spin wheel, prize waits': { path: wheel, servers: { wheelDesk: { isSpun: true } } },
  'Spin wheel, logged out': { path: wheel, phone: { user: 'nobody' } },
  'Spin wheel, iPhone': { path: wheel, phone: { platform: 'ios' } },
  'Spin wheel, wallet': { path: '/wallet/spinwheel?referrer=wallet_main', ...onWallet },

  'Game centre': { path: '/livestream/game-center' },
  'Game centre, betting game only': {
    path: '/livestream/game-center',
    ...withGames('Zirudi Vovi'),
    ...calm,
  },
  'Game centre, wheel only': {
    path: '/livestream/game-center',
    ...withGames('WEXO Spinwheel'),
  },
  'Host-led games': { path: '/livestream/host-led-games', phone: { user: 'ravi' } },
  'Host-led games, no live stream': {
    path: '/livestream/host-led-games',
    phone: { user: 'ravi' },
    ...onWallet,
  },
};
