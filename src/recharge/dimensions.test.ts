/*
 * Turns the mocked window and expects the exported object itself to change.
 */
import { Dimensions } from 'react-native';
import { dimensions } from './dimensions';

test('the measures follow the phone as it turns', () => {
  const upright = Dimensions.get('window');
  expect(dimensions).toEqual({ windowWidth: upright.width, windowHeight: upright.height });
  // Swaps the sides; Dimensions.set then tells the listeners, which update the measures in place.
  const turned = { ...upright, width: upright.height, height: upright.width };
  Dimensions.set({ window: turned, screen: turned });
  expect(dimensions).toEqual({ windowWidth: turned.width, windowHeight: turned.height });
});
