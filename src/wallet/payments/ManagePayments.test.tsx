/*
 * Drives the payments screen through the simulator as a user would, and judges it by the texts on
 * screen, the toasts, the recorded traffic and the tracked events. Most tests change the network's
 * condition or hold one request back, then check that the list, the messages and the open page
 * still agree with what the server has. The helpers `remove` and `cancel` walk through the whole
 * dialog, with a number of taps for each confirming button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { kept } from '../../../simulator/api/savedPayments';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { press, pressBack } from '../../../simulator/host/press';
import { PaymentsService } from '../../checkout/service';

const PREMIUM_CARD = 'XXXX XXXX XXXX 4242';
const CARD = 'XXXX XXXX XXXX 1881';
const NOT_REMOVED = 'Something went wrong while deleting saved payment method. Please try again';

// Takes the spies off again, so a held or stubbed call can't reach the next test.
afterEach(() => jest.restoreAllMocks());

const open = () => openScreen('Saved payment methods');
/**
 * `queryByText` gives null for a missing text where `getByText` would throw, so absence can be
 * tested too.
 */
const sees = (text: string) => screen.queryByText(text) !== null;
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const sent = (method: string) => traffic.filter((exchange) => exchange.method === method);

/**
 * Opens the options, presses "Delete" there and then "Delete" in the question. Without the waits
 * between them the last press would be ignored, as the quick finger's test shows.
 */
async function remove(title: string, taps = 1) {
  fireEvent.press(screen.getByLabelText(`More for ${title}`));
  // Each step takes a moment: its button stands where the last one was.
  await settle(300);
  await press('Delete', taps);
  await settle(300);
  await press('Delete', taps);
}

/** From now on the next such request waits until the test ends it. */
function hold(request: 'deleteSavedToken' | 'cancelSubscriptions') {
  // Both do nothing until the promise's executor, which runs at once, puts the real ones in their
  // place.
  let end = { resolve: (_: unknown) => {}, reject: (_: unknown) => {} };
  const answer = new Promise<unknown>((resolve, reject) => {
    end = { resolve, reject };
  });
  // Holds one call only; later ones reach the simulated server again.
  jest.spyOn(PaymentsService, request).mockReturnValueOnce(answer);
  // Called with an error it makes the request fail, without one it succeeds. `act` lets the screen
  // take in the result before the test goes on.
  return (failure?: Error) =>
    act(async () => {
      if (failure) end.reject(failure);
      else end.resolve({});
    });
}

describe('saved methods', () => {
  test('are gone with one request each, until none is left', async () => {
    await open();
    // While the subscriptions exist the server refuses to remove `PREMIUM_CARD`, as a later test
    // relies on.
    kept.asha.subscriptions = [];
    // Two taps on each button must still give one request for each method.
    for (const title of [PREMIUM_CARD, CARD, 'asha@okbank', 'Paytm Wallet']) await remove(title, 2);
    expect(toasts()).toEqual(
      ['card', 'card', 'upi', 'wallet'].map((type) => `${type} removed successfully`),
    );
    // The last part of the path is the token's id. The wallet is missing here because it is
    // unlinked with a POST, checked next.
    expect(sent('DELETE').map(({ path }) => path.split('/').at(-1))).toEqual([
      'card-1',
      'card-2',
      'upi-1',
    ]);
    expect(sent('POST').filter(({ path }) => path.endsWith('delink'))).toMatchObject([
      { sent: { vendor: 'PAYTM' }, status: 200 },
    ]);
    expect(trackedEvents(640005658)).toMatchObject([
      { referrerComponent: 'unlinked_by_user', status: 'INITIATED' },
    ]);
    expect(sees('No Saved Payment Method')).toBe(true);
  });

  test('aren’t gone before the question was read: its button rises under a quick finger', async () => {
    await open();
    fireEvent.press(screen.getByLabelText(`More for ${CARD}`));
    // No pause between the two presses: the second must neither answer the question nor send
    // anything.
    await press('Delete');
    await press('Delete');
    expect(sees('Delete Card?')).toBe(true);
    expect(sent('DELETE')).toEqual([]);
  });

  test('a list that was read before a card was removed doesn’t bring it back, nor hides another', async () => {
    await open();
    // The held request never reaches the server, so the list that is loaded after the refusal
    // still contains `CARD`. It must stay hidden all the same, while `PREMIUM_CARD` comes back.
    const endRemoval = hold('deleteSavedToken');
    await remove(CARD);
    // The server refuses this one, and the list is loaded again.
    await remove(PREMIUM_CARD);
    expect(toasts()).toEqual([NOT_REMOVED]);
    await endRemoval();
    expect([CARD, PREMIUM_CARD].map(sees)).toEqual([false, true]);
  });

  test('after a lost answer the list says whether a card is gone', async () => {
    await open();
    // The removal reaches the server but its answer doesn't. The list, read again, no longer has
    // the card, so success is reported.
    network.condition = 'answer lost';
    await remove(CARD);
    expect(toasts()).toEqual(['card removed successfully']);

    // Now the list can't be read either, so there is no verdict until "Refresh" finds the method
    // still there.
    network.condition = 'offline';
    await remove('asha@okbank');
    expect(toasts()).not.toContain(NOT_REMOVED);
    network.condition = 'good';
    const loads = () => sent('GET').filter(({ path }) => path.endsWith('/payment-methods')).length;
    // Counted before the press, to show that one refresh loads the list once although it also
    // settles the open removal.
    const before = loads();
    await press('Refresh');
    expect(toasts().at(-1)).toBe(NOT_REMOVED);
    expect([CARD, 'asha@okbank'].map(sees)).toEqual([false, true]);
    expect(loads()).toBe(before + 1);
  });

  test('one without an id offers nothing', async () => {
    // The empty id becomes a token that can't be removed: the press gives a toast and opens no
    // options.
    const upis = [{ id: '', username: 'asha', handle: 'okbank' }];
    jest
      .spyOn(PaymentsService, 'getManagePaymentsData')
      .mockResolvedValueOnce({ data: { UPI_PAYMENTS: { upis } } });
    await open();
    fireEvent.press(screen.getByLabelText('More for asha@okbank'));
    expect(sees('Delete')).toBe(false);
    expect(toasts()).toHaveLength(1);
  });
});

