/*
 * Covers the round trip of values through the device, the reading of texts that were stored by
 * other means, and failures. Foreign texts are written straight to AsyncStorage, under the "@"
 * that the functions put before each key.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getDataAsyncStorage, removeValueAsyncStorage, setDataAsyncStorage } from './deviceStorage';

test.each([3, 'plain words', { list: [1, { deep: null }], text: 'a "quoted" \\ [bit]' }, []])(
  'keeps %j until it is removed',
  async (value) => {
    await setDataAsyncStorage(value, 'kept');
    expect(await AsyncStorage.getItem('@kept')).toBe(JSON.stringify(value));
    expect(await getDataAsyncStorage('kept')).toEqual(value);
    await removeValueAsyncStorage('kept');
    expect(await getDataAsyncStorage('kept')).toBeNull();
  },
);

// "True" isn't a JSON word because case counts, so it comes back as plain text. Half a record
// consists of JSON parts only, so it is parsed, fails, and gives undefined.
test.each([
  ['words of somebody else', 'seen twice', 'seen twice'],
  ['a word that JSON writes otherwise', 'True', 'True'],
  ['an empty text', '', undefined],
  ['half a record', '{"count":3', undefined],
])('reads %s', async (_, text, value) => {
  await AsyncStorage.setItem('@foreign', text);
  expect(await getDataAsyncStorage('foreign')).toBe(value);
});

test('a failing device stops nobody', async () => {
  const failure = () => Promise.reject(new Error('disk'));
  jest.spyOn(AsyncStorage, 'getItem').mockImplementationOnce(failure);
  jest.spyOn(AsyncStorage, 'setItem').mockImplementationOnce(failure);
  // An object that holds itself makes JSON.stringify throw, which must end as quietly as a failing
  // device.
  const circular: { self?: object } = {};
  circular.self = circular;

  // Undefined, and not the null that stands for a missing entry.
  await expect(getDataAsyncStorage('any')).resolves.toBeUndefined();
  await expect(setDataAsyncStorage(1, 'any')).resolves.toBeUndefined();
  await expect(setDataAsyncStorage(circular, 'any')).resolves.toBeUndefined();
});
