/*
 * Checks how long ExpireStorage keeps a value and what it does with odd records and failures. A
 * fake clock that starts at 0 makes the moment of expiry a round number.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { ErrorHandler } from '../errors/ErrorHandler';
import { ExpireStorage } from './ExpireStorage';

const MINUTE = 60_000;
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test.each([
  ['five minutes', 5, 5],
  ['a week, unless told otherwise', undefined, 7 * 24 * 60],
])('keeps a value for %s', async (_, life, minutes) => {
  await ExpireStorage.setItem('check', { label: '1' }, life);
  jest.setSystemTime(minutes * MINUTE);
  expect(await ExpireStorage.getItem('check')).toEqual({ label: '1' });
  // Five minutes end at 300,000 ms. At exactly that time the value is still given out, and one
  // millisecond later it is gone, from the device too.
  jest.setSystemTime(minutes * MINUTE + 1);
  expect(await ExpireStorage.getItem('check')).toBeNull();
  expect(await AsyncStorage.getItem('check')).toBeNull();
});

// "some day" parses to NaN, which is never less than the present time.
test.each(['{"value":1}', '{"value":1,"expireAt":"some day"}'])(
  'a record without a date stays: %s',
  async (text) => {
    await AsyncStorage.setItem('check', text);
    expect(await ExpireStorage.getItem('check')).toBe(1);
  },
);

test('what cannot be read or written is reported', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  expect(await ExpireStorage.getItem('check')).toBeNull();
  // JSON has no form for a BigInt, so this fails before the device is asked to write.
  await ExpireStorage.setItem('check', 1n);
  expect(report.mock.calls.map(([message]) => message)).toEqual([
    '[ExpireStorage]: Error in getItem for key: check',
    '[ExpireStorage]: Error in setItem for key: check',
  ]);
});
