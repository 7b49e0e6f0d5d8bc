/*
 * Checks that a failed website payment is told by toast and report without the sign-in link, and
 * that nothing opens once the user has left.
 */
import { Linking } from 'react-native';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { PaymentsService } from '../service';
import { openWebsitePayment } from './openWebsitePayment';

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL');
const fetchUuid = jest.spyOn(PaymentsService, 'fetchUuid');

beforeEach(() => {
  startHost('android');
  report.mockClear();
  // The rejection names the whole URL, code included, so a report that passed this error on would
  // fail the test below.
  openURL.mockReset().mockImplementation((url) => Promise.reject(new Error(`No app for ${url}`)));
});

test.each([
  ['Error in redirecting to web', 'a-way-in'],
  ['Error in fetching payment identifier', undefined],
])('tells "%s", and nobody how to sign in', async (message, uuid) => {
  fetchUuid.mockResolvedValue({ payload: { uuid } });
  await openWebsitePayment('https://zubi.example/coins');
  // The function doesn't wait for openURL, so the catch behind it is given a turn here.
  await Promise.resolve();
  expect(host.argsOf('Toast.show')).toEqual([[message, 0]]);
  // The undefined shows that no error went along with the message.
  expect(report.mock.calls).toEqual([[message, undefined]]);
});

test('opens nothing for a user who has left meanwhile', async () => {
  fetchUuid.mockResolvedValue({ payload: { uuid: 'a-way-in' } });
  await openWebsitePayment('https://zubi.example/coins', () => false);
  expect(openURL).not.toHaveBeenCalled();
});
