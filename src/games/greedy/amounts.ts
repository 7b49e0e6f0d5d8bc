/*
 * Turns bids from the server's list into a map of food to amount and back, and sums and compares
 * such maps.
 */
import type { Bid, Bids } from './types';

/** The server may list foods on which nothing is left. */
export const toBids = (list: Bid[] = []): Bids =>
  Object.fromEntries(
    list.filter(({ bidAmount }) => bidAmount).map(({ itemId, bidAmount }) => [itemId, bidAmount]),
  );

export const toList = (bids: Bids): Bid[] =>
  Object.entries(bids).map(([itemId, bidAmount]) => ({ itemId, bidAmount }));

export const sumOf = (bids: Bids) => Object.values(bids).reduce((sum, bid) => sum + bid, 0);

/**
 * A food missing on one side is undefined there, so { taco: 0 } and {} differ.
 */
export const areSame = (one: Bids, other: Bids) =>
  Object.keys({ ...one, ...other }).every((itemId) => one[itemId] === other[itemId]);
