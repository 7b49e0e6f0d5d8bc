import { Linking } from 'react-native';
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { ErrorHandler } from './errors/ErrorHandler';
import { openChromeCustomTab, openProfile, openUrl } from './links';

beforeEach(() => startHost('android'));

test('a link that nothing can open shows a toast and is reported', async () => {
  const failure = new Error('no app');
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(failure);
  await openUrl('upi://pay');
  expect(host.argsOf('Toast.show')).toEqual([['Error opening url', 0]]);
  expect(report).toHaveBeenCalledWith('Error opening Linking url upi://pay', failure);
});

test('without an address or an id nothing opens', async () => {
  await openUrl('');
  openChromeCustomTab();
  openProfile('');
  expect(host.calls.map(({ args: [text] }) => text)).toEqual([
    'Url not found.',
    'Url not found',
    'Profile Id not found.',
  ]);
});
