import type { GreedyGameStoreApi } from './store';

/** Whether the server has let go of the bids; if not, what to tell the player. */
export type Withdrawal = { isWithdrawn: true } | { isWithdrawn: false; message: string };

export async function withdrawBids(_store: GreedyGameStoreApi): Promise<Withdrawal> {
  return { isWithdrawn: false, message: '' };
}
