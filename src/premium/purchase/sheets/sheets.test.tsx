/*
 * Renders the purchase sheets by themselves with fixed props, and then the whole premium screen
 * for a payment under way. The small sheet() and footer() builders exist so that rerender can
 * change one prop on a mounted component. The mints tests run on fake timers, and the last test
 * waits through settle().
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle } from '../../../../simulator/host/openScreen';
import { REST } from '../../../app/hooks/useOneAtATime';
import { INITIAL_PAYMENT_OPTION, PlanType } from '../../constants';
import type { PremiumPlan, PriceBreakup } from '../../types';
import { Footer } from './Footer';
import { MintsPayment } from './MintsPayment';
import { PriceBreakupSheet } from './PriceBreakupSheet';

const nothing = () => {};
const tapBeside = () => fireEvent.press(screen.getByTestId('modal-backdrop'));

// Order 0 and a missing order both keep an entry out. The two discounts share order 2 and must
// come out as their keys are written.
test('a price is made up of the entries that have a place, in that order', () => {
  const priceBreakup: PriceBreakup = {
    TOTAL_PRICE: { title: 'You pay', value: 20.5, order: 3 },
    BULK_BUY_DISCOUNT: { title: 'Discount', value: -50, order: 2 },
    OCCASIONAL_DISCOUNT: { title: 'New Year', value: -9, order: 2 },
    SUBSCRIPTION_PRICE: { title: 'Price', order: 1 },
    MONTHLY_PRICE: { title: 'Monthly', value: 5, order: 0 },
    PRICE_PER_MONTH: { title: 'Per month' },
  };
  const actions = { togglePriceBreakup: nothing, handleLinkClick: nothing };
  const sheet = (prices: PriceBreakup) => (
    <PriceBreakupSheet priceBreakup={prices} isBlue {...actions} />
  );
  // Compares the children themselves, so the leading space before a minus sign counts.
  const amounts = () => screen.getAllByText(/₹/).map(({ props }) => props.children);
  const { rerender } = render(sheet(priceBreakup));
  // The price has no value and so reads "₹ 0". "Monthly" and "Per month" are absent.
  expect(amounts()).toEqual(['₹ 0', ' -₹ 50', ' -₹ 9', '₹ 20.5']);

  rerender(sheet({ TOTAL_PRICE: { title: 'You pay', value: 0, order: 2 } }));
  expect(amounts()).toEqual([' -₹ 0']);
  // Nothing of the other plan stays on the phone, where rows have shared a place.
  expect(JSON.stringify(screen.toJSON())).not.toContain('Discount');
});

const plan = (total: number, listPrice: number, isRecurring = false): PremiumPlan => ({
  planId: 1,
  planProductId: 'month',
  isRecurring,
  priceBreakup: {
    TOTAL_PRICE: { value: total },
    SUBSCRIPTION_PRICE: { value: listPrice },
    OCCASIONAL_DISCOUNT: { title: 'New Year' },
  },
});

// With 99 paid of 99 a single amount is expected. With 99.5 of 120 the list price follows
// directly, which makes the joined text "₹99.5120".
test.each([
  [plan(99, 99, true), 'You Pay₹99'],
  [plan(99.5, 120), 'Total Price₹99.5120'],
  [undefined, 'Total Price'],
])('below the plans stands what is paid', (selected, text) => {
  const footer = (showPriceBreakup: boolean) => (
    <Footer
      plan={selected}
      planType={PlanType.BLUE}
      buttonText="BUY"
      showPriceBreakup={showPriceBreakup}
      togglePriceBreakup={nothing}
      onBuy={nothing}
    />
  );
  const { rerender } = render(footer(true));
  expect(screen.getAllByRole('button')[0]).toHaveTextContent(text);
  expect(screen.queryByText('New Year')).toBeNull();
  // The discount's title is hidden while the breakup is open and returns once it is closed,
  // provided there is a plan.
  rerender(footer(false));
  expect(Boolean(screen.queryByText('New Year'))).toBe(Boolean(selected));
});

describe('money or mints', () => {
  const onClose = jest.fn();
  const sheet = (loading = false) => (
    <MintsPayment
      paymentOption={INITIAL_PAYMENT_OPTION}
      handleSelect={nothing}
      finalPriceForUser={149.75}
      loading={loading}
      handleCtaClick={nothing}
      onClose={loading ? undefined : onClose}
    />
  );
  // Runs inside act, so that state changed by a timer is rendered before the next step.
  const rest = () => act(() => void jest.advanceTimersByTime(REST));
  beforeEach(() => {
    // The mock is shared by the tests in this block. Without the reset, a call from one test would
    // count in the next.
    onClose.mockReset();
    jest.useFakeTimers();
  });
  afterEach(() => void jest.useRealTimers());

  // 149.75 is shown as 299 mints, with no fraction, while the amount in money keeps its decimals.
  test('whole mints are charged', () => {
    render(sheet());
    expect(screen.getByText('₹ 149.75')).toBeOnTheScreen();
    expect(screen.getByText('299')).toBeOnTheScreen();
  });

  // While loading, the sheet gets no onClose at all, so a tap beside it has nothing to call.
  test('a purchase is over at the first tap beside it, but not while mints are moving', () => {
    const { rerender } = render(sheet(true));
    rest();
    tapBeside();
    expect(onClose).not.toHaveBeenCalled();
    expect(screen.queryByText('CONTINUE')).toBeNull();
    rerender(sheet());
    // There is no second rest() before this tap: it must be heard right after the loading ends.
    tapBeside();
    expect(onClose).toHaveBeenCalled();
  });
});

test('a payment under way can be left by the arrow, and is not tapped away', async () => {
  await openScreen('Premium, paying');
  await settle(REST);
  tapBeside();
  await settle();
  expect(screen.getByText('Payment Processing')).toBeVisible();
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  // The other one belongs to the page below.
  const [, arrow = screen.root] = screen.getAllByLabelText('Back');
  // Should there be just one "Back", arrow falls back to the root element.
  fireEvent.press(arrow);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
