/*
 * Opens the checkout card in the simulator with different senders and checks which effect is sold,
 * how often, and where the user ends up. What the host names arrives as component data, what the
 * last screen names as route state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { coinTill } from '../../../simulator/api/coinPurchase';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { REST } from '../../app/hooks/useOneAtATime';

const CHECKOUT = 'Entry effect checkout';
const press = (text: string) => fireEvent.press(screen.getByText(text));
const requests = (path: string) => traffic.filter((request) => request.path.includes(path));
const steps = () => trackedEvents(2118521294);

// The next test's first press must not count as the second tap of this one's last.
afterEach(() => settle(REST));

test('sells what the host names, before what the last screen names, and once', async () => {
  // The host's own data stays at the simulator's default, which names "golden-gate" and "nudge-1";
  // both must win over the route state.
  await openScreen(CHECKOUT, {
    routeState: { storeItemId: 'comet', storeFunnelId: 'mini-profile-1' },
  });
  press('Get it for');
  press('Get it for');
  await settle();
  expect(requests('/items/purchase').map(({ sent }) => sent)).toEqual([
    { items: [{ itemId: 'golden-gate', quantity: 1 }], meta: { storeFunnelId: 'nudge-1' } },
  ]);
  // Each press is tracked, though only one request went out.
  expect(steps().map(({ action }) => action)).toEqual([
    'CheckoutScreenShown',
    'PaymentInitiated',
    'PaymentInitiated',
  ]);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('sells what the last screen names when the host names nothing', async () => {
  // Empty component data has no `storeData`, so the route state decides.
  await openScreen(CHECKOUT, { componentData: {}, routeState: { storeItemId: 'comet' } });
  expect(screen.getByText('Comet')).toBeOnTheScreen();
});

test('asks for nothing, and sells nothing, when nobody names an effect', async () => {
  await openScreen(CHECKOUT, { componentData: {} });
  expect(screen.getByText('OOPS!')).toBeOnTheScreen();
  // Covers the loading of an offer as well as its purchase.
  expect(requests('/items/')).toEqual([]);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

test('with too few coins the press leads to recharge', async () => {
  await openScreen(CHECKOUT);
  // Set after opening, so it is the purchase that gets refused.
  Object.assign(coinTill, { next: 'too few coins', tooFewCoins: 5001 });
  press('Get it for');
  await settle();
  expect(host.argsOf('Toast.show')).toEqual([['Not able to process your request.', 0]]);
  expect(screen.getByText('Buy')).toBeOnTheScreen();
});
