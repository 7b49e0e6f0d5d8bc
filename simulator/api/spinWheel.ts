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
  /** In seconds: until the spinning is over, and then until a prize is gone. */
  lasts: 240,
  claimLasts: 120,
  /** The spin was already used, and this is what it has brought. */
  isSpun: false,
  /** The server's clock minus everybody else's, in seconds. */
  skew: 0,
}));

const prize = (name: string, drawing: string) => ({
  itemId: `prize-${name}`,
  itemIcon: picture(drawing),
  itemMeta: { resultConfetti: picture(name === 'nothing' ? 'sad-confetti' : `prize-${drawing}`) },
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

const wheel = serverState(() => ({
  startedAt: 0,
  /** Who has spun, and the place of their prize. */
  spun: {} as Partial<Record<UserName, number>>,
}));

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

/** The game of this viewer, in the window of time that runs now. */
export function readWheel(request: Pick<EndpointRequest, 'headers'>) {
  const viewer = viewerOf(request)?.handle;
  const { lasts, claimLasts, skew, isSpun, button, drawsUnknown } = wheelDesk;
  wheel.startedAt ||= Date.now();
  if (Date.now() > wheel.startedAt + lasts * 1000) {
    wheel.startedAt = Date.now();
    wheel.spun = {};
  }
  if (viewer && isSpun) wheel.spun[viewer] ??= wheelDesk.prize;
  const place = viewer ? wheel.spun[viewer] : undefined;
  const hasWon = place !== undefined && place !== NOTHING;
  const onServer = (moment: number) => moment + skew * 1000;

  const record = {
    gameId: `wheel-${wheel.startedAt}`,
    phaseStatus: 'BIDDING_PHASE',
    currentServerTimestamp: onServer(Date.now()),
    items: prizes,
    gameMeta: { config: { gameEndTimestamp: onServer(wheel.startedAt + lasts * 1000) } },
  };
  if (place === undefined) return record;
  const winningItem = drawsUnknown ? { itemId: 'prize-unknown' } : prizes[place];
  return {
    ...record,
    phaseStatus: hasWon ? 'REWARD_CLAIM_PHASE' : 'REWARD_ASSIGNED_PHASE',
    gameMeta: {
      config: {
        ...record.gameMeta.config,
        btnCta: hasWon ? button : 'CLOSE',
        ...(hasWon && {
          rewardClaimExpirationTimestamp: onServer(wheel.startedAt + claimLasts * 1000),
        }),
      },
      result: {
        resultType: hasWon ? 'WINNER' : 'LOSER',
        winningItem,
        rewards: hasWon ? rewards : [],
      },
      messages: hasWon
        ? { title: 'You won a pack!', subTitle: 'Buy it now for half its price, and get these too' }
        : {},
      ...(button === 'PURCHASE' && {
        rechargeOption: {
          originalAmount: 99,
          discountedAmount: 49,
          inFlowCurrency: 100,
          gPayProductId: 'wheel-100.gplay',
          rzPayProductId: 'wheel-100.rzpay',
          appleStoreId: 'wheel-100.appst',
        },
      }),
    },
  };
}

function spin(request: EndpointRequest) {
  const { handle } = senderOf(request);
  if (request.params.gameId !== readWheel(request).gameId)
    refuse(409, { message: 'This wheel is over' });
  if (wheel.spun[handle] !== undefined) refuse(409, { message: 'You have spun already' });
  wheel.spun[handle] = wheelDesk.prize;
  if (wheelDesk.prize === 0) purses[handle].DORUZ += 50;
  return readWheel(request);
}

const GAMES = '/livestream-vg-service/public/v1/games';

export const spinWheel: Endpoint[] = [['PUT', `${GAMES}/:gameId/result`, spin]];
