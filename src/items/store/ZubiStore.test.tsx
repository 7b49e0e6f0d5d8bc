/*
 * Drives the whole store screen against the simulator and checks what is on screen, what was sent
 * and how many coins are left. Names, prices and the balance here have to match the simulator's
 * own. Quick taps are dropped for the time of `REST`, so a test calls `rest` where the next tap
 * must count, and leaves it out to play a hasty user.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { coinTill } from '../../../simulator/api/coinPurchase';
import { purses } from '../../../simulator/api/gifting';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import {
  openScreen,
  type ScreenChanges,
  settle,
  trackedEvents,
} from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { REST } from '../../app/hooks/useOneAtATime';
import { VgService } from '../../gifting/data/service';
import { useVgStore } from '../../gifting/data/store';
import { ZubiStoreService } from './service';

const pressBack = () => act(() => void pressHardwareBack());

/**
 * What the simulated purse holds at the start. 1250 - 199 leaves the 1051 that the first test
 * reads as "1,051".
 */
const COINS = 1250;
const FRAME = { name: 'Golden frame', price: 199 };
const DEAR = 'Founders frame';

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * Slightly longer than `REST`, so that the shield over a new question is gone.
 */
const rest = () => settle(REST + 20);

/** On a phone that knows nothing of the user's coins. */
async function openStore(name = 'Store', changes?: ScreenChanges) {
  // Otherwise a balance that an earlier test left in this shared store would spare "Buy" from
  // fetching one.
  useVgStore.setState({ inflowBalance: 0, isInflowBalanceKnown: false });
  await openScreen(name, changes);
  expect(screen.getByText(FRAME.name)).toBeOnTheScreen();
}

/** The order in which the cards stand. */
const CARDS = [FRAME.name, 'Frame of a thousand and one nights', DEAR, 'Calm crown'];
/**
 * The buttons share one text, so the card's place picks the right one. A button that waits shows
 * no "Buy", which moves up those after it.
 */
const tapBuy = (name: string) =>
  fireEvent.press(screen.getAllByText('Buy')[CARDS.indexOf(name)] as never);
async function buy(name: string) {
  tapBuy(name);
  await settle();
}
const question = (name = FRAME.name) => screen.queryByText(`Purchase ${name}?`);
const tap = (text: string) => fireEvent.press(screen.getByText(text));

/** A sale whose answer comes when the test says so. */
function holdAnswer() {
  // Kept before the spy takes its place: the simulated sale still happens at once, and only its
  // answer is held back.
  const { buyStoreItem } = ZubiStoreService;
  let come = () => {};
  // The executor runs at once, so `come` is the real resolver before it can be called.
  const hasCome = new Promise<void>((resolve) => {
    come = resolve;
  });
  jest.spyOn(ZubiStoreService, 'buyStoreItem').mockImplementation(async (sale) => {
    const answer = await buyStoreItem(sale);
    await hasCome;
    return answer;
  });
  // Lets the answer through and waits until the screen has dealt with it.
  return async () => {
    come();
    await rest();
  };
}

afterEach(async () => {
  // Lets what is still under way finish before the mocks go, so it does not run into the next
  // test.
  await rest();
  jest.restoreAllMocks();
});

