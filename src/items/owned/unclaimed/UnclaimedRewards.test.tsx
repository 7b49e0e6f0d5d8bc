/*
 * Runs the sheet of unclaimed rewards inside the whole screen against simulated servers. Each test
 * opens the sheet, presses cards or the button for all, lets things settle, and then compares the
 * requests sent with the cards left. Some replace the loading call to get lists the simulator does
 * not give, and others change the network to lose or fail an answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../../simulator/api/network';
import { host } from '../../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../../simulator/host/openScreen';
import { LivestreamService } from '../../../app/LivestreamService';
import type { UserItemEntry } from '../../types';

/** The finger then rests, as every guard wants it to. */
const REST = 350;

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Collecting is sent as PATCH, so this filter leaves out the loading of lists. The bodies show
 * which ids went out together.
 */
const collected = () =>
  traffic.filter(({ method }) => method === 'PATCH').map(({ sent }) => sent as object);
/**
 * The leading space belongs to the button's text, and a name given as a string has to match it.
 */
const collectAll = () => screen.getByRole('button', { name: ' Collect All' });
/** Of the sheet alone: what it covers is hidden. */
const sheetCards = () => screen.queryAllByText('Collect');

/**
 * The rest after the press is part of opening: without it, a guard could swallow the first press
 * of the test.
 */
async function openSheet() {
  await openScreen('Active items');
  fireEvent.press(screen.getByText('View All'));
  await settle(REST);
}

// Spies on the service would otherwise live on and feed their lists to the tests after them.
afterEach(() => jest.restoreAllMocks());

test('all rewards are collected at once, and the sheet stays', async () => {
  await openSheet();
  fireEvent.press(collectAll());
  await settle(REST);
  expect(collected()).toEqual([
    { trackingIds: ['new-1', 'new-2', 'new-3', 'new-4'], action: 'COLLECT_USER_ITEM' },
  ]);
  // The cards have gone because the list was loaded again after the collecting, not because the
  // sheet closed.
  expect(sheetCards().length).toBe(0);
  expect(trackedEvents(1284)).toMatchObject([
    { widgetClicked: 'Active_items_tab_collect_all', widgetMeta: 'collect_all' },
    {
      widgetClicked: 'Active_items_button_collect_all',
      widgetMeta: '{"tab_name":"collect_all","store_item":"collect_all"}',
    },
  ]);
  // Closing the message leaves the sheet open. Its button stays but is disabled, as no tracking id
  // is left to send.
  fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText('You have collected all rewards')).toBeNull();
  expect(collectAll()).toBeDisabled();
});

test('one press counts, whether on a card or on all of them', async () => {
  await openSheet();
  const [first, second] = sheetCards();
  // All three presses fall into one act, before the first request can be answered. The second card
  // is pressed first, so new-2 is sent, the other two presses are dropped, and three of the four
  // cards remain.
  act(() => {
    fireEvent.press(second as never);
    fireEvent.press(first as never);
    fireEvent.press(collectAll());
  });
  await settle(REST);
  expect(collected()).toEqual([{ trackingIds: ['new-2'], action: 'COLLECT_USER_ITEM' }]);
  expect(sheetCards().length).toBe(3);
});

test('a place without a reward keeps none of the others back', async () => {
  // The first entry has no store item and so no id. It must not reach the batch as an empty entry,
  // nor stop new-3 from going out.
  const sectionItems: UserItemEntry[] = [{}, { storeItem: { trackingId: 'new-3' } }];
  jest
    .spyOn(LivestreamService, 'getUserItemsByTabId')
    .mockResolvedValue({ data: { sections: [{ sectionItems }] } });
  await openSheet();
  fireEvent.press(collectAll());
  await settle(REST);
  expect(collected()).toMatchObject([{ trackingIds: ['new-3'] }]);
});

test('the last reward leaves the list, though servers then name no list at all', async () => {
  const last: UserItemEntry = {
    storeItem: { trackingId: 'new-3' },
    cta: { action: 'COLLECT_USER_ITEM', text: 'Collect' },
  };
  const load = jest.spyOn(LivestreamService, 'getUserItemsByTabId');
  load.mockResolvedValue({ data: { sections: [{ sectionItems: [last] }] } });
  await openSheet();
  // Replaced only after the sheet has loaded its one reward, so this answer serves the reload. It
  // has no sections, which must empty the list rather than leave the old card standing.
  load.mockResolvedValue({ data: { sectionsZeroState: {} } });
  fireEvent.press(sheetCards()[0] as never);
  await settle(REST);
  expect(sheetCards().length).toBe(0);
  expect(collectAll()).toBeDisabled();
});

test('nothing can be collected before the list is there', async () => {
  // A promise that never settles keeps the sheet loading for the whole test.
  jest.spyOn(LivestreamService, 'getUserItemsByTabId').mockReturnValue(new Promise(() => {}));
  await openSheet();
  expect(collectAll()).toBeDisabled();
});

// In both cases the rewards are collected on the server though the app gets no success, so the
// cards may vanish only through a reload.
test.each([
  ['answer lost', 'No internet connection, Connect to the internet and try again'],
  ['failing late', 'Not able to process your request.'],
] as const)('with "%s" the list shows what became of it', async (condition, said) => {
  await openSheet();
  // Set after opening, so that the list itself still loads normally.
  network.condition = condition;
  fireEvent.press(collectAll());
  await settle(REST);
  expect(toasts()).toEqual([said]);
  // The message of success needs a confirmed answer. An empty list alone does not bring it up.
  expect(screen.queryByText('You have collected all rewards')).toBeNull();
  expect(sheetCards().length).toBe(0);
});
