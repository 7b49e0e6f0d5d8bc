/*
 * Plays the betting game against a simulated server and host, with fake timers, and reads bids and
 * coins from what is on the screen. A test opens the game with its own table of phase lengths and
 * winner, lets seconds go by with pass, and meanwhile changes the network, the user or the clock.
 * A player starts with 1250 coins, and a tap on a food bids 10 unless another amount is chosen, so
 * 1240 is the balance after one bid.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { gameTable } from '../../../simulator/api/bettingGame';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { players } from '../../../simulator/host/sound';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { VgService } from '../../gifting/data/service';
import { useVgStore } from '../../gifting/data/store';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';
import type { GreedyDocument } from './document';
import { GamesService } from './service';
import type { OnboardingStep } from './types';

type Element = ReturnType<typeof screen.getByText>;

/** In steps, so that what a timer changes is drawn before the next one runs. */
async function pass(seconds: number, look = () => {}) {
  // A quarter of a second for each step, so 1.5 seconds are 6 steps; look runs after each of them
  // and can catch a state that lasts only briefly.
  for (let step = 0; step < seconds * 4; step++) {
    await act(() => jest.advanceTimersByTimeAsync(250));
    look();
  }
}
const tap = (label: string) => fireEvent.press(screen.getByLabelText(label));
/**
 * The result is dropped, so that act gets nothing back that it might wait for.
 */
const goBack = () => act(() => void pressHardwareBack());
const sees = (text: string | RegExp) => expect(screen.getByText(text)).toBeVisible();
/**
 * Throws unless exactly one text in the food consists of digits alone, so a food without a bid has
 * to show its 0.
 */
const bidOn = (food: string) =>
  Number(within(screen.getByLabelText(food)).getByText(/^\d+$/).props.children);
function balance(): number {
  // Climbs from the label to the box that also holds the amount, so it depends on how deep the
  // label is nested. The text 1,250 becomes 1250.
  const figure = screen.getByText('Balance').parent?.parent?.parent;
  const [amount] = within(figure as Element).getAllByText(/^[\d,]+$/);
  return Number(String(amount?.props.children).replaceAll(',', ''));
}
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
const closings = () => host.argsOf('Launcher.closeScreen').length;

const HINTS = ['toolTipKeygreedy-game-faq', 'toolTipKeygreedy-game-purchase-banner'];
const SEEN = JSON.stringify({ clicked: true });

/** Somebody who knows the game opens it. Its times are in seconds. */
async function open(table: Partial<typeof gameTable> = {}, name = 'Betting game') {
  await openScreen(name, { servers: { gameTable: table } });
  await pass(0.25);
}

