/*
 * Reports what the player does, plain actions through one function and changes to a bid through
 * the other. Both add the round and whether a bid stands, read from the store at the moment of the
 * call, so these values cause no extra drawing.
 */
import { useGameEvents } from '../useGameEvents';
import { useShowing } from './showing';
import type { GameItem } from './types';

type UserAction =
  | 'greedyGameEnter'
  | 'onboardingDemo'
  | 'bannerVisible'
  | 'startButtonDemo'
  | 'skipDemo'
  | 'selectCheersAmount'
  | 'close'
  | 'howToPlay'
  | 'mute'
  | 'unmute'
  | 'Tap Cancel';

interface ItemAction {
  action: 'subtractIcon' | 'multiplierAdd' | 'plusIcon';
  item: GameItem;
  /** The chip. */
  bidAdjusted: number;
  /** The bid after it. */
  finalBid: number;
}

export function useGreedyGameTrackingEvent() {
  const { store } = useShowing();
  const send = useGameEvents();

  // Counts what the board shows, sent or not: one entry gives true, `{}` false. Without a game
  // `roundId` is undefined.
  const game = () => {
    const { gameState, biddingAmounts } = store.getState();
    return {
      roundId: gameState?.gameId,
      bidActive: Object.keys(biddingAmounts.biddings).length > 0,
    };
  };

  return {
    trackUserAction: (action: UserAction) => send(1303135410, { action, ...game() }),

    // Both amounts come from the caller, while `bidActive` reflects the store as it is when this
    // is called.
    trackUserItemAction({ action, item, bidAdjusted, finalBid }: ItemAction) {
      const { gameState } = store.getState();
      send(346395184, {
        action,
        ...game(),
        itemId: item.itemId,
        itemName: item.itemName,
        itemMultiplier: item.multiplier,
        bidAdjusted,
        finalBid,
        earningsLifetime: gameState?.totalEarnings,
        earningsToday: gameState?.todaysEarnings,
      });
    },
  };
}