test('a frame is bought once, however often "Yes" is tapped, and the coins are counted', async () => {
  await openStore();
  tapBuy(FRAME.name);
  // The second of two quick taps.
  tapBuy('Calm crown');
  await rest();
  tap('Yes');
  // Found by its label, since a coin has taken the place of the text "Yes" by now.
  fireEvent.press(screen.getByLabelText('Yes'));
  await screen.findByText(/The purchased frame is successfully applied to/);
  // A third tap, now beside the answer, would send it away unseen.
  expect(screen.getAllByTestId('tap-shield')).not.toEqual([]);
  await rest();
  // One price is gone, not two, although "Yes" was tapped twice.
  expect(purses.asha.DORUZ).toBe(COINS - FRAME.price);
  expect(screen.getByText('1,051')).toBeOnTheScreen();
  expect(screen.getByText(/The purchased frame is successfully applied to/)).toBeOnTheScreen();
  expect(traffic.find(({ path }) => path.endsWith('/sendGift'))?.sent).toEqual({
    giftId: 'golden-frame',
    quantity: 1,
    receiverId: '1001',
  });

  tap('Close');
  await rest();
  // The next question begins anew.
  await buy(FRAME.name);
  expect(question()).toBeOnTheScreen();
  // The dropped taps leave no trace: neither "Calm crown" nor the second "Yes" adds an event.
  expect(trackedEvents(1414472802).map(({ action }) => action)).toEqual([
    'Store Open',
    'Tap on Buy',
    'Confirm Purchase',
    'Tap on Buy',
  ]);
});

test.each([
  ['Store', 'Required: '],
  ['Store, full screen', 'What are Ririro for?'],
])('"%s": what is too dear leads to the coins that it takes', async (name, text) => {
  await openStore(name);
  await buy(DEAR);
  await settle(100);
  expect(screen.getByText('Insufficient Ririro')).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  pressBack();
  await settle();
  expect(screen.getByText(FRAME.name)).toBeOnTheScreen();
  // Back leads to the shelves, not to a question that had been waiting under the recharge screen.
  expect(question(DEAR)).toBeNull();
});

test('where the coins stay unknown, the server decides, and its "too few" leads to more', async () => {
  // Without a balance the price cannot be compared beforehand, so the question comes up and the
  // sale itself has to fail.
  jest.spyOn(VgService, 'getBalance').mockRejectedValue(new Error('away'));
  await openStore();
  await buy(DEAR);
  expect(question(DEAR)).toBeOnTheScreen();
  tap('Yes');
  await settle(100);
  expect(screen.getByText('Insufficient Ririro')).toBeOnTheScreen();
});

test('a coin turns on "Buy" until the balance is there, also after a second tap', async () => {
  // A promise that never settles keeps the button waiting for as long as the test looks.
  jest.spyOn(VgService, 'getBalance').mockReturnValue(new Promise(() => {}));
  await openStore();
  const idle = screen.getAllByText('Buy').length;
  // The label stays "Buy" while the coin turns, so all cards are still counted: the dear frame is
  // at index 2 and comes first in the slice.
  const [button] = screen.getAllByLabelText('Buy').slice(CARDS.indexOf(DEAR));
  for (const _ of ['first', 'second']) {
    fireEvent.press(button as never);
    await settle();
    // One less both times: the second tap must neither end the wait nor start another one.
    expect(screen.getAllByText('Buy')).toHaveLength(idle - 1);
  }
});

test('a balance that comes after the store was left opens nothing', async () => {
  // A placeholder until the promise below hands over its resolver.
  let tell = (_: Awaited<ReturnType<typeof VgService.getBalance>>) => {};
  jest.spyOn(VgService, 'getBalance').mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  await openStore();
  await buy(DEAR);
  pressBack();
  const pathName = '/recharge-blocked-screen';
  const routeState = { title: 'Something else' };
  // Opens another screen after the store was left, so that a late move to the recharge screen
  // would show.
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName, routeState }));
  await settle();
  // Five coins are too few for this frame, so a press that was still being followed would now lead
  // to the recharge screen.
  await act(async () => tell({ data: { availableBalance: 5 } } as never));
  await settle();
  expect(screen.getByText('Something else')).toBeOnTheScreen();
  // Being the last event, it also shows that the late balance tracked nothing.
  expect(trackedEvents(1414472802).at(-1)).toMatchObject({
    action: 'Close Store',
    livestreamId: 'live-1',
    referrerComponent: 'livestream',
  });
});

test('a stranger is asked to log in', async () => {
  await openStore('Store, logged out');
  await buy(FRAME.name);
  expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_STORE_ITEM_BUY']]);
  // The store closes itself once the login has been launched.
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(screen.queryByText(FRAME.name)).toBeNull();
});

