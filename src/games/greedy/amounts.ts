import type { Bid, Bids } from './types';

export const toBids = (list?: Bid[] | null): Bids =>
  Object.fromEntries((list ?? []).map(({ itemId, bidAmount }) => [itemId, bidAmount]));

export const toList = (bids: Bids): Bid[] =>
  Object.entries(bids).map(([itemId, bidAmount]) => ({ itemId, bidAmount }));

export const sumOf = (bids: Bids) => Object.values(bids).reduce((sum, bid) => sum + bid, 0);

export const areSame = (one: Bids, other: Bids) =>
  Object.keys({ ...one, ...other }).every((itemId) => one[itemId] === other[itemId]);
