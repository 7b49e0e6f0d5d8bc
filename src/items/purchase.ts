import { outcomeOf, statusOf } from '../app/api/outcome';
import { serverMessage } from '../app/api/serverMessage';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { oneAtATime } from '../app/hooks/useOneAtATime';
import { isAppAway, onReturnToApp } from '../app/host/onReturnToApp';
import { Toast } from '../app/host/Toast';
import { getUserId } from '../app/user/identity';
import { countCoins } from '../gifting/countCoins';
import { createStore } from '../ui/lists/createStore';
import { hasTooFewCoins, NOT_PROCESSED, refusalOf } from './refusal';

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

const usePurchaseStore = createStore<{ isBuying: boolean }>()(() => ({ isBuying: false }));

/** Whether something is being paid, from whatever screen. */
export const useIsBuying = () => usePurchaseStore((state) => state.isBuying);

/**
 * Buys for coins, one thing at a time. The guard outlives the screens, or who leaves and comes back
 * could pay twice.
 */
export const purchase = oneAtATime(async (order: Order) => {
  usePurchaseStore.setState({ isBuying: true });
  try {
    await carryOut(order);
  } finally {
    usePurchaseStore.setState({ isBuying: false });
  }
});

async function carryOut(order: Order) {
  const buyer = getUserId();
  let failure: { error: unknown } | undefined;
  try {
    await order.send();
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
}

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
  const status = statusOf(error) ?? 0;
  // A server that broke down may have taken the coins before.
  const isLost = outcomeOf(error) === 'unknown' || (status >= 500 && status < 600);
  const reason = order.saysWhy && (refusalOf(error)?.message || serverMessage(error));
  Toast.show(
    isLost ? 'Check your balance before you buy again' : reason || refusedText,
    Toast.SHORT,
  );
  ErrorHandler.reportStringError(order.report, error);
}
