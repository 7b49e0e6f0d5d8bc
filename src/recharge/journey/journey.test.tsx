/*
 * Plays the way back from the recharge surfaces on whole screens: when the popup asks to stay,
 * when back leaves at once, and what quick or double presses do. The tests watch three things: the
 * popup's title, how often the host was told to close, and the lifetime count in the phone's
 * storage. That storage is emptied before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { EVENT_IDS } from '../../app/analytics/eventIds';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';

// It leaves the back button to the screen under it.
jest.mock('../../checkout/screen/PaymentScreen', () => ({ PaymentScreen: () => null }));

const DAILY = '@recharge-journey-daily-limit';
const LIFETIME = '@recharge-journey-lifetime-limit';
const variant = (name: string) => ({ variants: { zubi_live_recharge_popup_v1: name } });

/**
 * The control texts are used only outside a sale, so tests that need them switch the sale off.
 */
const noSale = { coinShop: { hasFlashSale: false } };

const sheet = 'Recharge sheet, back asks to stay';
/**
 * Counts the requests to close the whole surface, not the steps back within it.
 */
const closings = () => host.argsOf('Launcher.closeScreen').length;
const popup = () => screen.queryByText('Your coins are waiting');
/**
 * Null means that no popup was ever counted, which is stricter than seeing none on the screen.
 */
const shownEver = () => AsyncStorage.getItem(LIFETIME);

/** Longer than the taps of one press are apart. */
const rest = () => settle(350);
async function pressBack() {
  act(() => void pressHardwareBack());
  await rest();
}

beforeEach(() => AsyncStorage.clear());

test('asks twice a day, and the next day again', async () => {
  // The two showings belong to an old day, so today starts at 0 although the limit of 2 was
  // reached then.
  await AsyncStorage.setItem(DAILY, JSON.stringify({ limit: 2, lastUpdated: '01/01/2020' }));
  await AsyncStorage.setItem(LIFETIME, '2');
  await openScreen(sheet);
  // Every second press only closes the popup that the press before it has opened.
  for (const isShown of [true, false, true, false]) {
    await pressBack();
    expect(popup() !== null).toBe(isShown);
    expect(closings()).toBe(0);
  }
  await pressBack();
  expect(closings()).toBe(1);
  // 2 from before and 2 from today.
  expect(await shownEver()).toBe('4');
});

test('two quick presses show it once, and leave nothing', async () => {
  await openScreen(sheet);
  act(() => void pressHardwareBack());
  // Arrives while the first press is still reading the counts from storage.
  act(() => void pressHardwareBack());
  await settle();
  // No longer rest comes before this press, and still it must neither close the popup nor leave.
  await pressBack();
  expect(popup()).toBeOnTheScreen();
  expect(closings()).toBe(0);
  expect(await shownEver()).toBe('1');
});

test.each<[string, ScreenChanges]>([
  ['outside the experiment', { servers: variant('variant-1') }],
  ['without a pick', { path: '/virtual-gifting/recharge' }],
  ['in a sale that the editors have no words for', { servers: variant('variant-2') }],
])('%s, back leaves at once', async (_, changes) => {
  // An empty `control` would count as content, but a sale is on and `flashSale` is missing, so
  // there is nothing to say.
  const unsaid = { dailyLimit: 2, lifeTimeLimit: 5, control: {} };
  const documents = jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(unsaid);
  await openScreen(sheet, changes);
  documents.mockRestore();
  act(() => void pressHardwareBack());
  // Checked without a rest: in these cases the handler leaves before it waits for anything.
  expect(closings()).toBe(1);
  expect(await shownEver()).toBeNull();
});

test('a surface that has closed while the phone was looking stays closed', async () => {
  await openScreen(sheet);
  // Both happen before the counts are read, so the surface is gone by the time the popup could
  // open.
  act(() => {
    pressHardwareBack();
    fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
  });
  await rest();
  expect(closings()).toBe(1);
  expect(await shownEver()).toBeNull();
});

test.each([
  ['over it already', false],
  ['just opening', true],
])('a payment that is %s is not asked about', async (_, isQuick) => {
  const path = '/wallet/cheers/recharge/coins-1100';
  // Variant, pick and texts are all in place, so only the payment can keep the popup away.
  await openScreen('Wallet recharge', { path, servers: { ...variant('variant-2'), ...noSale } });
  act(() => {
    // The quick case presses back first, and the payment opens while the counts are being read.
    if (isQuick) pressHardwareBack();
    fireEvent.press(screen.getByText('Buy'));
  });
  await rest();
  // False means that nobody took the press: the surface has withdrawn its handler, and the mocked
  // payment has none.
  expect(pressHardwareBack()).toBe(false);
  await rest();
  expect(await shownEver()).toBeNull();
  expect(popup()).toBeNull();
});

test('a double tap on going on buys once', async () => {
  await openScreen(sheet);
  await pressBack();
  const goOn = screen.getByText('Continue recharging for');
  // Inside one `act` the second tap comes before the popup is rendered as hidden.
  act(() => {
    fireEvent.press(goOn);
    fireEvent.press(goOn);
  });
  await rest();
  expect(trackedEvents(EVENT_IDS.CLICKED_BUY)).toHaveLength(1);
  expect(popup()).toBeNull();
  expect(closings()).toBe(0);
});

test('a double tap on "Not Now" leaves once', async () => {
  // Opened from the tray, recharge has a screen under it, which a second step back would leave as
  // well.
  await openScreen('Gift tray', { servers: { ...variant('variant-2'), ...noSale } });
  await act(async () => fireEvent.press(screen.getByText('Recharge')));
  await rest();
  // Picks a pack, without which back would leave without asking.
  fireEvent.press(screen.getByText('500'));
  await pressBack();
  const leave = screen.getByText('Not Now');
  act(() => {
    fireEvent.press(leave);
    fireEvent.press(leave);
  });
  await rest();
  expect(screen.getByText('Recharge')).toBeOnTheScreen();
  expect(closings()).toBe(0);
});
