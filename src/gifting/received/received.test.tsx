/*
 * Checks the received gifts at three levels: a single row, the list of tabs, and the whole screen
 * opened in the simulated host. The row and tab tests pass their data in directly. The screen
 * tests go through openScreen, so the service, the list and the tracked events take part as well.
 * The last test replaces one answer of the service to show a stream without gifts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openScreen, trackedEvents } from '../../../simulator/host/openScreen';
import { VgService } from '../data/service';
import type { ReceivedGiftsData } from '../data/types';
import { Gift } from './Gift';
import { receivedTabs } from './receivedTabs';

/**
 * Children are joined because a text may be built of several parts, as "x" and 3 would be for
 * "x3". The pattern needs one character, so empty texts are left out.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));

// Worth is shown per gift and rounded down: 25 for 2 gifts gives 12. With a quantity of 0 nothing
// is divided, and 25 is shown.
test.each<[string, Partial<React.ComponentProps<typeof Gift>>, string[]]>([
  ['one gift', { quantity: 1 }, ['Rose']],
  ['several gifts', { quantity: 3 }, ['Rose', 'x3']],
  ['a record without a number', {}, ['Rose']],
  ['worth', { quantity: 2, received_gifts_denominations: true }, ['12', 'x2']],
  ['worth without a number', { quantity: 0, received_gifts_denominations: true }, ['25']],
])('a row for %s', (_, props, shown) => {
  render(
    <Gift
      avatar_url=""
      userName="meera"
      giftThumb=""
      giftName="Rose"
      outFlowCurrency={25}
      time={0}
      epochTimestamp={90_000}
      {...props}
    />,
  );
  // The total belongs to the layout with worth, and reads 0 here because no total is passed.
  const worth = props.received_gifts_denominations ? ['Total Gifted:', '0'] : [];
  expect(texts()).toEqual(['meera', ...worth, '1m ago', ...shown]);
});

// An empty list of gifts hides the sale tab even if the sale has a title. A sale with gifts but no
// title keeps its tab, with an empty title.
test.each<[string, ReceivedGiftsData['flashSaleGifts'], string[]]>([
  ['no sale', undefined, ['Received Gifts']],
  ['nothing on sale', { giftList: [], title: 'Sale' }, ['Received Gifts']],
  ['a sale without a name', { giftList: [{ giftId: 'rose' }] }, ['Received Gifts', '']],
])('tabs with %s', (_, flashSaleGifts, titles) => {
  const tabs = receivedTabs({ flashSaleGifts, epochTimestamp: 1 });
  expect(tabs.map(({ title }) => title)).toEqual(titles);
});

test('the streamer sees what this stream has earned, and what is on sale', async () => {
  await openScreen('Received gifts');
  expect(texts().slice(0, 5)).toEqual([
    'Gifts',
    '3,120',
    'On current stream only',
    'Received Gifts',
    'Gifts on sale',
  ]);
  expect(screen.getByText('the_real_meera_official')).toBeOnTheScreen();
  expect(trackedEvents(777)).toMatchObject([
    { referrer_component: 'livestream', livestreamId: 'live-1', user_role: 'viewer' },
  ]);

  // Here a gift can only be looked at.
  fireEvent.press(screen.getByText('Party Popper'));
  // 779 is the event that the gifting tray sends for a selected gift.
  expect(trackedEvents(779)).toEqual([]);
});

// An amount of 0 is shown, while an undefined one leaves its line out.
test.each([
  [undefined, ['Gifts', 'On current stream only', 'Received Gifts']],
  [0, ['Gifts', '0', 'On current stream only', 'Received Gifts']],
])('a stream without gifts that has earned %p', async (outFlowCurrency, shown) => {
  // Must be in place before the screen opens, since it replaces only the next call.
  jest.spyOn(VgService, 'getReceivedGiftsData').mockResolvedValueOnce({
    data: { giftHistory: [], outFlowCurrency },
    epochTimestamp: 1,
  });
  await openScreen('Received gifts');
  const nothingYet = 'The gifts that you receive in the live stream will appear here.';
  expect(texts()).toEqual([...shown, nothingYet]);
});
