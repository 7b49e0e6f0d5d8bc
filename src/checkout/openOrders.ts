import { doubtAbout } from '../app/doubts';
import type { Confirmation } from './gateways/confirmOrder';
import type { Purchase } from './gateways/Purchase';

// Orders whose money may have moved. Until it's known what has become of one, or ten minutes have
// passed, its buyer finds it again wherever the same is sold: in another sheet, after another login,
// and in the next run of the app.

interface OpenOrder {
  since: number;
  id?: string;
  purchase: Purchase;
  /** How the next run can ask about it. Cards and app stores leave nothing that may lie on a phone. */
  confirmation?: Confirmation;
}

/** Coins are coins, whichever pack brings them. Each plan and each promotion is something else. */
function doubtFor({ pack, commonBodyData }: Pick<Purchase, 'pack' | 'commonBodyData'>) {
  const { entity, entityId } = commonBodyData ?? {};
  const goods = pack?.virtualAmount ? 'coins' : `${entity} ${entityId}`;
  return doubtAbout<OpenOrder>(`order of ${goods}`);
}

/** The user's own one that stands in the way of this purchase. */
export const findOpenOrder = (wanted: Parameters<typeof doubtFor>[0]) => doubtFor(wanted).read();

export function keepOpenOrder(purchase: Purchase, id?: string, confirmation?: Confirmation) {
  const doubt = doubtFor(purchase);
  const known = doubt.read(purchase.userId);
  // Another question about it makes it no younger.
  const { since } = known && known.id === id ? known : { since: Date.now() };
  doubt.write({ since, id, purchase, confirmation }, purchase.userId);
}

export function endOpenOrder(purchase: Purchase, id?: string) {
  const doubt = doubtFor(purchase);
  if (doubt.read(purchase.userId)?.id === id) doubt.write(undefined, purchase.userId);
}
