/*
 * Renders `RechargeCoins` within a router and a new jotai store, then checks what taps and changed
 * props leave behind: the pick in `selectedRechargeAtom`, the tracked events and the history. The
 * coin balance lives in `useVgStore`, outside that jotai store, so it outlasts a test and is set
 * again before each one. `open` mounts the list, by default with one column and a fresh balance.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { ScrollView, View } from 'react-native';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import type { RechargeOption } from '../../app/rechargeOption';
import { createLocation, type MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { useVgStore } from '../../gifting/data/store';
import { selectedRechargeAtom } from '../values';
import { RechargeCoins, type RechargeCoinsProps } from './RechargeCoins';

const PACK_PICKED = 783;

/**
 * The price is one less than the coins, so that an event which mixes them up fails: 100 coins cost
 * 99.
 */
const pack = (coins: number, more?: Partial<RechargeOption>): RechargeOption => ({
  optionId: `coins-${coins}`,
  virtualAmount: coins,
  amount: coins - 1,
  ...more,
});
const locked = pack(900, {
  productDisabled: true,
  disabledMessage: { title: 'Not yet', text: 'Opens at level 10' },
});
/**
 * The order counts: tests find buttons and measure cells by their place, and the locked pack
 * stands last.
 */
const products = [pack(100), pack(300), pack(1000), locked];

let history: MemoryHistory;
/**
 * Draws nothing, but brings the router's history out to the tests.
 */
function Spy() {
  history = useHistory();
  return null;
}

/**
 * All renders share one store, so a pick survives `change`. Each `change` starts again from the
 * props given to `open`; what an earlier `change` set is lost unless it is passed again.
 */
