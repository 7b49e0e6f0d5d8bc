/*
 * Lays a list at full length on a scrolling page and plays the platform's events by hand, since
 * nothing is measured in a test. Height, length and offset together decide whether the end is
 * near, and the calls of `loadPage` show what came of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { AnimatedHeaderScrollView } from '../dialogs/AnimatedHeaderScrollView';
import { InfiniteList } from './InfiniteList';

const ROW = 100;

test('a list at full length on a page loads as the page nears its end, and no sooner', async () => {
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation(() => {});
  const loadPage = jest.fn(async ({ offset = 0 }: { offset?: unknown }) => {
    // The third page fails, after rows 0 to 19 have arrived.
    if (offset === 20) throw new Error('offline');
    const data = Array.from({ length: 10 }, (_, row) => `Row ${Number(offset) + row}`);
    return { data, offset: Number(offset) + 10 };
  });
  render(
    <AnimatedHeaderScrollView renderHeader={() => null} useNativeDriver={false}>
      <InfiniteList
        scrollEnabled={false}
        service={loadPage}
        renderItem={({ item }) => <Text>{item}</Text>}
        getItemKey={(item) => item}
      />
    </AnimatedHeaderScrollView>,
  );
  const page = screen.UNSAFE_getAllByType(ScrollView)[0] as Parameters<typeof fireEvent>[0];
  const measure = (rows: number) =>
    act(async () => void fireEvent(page, 'contentSizeChange', 400, rows * ROW));
  const scrollTo = (y: number) =>
    act(async () => void fireEvent.scroll(page, { nativeEvent: { contentOffset: { y } } }));

  await act(async () => {
    // Comes while the first page is still loading. With a length of 0 the page already counts as
    // near its end, but without a cursor there is nothing to fetch yet.
    fireEvent(page, 'layout', { nativeEvent: { layout: { height: 500 } } });
  });
  await measure(10);
  // Near means less than 1.2 × 500 = 600 left: at 300 there are 1000 − 300 = 700, at 450 only 550.
  await scrollTo(300);
  expect(loadPage).toHaveBeenCalledTimes(1);
  await scrollTo(450);
  await measure(20);
  expect(loadPage).toHaveBeenCalledTimes(2);

  // After a failure only a finger asks again.
  await scrollTo(1500);
  // Still near the end, but scrolling alone doesn't count as a request by hand.
  await scrollTo(1501);
  expect(loadPage).toHaveBeenCalledTimes(3);
  await act(async () => void fireEvent(page, 'scrollBeginDrag'));
  expect(loadPage).toHaveBeenCalledTimes(4);
});
