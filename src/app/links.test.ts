/*
 * Checks what the user sees and what gets reported when a link can't be opened, using the calls
 * that the simulated host records.
 */
import { Linking } from 'react-native';
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { ErrorHandler } from './errors/ErrorHandler';
import { openChromeCustomTab, openProfile, openUrl } from './links';

beforeEach(() => startHost('android'));

test('a link that nothing can open shows a toast and is reported', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  jest
    .spyOn(Linking, 'openURL')
    .mockRejectedValueOnce(new Error('no app for upi://pay?pa=asha@bank'));
  // The rejection is caught inside `openUrl`, so this await doesn't throw.
  await openUrl('upi://pay?pa=asha@bank');
  expect(host.argsOf('Toast.show')).toEqual([['Error opening url', 0]]);
  // The report stops before the "?", so the payee in the query stays out of it.
  expect(report).toHaveBeenCalledWith('Error opening Linking url upi://pay');
});

test('without an address or an id nothing opens', async () => {
  await openUrl('');
  openChromeCustomTab();
  openProfile('');
  // Each call ends in a toast and launches nothing: a launch would show up here as one more call.
  expect(host.calls.map(({ args: [text] }) => text)).toEqual([
    'Url not found.',
    'Url not found',
    'Profile Id not found.',
  ]);
});
