/*
 * Follows the screens that stop a purchase, from opening to leaving. A sheet over the packs must
 * go back to them, while a screen that was opened directly must close the host's screen, which
 * closings() counts. The last test renders the phone check alone in a router and reads the
 * resulting location.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import type { RechargeOption } from '../../app/rechargeOption';
import { createLocation } from '../../app/router/history';
import { Router, useHistory, useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { CashoutVerificationModal } from '../../wallet/phoneCheck/CashoutVerificationModal';
import { openLockMessage } from '../packs/openLockMessage';

const lockedPack = {
  disabledMessage: { title: 'Not yet', text: 'At level 10' },
} as RechargeOption;

// The page wants the back button for itself, whatever lies over it.
const mockPageBack = jest.fn(() => true);
/**
 * Jest lifts the mock below above the imports and lets its factory refer to outside variables only
 * if their names begin with "mock", in any case.
 */
function MockWalletPage() {
  useBackHandler({ onBackPressed: mockPageBack });
  const history = useHistory();
  return <Text onPress={() => openLockMessage(history, lockedPack)}>Locked pack</Text>;
}
jest.mock('../surface/RechargeScreenBody', () => ({
  RechargeScreenBody: () => <MockWalletPage />,
}));

/**
 * Tells going back inside the app (0) from closing the whole screen (1).
 */
const closings = () => host.argsOf('Launcher.closeScreen').length;

// The mock is shared by the whole file, so its calls would otherwise carry over.
beforeEach(() => mockPageBack.mockClear());

/**
 * Functions, because the sheet they look for isn't there until the test has opened it.
 */
const waysOut: [string, () => void][] = [
  ['the back button', () => act(() => void pressHardwareBack())],
  ['a tap outside', () => fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'))],
  ['its button', () => fireEvent.press(screen.getByText('Close'))],
];

// The page's handler was registered first and claims every press by returning true. That it isn't
// called shows that the sheet on top takes the back button.
test.each(waysOut)('%s leads from a locked pack back to the packs', async (_, leave) => {
  await openScreen('/wallet/cheers/recharge');
  fireEvent.press(screen.getByText('Locked pack'));
  await settle();
  expect(screen.getByText('At level 10')).toBeOnTheScreen();
  leave();
  await settle();
  expect(screen.queryByText('At level 10')).toBeNull();
  expect(screen.getByText('Locked pack')).toBeOnTheScreen();
  expect(mockPageBack).not.toHaveBeenCalled();
  expect(closings()).toBe(0);
});

/**
 * An empty message must read like a missing one, not leave the screen blank.
 */
const untold = { blockedRechargeData: { rechargeBlockedMessage: '' } };
test.each([
  ['/recharge-blocked-screen', undefined, 'OOPS!'],
  ['/wallet/payment/blocked-payment', undefined, 'Something went wrong. Please try again'],
  ['/wallet/payment/blocked-payment', untold, 'Something went wrong. Please try again'],
])('%s, told %j, says something and has a way out', async (path, routeState, text) => {
  // Nothing lies beneath the first screen, so its button has to close it.
  await openScreen(path, { routeState });
  expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Close'));
  await settle();
  expect(closings()).toBe(1);
});

/**
 * Writes the location out as JSON, so that the test can read path, search and state from the tree.
 */
const Place = () => <Text testID="place">{JSON.stringify(useLocation())}</Text>;

test('the check of the phone number learns what it is for', () => {
  const onClose = jest.fn();
  // The referrer in the first location must survive the move to the verification page.
  render(
    <Router first={createLocation('/wallet/cheers/recharge?referrer=store')}>
      <Place />
      <CashoutVerificationModal visible onClose={onClose} flowScreen="CASH_IN_IOS" />
    </Router>,
  );
  // Verify moves on without calling onClose; Cancel, further down, is what calls it.
  fireEvent.press(screen.getByText('Verify'));
  expect(JSON.parse(screen.getByTestId('place').props.children)).toMatchObject({
    pathname: '/cashout/verification',
    search: expect.stringContaining('referrer=store&'),
    state: { flowScreen: 'CASH_IN_IOS' },
  });
  // Its owner leaves with the screen.
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
