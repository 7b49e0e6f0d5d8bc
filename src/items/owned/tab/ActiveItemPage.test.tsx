/*
 * Puts single tabs of owned items through activating, removing and recharging, above all boosters,
 * which start after a question and end by the clock. Tests set `itemDesk` or `network.condition`
 * to decide how the server reacts, press by visible text, and let fake time pass. They then
 * compare the bodies of the changes sent, the number of times the booster tab was loaded, and what
 * is on screen. `traffic` is emptied before each test, so the counts start at zero.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { itemDesk } from '../../../../simulator/api/items';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, showScreen } from '../../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../../simulator/native/backHandler';
import { LivestreamService } from '../../../app/LivestreamService';
import type { UserItemsTabPage } from '../../types';
import * as facts from '../card/cardFacts';

const LIVE_SPOT = 'Active items, live spot';
const QUESTION = 'Start your booster?';
/** Its button stands before that of a bonus. */
const TRIPLE_XP = -2;
/**
 * Counted from the end, as `at` takes it: -1 is the last `Activate` on the tab, and this one
 * stands just before `TRIPLE_XP`.
 */
const DOUBLE_XP = -3;

/**
 * The async variant lets promises settle between timers, so an answer and the draw that follows it
 * fit into one call.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** Twice, as quick thumbs do. The finger then rests, as every guard wants it to. */
async function press(text: string, which = 0) {
  // Looked up once, so both presses hit the same element even if the first one changes what is
  // drawn.
  const button = screen.getAllByText(text).at(which) as never;
  fireEvent.press(button);
  fireEvent.press(button);
  await pass(400);
}
async function goBack() {
  act(() => void pressHardwareBack());
  await pass(400);
}
const sees = (text: string) => screen.queryByText(text) !== null;

const requests = (method: string, place: string) =>
  traffic.filter((seen) => seen.method === method && seen.path.includes(place));
const changes = () => requests('PATCH', '/user-items/').map(({ sent }) => sent);
/**
 * Opening the tab counts as the first load.
 */
const loads = () => requests('GET', '/item-tabs/special_items').length;

