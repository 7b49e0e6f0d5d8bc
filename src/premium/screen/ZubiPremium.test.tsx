/*
 * Opens the premium screen in the simulator under named scenarios and checks what is seen,
 * requested, tracked and closed. Presses go through the simulated host and its hardware back
 * button, and the helpers below read the recorded traffic and events. Timers are fake throughout,
 * so time passes only when a helper moves it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press } from '../../../simulator/host/press';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { createLocation } from '../../app/router/history';
import { Router } from '../../app/router/Router';
import { PremiumHeader } from '../PremiumHeader';
import { beginPurchase } from '../pendingPayment';
import { ZubiPremiumService } from '../service';

const sees = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * The plan types asked for, in order of the requests. Undefined stands for a request that named
 * none.
 */
const wanted = () =>
  traffic
    .filter(({ method, path }) => method === 'GET' && path.endsWith('/v1/subscription'))
    .map(({ query }) => query.planType);
const clicks = () => trackedEvents(1286094095).map(({ ItemsClicked }) => ItemsClicked);

beforeEach(() => {
  jest.useFakeTimers();
  // Reporting does nothing here, so tests that provoke errors can run through. restoreAllMocks
  // undoes it after each test.
  jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  beginPurchase('', {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the screen can be left while it loads', async () => {
  // A promise that never settles keeps the screen loading for the whole test.
  jest.spyOn(ZubiPremiumService, 'fetchSubscriptionApi').mockReturnValue(new Promise(() => {}));
  await openScreen('Premium');
  await press(screen.getByLabelText('Back'));
  expect(closings()).toBe(1);
});

test('without a network the screen can be left, or loaded again', async () => {
  await openScreen('Premium', { condition: 'offline' });
  // The network recovers after the first load has failed, so Refresh is what brings the plans. The
  // screen is then opened offline once more to try the other way out.
  network.condition = 'good';
  await press(screen.getByText('Refresh'));
  sees('GET ZUBI BLUE');

  await openScreen('Premium', { condition: 'offline' });
  await press(screen.getByLabelText('Back'));
  expect(closings()).toBe(1);
});

test('a visitor isn’t sent to try again', async () => {
  await openScreen('Premium, logged out');
  sees('You are not logged in');
  expect(screen.queryByText('Refresh')).toBeNull();
});

// An unknown planType is treated as no choice. For the expiring plan the first request names no
// type and the second asks for BLUE, so two views are tracked as well.
test.each<[string, string, (string | undefined)[], string]>([
  ['Premium, both plans', '?planType=PLUS', ['PLUS'], 'GET ZUBI PLUS'],
  ['Premium, both plans', '?planType=odd', [undefined], 'GET ZUBI BLUE'],
  // Whoever has a plan and no choice sees their own.
  ['Premium, expiring', '', [undefined, 'BLUE'], 'GET EXTENSION'],
])('%s at %s asks for %j, and sells with "%s"', async (name, query, planTypes, button) => {
  await openScreen(name, { path: `/zubi-premium/${query}` });
  expect(wanted()).toEqual(planTypes);
  sees(button);
  expect(trackedEvents(1434350241)).toHaveLength(planTypes.length);
});

test.each([
  ['Premium, nothing', 'Coming Soon on Zubi....'],
  ['Premium, rejected', 'Your application got rejected. Contact Help & Support'],
])('%s reads "%s"', async (name, message) => {
  await openScreen(name);
  sees(message);
  // The banner gives its header no menu handler, so this press must track nothing.
  await press(screen.getByLabelText('Menu'));
  expect(clicks()).toEqual([]);
});

test('whoever still has to send a document is asked before they leave', async () => {
  await openScreen('Premium, document missing');
  // The second press must neither leave nor close the question, yet it is tracked as another
  // "Back".
  for (const _ of [1, 2]) {
    act(() => void pressHardwareBack());
    await settle();
    sees('Are you sure?');
  }
  await press(screen.getByText('PROCEED TO UPLOAD'));
  expect(screen.queryByText('Are you sure?')).toBeNull();
  expect(clicks()).toEqual(['Back', 'Back', 'Proceed Upload']);
  expect(closings()).toBe(0);
});

test('the back button closes the menu first', async () => {
  await openScreen('Premium');
  // Several elements may carry this label, and the last one is pressed. The cast is there because
  // at() can return undefined.
  await press(screen.getAllByLabelText('Menu').at(-1) as ReturnType<typeof screen.getByText>);
  sees('Questions');
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Questions')).toBeNull();
  expect(closings()).toBe(0);
});

// The result of pressHardwareBack tells whether a handler took the press: false on the payment
// path, true on the page itself.
test('the header leaves the back button to a payment over it', () => {
  const show = (path: string) =>
    render(
      <Router first={createLocation(path)}>
        <PremiumHeader />
      </Router>,
    );
  show('/zubi-premium/payment');
  expect(pressHardwareBack()).toBe(false);
  show('/zubi-premium');
  expect(pressHardwareBack()).toBe(true);
});
