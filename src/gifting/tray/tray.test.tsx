/*
 * Drives the whole tray inside a simulated host: a screen is opened by name, texts and labels are
 * pressed, and then the screen, the tracked events or the network traffic are compared. Several
 * tests prepare storage, the gift store or a failing request, and that has to happen before the
 * screen opens, since opening it starts the requests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { traffic } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { inLiveRoom } from '../../../simulator/panel/hostScreens';
import type { Opening } from '../../../simulator/panel/opening';
import { VgService } from '../data/service';
import { useVgStore } from '../data/store';

const TRAY_OPENED = 778;
const GIFT_SELECTED = 779;
const GIFT_PURCHASE = 2118521294;

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Waits after the press, so that the purchase has gone through before its event is looked up.
 */
const send = async () => {
  fireEvent.press(screen.getByLabelText('sendButtonWithIcon'));
  await settle();
};

/**
 * Differs from the ordinary live room only in the two free cheers fields, which is why the event
 * names another referrer.
 */
const fromFreeCheersSheet = {
  ...inLiveRoom,
  liveStreamData: {
    ...inLiveRoom.liveStreamData,
    freeCheersEnabled: true,
    freeCheersSource: 'bottom_sheet',
  },
};

test.each<[string, Partial<Opening>, object]>([
  [
    'Gift tray',
    {},
    {
      way: 'LiveStream',
      livestreamId: 'live-1',
      hostId: '1002',
      referrer_component: 'livestream',
      current_screen: 'livestream',
      user_role: 'viewer',
    },
  ],
  [
    'Gift tray, free cheers',
    { componentData: fromFreeCheersSheet },
    { way: 'LiveStream', referrer_component: 'Free Claim' },
  ],
  [
    'Gift tray, short video',
    {},
    { way: 'Analytics', livestreamId: 'unknown', videoId: 'video-1', user_role: null },
  ],
])('tells once that "%s" was opened', async (name, changes, event) => {
  await openScreen(name, changes);
  // The expected array has one entry, and toMatchObject compares the length of arrays, so a second
  // opening event would fail. Further fields in the event are allowed.
  expect(trackedEvents(TRAY_OPENED)).toMatchObject([
    { cheers_balance: 1250, gift_category_name: 'POPULAR', ...event },
  ]);
});

// The two failures differ: without the gifts the opening is still told, with the category
// "unknown", but without the balance no event goes out.
test.each([
  ['getGiftsData', [{ gift_category_name: 'unknown', cheers_balance: 1250 }]],
  ['getBalance', []],
] as const)('an opening without an answer to %s', async (request, events) => {
  jest.spyOn(VgService, request).mockRejectedValueOnce(new Error('500'));
  await openScreen('Gift tray');
  expect(trackedEvents(TRAY_OPENED)).toMatchObject(events);
});

test("a gift from yesterday's tray gets today's price, and keeps its number", async () => {
  await openScreen('Gift tray');
  const { giftingSheetData, fetchGiftingSheetData } = useVgStore.getState();
  // Turns the first price of 249 into 199 in the JSON text, so the store holds an outdated copy
  // while the service still answers 249.
  const yesterday = JSON.stringify(giftingSheetData).replace('Currency":249', 'Currency":199');
  act(() => useVgStore.setState({ giftingSheetData: JSON.parse(yesterday) }));
  press('Teddy Bear');
  // Raises the count from 1 to 2, so the footer shows 2 × 199 = 398, and after the new fetch 2 ×
  // 249 = 498. Had the count been lost, it would show 249.
  fireEvent(screen.getByLabelText('GiftCountIncrease'), 'pressIn');
  const footer = within(screen.getByLabelText('GiftSelectionFooter'));
  expect(footer.getByText('398')).toBeOnTheScreen();
  await act(() => fetchGiftingSheetData('live-1', false));
  expect(footer.getByText('498')).toBeOnTheScreen();
});