beforeEach(() => {
  // `advanceTimers` lets the fake clock also move along with real time, so waits that no test
  // advances by hand still end.
  jest.useFakeTimers({ advanceTimers: true });
  traffic.length = 0;
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('an item takes the place of another on the banner, and leaves it', async () => {
  await openScreen('Active items, frames');
  // Set after the opening, so only cards drawn because of the change are counted.
  const draw = jest.spyOn(facts, 'cardFacts');
  await press('Activate');
  // A single request for two presses: the second must not send the change again.
  expect(changes()).toEqual([{ action: 'ACTIVATE_USER_ITEM' }]);
  // One stands on the banner and one in the list; a frame that is not in use shows once.
  expect(screen.getAllByText('Silver frame')).toHaveLength(2);
  // The old one and the new one.
  expect(draw).toHaveBeenCalledTimes(2);

  await press('Remove');
  expect(changes()[1]).toEqual({ action: 'INACTIVATE_USER_ITEM' });
  expect([sees('Active on your Profile'), sees('Remove')]).toEqual([false, false]);
});

test('a refused item stays where it is, and the server says why', async () => {
  await openScreen('Active items, frames');
  itemDesk.canToggle = false;
  await press('Activate');
  expect(host.argsOf('Toast.show')).toEqual([['This item rests until tomorrow', 0]]);
  expect(screen.getAllByText('Silver frame')).toHaveLength(1);
});

test('when the answer gets lost, the tab shows what the server did', async () => {
  await openScreen('Active items, frames');
  network.condition = 'answer lost';
  await press('Activate');
  // Two, as after an ordinary activation, although no answer arrived.
  expect(screen.getAllByText('Silver frame')).toHaveLength(2);
});

test('a booster that has started before the server failed is not offered again', async () => {
  await openScreen(LIVE_SPOT);
  network.condition = 'failing late';
  await press('Start Now ');
  expect(host.argsOf('Toast.show')).toEqual([['Not able to process your request.', 0]]);
  expect([sees(QUESTION), sees('XP booster')]).toEqual([false, true]);
});

test('a user without a network keeps the list', async () => {
  await openScreen('Active items, frames');
  network.condition = 'offline';
  await press('Activate');
  expect([sees('Silver frame'), sees('Refresh')]).toEqual([true, false]);
});

test('the booster of a live spot is offered once, and runs until its end', async () => {
  await openScreen(LIVE_SPOT);
  itemDesk.keepsEnded = true;
  await press('Start Now ');
  expect(changes()).toEqual([{ action: 'ACTIVATE_USER_ITEM', referrer: 'liveSpotPage' }]);
  // The second load follows the start of the booster.
  expect([sees(QUESTION), sees('XP booster'), loads()]).toEqual([false, true, 2]);

  // This phone's clock is ahead: the server goes on listing the booster as one that runs.
  await pass(30_000);
  // The end of the booster brings the third load. Its answer still lists the booster, so the card
  // has to go by the time and not by the list.
  expect([sees('XP booster'), loads()]).toEqual([false, 3]);
});

test('after its end a booster keeps no other from starting, though the list is the old one', async () => {
  await openScreen(LIVE_SPOT);
  await press('Start Now ');
  await press('Activate', TRIPLE_XP);
  // While one booster runs, `Activate` on another raises no question.
  expect(sees(QUESTION)).toBe(false);
  // The load at the end now fails and the old list stays, which leaves only the clock to tell that
  // the booster is over.
  network.condition = 'offline';
  await pass(30_000);
  await press('Activate', TRIPLE_XP);
  expect([sees('XP booster'), sees(QUESTION)]).toEqual([false, true]);
});

test('an end is noticed that came while the phone was locked', async () => {
  await openScreen(LIVE_SPOT);
  await press('Start Now ');
  // Moves the clock on without running a timer, as on a phone that slept through the end.
  jest.setSystemTime(Date.now() + 60_000);
  // Draws the tab before the countdown has ticked again.
  await press('Activate', -1);
  // Long enough for the countdown to tick and find the end behind it.
  await pass(1500);
  expect([sees('XP booster'), loads()]).toEqual([false, 3]);
});

test('a booster that runs already is not offered', async () => {
  await openScreen(LIVE_SPOT);
  await press('Start Now ');
  await showScreen(LIVE_SPOT);
  expect([sees(QUESTION), sees('XP booster')]).toEqual([false, true]);
});

test.each<[string, () => Promise<void>]>([
  [
    'another one starts',
    async () => {
      await press('Activate', TRIPLE_XP);
      await press('Start Now ');
    },
  ],
  [
    'the user comes back from the recharge',
    async () => {
      await press('Recharge');
      await goBack();
    },
  ],
])('a declined booster is not offered again when %s', async (_, reload) => {
  await openScreen(LIVE_SPOT);
  await press('Cancel');
  await reload();
  // The second load shows that the list did arrive anew, and still the question stayed away.
  expect([sees(QUESTION), loads()]).toEqual([false, 2]);
});

test('back and a refusal leave a booster as it was', async () => {
  await openScreen(LIVE_SPOT);
  itemDesk.canToggle = false;
  await press('Start Now ');
  expect(host.argsOf('Toast.show')).toEqual([['Not able to process your request.', 0]]);
  // A refused start leaves the question open for another try.
  expect(sees(QUESTION)).toBe(true);
  await goBack();
  // Back is used up by the question, so the screen below stays open.
  expect([sees(QUESTION), host.argsOf('Launcher.closeScreen').length]).toEqual([false, 0]);
});

test.each([
  ['this booster', DOUBLE_XP, false],
  ['another one', TRIPLE_XP, true],
])('a late start answers the question about %s', async (_, booster, isStillAsked) => {
  await openScreen(LIVE_SPOT);
  // The first start is still unanswered while the user cancels and opens a question anew; the
  // answer comes within the six seconds below.
  network.condition = 'slow';
  await press('Start Now ');
  await press('Cancel');
  await press('Activate', booster);
  await press('Start Now ');
  await pass(6000);
  // The second `Start Now` sends nothing while the first is under way.
  expect(changes()).toHaveLength(1);
  // The late answer settles the question about its own booster and leaves one about another
  // booster open.
  expect(sees(QUESTION)).toBe(isStillAsked);
});

test('"Remove" stops a booster without a question', async () => {
  // Taken before the spy is set, so the mock calls the real request and not itself.
  const { getUserItemsByTabId } = LivestreamService;
  // Holds for each load and not just once: the start loads the tab again, and that answer needs
  // the same change.
  jest.spyOn(LivestreamService, 'getUserItemsByTabId').mockImplementation(async (tab) => {
    const answer = await getUserItemsByTabId<{ data: UserItemsTabPage }>(tab);
    for (const section of answer.data.noBannerSections ?? []) section.canNotDeactivate = false;
    return answer as never;
  });
  await openScreen(LIVE_SPOT);
  await press('Start Now ');
  await press('Remove');
  expect(changes()[1]).toEqual({ action: 'INACTIVATE_USER_ITEM' });
  expect([sees(QUESTION), sees('XP booster')]).toEqual([false, false]);
});
