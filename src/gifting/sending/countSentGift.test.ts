/*
 * Checks the stored count of sent gifts, starting from an empty device.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { countSentGift } from './countSentGift';

const COUNT = '@disclaimer-show-count';

test('counts from the first gift on, and forgets none when the device cannot be read', async () => {
  await AsyncStorage.removeItem(COUNT);
  await countSentGift();
  await countSentGift();
  expect(await AsyncStorage.getItem(COUNT)).toBe('2');

  // A failed read must skip the write; counting from zero would replace the 2 with 1.
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  await countSentGift();
  expect(await AsyncStorage.getItem(COUNT)).toBe('2');
});
