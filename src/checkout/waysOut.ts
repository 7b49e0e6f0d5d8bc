import { PaymentScreenMode } from '../recharge/enums';
import type { PaymentRouteState } from '../recharge/PaymentRouteState';
import { PaymentGatewayStatus } from './enums';

const { VG, WALLET, FEED_VG, LIVE_REQUEST, SPOT_PAYMENT, LIVE_SPOT_PAYMENT, HOST_LED_GAMES } =
  PaymentScreenMode;

/** What is paid for, as far as it matters on the way out. */
export type Purpose = NonNullable<PaymentRouteState['mode']> | 'WALLET_IN_LIVE_ROOM';

interface Opening {
  mode: NonNullable<PaymentRouteState['mode']>;
  entity?: string;
  isInLiveRoom: boolean;
}

/** A promotion is one by its entity, whatever mode the host has opened it in. */
export function purposeOf({ mode, entity, isInLiveRoom }: Opening): Purpose {
  if (entity === 'SPOT') return SPOT_PAYMENT;
  if (entity === 'LIVE_SPOT') return LIVE_SPOT_PAYMENT;
  return mode === WALLET && isInLiveRoom ? 'WALLET_IN_LIVE_ROOM' : mode;
}

export type Way = 'leave' | 'goBack' | 'finish' | 'giveUp';

export type Step =
  // Who hears how the payment stands.
  | 'tell promotion'
  | 'tell live promotion'
  | 'tell live room'
  // Where the user goes. A live promotion has none of these: the host closes it.
  | 'back'
  | 'close'
  | 'gifts'
  | 'history';

type Row = Record<Way, readonly Step[]>;

const usual: Row = {
  leave: ['back'],
  goBack: ['tell promotion', 'back'],
  finish: ['history'],
  giveUp: ['back'],
};
const gifting: Row = { ...usual, finish: ['gifts'], giveUp: ['close'] };

const rows: Partial<Record<Purpose, Row>> = {
  [VG]: gifting,
  [FEED_VG]: gifting,
  WALLET_IN_LIVE_ROOM: { ...usual, finish: ['gifts'] },
  [LIVE_REQUEST]: {
    ...usual,
    finish: ['tell live room', 'close'],
    giveUp: ['tell live room', 'close'],
  },
  [HOST_LED_GAMES]: { ...usual, finish: ['tell live room', 'close'] },
  [SPOT_PAYMENT]: {
    ...usual,
    leave: ['tell promotion', 'back'],
    finish: ['tell promotion', 'close'],
  },
  [LIVE_SPOT_PAYMENT]: {
    ...usual,
    leave: ['tell live promotion'],
    goBack: ['tell live promotion'],
  },
};

const { ACKNOWLEDGE_SUCCESS, TRY_LATER } = PaymentGatewayStatus;

/** What one way out of the payment sheet does, in this order. */
export function stepsOut(way: Way, purpose: Purpose, status: PaymentGatewayStatus) {
  const row = rows[purpose] ?? usual;
  // The live room waits for these coins, so it hears of them whichever way the user takes.
  if (status === ACKNOWLEDGE_SUCCESS && row.finish.includes('tell live room')) return row.finish;
  if (status === TRY_LATER && way === 'giveUp') return usual.giveUp;
  return row[way];
}
