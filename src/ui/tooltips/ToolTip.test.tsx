/*
 * Follows a hint from its first rendering to its end, on fake timers and with an emptied storage.
 * Each test moves the clock with pass and then looks for the text or for calls of onHide.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { startInteraction } from '../afterInteractions';
import { ToolTip } from './ToolTip';

const onHide = jest.fn();
const hint = (props?: ComponentProps<typeof ToolTip>) => (
  <ToolTip id="gifts" text="Send a gift" onHideTooltip={onHide} {...props} />
);
/**
 * The async form lets promises settle between timers; the hint needs that, as it shows only once
 * its record has been read.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const isShown = () => screen.queryByText('Send a gift') !== null;

beforeEach(async () => {
  await AsyncStorage.clear();
  onHide.mockReset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('it shows when the screen has come to rest, and hides after its time', async () => {
  const comeToRest = startInteraction();
  render(hint({ timeOut: 3 }));
  // Longer than the timeout of 3, yet nothing is over: the timer starts only when the interaction
  // has ended.
  await pass(5);
  expect(isShown()).toBe(false);
  comeToRest();
  await pass(2.9);
  expect(isShown()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
  await pass(0.2);
  expect(isShown()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('a hint that has been shown often enough stays away, and still tells when its time is over', async () => {
  // Unmounting calls off the pending showing before it is counted, so these two leave the single
  // allowed one to the third.
  render(hint({ count: 1 })).unmount();
  render(hint({ count: 1 })).unmount();
  render(hint({ count: 1 }));
  await pass(1);
  expect(isShown()).toBe(true);
  screen.unmount();
  await pass(10);
  // The timer went with the component, so its 8 seconds never end in a call.
  expect(onHide).not.toHaveBeenCalled();

  render(hint({ count: 1 }));
  // One second past the default timeout of 8, which runs even when the record refuses the hint.
  await pass(9);
  expect(isShown()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('dismissed by its own content it never comes back', async () => {
  const children = (dismiss: () => void) => <Text onPress={dismiss}>Got it</Text>;
  render(hint({ timeOut: -1, children }));
  await pass(3600);
  fireEvent.press(screen.getByText('Got it'));
  expect(isShown()).toBe(false);
  screen.unmount();
  // No count is passed, so only the stored dismissal can keep the hint away.
  render(hint({ children }));
  await pass(1);
  expect(isShown()).toBe(false);
});

test.each([true, false])(
  'a persistent hint asks no record: shown at all times when active (%p)',
  async (toolTipActive) => {
    // A count of 0 would refuse any hint that asked its record.
    render(hint({ persistent: true, count: 0, toolTipActive }));
    expect(isShown()).toBe(toolTipActive);
    await pass(60);
    expect(isShown()).toBe(toolTipActive);
    expect(await AsyncStorage.getAllKeys()).toEqual([]);
  },
);