beforeEach(async () => {
  // The fake clock also moves along with real time, so an await outside pass doesn't hang on a
  // timer.
  jest.useFakeTimers({ advanceTimers: true });
  for (const hint of HINTS) await AsyncStorage.setItem(hint, SEEN);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// With a lost answer the server has taken the bid, so 10 and 1240 must show without a toast. In
// the other two cases it holds nothing, and the board goes back to 0 and 1250.
test.each<[string, () => void, number, string[]]>([
  ['is lost', () => (network.condition = 'answer lost'), 10, []],
  ['can’t come', () => (network.condition = 'offline'), 0, [expect.stringMatching(/^No internet/)]],
  ['is a refusal', () => (gameTable.canBid = false), 0, ['Purchase failed. Pls try again...']],
])('the board shows what the server holds when its answer %s', async (_, arrange, bid, told) => {
  await open();
  arrange();
  tap('Pizza');
  await pass(1);
  expect([bidOn('Pizza'), balance()]).toEqual([bid, 1250 - bid]);
  expect(toasts()).toEqual(told);
});

// The number counts the sets of bids that were sent: 2 means that the waiting tap went out too, 1
// that it was dropped.
test.each<[string, () => unknown, number]>([
  ['leave before the bidding ends', () => pass(18), 2],
  ['leave when the game closes', () => screen.unmount(), 2],
  ['don’t leave for another user', () => act(() => host.logIn('ravi')), 1],
])('bids that wait for an answer %s', async (_, happen, sets) => {
  await open();
  const placeBid = jest.spyOn(GamesService, 'placeBid');
  let answer = () => {};
  // The first answer is held back, so the second tap has to wait and both taps make one call.
  placeBid.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  tap('Taco');
  tap('Taco');
  expect(placeBid).toHaveBeenCalledTimes(1);
  await happen();
  expect(placeBid).toHaveBeenCalledTimes(sets);
  // The late answer must not send anything again.
  answer();
  await pass(1);
  expect(placeBid).toHaveBeenCalledTimes(sets);
});

describe('coins', () => {
  test('a win shows with the result', async () => {
    await open({ winner: 3 });
    tap('Pizza');
    await pass(27);
    // Still 1250 less the bid of 10, so the coins don't give the winner away. The win then adds
    // 100 and makes 1340.
    expect(balance()).toBe(1240);
    await pass(5);
    sees('You won!');
    expect(balance()).toBe(1340);
    await pass(6);
    expect([bidOn('Pizza'), balance()]).toEqual([0, 1340]);
  });

  test('what was lost never comes back, also when nobody tells the new balance', async () => {
    await open({ winner: 3 });
    tap('Taco');
    await pass(1);
    // From here on the balance never arrives, so the game has to remember by itself that the 10
    // are gone once the bids are cleared.
    jest.spyOn(VgService, 'getBalance').mockReturnValue(new Promise(() => {}));
    await pass(37, () => expect(balance()).toBe(1240));
    expect(bidOn('Taco')).toBe(0);
    tap('Taco');
    await pass(1);
    expect(balance()).toBe(1230);
  });

  test('bids that are taken while the coins are counted count once', async () => {
    await open();
    tap('Taco');
    await pass(19);
    network.condition = 'slow';
    useVgStore.getState().getInflowBalance();
    await pass(1.5);
    network.condition = 'good';
    // Ten looks: a bid that is taken off twice would show 1230, and one that is forgotten 1250.
    await pass(2.5, () => expect(balance()).toBe(1240));
  });

  test('nobody has less than none, also before they are counted', async () => {
    await open();
    tap('Taco');
    await pass(0.25);
    // The count says 0 while a bid of 10 is still open, which would make -10.
    act(() => useVgStore.setState({ inflowBalance: 0 }));
    expect(balance()).toBe(0);
  });
});

test('a game goes on when its winner isn’t on the board', async () => {
  await open({ drawsUnknown: true, result: 15 });
  await pass(28 + 3);
  expect(screen.queryByText('Come and play')).not.toBeVisible();
  await pass(2);
  sees('Come and play');
});

test('texts that come late don’t make the bidding longer', async () => {
  await open();
  const document = JsonFetchService.getCache(JSON_STORE_KEYS.GREEDY_GAME_META);
  // The first opening has filled the cache, which gives the document to hand out later; the second
  // one then finds the cache empty and waits 5 seconds for it.
  const cache = jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(undefined);
  jest.spyOn(JsonFetchService, 'fetchKey').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    cache.mockReturnValue(document);
    return document;
  });
  await open();
  // Counted from the arrival of the texts, only about 16 of these seconds would have gone by.
  await pass(21);
  sees('Calculating');
});

test('a late server is left in peace, and the game goes on when it does', async () => {
  await open({ opensIn: 'RESULT_PHASE' });
  const game = await GamesService.fetchGame();
  // The same result phase comes back with a fresh server time, as if the server never moved on.
  const late = jest
    .spyOn(GamesService, 'fetchGame')
    .mockImplementation(async () => ({ ...game, currentServerTimestamp: Date.now() }));
  // By the times below that makes nine calls: five up to second 23, then at 31, 39, 47 and 55.
  await pass(60);
  // After 8, 9, 11, 15 and 23 seconds, and then every 8.
  expect(late.mock.calls.length).toBeLessThanOrEqual(10);
  late.mockRestore();
  // Eight seconds are the longest wait between two calls, so one falls into this span.
  await pass(8);
  expect(screen.queryByText('Come and play')).not.toBeVisible();
});

