/*
 * Runs the whole screen against the simulated host and network and compares the cards shown, the
 * requests sent and the events tracked. The helpers read the current state each time they are
 * called, so their order among the presses matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';

/** Twice before anything is drawn, as quick thumbs do. Then the finger rests. */
async function press(element: ReturnType<typeof screen.getByText>) {
  // Both presses share one act, so no new drawing comes between them. A guard that relied on a
  // button drawn as disabled would let the second through.
  act(() => {
    fireEvent.press(element);
    fireEvent.press(element);
  });
  // Gives the answer time to arrive and the guard time to open again before the next press.
  await settle(350);
}
/**
 * Undefined while no card text is drawn.
 */
const content = () => screen.queryByTestId('conversational-cards-content')?.props.children;
const events = () =>
  trackedEvents(1036).map(({ actionType, counter }) => [actionType, counter] as const);
const requests = () => traffic.filter(({ path }) => path.endsWith('/conversationalCard'));

test('each press on “Next” brings one card, and the way out is told once', async () => {
  await openScreen('Conversation cards');
  expect(requests()).toMatchObject([
    {
      path: '/livestream-service/v1/public/livestreams/live-1/members/1002/conversationalCard',
      query: { sessionId: 'simulated-visit' },
    },
  ]);
  const first = content();
  await press(screen.getByText('Next'));
  const second = content();
  await press(screen.getByText('Next'));
  // Four different values are only possible if the three cards differ and none of them is
  // undefined.
  expect(new Set([first, second, content(), undefined]).size).toBe(4);
  // One request on opening and one for each of the two Next presses, though each was pressed
  // twice.
  expect(requests()).toHaveLength(3);

  const [closing] = screen.getAllByTestId('close-conversational-cards');
  await press(closing as NonNullable<typeof closing>);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  // The count rises with Next alone, so Closed repeats the last number.
  expect(events()).toEqual([
    ['Opened', 0],
    ['Next', 1],
    ['Next', 2],
    ['Closed', 2],
  ]);
});

test('offline it offers another try, which is no “Next”', async () => {
  await openScreen('Conversation cards', { condition: 'offline' });
  expect(screen.getByText('No content to show')).toBeOnTheScreen();
  expect(screen.getByText('No internet connection')).toBeOnTheScreen();
  // Must come before Retry, or the second request would fail like the first.
  network.condition = 'good';
  await press(screen.getByText('Retry'));
  expect(content()).toBeTruthy();
  expect(screen.queryByText('Retry')).toBeNull();
  // The failed request on opening counts too: one then, one for Retry.
  expect(requests()).toHaveLength(2);

  // The phone isn't to blame for this one.
  network.condition = 'failing';
  await press(screen.getByText('Next'));
  expect(screen.getByText('No content to show')).toBeOnTheScreen();
  expect(screen.queryByText('Retry')).toBeNull();
  // Next is told although its request failed, because the event goes out first. Retry left no
  // trace here.
  expect(events()).toEqual([
    ['Opened', 0],
    ['Next', 1],
  ]);
});

test.each([
  ['Conversation cards', []],
  ['Conversation cards, iPhone', [[212]]],
])('“%s” tells the host how high it is: %j', async (opening, heights) => {
  await openScreen(opening);
  const tray = screen.UNSAFE_getByProps({ nativeID: 'conversational_cards_tray' });
  // Nothing is measured in a test, so the layout event is sent by hand. Body reports the height in
  // both rows; whether the host hears of it is settled in LivestreamModule.
  fireEvent(tray, 'layout', { nativeEvent: { layout: { height: 212 } } });
  expect(host.argsOf('LiveStream.setConversationalCardHeight')).toEqual(heights);
});
