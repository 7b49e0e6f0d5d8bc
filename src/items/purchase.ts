import { mayHaveActed } from '../app/api/outcome';
import { serverMessage } from '../app/api/serverMessage';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { isAppAway, onReturnToApp } from '../app/host/onReturnToApp';
import { Toast } from '../app/host/Toast';
import { getUserId } from '../app/user/identity';
import { knownBalance } from '../gifting/data/balanceSlice';
import { coinDoubt, payInCoins, tellCoinDoubt } from '../gifting/data/coinDoubt';
import { countCoins } from '../gifting/data/countCoins';
import { useVgStore } from '../gifting/data/store';
import { onlyOne } from './onlyOne';
import { hasTooFewCoins, itemRefusalOf, NOT_PROCESSED } from './refusal';

export interface Order {
  send: () => Promise<unknown>;
  /** Tells a late answer whether the buyer still sees what they have bought it from. */
  isShown: () => boolean;
  /** What a buyer is told who has left meanwhile. */
  boughtText: string;
  refusedText?: string;
  /** Tells the server's own words for a refusal in place of these, where it has any. */
  saysWhy?: boolean;
  tooFewCoinsText?: string;
  /** Stands before the error in the report of a failure. */
  report: string;
  /** Runs after every good answer, also when the buyer has left. */
  refresh?: () => void;
  // These two only while the buyer is there: nothing closes or opens over what they do by now.
  onBought?: () => void;
  onTooFewCoins?: () => void;
}

/** Buys for coins. */
export const [purchase, useIsBuying] = onlyOne(carryOut);

async function carryOut(order: Order) {
  const buyer = getUserId();
  if (coinDoubt.read()) {
    await countCoins();
    if (getUserId() !== buyer) return;
    // Coins that have gone are for the buyer to see, before they pay again.
    if (coinDoubt.read()) return tellCoinDoubt(CHECK_BALANCE, areCoinsCounted());
    // Whoever has left meanwhile doesn't pay.
    if (!order.isShown()) return;
  }

  let failure: { error: unknown } | undefined;
  try {
    await payInCoins(knownBalance(useVgStore.getState()), order.send);
  } catch (error) {
    failure = { error };
  }
  // Nobody reads a toast on a locked phone, and the open sheet would offer the same again.
  if (isAppAway() && order.isShown()) await returnToApp();
  // Somebody else has this phone now, and has bought nothing.
  if (getUserId() !== buyer) return;
  const coinsCounted = countCoins();
  if (failure) tellFailure(failure.error, order);
  else tellSuccess(order);
  // Whoever is told to check their balance sees the new one before they can pay again.
  await coinsCounted;
  if (areCoinsCounted() && getUserId() === buyer) coinDoubt.write(undefined);
}

const CHECK_BALANCE = 'Check your balance before you buy again';

const areCoinsCounted = () => useVgStore.getState().isInflowBalanceKnown;

const returnToApp = () =>
  new Promise<void>((resolve) => {
    const stopListening = onReturnToApp(() => {
      stopListening();
      resolve();
    });
  });

function tellSuccess({ refresh, isShown, onBought, boughtText }: Order) {
  refresh?.();
  if (isShown()) onBought?.();
  else Toast.show(boughtText, Toast.SHORT);
}

function tellFailure(error: unknown, order: Order) {
  const { refusedText = NOT_PROCESSED, tooFewCoinsText = refusedText, onTooFewCoins } = order;
  if (hasTooFewCoins(error)) {
    Toast.show(tooFewCoinsText, Toast.SHORT);
    if (order.isShown()) onTooFewCoins?.();
    return;
  }
  ErrorHandler.reportStringError(order.report, error);
  if (mayHaveActed(error)) return Toast.show(CHECK_BALANCE, Toast.SHORT);
  const reason = order.saysWhy && (itemRefusalOf(error).message || serverMessage(error));
  Toast.show(reason || refusedText, Toast.SHORT);
}
