/*
 * Replaces the recharge list with made-up answers and follows the strip through a sale that ends,
 * a second sale and none at all.
 */
import { act, render, screen } from '@testing-library/react-native';
import * as rechargeList from '../../recharge/useRechargeList';
import { FlashSaleStrip } from './FlashSaleStrip';

const reload = jest.fn();
const useRechargeList = jest.spyOn(rechargeList, 'useRechargeList');

/** What the server says: a sale for so many seconds, or none. */
function answer(seconds?: number) {
  // Without seconds this is undefined, which stands for no sale. The end is counted from the faked
  // clock, so the fake timers must be on first.
  const offersMeta = seconds && { expiryTime: Date.now() + seconds * 1000 };
  useRechargeList.mockReturnValue({
    data: { data: { offersMeta } },
    serverTimeOffset: 0,
    reload,
  } as never);
}

test('counts down, then asks what comes next', () => {
  jest.useFakeTimers();
  answer(10);
  const { rerender } = render(<FlashSaleStrip />);
  expect(screen.getByText(/10s/)).toBeOnTheScreen();
  // Two seconds past the end, to show that `reload` is called once and not at each further tick.
  act(() => jest.advanceTimersByTime(12_000));
  expect(reload.mock.calls).toEqual([[false]]);

  // The new end gives the timer a new key, so it starts afresh at one minute.
  answer(60);
  rerender(<FlashSaleStrip />);
  expect(screen.getByText(/01m/)).toBeOnTheScreen();
  answer();
  rerender(<FlashSaleStrip />);
  expect(screen.queryByText('Flash sale is on')).toBeNull();
  jest.useRealTimers();
});