test('whoever loses the network can leave, though they have bids', async () => {
  await open({ bidding: 3, waiting: 3 });
  tap('Pizza');
  goBack();
  sees('Close the game?');
  expect(closings()).toBe(0);
  network.condition = 'offline';
  // Both short phases are over after six seconds, and the next load fails. The error screen has no
  // place for the question, so going back now closes at once, bids or not.
  await pass(6);
  sees('OOPS!');
  goBack();
  await settle();
  expect(closings()).toBe(1);
});

test('a game that doesn’t say when it ends can be asked for again', async () => {
  // Stands in for the first answer alone, so Refresh reaches the simulated server again.
  jest.spyOn(GamesService, 'fetchGame').mockResolvedValueOnce({
    gameId: 'game-1',
    phaseStatus: 'BIDDING_PHASE',
    bidAmount: [10],
  } as never);
  await open();
  fireEvent.press(screen.getByText('Refresh'));
  await pass(1);
  expect(balance()).toBe(1250);
});

test('a second try brings the sounds back', async () => {
  await open({ bidding: 3, waiting: 3 });
  await pass(1);
  expect(players.size).toBe(7);
  network.condition = 'offline';
  await pass(6);
  // The error screen replaces the board, and the sounds go with it.
  expect(players.size).toBe(0);
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await pass(1);
  expect(players.size).toBe(7);
});

test.each(['offline', 'slow'] as const)(
  'an iPhone can leave a page that is %s',
  async (condition) => {
    // Offline ends in the error screen, and slow is still loading; both need a header with a way
    // back.
    await openScreen('Betting game, iPhone', { condition });
    tap('Back');
    await settle();
    expect(closings()).toBe(1);
  },
);

describe('a phone that is unlocked', () => {
  /** The clock goes on meanwhile, and the timers don't. */
  function watchLock() {
    // Has to be set up before the game opens, because listeners that were added earlier don't get
    // into this list.
    const listeners: ((state: AppStateStatus) => void)[] = [];
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.push(listener as (typeof listeners)[number]);
      return { remove() {} } as never;
    });
    return (seconds: number) => {
      // Moves the clock without running a timer, and then tells the listeners that the app went
      // away and came back.
      jest.setSystemTime(Date.now() + seconds * 1000);
      act(() => {
        for (const state of ['background', 'active'] as const) {
          for (const listener of listeners) listener(state);
        }
      });
    };
  }

  test('shows the game of that moment', async () => {
    const lockFor = watchLock();
    await open({ winner: 3 });
    tap('Taco');
    await pass(1);
    lockFor(40);
    await pass(1);
    // The round with the bid ended behind the lock, and food 3 won, so the 10 on Taco are lost.
    expect([bidOn('Taco'), balance()]).toEqual([0, 1240]);
    sees('Select food');
  });

  test('goes by its clock while there is no network yet', async () => {
    const lockFor = watchLock();
    await open();
    network.condition = 'offline';
    lockFor(20);
    await pass(1);
    sees('Calculating');
    expect(toasts()).toEqual([]);
  });

  /** The server answers, and the phone hears it later. */
  function holdGame() {
    const { fetchGame } = GamesService;
    let arrive = () => {};
    jest.spyOn(GamesService, 'fetchGame').mockImplementationOnce(async () => {
      const game = await fetchGame();
      await new Promise<void>((resolve) => {
        arrive = resolve;
      });
      return game;
    });
    // Looks up arrive when it is called, since the function that releases the answer is put there
    // later, once the server has answered.
    return () => arrive();
  }

  test('doesn’t take an answer from before for a new one', async () => {
    const lockFor = watchLock();
    await open({ opensIn: 'RESULT_PHASE' });
    // Held after the opening, so it catches the request for the next game and not the first one.
    const arrive = holdGame();
    // The next game has just begun, and its bidding ends while the phone is locked.
    await pass(8.5);
    lockFor(20);
    arrive();
    await pass(1);
    sees('Calculating');
  });

  test('nor for the first one', async () => {
    const lockFor = watchLock();
    // Held before the opening, so here it is the first request that waits.
    const arrive = holdGame();
    await open();
    lockFor(22);
    arrive();
    await pass(1);
    sees('Calculating');
  });

  test('goes on with the demo', async () => {
    const lockFor = watchLock();
    await open({}, 'Betting game, demo');
    lockFor(5);
    await pass(1);
    expect(balance()).toBe(1000);
  });

  test('keeps a bid that is made before the server has answered', async () => {
    const lockFor = watchLock();
    await open();
    network.condition = 'slow';
    lockFor(5);
    // The request after unlocking is still under way, and its answer must not wipe out this bid.
    tap('Taco');
    await pass(4);
    expect(bidOn('Taco')).toBe(10);
  });
});

