/*
 * Runs an endless row of betting games by the clock: no timer ticks, and each request works out
 * from the start time which game and phase it falls in. Coins move just as lazily, when settle
 * takes and pays what is due. The handlers call currentGame before settle, because it sets the
 * start time without which settle does nothing. The table has room for one stake per player, so an
 * earlier one has to be settled before a new bid replaces it.
 */
import type {
  Bid,
  GameItem,
  GameResultRecord,
  GameRoundRecord,
  GameWinner,
} from '../../src/games/greedy/types';
import { type UserName, users } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { beforeBalance, purses } from './gifting';
import { picture } from './gifts';
import { people } from './people';
import { senderOf, viewerOf } from './sender';

const SECOND = 1000;

/** How the games of today run. Times are in seconds. */
export const gameTable = serverState(() => ({
  bidding: 20,
  waiting: 8,
  result: 8,
  /** The phase in which somebody who opens the game finds the first one. */
  opensIn: 'BIDDING_PHASE' as GameRoundRecord['phaseStatus'],
  /** The server's clock minus everybody else's. */
  skew: 0,
  /** The place of the food that wins each time; another one each time when null. */
  winner: null as number | null,
  /** The server draws a food that isn't on its board. */
  drawsUnknown: false,
  /** Bids, and their withdrawal. */
  canBid: true,
  canCancel: true,
  /** The result comes after the moment for which it was announced. */
  isLate: false,
  hasSocialProof: true,
}));

const food = (place: number, itemName: string, multiplier: number): GameItem => ({
  itemId: `food-${place}`,
  itemName,
  itemIcon: picture(itemName.toLowerCase().replaceAll(' ', '-')),
  multiplier,
  multiplierIcon: picture(`multiplier-${multiplier}`),
  ...(multiplier === 45 && { maxBidAmount: 250 }),
});

/**
 * The index here must equal the place in the id, because winnerOf picks by index: a winner of 3 is
 * Pizza, food-3.
 */
const foods = [
  food(0, 'Tomato', 5),
  food(1, 'Carrot', 5),
  food(2, 'Ear of corn', 5),
  food(3, 'Pizza', 10),
  food(4, 'Hot dog', 15),
  food(5, 'Taco', 25),
  food(6, 'Poultry leg', 45),
  food(7, 'Hot pepper', 5),
];

/** The result is there a little before the players may see it. */
const PREFETCH = 2 * SECOND;
/**
 * One second more than PREFETCH, so that a player who asks 2 seconds before the announced moment
 * already finds the result.
 */
const AHEAD = 3 * SECOND;

interface Stake {
  game: number;
  /** With 0 for a food from which the player has taken all coins back. */
  bids: Bid[];
  /** The coins are taken when the bidding ends. */
  isTaken: boolean;
  /**
   * Set when the waiting ends, even if nothing was won, so that settle pays a stake once.
   */
  isPaid: boolean;
}

const table = serverState(() => ({
  /** When the first game has begun; 0 before anybody has asked. */
  startedAt: 0,
  stakes: {} as Partial<Record<UserName, Stake>>,
  earned: { asha: 4200, ravi: 0 } as Record<UserName, number>,
}));

/** The moments of a game, on everybody's clock. */
function phasesOf(game: number) {
  const { bidding, waiting, result } = gameTable;
  // With 20, 8 and 8 seconds a game lasts 36, so game 2 starts 72 seconds after startedAt. Its
  // bidding ends at 92, its waiting at 100 and its result at 108. New durations shift the games
  // already played, too, as nothing but startedAt is stored.
  const start = table.startedAt + game * (bidding + waiting + result) * SECOND;
  const biddingEnd = start + bidding * SECOND;
  const waitingEnd = biddingEnd + waiting * SECOND;
  return { biddingEnd, waitingEnd, resultEnd: waitingEnd + result * SECOND };
}

