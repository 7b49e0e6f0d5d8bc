/*
 * Runs the component on fake timers, with a gift every 100 ms for three seconds, and counts the
 * reloads.
 */
import { act, render } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { liveGoalsProgressAtom } from '../../../app/screenValues';
import { ReloadOnProgress } from './ReloadOnProgress';

test('a rain of gifts is fetched at once, then every two seconds, the last ones too', () => {
  jest.useFakeTimers();
  const values = createStore();
  const reload = jest.fn();
  render(
    <Provider store={values}>
      <ReloadOnProgress isWaiting={false} reload={reload} />
    </Provider>,
  );
  const pass = (time: number) => act(() => void jest.advanceTimersByTime(time));

  for (let quantity = 1; quantity <= 30; quantity++) {
    act(() => values.set(liveGoalsProgressAtom, { quantity }));
    pass(100);
    if (quantity === 1) expect(reload).toHaveBeenCalledTimes(1);
  }
  // The first reload came at about 0 ms and the second at about 2000. The next is due at about
  // 4000, after the loop's end at 3000.
  expect(reload).toHaveBeenCalledTimes(2);
  pass(10_000);
  // The ten seconds bring one reload for the last gifts and no more, since nothing newer has come.
  expect(reload).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
