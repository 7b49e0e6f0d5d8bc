/*
 * Drives the whole owned-items screen against a simulated server and host: moves between tabs,
 * Back, reloads of the summary, collecting, and the empty, failed and logged-out views. Tests open
 * a screen by name, press by visible text, and judge by what is drawn and by counts of requests,
 * closings, toasts and tracked clicks. `hold` keeps one request back so that a test can act while
 * it is under way. The mock in `beforeEach` turns programmatic scrolls into scroll events, so that
 * tab changes made by code are noticed too.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { itemDesk } from '../../../../simulator/api/items';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { pressBack } from '../../../../simulator/host/press';
import { LivestreamService } from '../../../app/LivestreamService';

/** The finger then rests, as every guard wants it to. */
const REST = 350;

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * The first load counts as well, so 1 means that nothing was loaded again.
 */
const summaries = () => traffic.filter(({ path }) => path.endsWith('/user-items/summary')).length;
const clicks = () => trackedEvents(1284).map(({ widgetClicked }) => widgetClicked);

async function press(text: string, wait?: number) {
  // The same word can stand on several cards; the first one drawn is pressed.
  fireEvent.press(screen.getAllByText(text)[0] as never);
  await settle(wait);
}

/** Sends the next request of a kind only when the test says so. */
function hold(name: 'getActiveItems' | 'toggleItemActiveState' | 'toggleItemActiveStateBatch') {
  let send = () => {};
  const isSent = new Promise<void>((resolve) => {
    send = resolve;
  });
  // Taken before the spy is set. Looked up inside the mock, the name would lead back to the spy
  // and not to the real request.
  const request = LivestreamService[name] as (...args: unknown[]) => Promise<unknown>;
  jest.spyOn(LivestreamService, name).mockImplementationOnce(async (...args: unknown[]) => {
    await isSent;
    return request(...args);
  });
  return async () => {
    send();
    await settle();
  };
}

beforeEach(() => {
  // Pages that are told to scroll say where they are, as on a phone.
  jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(function (this: ScrollView, to) {
    const { horizontal, snapToInterval: width = 0, onScroll } = this.props;
    // Vertical lists and views without a page width send no event. A horizontal pager that is told
    // to go to x 800 reports an offset of 800.
    if (!horizontal || !width || typeof to !== 'object') return;
    const layoutMeasurement = { width, height: 600 };
    const event = { nativeEvent: { contentOffset: { x: to.x, y: 0 }, layoutMeasurement } };
    onScroll?.(event as never);
  });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the whole screen', 'Active items, profile', 1],
  // Over a live stream people want to see that again.
  ['a sheet', 'Active items', 0],
])('back from another tab of %s', async (_, opening, stepsBefore) => {
  await openScreen(opening);
  await press('Frames');
  for (let step = 0; step < stepsBefore; step++) {
    await pressBack();
    expect(closings()).toBe(0);
  }
  await pressBack();
  expect(closings()).toBe(1);
});

test('the second of two quick taps on Back stays on the first tab', async () => {
  await openScreen('Active items');
  await press('Frames');
  // The arrow in the header leads to the first tab on a sheet too. From there a further Back would
  // close the screen, so the second tap has to be swallowed.
  for (let tap = 0; tap < 2; tap++) {
    fireEvent.press(screen.getByLabelText('Back'));
    await settle();
  }
  expect(closings()).toBe(0);
});

test('back closes only the popup, also when the screen below was drawn after it', async () => {
  await openScreen('Active items, profile');
  // Collecting asks for the summary again, and its answer is held until the popup is open. The
  // screen then draws after the popup, and a Back handler renewed by that draw would be asked
  // before the popup's own.
  const answer = hold('getActiveItems');
  await press('Collect');
  await press('Frames');
  await press('Silver frame');
  await answer();
  await pressBack();
  expect(screen.queryByText('Close')).toBeNull();
  // A move back to the first tab would have been tracked, so Frames as the last click shows that
  // the pager stayed put.
  expect(clicks().at(-1)).toBe('Active_items_tab_FRAMES');
  expect(closings()).toBe(0);
});

test('opens with the tab in the path, which alone hears of the live spot', async () => {
  await openScreen('Active items, live spot');
  expect(clicks()).toEqual(['Active_items_tab_BOOSTERS']);
  const pages = traffic.filter(({ path }) => path.includes('/item-tabs/'));
  // Two pages load, and only the one named in the path sends `booster-1`; the other must send an
  // empty id.
  expect(pages.map(({ path, query }) => [path.split('/').at(-1), query.trackingId])).toEqual([
    ['chat_bubbles', ''],
    ['special_items', 'booster-1'],
  ]);
});

