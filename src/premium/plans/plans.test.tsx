/*
 * Renders the page of the plans inside a hand-made premium page context, and single cards without
 * one. The first test drives the clock by hand to follow the fade between the two titles; the
 * others check which title a user gets and how a card writes its price.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import { PlanType } from '../constants';
import { subscriptionView } from '../subscription';
import type { PremiumPlan, SubscriptionData } from '../types';
import { type PremiumPage, PremiumPageContext } from '../usePremiumPage';
import { PremiumInfoVariant } from './PremiumInfoVariant';
import { PremiumPlans } from './PremiumPlans';

// Jest lifts this above the imports, so the page already loads with the empty list.
jest.mock('../benefits/PlanBenefitsList', () => ({ PlanBenefitsList: () => null }));
playAnimations();

const plan = (name: string, prices: PremiumPlan['priceBreakup'] = {}): PremiumPlan => ({
  planId: name,
  planProductId: name,
  name,
  priceBreakup: prices,
});
const month = plan('1 month');

const handlePlanTypeSelection = jest.fn();

/**
 * `view` is worked out from the record, so a test need only pass `subscriptionData` to get the
 * view that belongs to it. `page` is spread last and beats the defaults.
 */
function Page({
  subscriptionData = { eligiblePlans: { BLUE: true, PLUS: true } },
  ...page
}: Partial<PremiumPage>) {
  return (
    <PremiumPageContext
      value={{
        subscriptionData,
        view: subscriptionView(subscriptionData, false),
        plans: [month],
        mints: 0,
        showMintsCount: false,
        planType: PlanType.BLUE,
        handlePlanTypeSelection,
        extendPlan: { extend: false, purchaseType: 'NEW' },
        setExtendPlan() {},
        onMenuClick() {},
        ...page,
      }}
    >
      <PremiumInfoVariant selectedOption={month} handleOptionSelect={() => {}} />
    </PremiumPageContext>
  );
}

/** How much there is to be seen of a text. */
const shareOf = (text: string) =>
  StyleSheet.flatten(screen.getByText(text, { includeHiddenElements: true }).props.style).opacity;

const shares = () => ['Choose your Zubi Blue plan', 'Choose your Zubi Plus plan'].map(shareOf);

test('the page turns to the plans shown, whoever has changed them', () => {
  const { rerender } = render(<Page planType={PlanType.PLUS} />);
  expect(shares()).toEqual([0, 1]);

  // The handler is a mock and changes no plan. So even after 500 ms, longer than the fade of 400,
  // nothing may have moved: the titles follow `planType`, not the press.
  fireEvent.press(screen.getByRole('tab', { name: 'Zubi Blue' }));
  expect(handlePlanTypeSelection).toHaveBeenCalledWith('BLUE');
  act(() => jest.advanceTimersByTime(500));
  expect(shares()).toEqual([0, 1]);

  rerender(<Page planType={PlanType.BLUE} />);
  act(() => jest.advanceTimersByTime(200));
  // Half of the 400 ms. The default easing is symmetric, so both titles are near 0.5 here; the 300
  // ms after that run past the end.
  expect(shares()[0]).toBeCloseTo(0.5, 1);
  act(() => jest.advanceTimersByTime(300));
  expect(shares()).toEqual([1, 0]);
});

const running: SubscriptionData = { subscription: { subscriptionStatus: 'ACTIVE' } };
const expired: SubscriptionData = { subscription: { subscriptionStatus: 'EXPIRED' } };

// The second row asks for an extension, too, but an expired plan outweighs that and brings back
// the ordinary title.
test.each([
  ['more of a running plan', running, true, 'Choose an extension plan'],
  ['a plan that has ended', expired, true, 'Choose your Zubi Blue plan'],
  ['a plan', {}, false, 'Choose your Zubi Blue plan'],
])('who wants %s reads what they choose', (_, subscriptionData, extend, title) => {
  const extendPlan = { extend, purchaseType: 'EXTEND' } as const;
  render(<Page subscriptionData={subscriptionData} extendPlan={extendPlan} />);
  // Finds a single title because the query passes over what is `aria-hidden`; two matches would
  // make it throw.
  expect(screen.getByText(/^Choose/)).toHaveTextContent(title);
});

const prices = (value?: number, listPrice?: number): PremiumPlan['priceBreakup'] => ({
  TOTAL_PRICE: { value },
  SUBSCRIPTION_PRICE: { value: listPrice },
  PRICE_PER_MONTH: { title: '₹83/month' },
});

// Zubi Blue puts the monthly price before the total, Zubi Plus writes the total alone. The list
// price follows only where it differs: 999 and 1200 are both written, 99.5 and 99.5 just once.
// Without a total that part is left out.
test.each([
  [PlanType.BLUE, prices(999, 1200), '₹83/month • Total ₹999 1200'],
  [PlanType.BLUE, prices(99.5, 99.5), '₹83/month • Total ₹99.5'],
  [PlanType.PLUS, prices(249, 294), '₹249 294'],
  [PlanType.PLUS, prices(49), '₹49'],
  [PlanType.BLUE, prices(), '₹83/month'],
  [PlanType.PLUS, prices(), ''],
])('a card of %s writes its price: %j', (planType, priceBreakup, text) => {
  render(<PremiumPlans option={plan('', priceBreakup)} planType={planType} onSelect={() => {}} />);
  // The card has the radio role itself and comes before all that it contains, so the first match
  // holds the whole text.
  expect(screen.getAllByRole('radio')[0]).toHaveTextContent(text);
});
