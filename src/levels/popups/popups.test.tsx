/*
 * Opens whole screens against a simulated network and host, and checks how the greetings collect
 * and close. Each test sets the network's condition, presses the button and then compares the
 * PATCH requests sent, the toasts and whether the greeting is still there. The retry tests depend
 * on the order of presses, because only a first press sends without looking up what is left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ownedItems } from '../../../simulator/api/items';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { rowsOf } from './rowsOf';

/** The finger then rests, as every guard wants it to. */
const REST = 350;

const greeting = () => screen.queryByText('Welcome to level 7');
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Only PATCH counts, so the lookup before a retry doesn't show up here.
 */
const collected = () =>
  traffic.filter(({ method }) => method === 'PATCH').map(({ sent }) => sent as object);

/**
 * getByText throws without the button, so a second call also proves that the popup stayed open.
 */
async function collectAll() {
  fireEvent.press(screen.getByText('Collect All'));
  await settle(REST);
}

// Three is the exception to halving: one above two. Five gives Math.ceil(5 / 2) = 3 above and 2
// below. For one or two the empty second row is dropped.
test.each([
  [1, ['a']],
  [2, ['ab']],
  [3, ['a', 'bc']],
  [4, ['ab', 'cd']],
  [5, ['abc', 'de']],
  [9, ['abcde', 'fghi']],
])('%s rewards stand as %s', (count, rows) => {
  const rewards = [...'abcdefghi'].slice(0, count);
  expect(rowsOf(rewards).map((row) => row.join(''))).toEqual(rows);
});

test('all rewards are collected by one request, however often the button is pressed', async () => {
  await openScreen('Mission Zubi, level up');
  expect(trackedEvents(1284)).toMatchObject([
    { onboardingEnabled: true, onboardingType: 'level_up', userLevel: 'Lv 7' },
  ]);
  network.condition = 'slow';
  // The answer takes 700 and a press rests 350, so the second press falls into the running
  // request.
  network.slowBy = 2 * REST;
  await collectAll();
  await collectAll();
  await settle(2 * REST);
  expect(collected()).toEqual([
    { trackingIds: ['new-1', 'new-2', 'new-3'], action: 'COLLECT_USER_ITEM' },
  ]);
  expect(greeting()).toBeNull();
  expect(toasts()).toEqual([]);
});

test('a refusal is told, and the rewards can be left for later', async () => {
  await openScreen('Mission Zubi, level up');
  network.condition = 'failing';
  await collectAll();
  expect(toasts()).toEqual(['Not able to process your request.']);
  fireEvent.press(screen.getByText('Close'));
  expect(greeting()).toBeNull();
});

test('after a lost answer the next press finds the rewards collected', async () => {
  await openScreen('Mission Zubi, level up');
  network.condition = 'answer lost';
  await collectAll();
  expect(greeting()).toBeOnTheScreen();
  network.condition = 'good';
  await collectAll();
  expect(greeting()).toBeNull();
  // The first request did its work although its answer was lost. The second press finds nothing
  // waiting, sends no PATCH and closes.
  expect(collected()).toHaveLength(1);
  expect(toasts()).not.toContain('Not able to process your request.');
});

test('what another phone has collected meanwhile does not keep the user from the rest', async () => {
  await openScreen('Mission Zubi, level up');
  const [first] = ownedItems.asha.filter(({ isNew }) => isNew);
  // Changes the simulator's own entry after the popup has opened, so the popup still holds all
  // three ids and its first request is refused as a whole.
  Object.assign(first as object, { isNew: false });
  await collectAll();
  expect(greeting()).toBeOnTheScreen();
  await collectAll();
  expect(collected().at(-1)).toMatchObject({ trackingIds: ['new-2', 'new-3'] });
  expect(greeting()).toBeNull();
});

test('a request that never arrived is sent again', async () => {
  await openScreen('Mission Zubi, level up');
  network.condition = 'offline';
  await collectAll();
  network.condition = 'good';
  await collectAll();
  expect(greeting()).toBeNull();
  // The lookup still lists all three, so the retry sends them all.
  expect(collected().at(-1)).toMatchObject({ trackingIds: ['new-1', 'new-2', 'new-3'] });
});

test.each(['Mission Zubi, level up', 'Mission Zubi, level up, plain'])(
  'back closes the greeting alone: %s',
  async (opening) => {
    await openScreen(opening);
    expect(screen.getByText('Close')).toBeOnTheScreen();
    act(() => void pressHardwareBack());
    expect(screen.queryByText('Close')).toBeNull();
    // The back handler returns true, so the press goes no further and the screen below stays.
    expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  },
);
