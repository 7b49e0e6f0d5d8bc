import { Animated } from 'react-native';

/**
 * For unit tests whose components move: time stands still until a test lets it pass. The native half
 * of animations is missing there, and with it all that lies between their ends.
 */
export function playAnimations() {
  beforeEach(() => {
    jest.useFakeTimers();
    const { event, timing } = Animated;
    jest
      .spyOn(Animated, 'timing')
      .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
    jest
      .spyOn(Animated, 'event')
      .mockImplementation((mapping, config) =>
        event(mapping, { ...config, useNativeDriver: false }),
      );
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });
}
