/*
 * Checks that the welcome shows to newcomers once and can be closed by its button or by the back
 * button. Each test clears AsyncStorage first, since that is where an earlier visit is remembered.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';

test('newcomers hear once what a family is, however they close it', async () => {
  await AsyncStorage.clear();
  await openScreen('Family');
  expect(screen.getByText('Welcome to Zubi Family')).toBeOnTheScreen();
  fireEvent.press(screen.getAllByTestId('onboarding-close')[0] as never);
  await settle();
  expect(screen.queryByText('Welcome to Zubi Family')).toBeNull();

  // Keeps only the actions that name the onboarding, as other actions may be tracked under the
  // same event id.
  const told = () =>
    trackedEvents(8670282).flatMap(({ action }) => (/Onboarding/.test(action) ? [action] : []));
  expect(told()).toEqual(['Start Onboarding', 'Exit Onboarding']);
  screen.unmount();
  // Storage is not cleared this time, so the second visit must start no onboarding.
  await openScreen('Family');
  expect(told()).toEqual([]);
});

test('the back button closes it, and only then the page', async () => {
  await AsyncStorage.clear();
  await openScreen('Family');
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Welcome to Zubi Family')).toBeNull();
  // The first press is used up by the welcome, so the host is asked to close the screen only after
  // the second.
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  act(() => void pressHardwareBack());
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
