/*
 * Plays the board as a whole: foods, footer and demo banners are mounted on one store, pressed by
 * their labels, and judged by the store, the screen and the calls that reached the simulated host.
 * A test opens a board with `open` or `openDemo`, presses, and lets time go by with `pass`. Time
 * is simulated, so countdowns and animations move only when a test says so. The stores for user
 * and coins outlive a test, which is why they are set again before each one.
 */
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { startServers } from '../../../../simulator/api/adapter';
import { host } from '../../../../simulator/host/host';
import { startHost } from '../../../../simulator/host/startHost';
import { playAnimations } from '../../../../simulator/playAnimations';
import * as returns from '../../../app/host/onReturnToApp';
import { createLocation } from '../../../app/router/history';
import { Router } from '../../../app/router/Router';
import type { UserData } from '../../../app/user/types';
import { useUserStore } from '../../../app/user/userStore';
import { useVgStore } from '../../../gifting/data/store';
import { JSON_STORE_KEYS } from '../../../ui/documents/documentKeys';
import { JsonFetchService } from '../../../ui/documents/JsonFetchService';
import { StepOnboardingBanner } from '../demo/StepOnboardingBanner';
import { showableSteps } from '../demo/showableSteps';
import { GreedyFullScreenContext } from '../fullScreen';
import { ShowingProvider, useShowing } from '../showing';
import type { GameState } from '../state';
import type { OnboardingStep } from '../types';
import { GreedyFooterBar } from './GreedyFooterBar';
import { GreedyGameBoard } from './GreedyGameBoard';

/**
 * The order gives the place and the id: Pizza is at place 3 and has the id 'food-3'.
 */
const foods = ['Tomato', 'Carrot', 'Corn', 'Pizza', 'Hot dog', 'Taco', 'Leg', 'Pepper'];

beforeAll(async () => {
  startServers();
  await JsonFetchService.fetchKey(JSON_STORE_KEYS.GREEDY_GAME_META);
});
playAnimations();
beforeEach(() => {
  startHost('android');
  logIn(true);
  useVgStore.getState().setInflowBalance(1000);
});

const logIn = (isLoggedIn: boolean) =>
  useUserStore.setState({ userData: { userId: '1001', isLoggedIn } as UserData });
/**
 * The async form also lets promises settle between timers, and `act` applies the updates that
 * follow.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
/**
 * Counts from the moment of the call; a negative number gives a bidding that is already over.
 */
const biddingFor = (seconds: number) => ({
  phases: { biddingPhaseEndTimestamp: Date.now() + seconds * 1000 } as GameState['phases'],
});

interface Opening {
  game?: Partial<GameState>;
  isFullScreen?: boolean;
}

/** A board where nothing moves on by itself: foods, chips of 10 and 50, and the demo's banners. */
function open({ game, isFullScreen = false }: Opening = {}) {
  // The hook runs inside the provider, so the test holds the same store and motion values as the
  // components it presses.
  const { result } = renderHook(useShowing, {
    wrapper: ({ children }) => (
      <Router first={createLocation('/livestream/greedy-game')}>
        <GreedyFullScreenContext value={{ isFullScreen }}>
          <ShowingProvider>
            <GreedyGameBoard />
            <GreedyFooterBar />
            <StepOnboardingBanner />
            {children}
          </ShowingProvider>
        </GreedyFullScreenContext>
      </Router>
    ),
  });
  const showing = result.current;
  const state = {
    gameId: 'game-1',
    phaseStatus: 'BIDDING_PHASE',
    items: foods.map((itemName, place) => ({ itemId: `food-${place}`, itemName })),
    bidAmount: [10, 50],
    ...biddingFor(600),
    serverTimeOffset: 0,
    stepNo: 1,
    onboardingSteps: [],
    ...game,
  } as unknown as GameState;
  // The state goes straight into the store, with the chip of 50 chosen, so a single press on a
  // food is already a bid.
  act(() => showing.store.setState({ gameState: state, selectedAmount: 50 }));
  return showing;
}

/**
 * The bidding ended five seconds ago, which the demo must not mind.
 */
const openDemo = (...onboardingSteps: OnboardingStep[]) =>
  open({ game: { isStepWiseOnboardingEnabled: true, onboardingSteps, ...biddingFor(-5) } });