function currentGame(): number {
  const { bidding, waiting, result, opensIn } = gameTable;
  const gone = { BIDDING_PHASE: 0, WAITING_PHASE: bidding, RESULT_PHASE: bidding + waiting };
  // Only the first call sets the start. To open in the result phase it lies 28 seconds back, as if
  // bidding and waiting had passed.
  table.startedAt ||= Date.now() - gone[opensIn] * SECOND;
  const length = (bidding + waiting + result) * SECOND;
  return Math.floor((Date.now() - table.startedAt) / length);
}

const winnerOf = (game: number): GameItem => {
  // Without a fixed winner, games 0, 1 and 2 draw places 3, 0 and 5. As 5 and 8 share no factor,
  // eight games in a row draw each food once. The ?? lets place 0 be a fixed winner.
  const place = gameTable.winner ?? (game * 5 + 3) % foods.length;
  return gameTable.drawsUnknown
    ? { itemId: 'food-99', itemIcon: picture('question-mark') }
    : (foods[place] as GameItem);
};

const sum = (bids: Bid[]) => bids.reduce((coins, { bidAmount }) => coins + bidAmount, 0);

function wonBy({ game, bids }: Stake): number {
  // The unknown food has no multiplier, so the 0 makes it pay nothing.
  const { itemId, multiplier = 0 } = winnerOf(game);
  return sum(bids.filter((bid) => bid.itemId === itemId)) * multiplier;
}

/** Takes and pays what has fallen due since somebody last looked. */
function settle() {
  if (!table.startedAt) return;
  for (const [name, stake] of Object.entries(table.stakes)) {
    const user = name as UserName;
    const { biddingEnd, waitingEnd } = phasesOf(stake.game);
    // After a long pause one call may do both steps. With 100 on Pizza and 50 on Tomato, a win for
    // Pizza takes 150 and then pays 1000.
    if (!stake.isTaken && Date.now() >= biddingEnd) {
      stake.isTaken = true;
      purses[user].DORUZ -= sum(stake.bids);
    }
    if (!stake.isPaid && Date.now() >= waitingEnd) {
      stake.isPaid = true;
      purses[user].DORUZ += wonBy(stake);
      table.earned[user] += wonBy(stake);
    }
  }
}
beforeBalance.add(settle);

function phaseNow(game: number): GameRoundRecord['phaseStatus'] {
  const { biddingEnd, waitingEnd } = phasesOf(game);
  if (Date.now() < biddingEnd) return 'BIDDING_PHASE';
  // Moves only the phase, not the announced end of waiting. As settle goes by the announced end,
  // an early result is shown before its coins arrive.
  const resultFrom = waitingEnd + (gameTable.isLate ? AHEAD : -AHEAD);
  return Date.now() < resultFrom ? 'WAITING_PHASE' : 'RESULT_PHASE';
}

function resultOf(game: number, viewer: UserName | undefined): GameResultRecord {
  const stake = viewer && table.stakes[viewer];
  // A stake stays in the table after its game, so one from another game counts as no bid.
  const bids = stake?.game === game ? stake.bids : [];
  const won = stake?.game === game ? wonBy(stake) : 0;
  const others = people.slice(game % 9, (game % 9) + 3).map(({ userId, handle, portrait }, i) => ({
    userId,
    userHandle: handle,
    profilePic: portrait,
    inFlowCurrencyWon: [125_000, 8400, 900][i],
  }));
  const own = won &&
    viewer && {
      userId: users[viewer].userId,
      userHandle: viewer,
      profilePic: picture(users[viewer].picture),
      inFlowCurrencyWon: won,
    };
  // Sorted before the cut: a win of 1000 takes third place from the 900, while a win of 500 drops
  // off the board and shows only in selfRank.
  const winners: GameWinner[] = (own ? [own, ...others] : others)
    .sort((one, other) => (other.inFlowCurrencyWon ?? 0) - (one.inFlowCurrencyWon ?? 0))
    .slice(0, 3)
    .map((winner, index) => ({ ...winner, position: index + 1 }));
  // Bids that were all taken back add up to 0, and such a player counts as absent.
  const lostOrAway = sum(bids) ? 'LOST' : 'NON_PARTICIPANT';
  return {
    currentGame: { item: winnerOf(game) },
    selfRank: { status: won ? 'WINNER' : lostOrAway, inFlowCurrencyWon: won },
    winnersData: { text: 'Biggest winners', winners },
  };
}

