import { isOver, PATIENCE } from '../app/doubts';
import { configurePersistentStore } from '../app/storage/persistentStore';
import { getUserId } from '../app/user/identity';
import type { Confirmation, Purchase } from './gateways/Purchase';
import type { Outcome } from './state';

// Orders whose money may have moved. For ten minutes the buyer finds such an order again wherever the
// same is sold: in another sheet, after another login, and in the next run of the app. Whether it was
// paid is asked for longer.
//
// Others remember more of a payment under way: `premium/pendingPayment.ts` which plan may be paid, and so
// isn't sold; `openSheets` whom to tell; `inUpiApp` which orders can't be asked about yet, as their buyer
// is still over there; `followed`, in `gateways/confirmOrder.ts`, which ones somebody asks about already.

interface OpenOrder {
  since: number;
  id?: string;
  purchase: Purchase;
  /** How to ask about it. App stores leave nothing to ask with. */
  confirmation?: Confirmation;
  /** The same for an attempt in a UPI app, which may yet be paid when a card has been declined since. */
  earlier?: Confirmation;
  /** It wasn't paid when the server was asked last, so it stands in nobody's way. */
  isFree?: boolean;
  /** It was paid, and no sheet has told the buyer so. */
  news?: Outcome;
}

/** Whoever has opened a UPI app doesn't pay there days later. */
const LIFE = 7 * 24 * 60 * 60_000;

/** Encrypted, as what a gateway has signed collects money. */
export const useOpenOrderStore = configurePersistentStore({
  persistorName: 'openOrders',
  protectedProperty: 'orders',
})<{ orders: OpenOrder[] }>(() => ({ orders: [] }));

const all = () => useOpenOrderStore.getState().orders;

function write(orders: OpenOrder[]) {
  // Most payments leave none, and each change is written to the disk.
  if (orders.length || all().length) useOpenOrderStore.setState({ orders });
}

type Wanted = Pick<Purchase, 'pack' | 'commonBodyData'>;

/** Coins are coins, whichever pack brings them. Each plan and each promotion is something else. */
function goodsOf({ pack, commonBodyData }: Wanted) {
  const { entity, entityId } = commonBodyData ?? {};
  return pack?.virtualAmount ? 'coins' : `${entity} ${entityId}`;
}

/** The user's own ones, for ten minutes. */
const recentOrders = () =>
  all().filter(({ since, purchase }) => !isOver(since) && purchase.userId === getUserId());

/** The one that stands in the way of this purchase. */
export const findOpenOrder = (wanted: Wanted) =>
  recentOrders().findLast(
    ({ isFree, news, purchase }) => !isFree && !news && goodsOf(purchase) === goodsOf(wanted),
  );

/**
 * What a sheet has to tell its buyer, who has paid already. Whoever has a plan may buy another, so of
 * other plans only those count that were paid for since the sheet opened.
 */
export const findNews = (wanted: Wanted, openedAt: number) =>
  recentOrders().find(
    ({ news, since, purchase }) =>
      news && (isSameOffer(purchase, wanted) || (since > openedAt && arePlans(purchase, wanted))),
  );

/** Coins that have come stand in the wallet, and the buyer may want another pack, too. */
const isSameOffer = (paid: Wanted, wanted: Wanted) =>
  goodsOf(paid) === goodsOf(wanted) &&
  (!paid.pack?.virtualAmount || paid.pack.optionId === wanted.pack?.optionId);

/** Each purchase of a plan has an id of its own, also a second try. */
const arePlans = (...purchases: Wanted[]) =>
  purchases.every(({ commonBodyData }) => commonBodyData?.entity === 'ZUBI_PREMIUM');

const isOrder =
  (purchase: Purchase, id?: string) =>
  (order: OpenOrder): boolean =>
    order.id === id &&
    order.purchase.userId === purchase.userId &&
    goodsOf(order.purchase) === goodsOf(purchase);

const find = (purchase: Purchase, id?: string) => all().find(isOrder(purchase, id));

function replace(purchase: Purchase, id?: string, ...next: OpenOrder[]) {
  const isSame = isOrder(purchase, id);
  write([...all().filter((order) => !isSame(order)), ...next]);
}

export function keepOpenOrder(purchase: Purchase, id?: string, confirmation?: Confirmation) {
  const known = find(purchase, id);
  // Another question about it makes it no younger. Without an id it may be another order.
  const since = id && known && !known.isFree ? known.since : Date.now();
  const earlier = confirmation?.collects ? confirmationInUpi(known) : undefined;
  replace(purchase, id, { since, id, purchase, confirmation, earlier });
}

const confirmationInUpi = (order?: OpenOrder) =>
  order?.confirmation?.collects ? order.earlier : order?.confirmation;

/** How to ask about it now: the buyer may have tried another way to pay since. */
export const confirmationOf = (purchase: Purchase, id: string) => find(purchase, id)?.confirmation;

export const endOpenOrder = (purchase: Purchase, id?: string) => replace(purchase, id);

/**
 * The server says that nobody has paid. In a UPI app they may do so yet, for a while, also when we have
 * been told that they came back: so each return to the app, and the next run, asks once more.
 */
export function freeOpenOrder(purchase: Purchase, id?: string) {
  const order = find(purchase, id);
  const confirmation = confirmationInUpi(order);
  const mayBePaidYet = order && confirmation && !isOver(order.since);
  if (mayBePaidYet) replace(purchase, id, { ...order, confirmation, isFree: true });
  else endOpenOrder(purchase, id);
}

/** While it is asked about once more it stands in the way again, and grows no younger by that. */
export function holdOpenOrder(purchase: Purchase, id: string) {
  const order = find(purchase, id);
  if (order?.isFree) replace(purchase, id, { ...order, isFree: false });
}

/** Whoever opens a sheet for the same next, hears it there instead of paying again. */
export function keepNews(purchase: Purchase, id: string | undefined, news: Outcome) {
  // A sheet may have told it already: the app store's own answer can be late.
  if (find(purchase, id)) replace(purchase, id, { since: Date.now(), id, purchase, news });
}

/** Whether a question that collects the money may still be asked. Later the buyer may have paid again. */
export function mayCollect(purchase: Purchase, id: string): boolean {
  const order = find(purchase, id);
  return Boolean(order && !isOver(order.since));
}

/** Those of the user that a new run, a login or a return to the app has to ask about. */
export function ordersToAskAbout(): OpenOrder[] {
  const recent = all().filter(({ since, news }) => !isOver(since, news ? PATIENCE : LIFE));
  if (recent.length < all().length) write(recent);
  return recent.filter(
    ({ id, since, purchase, confirmation }) =>
      purchase.userId === getUserId() &&
      id &&
      confirmation &&
      !(confirmation.collects && isOver(since)),
  );
}
