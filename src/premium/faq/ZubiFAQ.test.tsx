/*
 * Follows the FAQ screen through failure, loading and success, and checks which of its two forms
 * sends an event when opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';

test('there is a way back while the page loads, and after a failure a second try', async () => {
  await openScreen('Premium FAQ', { condition: 'failing' });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();

  // The second try is slowed by 100, which leaves time to look at the loading state.
  network.condition = 'slow';
  network.slowBy = 100;
  fireEvent.press(screen.getByText('Refresh'));
  // Lets the press take effect but not the slowed answer, which arrives with settle(100) below.
  await settle();
  expect(screen.queryByText('OOPS!')).toBeNull();
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  await settle(100);
  expect(screen.getByText('Can I pay in mints?')).toBeOnTheScreen();
});

test('only the benefits tell that they were opened', async () => {
  await openScreen('Premium FAQ');
  // Nothing sent so far, so the list checked next holds the event of the benefits alone.
  expect(trackedEvents(1286094095)).toEqual([]);
  await openScreen('Premium benefits');
  expect(trackedEvents(1286094095)).toMatchObject([
    { ItemsClicked: 'KNOW MORE', referrer: 'zubi_premium', entity: 'Zubi Premium' },
  ]);
});