test('a frame that is paid after "Cancel" is told by name, and no other one looks bought', async () => {
  await openStore();
  // Has to be in place before "Yes", which calls the service.
  const answer = holdAnswer();
  await buy(FRAME.name);
  await rest();
  tap('Yes');
  // Takes the question away but not the sale, whose answer then finds another item on show.
  tap('Cancel');
  await rest();
  await buy('Calm crown');
  // It still pays for the other one.
  expect(screen.queryByText('Yes')).toBeNull();
  // Pressed while the first sale is still open, so it must start none of its own. The single price
  // taken below proves it.
  fireEvent.press(screen.getByLabelText('Yes'));
  await answer();
  // The answer's `giftId` is not that of the item on show, so a toast tells of it in place of the
  // success view.
  expect(toasts()).toEqual([`You bought ${FRAME.name}`]);
  expect(question('Calm crown')).toBeOnTheScreen();
  expect(screen.getByText('Yes')).toBeOnTheScreen();
  expect(purses.asha.DORUZ).toBe(COINS - FRAME.price);
});

test.each([
  ['refused', `Failed to buy ${FRAME.name}`, COINS],
  ['charged without an answer', 'Check your balance before you buy again', COINS - FRAME.price],
] as const)('a sale that is %s leaves the question open: "%s"', async (next, text, coins) => {
  // Catches the report, so that its text can be read below.
  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  await openStore();
  coinTill.next = next;
  await buy(FRAME.name);
  tap('Yes');
  await rest();
  expect(toasts()).toEqual([text]);
  expect(question()).toBeOnTheScreen();
  // The text is back in place of the coin, so the sale no longer counts as running.
  expect(screen.getByText('Yes')).toBeOnTheScreen();
  expect(purses.asha.DORUZ).toBe(coins);
  // The balance on screen has to follow the purse in both cases: "1,250" after a refusal, "1,051"
  // after a charge whose answer was lost.
  expect(screen.getByText(coins.toLocaleString('en-IN'))).toBeOnTheScreen();
  const [said] = report.mock.calls[0] as string[];
  expect(said).toContain('golden-frame');
  // The buyer.
  expect(said).not.toContain('1001');
});

test('after an outage the next "Buy" brings the balance back', async () => {
  await openStore();
  await buy(FRAME.name);
  // Cut off only now, as the question needed the balance to have come.
  network.condition = 'offline';
  tap('Yes');
  await rest();
  tap('Cancel');
  await rest();
  // The old balance must be gone, since a lost answer leaves open whether coins were taken.
  expect(screen.queryByText('1,250')).toBeNull();
  network.condition = 'good';
  await buy(FRAME.name);
  expect(screen.getByText('1,250')).toBeOnTheScreen();
});

test('after an empty or a lost page only a finger asks for the next one', async () => {
  await openStore();
  // The log holds the requests of all tabs and kinds, so only those for this category are counted.
  const pages = () =>
    traffic
      .filter(({ query }) => query.category === 'FRAMES')
      .map(({ query }) => Number(query.pageNo));
  const list = () => screen.getByText(FRAME.name);
  const reachEnd = () => act(async () => void fireEvent(list(), 'endReached'));
  const scroll = () => act(async () => void fireEvent(list(), 'scrollBeginDrag'));

  network.condition = 'offline';
  await reachEnd();
  // Reaching the end again sends nothing: the one failed request for page 1 stays alone.
  await reachEnd();
  expect(pages()).toEqual([1]);
  network.condition = 'good';
  await scroll();
  await reachEnd();
  // The lost page did not move the number on, so page 1 is asked for a second time.
  expect(pages()).toEqual([1, 1]);
  // The next one is empty.
  await reachEnd();
  await reachEnd();
  expect(pages()).toEqual([1, 1, 2]);
  await scroll();
  await reachEnd();
  // The empty page 2 did move it on, so the drag leads to 3 and not to 2 again.
  expect(pages()).toEqual([1, 1, 2, 3]);
});
