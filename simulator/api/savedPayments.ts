/*
 * Plays the gateway's store of saved cards, UPI ids, wallets and subscriptions. Each user's lists
 * live in shared state, and the routes change them in place, so a removal shows in the next answer
 * and on the checkout page. Removals end in one helper, which refuses what it can't find.
 */
import type { SavedMethods, Subscription } from '../../src/checkout/serviceTypes';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { picture } from './gifts';
import { senderOf, viewerOf } from './sender';

interface SavedPayments {
  cards: NonNullable<NonNullable<SavedMethods['CREDIT_AND_DEBIT_CARDS']>['cards']>;
  upis: NonNullable<NonNullable<SavedMethods['UPI_PAYMENTS']>['upis']>;
  wallet: NonNullable<NonNullable<SavedMethods['WALLETS']>['wallet']>;
  subscriptions: Subscription[];
}

/**
 * The card and the subscription paid with it must carry the same text, because deleting a card
 * compares the two.
 */
const PREMIUM_CARD = 'XXXX XXXX XXXX 4242';

/**
 * In seconds, not milliseconds; a negative number gives a day in the past.
 */
const inDays = (days: number) => Math.round(Date.now() / 1000) + days * 86_400;

/** What the gateway keeps for each user. Ravi has always paid in the app store. */
export const kept = serverState<Record<UserName, SavedPayments>>(() => ({
  asha: {
    cards: [
      {
        id: 'card-1',
        maskedCard: PREMIUM_CARD,
        bankName: 'HDFC Bank',
        name: 'Asha Rao',
        icon: picture('credit-card'),
      },
      { id: 'card-2', maskedCard: 'XXXX XXXX XXXX 1881', icon: picture('credit-card') },
    ],
    upis: [{ id: 'upi-1', username: 'asha', handle: 'okbank', name: 'Asha Rao' }],
    wallet: [
      { walletName: 'paytm', balance: 1250.5, icon: picture('purse'), isEnabled: true },
      { walletName: 'mobikwik', icon: picture('purse'), isEnabled: false },
    ],
    subscriptions: [
      {
        id: 'subscription-1',
        entity: 'ZUBI_PREMIUM',
        entityId: 'plan-1',
        name: 'Zubi Premium',
        description: 'No advertisements, and a badge',
        icon: picture('crown'),
        amount: 99,
        lastOrderDate: inDays(-12),
        nextOrderDate: inDays(18),
        paymentMethod: {
          type: 'CARD',
          icon: picture('credit-card'),
          identifier: PREMIUM_CARD,
          bankName: 'HDFC Bank',
        },
      },
      {
        id: 'subscription-2',
        entity: 'FAN_CLUB',
        entityId: 'ravi',
        name: 'Ravi’s fan club',
        icon: picture('microphone'),
        amount: 1499,
        nextOrderDate: inDays(3),
        paymentMethod: { type: 'UPI', identifier: 'asha@okbank' },
      },
    ],
  },
  ravi: { cards: [], upis: [], wallet: [], subscriptions: [] },
}));

/** The checkout page reads them, too. */
export function savedMethodsOf(request: EndpointRequest): SavedMethods {
  const viewer = viewerOf(request);
  // Someone unknown gets an empty answer here instead of a refusal, so the page can still open.
  if (!viewer) return {};
  const { cards, upis, wallet } = kept[viewer.handle];
  return { CREDIT_AND_DEBIT_CARDS: { cards }, UPI_PAYMENTS: { upis }, WALLETS: { wallet } };
}

/** Nobody can remove what isn't there, or is there no longer. */
function take<Item>(list: Item[], isMeant: (item: Item) => boolean) {
  const place = list.findIndex(isMeant);
  if (place < 0) refuse(404, { error: { message: 'There is nothing like that' } });
  // Cuts the entry out of the stored list itself. Given a copy, such as a filtered list, it would
  // remove nothing that lasts.
  list.splice(place, 1);
  return {};
}

const GATEWAY = '/payments-api-gateway/v1';

/**
 * Wallet names are stored in small letters and compared in capitals, so the vendor must arrive as
 * PAYTM for paytm. Cancelling a subscription needs both its id and its entity to match.
 */
export const savedPayments: Endpoint[] = [
  [
    'DELETE',
    `${GATEWAY}/razorpay/delete-card/:id`,
    (request) => {
      const { cards, upis, subscriptions } = kept[senderOf(request).handle];
      const { id } = request.params;
      const card = cards.find((saved) => saved.id === id);
      // card-1 is refused for as long as subscription-1 names it, and can go once that is
      // cancelled. card-2 pays for nothing and goes at once.
      if (card && subscriptions.some((one) => one.paymentMethod?.identifier === card.maskedCard)) {
        refuse(409, { error: { message: 'A subscription is paid with this card' } });
      }
      // The route serves UPI ids as well: an id that is no card's is looked for among those, and
      // is refused if it isn't there either.
      return take<{ id: string }>(card ? cards : upis, (saved) => saved.id === id);
    },
  ],
  [
    'POST',
    `${GATEWAY}/wallet/delink`,
    (request: EndpointRequest<{ vendor: string }>) =>
      take(
        kept[senderOf(request).handle].wallet,
        ({ walletName }) => walletName.toUpperCase() === request.body.vendor,
      ),
  ],
  [
    'GET',
    `${GATEWAY}/subscriptions`,
    (request) => ({ data: { subscriptions: kept[senderOf(request).handle].subscriptions } }),
  ],
  [
    'POST',
    `${GATEWAY}/subscriptions/:id/cancel`,
    (request: EndpointRequest<{ entity: string }>) =>
      take(
        kept[senderOf(request).handle].subscriptions,
        ({ id, entity }) => id === request.params.id && entity === request.body.entity,
      ),
  ],
];
