/*
 * Opens each payment screen in the simulator, reaches the end of its list once, and checks the
 * offsets asked for and the opening event.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SimRequest } from '../../../simulator/api/endpoint';
import { watchers } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';

/** Both screens of this feature, and that of the premium plans, which shows the same list. */
test.each([
  ['Spot payments', 'Spot for a video', 'profile'],
  ['Live spot payments', 'Spot for a live stream', 'live_spot'],
  ['Premium payments', 'Zubi Blue', null],
])('%s: page by page, opened once', async (opening, title, entrySrc) => {
  const offsets: unknown[] = [];
  const watch = (_: unknown, { path, query, headers }: SimRequest) => {
    // The offset may travel as a query parameter or as a header, so both are looked at.
    if (/transaction(-history)?$/.test(path)) offsets.push(query.offset ?? headers.offset);
  };
  watchers.add(watch);
  await openScreen(opening);
  const [row] = screen.getAllByText(title);
  // fireEvent climbs from the row to the list that handles onEndReached.
  act(() => void fireEvent(row as typeof row & object, 'endReached'));
  await settle();
  watchers.delete(watch);

  expect(offsets.slice(0, 2)).toEqual(['0', '10']);
  // Arrays must match in length too, so this means exactly one event, or none where entrySrc is
  // null.
  expect(trackedEvents(1642548645)).toMatchObject(
    entrySrc ? [{ entrySrc, action: 'page_open', screenType: 'spot_transaction_history' }] : [],
  );
});