describe('bids', () => {
  test('two taps of one moment both count, and never stake more than there is', () => {
    useVgStore.getState().setInflowBalance(120);
    const { store } = open();
    // Nothing is drawn in between.
    act(() => {
      // Two chips on Pizza leave 20 of the 120 coins. Taco and the third Pizza then fail, so only
      // 100 is staked and the balance is reported as low. Each press has to read the store afresh,
      // as no drawing brings new values in between.
      for (const food of ['Pizza', 'Pizza', 'Taco', 'Pizza']) press(food);
    });
    expect(store.getState().biddingAmounts.biddings).toEqual({ 'food-3': 100 });
    expect(store.getState().isBalanceLow).toBe(true);
  });

  test('nobody is sent to buy coins before theirs are counted', () => {
    const getInflowBalance = jest.fn(async () => ({ balance: 0 }));
    const { getInflowBalance: original } = useVgStore.getState();
    // A balance of 0 that isn't known yet must lead to a request for it, not to the hint that
    // coins are missing.
    useVgStore.setState({ inflowBalance: 0, isInflowBalanceKnown: false, getInflowBalance });
    const { store } = open();
    press('Pizza');
    expect(store.getState().isBalanceLow).toBe(false);
    expect(getInflowBalance).toHaveBeenCalledTimes(1);
    // The store is shared, so the real function has to go back for the tests that follow.
    useVgStore.setState({ getInflowBalance: original });
  });

  test('the digits climb to the new bid and never beyond, and fall at once', async () => {
    const { store } = open();
    const bid = (amount: number) => act(() => store.getState().setBiddingAmount('food-3', amount));
    // Looks for a text of digits only, inside the food with this label.
    const shown = () => within(screen.getByLabelText('Pizza')).getByText(/^\d+$/).props.children;
    bid(13);
    const climb = [];
    for (let tick = 0; tick < 9; tick++) {
      climb.push(shown());
      await pass(0.1);
    }
    // Samples are taken before each tenth of a second passes. The number still stands at 0 after
    // the first one, then grows by 2 a tick, and the last step is cut from 14 to 13.
    expect(climb).toEqual([0, 0, 2, 4, 6, 8, 10, 12, 13]);
    bid(3);
    expect(shown()).toBe(3);
    // Faster than the digits climb.
    for (const amount of [13, 23, 33]) {
      bid(amount);
      await pass(0.1);
    }
    // A tenth of a second into a climb still shows its start. That start is 23, the bid before,
    // even though the digits had no time to climb there.
    expect(shown()).toBe(23);
  });

  test('coins fly from the chip to the food, which is at rest again afterwards', async () => {
    const measure = jest.mocked(View.prototype.measure);
    // Chip and food both report the same spot: 40 by 20, at 100 across and 500 down the page.
    measure.mockImplementation((tell) => tell(0, 0, 40, 20, 100, 500));
    const { board } = open();
    press('Pizza');
    await pass(0.4);
    const { itemAnimation, itemAmountAnimation } = board.items[3] as (typeof board.items)[number];
    // Animated values turn into plain numbers when they are written as JSON, which gives a
    // snapshot of this moment.
    const read = () =>
      JSON.parse(JSON.stringify([board.coins[0], itemAnimation, itemAmountAnimation]));
    expect(read()).toEqual([{ x: 1500, y: 1500 }, expect.any(Number), expect.any(Number)]);
    // Below 0 means that the food is drawn larger than at rest.
    expect(read()[1]).toBeLessThan(0);
    await pass(2);
    // At rest the food's emphasis is 0, while the amount row has a scale of 1.
    expect(read().slice(1)).toEqual([0, 1]);
    measure.mockReset();
  });
});

test('a chip that grows out of view when it is chosen is scrolled back, and no further', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  open();
  const layOut = (place: Parameters<typeof fireEvent>[0], x: number, width: number) =>
    fireEvent(place, 'layout', { nativeEvent: { layout: { x, width } } });

  const [strip] = screen.UNSAFE_getAllByType(ScrollView);
  layOut(strip as never, 0, 320);
  // This chip ends at 372, outside the strip of 320, but it isn't the chosen one and must not
  // cause scrolling.
  layOut(screen.getByLabelText('More: 10'), 300, 72);
  layOut(screen.getByLabelText('More: 50'), 100, 100);
  expect(scrollTo).not.toHaveBeenCalled();
  layOut(screen.getByLabelText('More: 50'), 230, 100);
  // The chosen chip now ends at 330, 10 past the edge; the strip moves by 16, which leaves 6 to
  // spare.
  expect(scrollTo.mock.calls).toEqual([[{ x: 16, animated: false }]]);
});

describe('whoever isn’t logged in', () => {
  beforeEach(() => logIn(false));

  test('is asked once to, and the game makes room', () => {
    open();
    press('Pizza');
    press('Taco');
    // Two presses, one request: the second must not open the login again.
    expect(host.argsOf('Auth.launchLoginV2')).toEqual([['LOGIN_NUDGE_FOR_GREEDY_GAME']]);
    expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  });

  test('stays on a full page and reads why', () => {
    const { store } = open({ isFullScreen: true });
    press('Pizza');
    // On a full page a toast takes the place of the login, the screen stays open and no bid is
    // stored.
    expect(host.argsOf('Toast.show')).toEqual([['Please login to continue..', 0]]);
    expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
    expect(store.getState().biddingAmounts.biddings).toEqual({});
  });
});

