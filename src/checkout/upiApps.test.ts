/*
 * Checks which UPI apps are reported as installed and whether a payment link names its app.
 */
import { Linking } from 'react-native';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { checkAndMapUrlSchemes, validateUpiDeeplink } from './upiApps';

test('an app that the system refuses to look for hides none of the others', async () => {
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => {
    if (url === 'credpay://') throw new Error('Add credpay to LSApplicationQueriesSchemes');
    return url !== 'gpay://';
  });
  // Of the four schemes, `gpay` is absent and `credpay` throws, which leaves two, in the order of
  // the list.
  expect(await checkAndMapUrlSchemes()).toEqual(['com.phonepe.app', 'net.one97.paytm']);
  expect(report).toHaveBeenCalledTimes(1);
});

// The position of "upi" decides: 0 in the first link, 8 in the second and -1 in the empty one.
// Only a position above 0 counts.
test.each([
  ['upi/pay?pa=zubi@bank', false],
  ['phonepe/upi/pay', true],
  ['', false],
])('%j names its app: %s', (link, namesApp) => expect(validateUpiDeeplink(link)).toBe(namesApp));