/** The game as this viewer sees it. */
export function readGame(request: EndpointRequest): GameRoundRecord {
  const game = currentGame();
  settle();
  const viewer = viewerOf(request)?.handle;
  const stake = viewer && table.stakes[viewer];
  const { biddingEnd, waitingEnd, resultEnd } = phasesOf(game);
  // Added to the announced ends and to the current time alike, so the time left stays right for a
  // reader who compares the two. Phases are decided without it.
  const skew = gameTable.skew * SECOND;
  const phaseStatus = phaseNow(game);
  // Newest first. In the first games the numbers would fall below 0, and Math.abs keeps the list
  // at twelve.
  const past = Array.from({ length: 12 }, (_, index) => winnerOf(Math.abs(game - 1 - index)));
  return {
    gameId: `game-${game}`,
    phaseStatus,
    items: foods,
    bids: stake?.game === game ? stake.bids : [],
    bidAmount: [10, 50, 100, 500],
    phases: {
      biddingPhaseEndTimestamp: biddingEnd + skew,
      waitingPhaseEndTimestamp: waitingEnd + skew,
      resultPhaseEndTimestamp: resultEnd + skew,
    },
    currentServerTimestamp: Date.now() + skew,
    config: { prefetchResultTime: PREFETCH, bidCancelTime: 4 * SECOND },
    gameMeta: {
      ...(phaseStatus === 'RESULT_PHASE' && { result: resultOf(game, viewer) }),
      previousGames: { winnerItems: past },
    },
    ...(gameTable.hasSocialProof && {
      socialProof: {
        messages: ['@meera won 12,500 today', '@kabir.live turned 10 into 450', '312 play now'],
        messageDisplayTimerMs: 4000,
        messageWaitTimerMs: 2000,
      },
    }),
    totalEarnings: viewer ? table.earned[viewer] : 0,
    todaysEarnings: viewer ? table.earned[viewer] - 3000 : 0,
  };
}

const isRunning = (game: number, gameId?: string) => gameId === `game-${game}`;

function bid(request: EndpointRequest<{ gameId: string; bids: Bid[] }>) {
  const { handle } = senderOf(request);
  const { bids, gameId } = request.body;
  const game = currentGame();
  settle();
  if (!gameTable.canBid) refuse(409, { message: 'This game takes no more bids' });
  if (!isRunning(game, gameId) || phaseNow(game) !== 'BIDDING_PHASE') {
    refuse(409, { message: 'The bidding is over' });
  }
  if (sum(bids) > purses[handle].DORUZ) refuse(402, { message: 'You need more coins' });
  const before = table.stakes[handle];
  // The request names all bids anew. Foods bid on earlier and now left out stay with 0: after
  // Pizza 100 and Tomato 50, a request with Pizza 200 leaves Pizza 200 and Tomato 0.
  const left = (before?.game === game ? before.bids : [])
    .filter(({ itemId }) => !bids.some((bid) => bid.itemId === itemId))
    .map(({ itemId }) => ({ itemId, bidAmount: 0 }));
  table.stakes[handle] = { game, bids: [...bids, ...left], isTaken: false, isPaid: false };
  return {};
}

function withdraw(request: EndpointRequest) {
  const { handle } = senderOf(request);
  const game = currentGame();
  settle();
  const stake = table.stakes[handle];
  const isOpen = isRunning(game, request.params.gameId) && phaseNow(game) !== 'RESULT_PHASE';
  if (!gameTable.canCancel || !isOpen) refuse(409, { message: 'It is too late to withdraw' });
  // Once the bidding has ended, settle has taken the coins, and they must go back. Before that
  // they never left the purse.
  if (stake?.isTaken) purses[handle].DORUZ += sum(stake.bids);
  delete table.stakes[handle];
  return {};
}

const GAMES = '/livestream-vg-service/public/v1/games';

export const bettingGame: Endpoint[] = [
  ['POST', `${GAMES}/:gameId/bids`, bid],
  ['DELETE', `${GAMES}/:gameId/bids`, withdraw],
];
