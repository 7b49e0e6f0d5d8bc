/*
 * Opens the whole screen against the simulated server and checks what a viewer sees, which
 * requests go out and what the host app is told. The helpers read two shared records, the traffic
 * list and the host's calls, while swipes and visible places are sent to the carousel as native
 * events. Traffic and device storage are emptied before each test, since both the counts and the
 * onboarding depend on them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { levelDesk } from '../../../simulator/api/levels';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press, pressBack } from '../../../simulator/host/press';
import { LivestreamService } from '../../app/LivestreamService';
import { ITEM_LENGTH } from '../parts/LevelCarousel';

/**
 * Only the text of each toast, without its duration.
 */
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * How often the page's main data was asked for; a second one means a reload.
 */
const landings = () => traffic.filter(({ path }) => path.endsWith('/levels/landing')).length;
/**
 * The level ranges asked for, in order. Query values are turned into numbers so that they compare
 * with plain pairs.
 */
const ranges = () =>
  traffic
    .filter(({ path }) => path.endsWith('/levels/preview'))
    .map(({ query }) => [Number(query.minLevel), Number(query.maxLevel)]);

/**
 * The prop can be found on several nested elements, as it is handed down; the last match is taken.
 */
const carousel = () =>
  screen.UNSAFE_getAllByProps({ snapToInterval: ITEM_LENGTH }).at(-1) as ReturnType<
    typeof screen.getByText
  >;

/**
 * Places count from 0 at the user's own level: for a user at level 7, place 2 is level 9.
 */
async function swipeTo(place: number) {
  const nativeEvent = {
    contentOffset: { x: place * ITEM_LENGTH, y: 0 },
    contentSize: { width: 12 * ITEM_LENGTH, height: ITEM_LENGTH },
    layoutMeasurement: { width: 2 * ITEM_LENGTH, height: ITEM_LENGTH },
  };
  // A drag comes before the scroll, as it does under a finger.
  fireEvent(carousel(), 'scrollBeginDrag', { nativeEvent });
  fireEvent.scroll(carousel(), { nativeEvent });
  await settle(100);
}

/**
 * Tells the list which index has come into view, without moving it.
 */
const seesLastPlace = (index: number) =>
  fireEvent(carousel(), 'viewableItemsChanged', { viewableItems: [{ index }] });

beforeEach(async () => {
  // The array is imported and shared, so it is emptied in place and not replaced.
  traffic.length = 0;
  await AsyncStorage.clear();
});
// Spies on the service and the storage would otherwise reach into the tests that follow.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Active Items', 'Unclaimed rewards'],
  ['FAQ', 'Levels, in short'],
])('back from %s shows the same level, and nothing was loaded again', async (button, title) => {
  await openScreen('Mission Zubi, onboarding');
  await press(screen.getByTestId('onboarding-footer-cta'));
  await swipeTo(2);
  expect(screen.getByText('Level 9 Rewards')).toBeOnTheScreen();

  await press(screen.getByLabelText(button));
  expect(screen.getByText(title)).toBeOnTheScreen();
  // A page that stood beneath would play its videos and take the back button.
  expect(screen.queryByText('Mission Zubi')).toBeNull();
  await pressBack();
  expect(screen.getByText('Level 9 Rewards')).toBeOnTheScreen();
  // One landing and one range, 7 to 7 + 5 = 12, for the whole way there and back.
  expect([landings(), ranges()]).toEqual([1, [[7, 12]]]);
  expect(closings()).toBe(0);
});

test('the first openings on a phone explain the levels, and greet nobody', async () => {
  // Storage is not cleared between the rounds. The stored count is none, then 1, then 2, and 2 is
  // no longer below the 2 that the server wants.
  const servers = { levelDesk: { onboardings: 2, popup: 'collect' } };
  for (const isExplained of [true, true, false]) {
    await openScreen('Mission Zubi', { servers });
    const button = screen.queryByTestId('onboarding-footer-cta');
    expect(button !== null).toBe(isExplained);
    if (button) await press(button);
    expect(screen.queryByText('Collect All') === null).toBe(isExplained);
    // Told as shown, or as what gave way.
    expect(trackedEvents(1284)).toEqual([
      expect.objectContaining({ onboardingEnabled: !isExplained, userLevel: 'Lv 7' }),
    ]);
    // Each round has to begin with a fresh mount, or the count would not be read again.
    screen.unmount();
  }
});

test('no greeting opens unseen under the questions of the challenges', async () => {
  // The landing data is loaded beneath the FAQ, but a covered page returns before it renders the
  // greeting.
  await openScreen('/user/levels/faq', { servers: { levelDesk: { popup: 'collect' } } });
  expect(landings()).toBe(1);
  expect(screen.queryByText('Collect All')).toBeNull();
  await pressBack();
  expect(closings()).toBe(1);
});

test('further levels follow whoever comes near the end, up to the highest', async () => {
  await openScreen('Mission Zubi', { servers: { levelDesk: { level: 21 } } });
  // Place 5 is level 26, the last of the first range, so 27 to 30 follow. Place 9 is level 30,
  // after which nothing is left to ask for, however often the end is seen.
  for (const place of [5, 9, 9]) {
    seesLastPlace(place);
    await settle();
  }
  expect(ranges()).toEqual([
    [21, 26],
    [27, 30],
  ]);
});