describe('the countdown', () => {
  let comeBack = () => {};
  beforeEach(() => {
    // Catches the listener that the countdown registers, so that a test can call it as if the
    // player had come back to the app.
    jest.spyOn(returns, 'onReturnToApp').mockImplementation((listener) => {
      comeBack = listener;
      return () => {};
    });
  });

  /** Behind the bids on the first four foods. */
  const timerText = () => Number(screen.getAllByText(/^\d+$/).at(4)?.props.children);

  test('never promises time that is gone, also after the phone was locked', async () => {
    const end = Date.now() + 42_700;
    open({ game: biddingFor(42.7) });
    const shown = new Set();
    while (Date.now() < end) {
      // The rule itself: the number shown, in milliseconds, may not exceed what is left.
      expect(timerText() * 1000).toBeLessThanOrEqual(end - Date.now());
      shown.add(timerText());
      if (timerText() === 40) {
        // Moves the clock but fires no timers, like a phone that sleeps. Only the call to
        // `comeBack` makes the countdown look again.
        jest.setSystemTime(end - 9500);
        act(comeBack);
      }
      await pass(0.1);
    }
    // 42.7 seconds begin with 41, one less than the whole seconds left. The jump to 9.5 explains
    // the step from 40 to 9. A set keeps the order of first appearance, so a number that came back
    // would go unnoticed here, but not by the check in the loop.
    expect([...shown]).toEqual([41, 40, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0]);
  });

  test.each<[string, () => Partial<GameState>]>([
    ['another game is in the same phase', () => biddingFor(30)],
    ['the phone’s own clock was put right', () => ({ serverTimeOffset: -27_000 })],
  ])('begins anew when %s', async (_, change) => {
    const { store } = open({ game: biddingFor(3) });
    const gameState = { ...store.getState().gameState, ...change() } as GameState;
    act(() => store.setState({ gameState }));
    // Both changes leave 30 seconds, the second as 3 + 27, and a new countdown starts one lower.
    expect(timerText()).toBe(29);
  });
});

describe('the demo', () => {
  const stepNo = ({ store }: ReturnType<typeof open>) => store.getState().gameState?.stepNo;

  const modal = () => screen.UNSAFE_queryByProps({ visible: true });

  test('only what it explains answers, and a bid reaches no server', async () => {
    const showing = openDemo({ type: 'AMOUNT', amount: 10 }, { type: 'ITEM', index: 3 });
    press('Pizza');
    press('More: 50');
    // Neither the food nor the chip of 50 is what the first step explains, so the demo stays where
    // it is.
    expect(stepNo(showing)).toBe(1);

    await pass(0.1);
    const layer = within(modal() as NonNullable<ReturnType<typeof modal>>);
    // Two fingers, one on the bubble and one on the chip.
    act(() => {
      fireEvent.press(layer.getByText('click to move next step'));
      fireEvent.press(layer.getByLabelText('More: 10'));
    });
    // Both presses belong to step 1, so the second one must not skip step 2.
    expect(stepNo(showing)).toBe(2);
    expect(showing.store.getState().selectedAmount).toBe(10);

    // On an iPhone, the next hint would never show while the last one leaves.
    expect(modal()).toBeNull();
    await pass(0.1);
    expect(modal()).not.toBeNull();
  });

  test('leaves out what it could not show', () => {
    const game = { items: [{ itemId: 'pizza' }], bidAmount: [10] };
    const steps = [
      { type: 'AMOUNT', amount: 7 },
      { type: 'ITEM', index: 1 },
      { type: 'ITEM', index: '0' },
      { type: 'ANIMATION' },
      { type: 'ITEM', index: 0 },
    ] as OnboardingStep[];
    // No chip of 7, no second food, a place given as text and a step of type 'ANIMATION': the last
    // entry alone remains.
    expect(showableSteps(steps, game)).toEqual(steps.slice(-1));
  });

  test('what it explains is drawn twice, and acts once', async () => {
    const showing = openDemo({ type: 'TIMER' }, { type: 'TIMER' }, { type: 'ITEM', index: 3 });
    // Taken before the bubble draws its copy, to compare at the end.
    const target = showing.board.items[3]?.amountRow;
    await pass(0.1);
    // One 3 belongs to the board, the other to the copy in the bubble.
    expect(screen.getAllByText('3')).toHaveLength(2);
    // A busy phone runs both timers before it draws.
    act(() => jest.advanceTimersByTime(1100));
    // Both countdowns run out within 1.1 seconds, as the bidding is long over, but the copy's
    // doesn't move the demo on. The next step is a timer too and needs a fresh countdown.
    expect(stepNo(showing)).toBe(2);
    act(() => jest.advanceTimersByTime(1100));
    expect(stepNo(showing)).toBe(3);
    expect(showing.board.items[3]?.amountRow === target).toBe(true);
  });

  test('a double tap turns one banner, and ends the demo once', async () => {
    const banner = { type: 'BANNER', imageUrl: 'banner.png' } as const;
    const showing = openDemo(banner, banner, banner);
    const tap = () => fireEvent.press(screen.getByLabelText('Next'));
    tap();
    tap();
    // Two quick taps lead from banner 1 to 2, not to 3.
    expect(stepNo(showing)).toBe(2);
    await pass(1);
    tap();
    const start = screen.getByText('Start Game');
    fireEvent.press(start);
    // Pressed through the element found before, which may be out of date by now; the new game must
    // still be fetched once only.
    fireEvent.press(start);
    expect(showing.store.getState().fetchKey).toBe(1);
  });
});