test('bids that came from another phone show before the result', async () => {
  await open({ winner: 3 });
  tap('Taco');
  await pass(1);
  // Sent past the board, as another phone would. Food 3 is Pizza, and the new set replaces the 10
  // on Taco, so 1250 less 50 leaves 1200.
  await GamesService.placeBid({ gameId: 'game-0', bids: [{ itemId: 'food-3', bidAmount: 50 }] });
  await pass(26);
  expect([bidOn('Taco'), bidOn('Pizza'), balance()]).toEqual([0, 50, 1200]);
});

test('somebody else who logs in finds their own coins, and no bids', async () => {
  await open();
  tap('Taco');
  act(() => host.logIn('ravi'));
  await pass(1);
  expect([bidOn('Taco'), balance()]).toEqual([0, 730]);
});

describe('the demo', () => {
  const actions = () => trackedEvents(1303135410).map(({ action }) => action);

  test('shows a newcomer around, also when the first load failed', async () => {
    await AsyncStorage.clear();
    await openScreen('Betting game', { condition: 'offline' });
    network.condition = 'good';
    // A live bid would make the balance 1200, so the 1000 below can only be the coins of the demo.
    await GamesService.placeBid({ gameId: 'game-0', bids: [{ itemId: 'food-3', bidAmount: 50 }] });
    fireEvent.press(screen.getByText('Refresh'));
    await pass(1);
    expect(balance()).toBe(1000);
    // Two loads, but the entry and the demo are told once.
    expect(actions()).toEqual(['greedyGameEnter', 'onboardingDemo']);
  });

  test('comes when a link asks for it, and not with every way back to the game', async () => {
    await open({}, 'Betting game, demo');
    expect(balance()).toBe(1000);
    fireEvent.press(screen.getByText('Skip Demo'));
    await pass(1);
    tap('More: 500');
    // Two taps bring the bid to 1000; the third would need 1500 of 1250 coins and isn't taken,
    // which leaves 250.
    for (const _ of [500, 1000, 1500]) tap('Pizza');
    fireEvent.press(screen.getByText('Recharge'));
    await pass(1);
    expect(screen.queryByLabelText('Pizza')).toBeNull();
    goBack();
    await pass(1);
    expect([bidOn('Pizza'), balance()]).toEqual([1000, 250]);
  });

  test.each<[string, OnboardingStep[], number]>([
    ['goes on to the live game after its last step', [{ type: 'TIMER' }], 1000],
    ['leaves out what it can’t show', [{ type: 'AMOUNT', amount: 7 }], 1250],
  ])('%s', async (_, onboardingSteps, first) => {
    await open();
    const document = JsonFetchService.getCache(JSON_STORE_KEYS.GREEDY_GAME_META);
    // Changes the cached document itself, which is why the game is opened once before. The last
    // column is the balance at the start: 1000 in the demo, 1250 where no step can be shown and
    // the live game comes at once.
    jest.replaceProperty(document as GreedyDocument, 'onboardingSteps', onboardingSteps);
    await open({ bidding: 5 }, 'Betting game, demo');
    expect(balance()).toBe(first);
    await pass(8);
    expect(balance()).toBe(1250);
  });
});
