/*
 * Covers what decides whether a hint may show, which is its limit, its dismissal and its gap, and
 * then calls that overlap and a storage that fails. Storage is emptied before each test, so counts
 * start from 0.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { isToolTipVisible, setClicked } from './toolTipRecords';

const DAY = 86_400_000;

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.useRealTimers());

test('a hint comes as often as its limit says, and no more once it is dismissed', async () => {
  expect(await isToolTipVisible('gifts', 2)).toBe(true);
  expect(await isToolTipVisible('gifts', 2)).toBe(true);
  expect(await isToolTipVisible('gifts', 2)).toBe(false);
  // The count stands at 2 by now, but without a limit it refuses nothing.
  expect(await isToolTipVisible('gifts')).toBe(true);
  await setClicked('gifts');
  expect(await isToolTipVisible('gifts')).toBe(false);
  expect(await isToolTipVisible('others')).toBe(true);
});

test('between two showings lies the gap, and a refusal starts no new one', async () => {
  // The date stands still while real ticks let storage answer. Day 20 is more than a gap away from
  // 0, the time in a new record, so the first ask passes.
  jest.useFakeTimers({ now: 20 * DAY, doNotFake: ['nextTick', 'setImmediate'] });
  const ask = () => isToolTipVisible('banner', 3, DAY);
  expect(await ask()).toBe(true);
  jest.setSystemTime(21 * DAY - 1);
  expect(await ask()).toBe(false);
  jest.setSystemTime(21 * DAY);
  expect(await ask()).toBe(true);
  expect(await AsyncStorage.getItem('toolTipKeybanner')).toBe(
    `{"count":2,"clicked":false,"lastVisibleTime":${21 * DAY}}`,
  );
});

test('what happens to one hint at the same moment all counts', async () => {
  // Changes run in the order of the calls: the first takes the only showing, and the second reads
  // a count of 1.
  const [one, other] = await Promise.all([
    isToolTipVisible('busy', 1),
    isToolTipVisible('busy', 1),
    setClicked('busy'),
  ]);
  expect([one, other]).toEqual([true, false]);
  // No limit is passed, so this refusal proves that the dismissal was not overwritten.
  expect(await isToolTipVisible('busy')).toBe(false);
});

test('an unreadable record is a new one; a storage that fails is for the caller', async () => {
  await AsyncStorage.setItem('toolTipKeybroken', '{"count":');
  expect(await isToolTipVisible('broken', 1)).toBe(true);

  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('Disk is full'));
  await expect(isToolTipVisible('broken')).rejects.toThrow('Disk is full');
  // The failure reached its own caller only, and did not block the queue for the next.
  expect(await isToolTipVisible('broken')).toBe(true);
});