describe('a subscription', () => {
  const CANCELLED = 'Subscription removed';
  const NOT_CANCELLED = 'Subscription could not be deleted';
  const isPageOpen = () => sees('Payment through');
  const cancels = () => sent('POST').filter(({ path }) => path.endsWith('/cancel'));
  async function cancel(taps = 1) {
    await press('Cancel Subscription');
    await press('Yes', taps);
  }

  test('is cancelled once, and its page leads back once', async () => {
    await open();
    // The second tap must not open a second page; otherwise going back once would still leave one
    // showing.
    await press('Zubi Premium', 2);
    expect(sees('XXXX XXXX XXXX 4242 (HDFC Bank)')).toBe(true);
    await cancel(2);
    expect(cancels()).toMatchObject([{ status: 200 }]);
    expect(toasts()).toEqual([CANCELLED]);
    expect(trackedEvents(940239447)).toMatchObject([
      { subscriptionID: 'subscription-1', inr_value: 99, payment_method: 'CARD' },
    ]);
    // The page and the subscription are gone but the list is still there. One step back too many
    // would have closed the screen, which the last check rules out.
    expect([isPageOpen(), sees('Zubi Premium'), sees('Manage Payment')]).toEqual([
      false,
      false,
      true,
    ]);
    expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  });

  test('the page that was left meanwhile takes no other one with it, nor sends again', async () => {
    await open();
    await press('Zubi Premium');
    const endCancel = hold('cancelSubscriptions');
    await cancel();
    await pressBack();
    await press('Zubi Premium');
    // Pressed on the reopened page while the first cancel is still held: the button is disabled,
    // so no question appears.
    fireEvent.press(screen.getByLabelText('Cancel Subscription'));
    expect(sees('Yes')).toBe(false);
    await pressBack();
    // Another subscription's page is open when the answer comes. The first page's handler belongs
    // to an earlier location, so it must leave this one alone.
    await press('Ravi’s fan club');
    await endCancel();
    await settle();
    expect(isPageOpen()).toBe(true);
    expect(toasts()).toEqual([CANCELLED]);
  });

  // A lost answer still counts as cancelled, because the list no longer has the subscription;
  // after a real failure the page stays open.
  test.each([
    ['answer lost', CANCELLED, false],
    ['failing', NOT_CANCELLED, true],
  ] as const)('%s: "%s"', async (condition, text, staysOpen) => {
    await open();
    await press('Zubi Premium');
    network.condition = condition;
    await cancel();
    expect(toasts()).toEqual([text]);
    expect([isPageOpen(), sees('Manage Payment')]).toEqual([staysOpen, true]);
  });

  test('that the server no longer has is cancelled, whatever it says', async () => {
    await open();
    await press('Zubi Premium');
    // Takes "Zubi Premium" off the server behind the app's back, so the cancel is answered with
    // 404. What the user wanted is already so, hence the success text.
    kept.asha.subscriptions.shift();
    await cancel();
    expect(cancels()).toMatchObject([{ status: 404 }]);
    expect(toasts()).toEqual([CANCELLED]);
    expect([isPageOpen(), sees('Zubi Premium')]).toEqual([false, false]);
  });

  test('nobody says how a cancel went while the list can’t be loaded', async () => {
    await open();
    await press('Zubi Premium');
    // Neither the cancel nor the list gets through, so the failure is told only after "Refresh"
    // has shown the subscription again.
    network.condition = 'offline';
    await cancel();
    expect(isPageOpen()).toBe(false);
    expect(toasts()).not.toContain(NOT_CANCELLED);
    network.condition = 'good';
    await press('Refresh');
    expect(toasts().at(-1)).toBe(NOT_CANCELLED);
    expect(sees('Zubi Premium')).toBe(true);
  });

  test('its page without a subscription is the list', async () => {
    // Opened by its path alone, the page has no subscription id and gives way to the list.
    await openScreen('/manage-payments/subscription-id');
    expect([isPageOpen(), sees('Zubi Premium')]).toEqual([false, true]);
    await press('Zubi Premium');
    expect(isPageOpen()).toBe(true);
    // The first step back closes the page, the second leaves the screen. A leftover entry from the
    // start would have taken a third.
    await pressBack();
    await pressBack();
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  });
});

test('the next user sees nothing of the one before, and hears nothing', async () => {
  await open();
  // Asha's removal is still open when ravi logs in; its late end must give him no toast.
  const endRemoval = hold('deleteSavedToken');
  await remove(CARD);
  await press('Zubi Premium');
  act(() => host.logIn('ravi'));
  await settle();
  expect(['No Saved Payment Method', 'No Active Subscription'].map(sees)).toEqual([true, true]);
  expect(screen.queryByText(/4242/)).toBeNull();
  await endRemoval();
  expect(toasts()).toEqual([]);
});