test('one id ties a choice to its purchase, and another one the next', async () => {
  async function buy() {
    await openScreen('Gift tray');
    press('Rose');
    await send();
    const ids = [GIFT_SELECTED, GIFT_PURCHASE].map((id) => trackedEvents(id)[0]?.storeFunnelId);
    // The tray makes its id when it mounts, from the user's id and the time in milliseconds.
    // Without this unmount the second purchase could carry the first one's id.
    screen.unmount();
    expect(ids[0]).toMatch(/^1001_\d+$/);
    expect(ids[1]).toBe(ids[0]);
    return ids[0];
  }
  expect(await buy()).not.toBe(await buy());
});

test('whoever has free coins learns how to send first, and of themes after that', async () => {
  // Removes the stored mark of the theme onboarding, so that its hint is due here.
  await AsyncStorage.removeItem('@themed-gift-onboarding');
  jest.useFakeTimers();
  await openScreen('Gift tray, free cheers');
  await settle(1000);
  // Both hints begin with "Tap ", so this list shows which one is up and also that they never
  // stand together at the moments checked.
  const hints = () => screen.queryAllByText(/^Tap /).map(({ props }) => props.children);
  expect(hints()).toEqual(['Tap here to send gift']);
  await settle(8000);
  expect(hints()).toEqual(['Tap for more themes']);
});

test('coins that nobody can count don’t keep the themes from being explained', async () => {
  await AsyncStorage.removeItem('@themed-gift-onboarding');
  // With no coins known and the balance request failing, no gift gets selected. The send nudge is
  // then due only while the answer is awaited, and afterwards the hint about themes gets its turn.
  useVgStore.setState({ inflowBalance: 0 });
  jest.spyOn(VgService, 'getBalance').mockRejectedValueOnce(new Error('away'));
  await openScreen('Gift tray, free cheers');
  expect(screen.getByText('Tap for more themes')).toBeOnTheScreen();
});

test('the streamer turns from the gifts to send to those received', async () => {
  await openScreen('Gift tray, streamer');
  press('Bouquet');
  await settle();
  // The two amounts work as the switch: this one leads to the received gifts, and 730 further down
  // leads back.
  press('3,120');
  await settle();
  expect(screen.queryByText('Sunflower')).toBeNull();
  expect(screen.getByText('the_real_meera_official')).toBeOnTheScreen();
  expect(screen.queryByLabelText('GiftSelectionFooter')).toBeNull();
  expect(trackedEvents(777)).toMatchObject([{ referrer_component: 'Gifting Tray Toggle' }]);

  // Only requests from here on count. Two quick presses on Refresh must lead to a single one.
  const before = traffic.length;
  fireEvent.press(screen.getByLabelText('Refresh'));
  fireEvent.press(screen.getByLabelText('Refresh'));
  await settle();
  expect(traffic.slice(before).map(({ path }) => path)).toEqual([
    expect.stringMatching(/receivedGifts$/),
  ]);

  press('730');
  await settle();
  expect(screen.getByLabelText('GiftSelectionFooter')).toBeOnTheScreen();
  expect(screen.getByText('Sunflower')).toBeOnTheScreen();
});

// A lone brace is broken JSON and has to act like no offer. The short video has the flag set and
// still shows no badge, because GiftTray leaves it out there.
test.each<[string, string, unknown, boolean]>([
  ['offered', 'Gift tray', { entry_touchpoints: { gifting_tray: true } }, true],
  ['not offered', 'Gift tray', {}, false],
  ['badly configured', 'Gift tray', '{', false],
  ['elsewhere', 'Gift tray, short video', { entry_touchpoints: { gifting_tray: true } }, false],
])('a league that is %s', async (_, name, live_league_config, isShown) => {
  await openScreen(name, { configuration: { live_league_config } });
  const badge = screen.queryByLabelText('Live league');
  expect(badge !== null).toBe(isShown);
  // Rows that expect no badge are done here, as there is nothing to press.
  if (!badge) return;
  fireEvent.press(badge);
  await settle();
  expect(trackedEvents(587513600)).toMatchObject([
    { referrerComponent: 'Viewer Gifting Tray Badge', livestreamId: 'live-1' },
  ]);
});
