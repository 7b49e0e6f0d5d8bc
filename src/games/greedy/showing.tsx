/*
 * Gives each open game its own store, board motion and sounds, and hands them down by context. The
 * provider makes the three together when it mounts; components below reach them through the hooks,
 * which throw where no provider stands above.
 */
import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { createGameSounds, type GameSounds } from '../sounds/gameSounds';
import { type BoardMotion, createBoardMotion } from './board/boardMotion';
import { followCoins } from './coins';
import type { GreedyGameStore, GreedyGameStoreApi } from './state';
import { createGreedyGameStore } from './store';

/** Two games may be open at a time, in two root views: each has its own of these. */
export interface Showing {
  store: GreedyGameStoreApi;
  board: BoardMotion;
  sounds: GameSounds;
}

const ShowingContext = createContext<Showing | null>(null);

const begin = (): Showing => ({
  store: createGreedyGameStore(),
  board: createBoardMotion(),
  sounds: createGameSounds([
    'CHEERS_ADDED',
    'CHEERS_DEDUCTED',
    'RESULT_SCREEN',
    'SUSPENSE_SCREEN',
    'WINNING_FOOD_ITEM_SOUND',
    'AMOUNT_TAP',
    'LAST_FIVE_SECONDS',
  ]),
});

export function ShowingProvider({ children }: { children: ReactNode }) {
  // `begin` is passed, not called: React runs it when mounting, and later renders keep the same
  // store and sounds.
  const [showing] = useState(begin);
  // Layout effects run before passive ones, such as the one that loads the game, so the store is
  // followed by then.
  useLayoutEffect(() => followCoins(showing.store), [showing]);
  return <ShowingContext value={showing}>{children}</ShowingContext>;
}

export function useShowing(): Showing {
  const showing = useContext(ShowingContext);
  if (!showing) throw new Error('There is no betting game above this component');
  return showing;
}

/** Reads one field, and draws again only when that changes. */
export const useGreedyGameStore = <Value,>(read: (state: GreedyGameStore) => Value) =>
  useStore(useShowing().store, read);
