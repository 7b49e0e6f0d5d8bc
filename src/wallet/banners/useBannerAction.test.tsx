/*
 * Checks the address that a web page is opened with, then where each type of banner leads from the
 * recharge screen. That screen's body is replaced by a text that shows the current path and, when
 * pressed, hands the banner in a shared variable to the hook. What the text shows afterwards, or
 * what the host and the system were asked, tells the destination.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { useLocation } from '../../app/router/Router';
import { useBannerAction } from './useBannerAction';
import { webAddress } from './webAddress';

const guest = { packages: [], tenant: 'zubi', referrer: 'a  b c', userId: '-1' };

// Without known apps the query begins with "?&", and each space of the referrer becomes its own
// underscore. In the second row "com.other" has no number and is dropped, while the others keep
// their order: p=3, then p=1. The "&" and "#" inside the ids are encoded, so they can't begin
// another value.
test.each([
  [guest, 'https://pay/wallet?&tenant=zubi&referrer=a__b_c&userId=-1'],
  [
    {
      packages: ['net.one97.paytm', 'com.other', 'com.phonepe.app'],
      tenant: 'fenwa',
      referrer: 'x',
      livestreamId: 'live&userId=2',
      userId: '1#',
    },
    'https://pay/wallet?p=3&p=1&tenant=zubiff&referrer=x&liveStreamId=live%26userId%3D2&userId=1%23',
  ],
])('tells the web page who comes: %j', (visitor, address) => {
  expect(webAddress('https://pay/wallet', visitor)).toBe(address);
});

let mockPress: [Parameters<ReturnType<typeof useBannerAction>['onBannerPressed']>[0], unknown?];
/**
 * Jest moves jest.mock above the rest of the file and lets its factory use outer names like this
 * one only if they begin with "mock".
 */
function MockPage() {
  const { onBannerPressed } = useBannerAction();
  const { pathname, search } = useLocation();
  return <Text onPress={() => onBannerPressed(...mockPress)}>{pathname + search}</Text>;
}
jest.mock('../../recharge/surface/RechargeScreenBody', () => ({
  RechargeScreenBody: () => <MockPage />,
}));

async function press(...banner: typeof mockPress) {
  await openScreen('/wallet/cheers/recharge/?referrer=store');
  // Read only when the text is pressed, so it must be set before that but may wait until the
  // screen is open.
  mockPress = banner;
  fireEvent.press(screen.getByText(/referrer=store/));
  await settle();
}

// The last column is a part of the path shown after the press. A redirect without an address, and
// a type that the hook has no case for, leave the user where they were, with the store as
// referrer.
test.each<[...typeof mockPress, string]>([
  ['INFLOW_OFFER', undefined, '/wallet/cheers/recharge?referrer=recharge_options&'],
  [
    'NATIVE_REDIRECT',
    { redirectUrl: '/wallet/cheers/recharge/coins-50?x=1', referrer: 'offer' },
    '/wallet/cheers/recharge/coins-50?x=1&referrer=offer&',
  ],
  ['NATIVE_REDIRECT', {}, '&referrer=store'],
  ['WELCOME_BACK', { redirectUrl: '/x' }, '&referrer=store'],
])('%s with %j leads to %s', async (type, action, path) => {
  await press(type, action);
  expect(screen.getByText(path, { exact: false })).toBeOnTheScreen();
});

test('the host opens what it knows, and the system the rest', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await press('LAUNCHER_ACTION', { type: 'profile', userId: '7' });
  // The hook's default referrer is written into the banner's details and also passed beside them.
  expect(host.argsOf('Launcher.launch')).toEqual([
    [
      JSON.stringify({ type: 'profile', userId: '7', referrer: 'recharge_options' }),
      'recharge_options',
    ],
  ]);
  await press('REDIRECT', { redirectUrl: 'https://pay/offer' });
  expect(openURL.mock.calls).toEqual([
    [expect.stringMatching(/^https:\/\/pay\/offer\?.*&referrer=store&liveStreamId=live-1&userId=/)],
  ]);
  expect(trackedEvents(1296)).toMatchObject([{ currentScreen: 'store', livestreamId: 'live-1' }]);
  // Without a page of its own, it leads to the wallet's.
  await press('REDIRECT', { redirectUrl: '' });
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(/^http.*\/wallet\?/));
});