test('an answer without levels leaves the current one, and is not asked for again by itself', async () => {
  const ask = jest
    .spyOn(LivestreamService, 'getNextLevelPreview')
    .mockResolvedValue({ data: { levels: [] } });
  await openScreen('Mission Zubi');
  // The only level known is the current one, so place 0 is already the end. This asks for the
  // levels from 8 on; with 7 still the last one known, the range counts as failed and isn't
  // repeated by itself.
  seesLastPlace(0);
  await settle();
  expect(screen.getByText('Level 8 Rewards')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(2);
  await swipeTo(0);
  // A swipe by the user does ask again.
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a bought pass leads to the new level', async () => {
  await openScreen('Mission Zubi, profile', { servers: { levelDesk: { hasPass: true } } });
  await press(screen.getByText('Get it'));
  // Raised before the purchase, so that the reload after it finds the user at level 12.
  levelDesk.level = 12;
  await press(screen.getByText('Buy for'));
  expect(screen.getByText('Level 13 Rewards')).toBeOnTheScreen();
  // The new level id is a new key for the landing, which mounts afresh and asks from 12 on.
  expect(ranges()).toEqual([
    [7, 12],
    [12, 17],
  ]);
  expect(landings()).toBe(2);
  // One way to a purchase, from its first step to its last, and then a new one.
  const ways = trackedEvents(2118521294).map(({ storeFunnelId }) => storeFunnelId);
  // Four events carry the first id. The fifth comes from the newly mounted landing, which has
  // drawn its own.
  expect(ways.map((way) => way === ways[0])).toEqual([true, true, true, true, false]);
});

test('back closes the pass, and only then the page', async () => {
  await openScreen('Mission Zubi, express pass');
  await press(screen.getByText('Get it'));
  // The first press is used up by the pass, so the host is not yet asked to close the screen.
  await pressBack();
  expect(screen.queryByText('Buy for')).toBeNull();
  expect(closings()).toBe(0);
  await pressBack();
  expect(closings()).toBe(1);
});

test('a reward says how far it is to its own level', async () => {
  await openScreen('Mission Zubi');
  await press(screen.getByText('Crown frame'));
  // At the current level the distance is measured to the next level, at another one to that level
  // itself. The user's points are the same in both, so the two thresholds lie 12550 - 4550 = 8000
  // apart.
  expect(screen.getByText(/^Earn 4550 XP/)).toBeOnTheScreen();
  await pressBack();
  await swipeTo(2);
  await press(screen.getByText('Balloon frame'));
  expect(screen.getByText(/^Earn 12550 XP/)).toBeOnTheScreen();
});

test.each([
  ['failed', () => Promise.reject(new Error('down')), ['Error while fetching levels.']],
  ['holds nothing', () => Promise.resolve({}), []],
])('levels can be left and asked for again when the answer %s', async (_, answer, told) => {
  // Only the first answer is replaced, so Refresh gets the simulator's usual one. An answer
  // without data is no failed request, hence no toast, yet it leads to the same error page.
  jest.spyOn(LivestreamService, 'getUserLevelsAndBadges').mockImplementationOnce(answer as never);
  await openScreen('Mission Zubi, profile');
  expect(toasts()).toEqual(told);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  await press(screen.getByText('Refresh'));
  expect(screen.getByText('Level 8 Rewards')).toBeOnTheScreen();
});

test('a highest level without a number is congratulated all the same', async () => {
  // The level has neither id nor name, and the text must not print the gap.
  const landing = { profile: { curLevel: {}, isCurrentLevelHighest: true } };
  jest
    .spyOn(LivestreamService, 'getUserLevelsAndBadges')
    .mockResolvedValueOnce({ data: landing } as never);
  await openScreen('Mission Zubi');
  expect(screen.getByText(/^Congratulations on reaching/)).not.toHaveTextContent(/undefined/);
});

/**
 * Longer than a press takes to come through, and shorter than the 200 that the tests then wait.
 */
const later = () => new Promise((resolve) => setTimeout(resolve, 150));

test('who has left hears of no failure', async () => {
  jest.spyOn(LivestreamService, 'getUserLevelsAndBadges').mockImplementationOnce(async () => {
    await later();
    throw new Error('down');
  });
  await openScreen('Mission Zubi');
  await pressBack();
  // By now the request has failed, after the screen was left.
  await settle(200);
  expect(toasts()).toEqual([]);
});

test('an onboarding counts only when somebody has seen it', async () => {
  const KEY = '@SHOW_ONBOARDING_STORAGE_KEY';
  // The slow read leaves time to go back before the device has told its count.
  const read = jest.spyOn(AsyncStorage, 'getItem').mockImplementation(async () => {
    await later();
    return null;
  });
  const count = jest.spyOn(AsyncStorage, 'setItem');
  await openScreen('Mission Zubi, onboarding');
  // Shows that the key is the one really used; without it, the last check would pass with a
  // misspelt key too.
  expect(read).toHaveBeenCalledWith(KEY);
  await pressBack();
  await settle(200);
  expect(count).not.toHaveBeenCalledWith(KEY, expect.anything());
});
