/*
 * Opens the choice of gateways twice on one simulated device to see that the notice comes only the
 * first time.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { settle } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { GaipPayments } from './GaipPayments';

const press = (text: string) => fireEvent.press(screen.getByText(text));

async function open(initiatePayment = jest.fn()) {
  render(<GaipPayments paymentOptions={['APPST', 'GPLAY']} initiatePayment={initiatePayment} />);
  await settle();
  return initiatePayment;
}

test('what the choice decides is explained on the first opening alone', async () => {
  startHost('android');
  // What has been seen is kept in storage, so a leftover from elsewhere would hide the notice.
  await AsyncStorage.clear();
  await open();
  press('Learn more');
  expect(host.argsOf('Launcher.launch')[0]?.[1]).toBe('learn_more_giap_policy');
  press('Continue');
  expect(screen.getByText('Choose how to check out')).toBeOnTheScreen();
  // Storage is not cleared between the two openings, so the second goes straight to the choice.
  // Otherwise "Zubi" could not be pressed.
  screen.unmount();

  const initiatePayment = await open();
  press('Zubi');
  // The look is ours, what it stands for isn't.
  expect(initiatePayment).toHaveBeenCalledWith('APPST');
});
