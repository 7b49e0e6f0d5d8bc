import { renderHook } from '@testing-library/react-native';
import { useOneAtATime } from './useOneAtATime';

test('a press counts when the run before it has ended, well or badly', async () => {
  const action = jest.fn(async (amount: number) => {
    if (amount < 0) throw new Error('Refused');
    return amount;
  });
  const { result } = renderHook(() => useOneAtATime(action));
  const pay = result.current;
  expect(await Promise.all([pay(1), pay(2)])).toEqual([1, undefined]);
  await expect(pay(-1)).rejects.toThrow('Refused');
  expect(await pay(3)).toBe(3);
  expect(action.mock.calls).toEqual([[1], [-1], [3]]);
});