function open(props: Partial<RechargeCoinsProps> = {}) {
  const values = createStore();
  const list = (changes?: Partial<RechargeCoinsProps>) => (
    <Provider store={values}>
      <Router first={createLocation('/wallet/cheers/recharge?referrer=wallet')}>
        <Spy />
        <RechargeCoins
          {...{ numberOfColumns: 1, products, isBalanceFresh: true, ...props, ...changes }}
        />
      </Router>
    </Provider>
  );
  const { rerender } = render(list());
  return {
    change: (changes: Partial<RechargeCoinsProps>) => rerender(list(changes)),
    picked: () => values.get(selectedRechargeAtom)?.optionId,
  };
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
const events = () => trackedEvents(PACK_PICKED);
const setBalance = (coins: number) => act(() => useVgStore.getState().setInflowBalance(coins));

// Tests that set no balance of their own count with 200 coins: a wish of 400 then lacks 200, which
// the pack of 300 covers.
beforeEach(() => {
  startHost('android');
  setBalance(200);
});

test('the pack for the missing coins is picked as soon as the balance is known', () => {
  // With 900 coins, 200 are missing and 300 is enough. Had the old balance of 200 been used, 900
  // would be missing and the pack of 1000 picked, as the one of 900 is locked.
  const { change, picked } = open({ requiredBalance: 1100, isBalanceFresh: false });
  expect(picked()).toBeUndefined();
  setBalance(900);
  change({ isBalanceFresh: true });
  expect(picked()).toBe('coins-300');
  expect(events()).toMatchObject([
    { automaticSelection: true, required_balance: 1100, cheers_balance: 900, cheers_value: 300 },
  ]);
});

test('a wish that grows picks a pack, unless the user has one', () => {
  const { change, picked } = open();
  expect(picked()).toBeUndefined();
  change({ requiredBalance: 400 });
  expect(picked()).toBe('coins-300');
  press('100');
  // Now 4800 coins are missing, more than any pack brings. Without a pick in the store the effect
  // would fall back to `coins-1000`.
  change({ requiredBalance: 5000 });
  expect(picked()).toBe('coins-100');
  expect(events().map(({ automaticSelection }) => automaticSelection)).toEqual([true, false]);
});

const discountOffer = { offer: 20, finalAmount: 79 };
const extraVirtualAmountOffer = { extraVirtualAmount: 50 };
const paymentGatewayOffer = [{ gatewayName: 'GPLAY' as const }];

// Each row holds the offer, the expected amount and the expected type. A discount goes before
// extra coins, and a gateway offer adds a word to the type but leaves the amount alone.
test.each<[Partial<RechargeOption>, number, string]>([
  [{}, 0, ''],
  [{ discountOffer, extraVirtualAmountOffer }, 20, 'amount_discount'],
  [{ discountOffer, paymentGatewayOffer }, 20, 'amount_discount payment_gateway'],
  [{ extraVirtualAmountOffer, paymentGatewayOffer }, 50, 'additional_cheers payment_gateway'],
  [{ paymentGatewayOffer }, 0, 'payment_gateway'],
])('analytics are told of the offer %j', (offer, bonus_or_discount, discount_type) => {
  open({ products: [pack(100, offer)] });
  press('100');
  expect(events()).toMatchObject([{ inr_value: 99, bonus_or_discount, discount_type }]);
});

// Only the number of columns differs between the rows: `usePackActions` takes two columns for the
// wallet's usual page.
test.each([
  [1, 'LiveStream'],
  [2, 'Analytics'],
  [3, 'LiveStream'],
] as const)('with %d columns a pick is told through %s', (numberOfColumns, way) => {
  open({ numberOfColumns, flashSale: { expiryTime: 1 } });
  press('300');
  expect(events()).toMatchObject([
    { way, flash_sale: true, referrer_component: 'wallet', livestreamId: 'unknown' },
  ]);
});

test.each([
  [1, true, '/recharge-blocked-screen'],
  [2, false, '/wallet/cheers/recharge/blocked-screen'],
  [3, false, '/wallet/cheers/recharge/blocked-screen'],
] as const)(
  'a double tap on a locked pack, of %d columns, on the sheet: %p',
  (numberOfColumns, isVgScreen, pathname) => {
    const viewMeta = { listViewWithButton: true };
    const { picked } = open({ numberOfColumns, isVgScreen, viewMeta });
    press('900');
    press('900');
    const state = { title: 'Not yet', text: 'Opens at level 10' };
    // The first entry is where the router started. Two taps may add only one more, or the user
    // would have to close the message twice.
    expect(history.entries.slice(1)).toEqual([{ pathname, search: '', state }]);
    expect(picked()).toBeUndefined();
  },
);

test('a locked pack without a message of its own', () => {
  open({ products: [pack(900, { productDisabled: true })] });
  press('900');
  expect(history.location.state).toEqual({ title: 'Oops', text: 'Something went wrong!' });
});

test("a row's button buys its own pack, whatever another thumb does", () => {
  // Returns the pick at the moment of the call, which shows that the pack is stored before the
  // payment starts. `picked` is declared a line later, but is read only on a tap.
  const buy = jest.fn(() => picked());
  const { picked } = open({ viewMeta: { listViewWithButton: true }, onRechargeClick: buy });
  press('300');
  expect(picked()).toBeUndefined();

  const [first, second, ...others] = screen.getAllByText('Buy');
  // The locked one has none.
  expect(others).toHaveLength(1);
  // The second row is pressed first. The press on the first row must neither buy again nor replace
  // the pick.
  fireEvent.press(second);
  fireEvent.press(first);
  expect(buy.mock.results).toEqual([{ type: 'return', value: 'coins-300' }]);
  expect(picked()).toBe('coins-300');
});

test('who may not buy coins can pick no pack, but their button tells why', () => {
  const onRechargeClick = jest.fn();
  const { change } = open({ isRechargeBlocked: true, onRechargeClick });
  press('300');
  press('900');
  expect(events()).toEqual([]);
  expect(history.entries).toHaveLength(1);

  // Taps on the tiles did nothing so far; the button still has to reach `onRechargeClick`.
  change({ viewMeta: { listViewWithButton: true } });
  fireEvent.press(screen.getAllByText('Buy')[0]);
  expect(onRechargeClick).toHaveBeenCalledTimes(1);
});

test('a late tap changes nothing under a payment', () => {
  const { picked } = open({ isCovered: true });
  press('300');
  press('900');
  expect(picked()).toBeUndefined();
  expect(history.entries).toHaveLength(1);
});

test('a small phone scrolls to the pack that nobody tapped, until the user scrolls', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const { change } = open({ requiredBalance: 1200, isBalanceFresh: false });
  const page = screen.UNSAFE_getByType(ScrollView);
  // The first view that measures itself wraps the children above the packs; the others are the
  // cells, in the order of `products`.
  const [above, ...cells] = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => props.onLayout !== undefined);
  const layOut = (element: typeof page, y: number, height: number) =>
    fireEvent(element, 'layout', { nativeEvent: { layout: { y, height } } });
  layOut(page, 0, 320);
  cells.forEach((cell, place) => {
    layOut(cell, place * 68, 68);
  });
  layOut(above as typeof page, 0, 200);
  expect(scrollTo).not.toHaveBeenCalled();

  change({ isBalanceFresh: true });
  expect(scrollTo).toHaveBeenCalledTimes(1);
  // The wish of 1200 lacks 1000 coins, so the third pack is picked. Its lower edge lies at 200 + 3
  // * 68 = 404; with 8 to spare and a page 320 high, the list scrolls to 92.
  expect(scrollTo.mock.lastCall).toMatchObject([{ y: 200 + 3 * 68 + 8 - 320 }]);
  // From here on the user leads, so even a smaller page must not move the list.
  fireEvent(page, 'scrollBeginDrag');
  layOut(page, 0, 100);
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
