/*
 * Runs the earnings chart against the simulated servers and checks what it asks for, what it
 * leaves in the store and what it draws. Requests are read back from the recorded traffic, and the
 * kept total from the gifting store. The dates are set by fake timers, since both the periods and
 * the months on the wheel depend on today.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { startServers } from '../../../simulator/api/adapter';
import { network, traffic } from '../../../simulator/api/network';
import { settle } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';
import { signIn } from '../../../simulator/host/signIn';
import { useVgStore } from '../../gifting/data/store';
import { EarningsChart } from './EarningsChart';
import { periodOf } from './period';

beforeEach(() => {
  startServers();
  signIn('asha');
  // The store outlives a test, so a total left by the one before would spoil the checks for null.
  useVgStore.setState({ totalOutflowEarned: null, nonRedeemableBalance: 0 });
});
afterEach(() => jest.useRealTimers());

const total = () => useVgStore.getState().totalOutflowEarned;
const periods = () => traffic.map(({ query }) => query);
async function open() {
  render(<EarningsChart />);
  await settle();
}
/**
 * The opacity belongs to the wheel's row, two parents above the text.
 */
const opacityOf = (month: string) =>
  StyleSheet.flatten(screen.getByText(month).parent?.parent?.props.style).opacity;
/**
 * Rows are 50 high, so row 4 lies at 200.
 */
const turnTo = (row: number) =>
  fireEvent.scroll(screen.getByLabelText('Month'), {
    nativeEvent: { contentOffset: { x: 0, y: row * 50 } },
  });

// Day 32 of December rolls over to 1 January, and 2024 has a 29 February.
test.each([
  ['2024-12-31', { startDate: '1970-07-01', endDate: '2025-01-01' }],
  ['2024-02-28', { startDate: '1970-07-01', endDate: '2024-02-29' }],
])('on %s a whole life ends with that day', (today, period) => {
  jest.useFakeTimers({ now: new Date(`${today}T23:30`) });
  expect(periodOf(null)).toEqual(period);
});

test('only a whole life’s total is kept, and no month’s', async () => {
  // Real timeouts are kept, as the simulated answers and the waiting need them.
  jest.useFakeTimers({ now: new Date(2025, 0, 15), doNotFake: ['setTimeout', 'setImmediate'] });
  await open();
  const lifeTotal = total();
  expect(lifeTotal).toBeGreaterThan(0);
  // Cleared, so that a month's answer writing a total would be noticed.
  useVgStore.setState({ totalOutflowEarned: null });

  // The current month is selected without a turn, and stands out.
  await press('Life Time');
  expect(["November'24", "December'24", 'January'].map(opacityOf)).toEqual([0.2, 0.5, 1]);
  await press('Apply');
  expect(periods().at(-1)).toEqual({ startDate: '2025-01-01', endDate: '2025-02-01' });
  await press('Jan');
  expect(screen.getByText("August'24")).toBeOnTheScreen();
  // The wheel runs from August in row 0 to January in row 5, so row 4 is December.
  turnTo(4);
  await settle(300);
  await press('Apply');
  expect(periods().at(-1)).toEqual({ startDate: '2024-12-01', endDate: '2025-01-01' });
  expect(total()).toBeNull();

  // It opens on the month that was chosen.
  await press('Dec');
  expect(screen.getByLabelText('Month').props.contentOffset.y).toBe(4 * 50);
  await press('Clear Filter');
  expect(total()).toBe(lifeTotal);
  // Whole life, January, December and whole life again.
  expect(periods()).toHaveLength(4);
});

test('a total that comes late is not the next user’s', async () => {
  Object.assign(network, { condition: 'slow', slowBy: 30 });
  render(<EarningsChart />);
  // The user changes while the first one's answer is still on its way.
  act(() => signIn('ravi'));
  await settle(100);
  // Shows that a request did go out, so the missing total isn't for want of an answer.
  expect(traffic).toHaveLength(1);
  expect(total()).toBeNull();
});

test.each([
  [0, true],
  [900, false],
])('with %d coins that can’t be redeemed, rupees are shown: %s', async (coins, isShown) => {
  useVgStore.setState({ nonRedeemableBalance: coins });
  await open();
  expect(screen.queryByText(/^₹/) !== null).toBe(isShown);
});
