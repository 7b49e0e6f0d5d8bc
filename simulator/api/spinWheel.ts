import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { purses } from './gifting';
import { picture } from './gifts';
import { senderOf, viewerOf } from './sender';

const MINUTE = 60_000;

/** What the next spins bring. */
export const wheelDesk = serverState(() => ({
  /** The place of the prize on the wheel. The last one is no prize. */
  prize: 1,
  /** What may be done with a prize: the pack has to be bought. */
  button: 'PURCHASE' as 'CLOSE' | 'RECHARGE' | 'PURCHASE',
  /** The server's prize isn't on the wheel that it has sent. */
  drawsUnknown: false,
  /** In seconds: until the next window begins, and from a spin until its prize is gone. */
  lasts: 240,
  claimLasts: 120,
  /** The next window doesn't begin in time. */
  isLate: false,
  /** The spin was already used, and this is what it has brought. */
  isSpun: false,
  /** The server's clock minus everybody else's, in seconds. */
  skew: 0,
  /** When this window has begun. Whoever opens the wheel anew finds a fresh one. */
  startedAt: 0,
}));

const prize = (name: string, drawing: string) => ({
  itemId: `prize-${name}`,
  itemIcon: picture(drawing),
  itemMeta: { resultConfetti: picture(drawing) },
});

const prizes = [
  prize('coins', 'cheers'),
  prize('pack', 'gift'),
  prize('crown', 'crown'),
  prize('rocket', 'rocket'),
  prize('more-coins', 'cheers-stack'),
  prize('nothing', 'sad'),
];

const NOTHING = prizes.length - 1;

interface Spin {
  /** Of the prize. */
  place: number;
  at: number;
  /** The pack that it brought is bought. */
  isPaid: boolean;
}

const wheel = serverState(() => ({ gameId: '', spins: {} as Partial<Record<UserName, Spin>> }));

const PACK = { id: 'wheel-100', coins: 100 };
const isWonPack = (productId: string) => productId.startsWith(`${PACK.id}.`);

/** What a gateway's product brings, if it is the pack that can be won. */
export const wheelCoins = (productId: string) => (isWonPack(productId) ? PACK.coins : 0);

/** A pack can be bought once for each time that it was won. */
export function closeSale(buyer: UserName, productId = '') {
  const spin = wheel.spins[buyer];
  if (spin && isWonPack(productId)) spin.isPaid = true;
}

const rewards = [
  {
    rewardId: 'coins',
    rewardIcon: picture('cheers'),
    rewardTitle: 'Extra coins',
    rewardType: 'RECHARGE_CHEERS',
    inflowCurrency: 50,
  },
  {
    rewardId: 'frame',
    rewardIcon: picture('gold-frame'),
    rewardTitle: 'Golden frame',
    rewardType: 'FRAME',
    rewardDuration: 2 * 24 * 60 * MINUTE,
  },
  {
    rewardId: 'effect',
    rewardIcon: picture('racing-car'),
    rewardTitle: 'Entry effect',
    rewardType: 'ENTRY_EFFECT',
    rewardDuration: 90 * MINUTE,
  },
];

/** How a prize stands, and what the player reads about it. */
function claimOf({ at, isPaid }: Spin) {
  const { button, claimLasts } = wheelDesk;
  const end = at + claimLasts * 1000;
  if (isPaid) {
    const messages = { title: 'The pack is yours!', subTitle: 'Come back for the next spin' };
    return { phaseStatus: 'REWARD_ASSIGNED_PHASE', btnCta: 'CLOSE', messages };
  }
  if (Date.now() > end) {
    const messages = { title: 'Too late', subTitle: 'Your prize was not claimed in time' };
    return { phaseStatus: 'REWARD_EXPIRED_PHASE', btnCta: 'CLOSE', messages };
  }
  const messages =
    button === 'PURCHASE'
      ? { title: 'You won a pack!', subTitle: 'Buy it now for half its price, and get these too' }
      : { title: 'You won!', subTitle: 'These are yours' };
  return { phaseStatus: 'REWARD_CLAIM_PHASE', btnCta: button, messages, end };
}

/** The game of this viewer, in the window of time that runs now. */
export function readWheel(request: Pick<EndpointRequest, 'headers'>) {
  const { lasts, isLate, skew, isSpun, drawsUnknown } = wheelDesk;
  const now = Date.now();
  const isOver = now > wheelDesk.startedAt + lasts * 1000;
  if (!wheelDesk.startedAt || (isOver && !isLate)) wheelDesk.startedAt = now;
  const gameId = `wheel-${wheelDesk.startedAt}`;
  if (gameId !== wheel.gameId) Object.assign(wheel, { gameId, spins: {} });

  const viewer = viewerOf(request)?.handle;
  if (viewer && isSpun) wheel.spins[viewer] ??= { place: wheelDesk.prize, at: now, isPaid: false };
  const spin = viewer && wheel.spins[viewer];

  const onServer = (moment: number) => moment + skew * 1000;
  const gameEndTimestamp = onServer(wheelDesk.startedAt + lasts * 1000);
  const record = { gameId, currentServerTimestamp: onServer(now), items: prizes };
  if (!spin) {
    return { ...record, phaseStatus: 'BIDDING_PHASE', gameMeta: { config: { gameEndTimestamp } } };
  }
  const winningItem = drawsUnknown ? { itemId: 'prize-unknown' } : prizes[spin.place];
  if (spin.place === NOTHING) {
    return {
      ...record,
      phaseStatus: 'REWARD_ASSIGNED_PHASE',
      gameMeta: { config: { gameEndTimestamp }, result: { resultType: 'LOSER', winningItem } },
    };
  }
  const { phaseStatus, btnCta, messages, end } = claimOf(spin);
  return {
    ...record,
    phaseStatus,
    gameMeta: {
      config: {
        gameEndTimestamp,
        btnCta,
        rewardClaimExpirationTimestamp: end && onServer(end),
      },
      result: { resultType: 'WINNER', winningItem, rewards },
      messages,
      rechargeOption: {
        originalAmount: 99,
        discountedAmount: 49,
        inFlowCurrency: PACK.coins,
        gPayProductId: `${PACK.id}.gplay`,
        rzPayProductId: `${PACK.id}.rzpay`,
        appleStoreId: `${PACK.id}.appst`,
      },
    },
  };
}

function spin(request: EndpointRequest) {
  const { handle } = senderOf(request);
  if (request.params.gameId !== readWheel(request).gameId) {
    refuse(409, { message: 'This wheel is over' });
  }
  if (wheel.spins[handle]) refuse(409, { message: 'You have spun already' });
  wheel.spins[handle] = { place: wheelDesk.prize, at: Date.now(), isPaid: false };
  if (wheelDesk.prize === 0) purses[handle].DORUZ += 50;
  return readWheel(request);
}

const GAMES = '/livestream-vg-service/public/v1/games';

export const spinWheel: Endpoint[] = [['PUT', `${GAMES}/:gameId/result`, spin]];