test('a card of the summary leads to the tab of its kind', async () => {
  await openScreen('Active items');
  await press('Golden frame');
  // `openTab` scrolls before it reports the button, so the event of the tab comes first.
  expect(trackedEvents(1284)).toMatchObject([
    { widgetClicked: 'Active_items_tab_FRAMES', widgetMeta: 'Frames' },
    {
      widgetClicked: 'Active_items_button_View',
      widgetMeta: '{"tab_name":"FRAMES","store_item":"store-frame-1"}',
    },
  ]);
});

test('the summary follows a change on another tab when it is seen again', async () => {
  await openScreen('Active items');
  await press('Frames');
  await press('Remove');
  // The change was made out of view, so it only marks the summary as stale.
  expect(summaries()).toBe(1);
  network.condition = 'offline';
  await press('Active');
  network.condition = 'good';
  // What was there stays, and the next return asks again.
  expect(screen.getByText('Unclaimed rewards')).toBeOnTheScreen();
  await press('Frames');
  await press('Active');
  // The opening, the failed try and this return make three: the failure has set the stale mark
  // again.
  expect(summaries()).toBe(3);
  await press('Frames');
  await press('Active');
  // The load that succeeded cleared the mark, so one more round trip between the tabs asks for
  // nothing.
  expect(summaries()).toBe(3);
});

test('a change that is answered when the summary is in view again shows in it', async () => {
  await openScreen('Active items');
  await press('Frames');
  const answer = hold('toggleItemActiveState');
  await press('Remove');
  await press('Active');
  // The summary is in view already, but it becomes stale only when the change is answered.
  expect(summaries()).toBe(1);
  await answer();
  expect(summaries()).toBe(2);
});

test('rewards that are collected while their sheet closes are gone from the summary', async () => {
  await openScreen('Active items, profile');
  await press('View All');
  const answer = hold('toggleItemActiveStateBatch');
  await press(' Collect All');
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  // Closing the sheet loads the summary while the batch is still held, so the rewards are still
  // listed. The answer to the batch then has to bring another load.
  expect(screen.getByText('Unclaimed rewards')).toBeOnTheScreen();
  await answer();
  expect(screen.queryByText('Unclaimed rewards')).toBeNull();
});

test('a refused reward comes with the reason, a collected one goes', async () => {
  await openScreen('Active items');
  itemDesk.canCollect = false;
  await press('Collect', REST);
  expect(toasts()).toEqual(['Verify your phone number first']);
  // A refusal neither loads the summary again nor counts as a click.
  expect([summaries(), clicks()]).toEqual([1, []]);
  itemDesk.canCollect = true;
  await press('Collect');
  expect(screen.queryByText('Medal frame')).toBeNull();
  expect(trackedEvents(1284)).toMatchObject([
    {
      widgetClicked: 'Active_items_button_Collect',
      widgetMeta: '{"tab_name":"Active","store_item":"store-new-1"}',
    },
  ]);
});

test('a summary that cannot be loaded again stays, and the next look at it asks anew', async () => {
  await openScreen('Active items, profile');
  await press('View All');
  // With the sheet open the summary is not in view: collecting marks it as stale, and the load
  // waits for the sheet to close.
  await press('Collect');
  network.condition = 'failing';
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  expect(screen.getByText('Medal frame')).toBeOnTheScreen();
  network.condition = 'good';
  await press('Frames');
  await press('Active');
  expect(screen.queryByText('Medal frame')).toBeNull();
});

test('back leaves a summary that has failed, whatever tab was open the last time', async () => {
  await openScreen('Active items');
  await press('Frames');
  await pressBack();
  network.condition = 'failing';
  // The value for the current tab still stands at Frames from the first opening. No pager is drawn
  // after a failed load, so Back must not go by that value.
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/active-items' }));
  await settle();
  expect(screen.getByText('Refresh')).toBeOnTheScreen();
  await pressBack();
  // One closing belongs to the first opening and one to this.
  expect(closings()).toBe(2);
});

test('lists that an answer leaves out are empty, and nothing at all says so', async () => {
  await openScreen('Active items');
  const sectionName = 'Unclaimed rewards';
  // The section has a name but no `itemSummary`, and `userItemSummary` is missing altogether, so
  // both conditions for the empty screen hold.
  jest.spyOn(LivestreamService, 'getActiveItems').mockResolvedValue({
    data: { userItemTabs: [{ tabId: 'active' }], clubbedItemsSummary: [{ sectionName }] },
  });
  // Collecting makes the screen load its summary again, which now gets the answer above.
  await press('Collect');
  expect(screen.queryByText(sectionName)).toBeNull();
  expect(screen.getByText(/^Keep leveling up/)).toBeOnTheScreen();
});

test('a visitor is told why there is nothing to see', async () => {
  await openScreen('Active items', { phone: { user: 'nobody' } });
  expect(screen.getByText('Log in to see what you own')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});
