/*
 * Mounts one panel at a time beside a hook that hands out the panel's own store and history, with
 * simulated servers and a simulated Android host behind them. The tests then play both sides: they
 * press what the player would press and change the store as the game would. What they check is the
 * text in view, the toasts the host was asked for, or the path that is left. The withdrawal tests
 * also replace the server call and the progress bar, so that the answer and the end of the time
 * come exactly when a test wants them.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { startServers } from '../../../../simulator/api/adapter';
import { host } from '../../../../simulator/host/host';
import { settle } from '../../../../simulator/host/openScreen';
import { startHost } from '../../../../simulator/host/startHost';
import { Router, useHistory } from '../../../app/router/Router';
import type { UserData } from '../../../app/user/types';
import { useUserStore } from '../../../app/user/userStore';
import { useVgStore } from '../../../gifting/data/store';
import * as ProgressBars from '../../../ui/ProgressBar';
import * as bids from '../bids';
import { ShowingProvider, useShowing } from '../showing';
import type { GameState } from '../state';
import { CancelBid } from './CancelBid';
import { LeaveNowBanner } from './LeaveNowBanner';
import { RechargeBar } from './RechargeBar';

/**
 * The cast lets it hold no more than these tests need.
 */
const game = { gameId: 'game-1', phaseStatus: 'WAITING_PHASE' } as GameState;
const WITHDRAWN = 'Your bids are withdrawn';

beforeEach(() => {
  startServers();
  startHost('android');
});
// Puts the real `withdrawBids` and `ProgressBar` back, which the later tests would otherwise find
// replaced.
afterEach(() => jest.restoreAllMocks());

/** A panel in a game of its own. */
async function open(panel: ReactNode) {
  // The hook's component is rendered as `children`, next to the panel and under the same
  // providers, so the store and history returned here are those the panel uses.
  const { result } = renderHook(() => ({ store: useShowing().store, history: useHistory() }), {
    wrapper: ({ children }) => (
      <Router>
        <ShowingProvider>
          {panel}
          {children}
        </ShowingProvider>
      </Router>
    ),
  });
  await settle();
  return result.current;
}

describe('withdrawing bids', () => {
  // Settles the withdrawal that `pressCancel` has left open; it is assigned when the panel calls
  // `withdrawBids`, so it can't be used before.
  let answer: (withdrawal: bids.Withdrawal) => Promise<void>;
  // Lets the time run out by hand; until the replaced bar has been rendered it does nothing.
  let endTime = () => {};

  async function pressCancel() {
    // The promise stays open, so a test can look at the panel, end the time or change the user
    // before the server answers.
    const withdraw = jest.spyOn(bids, 'withdrawBids').mockReturnValue(
      new Promise((resolve) => {
        // Resolving inside an async `act` lets the panel's updates finish before the next
        // expectation.
        answer = (withdrawal) => act(async () => resolve(withdrawal));
      }),
    );
    // Each render stores the latest `onEnd`, so `endTime` never calls one from an outdated render.
    jest.spyOn(ProgressBars, 'ProgressBar').mockImplementation(({ onEnd = () => {} }) => {
      endTime = onEnd;
      return <View />;
    });
    const { store } = await open(<CancelBid />);
    act(() => {
      store.setState({ gameState: game });
      store.getState().setBids([{ itemId: 'food-1', bidAmount: 50 }], 'game-1');
    });
    // Two things answer to "Cancel": the first is found by its text, the second, after a wait, by
    // its label. Both presses together must lead to one withdrawal.
    fireEvent.press(screen.getByText('Cancel'));
    await settle(400);
    fireEvent.press(screen.getByLabelText('Cancel'));
    expect(withdraw).toHaveBeenCalledTimes(1);
    return store;
  }

  test('says so when the server has, and not in the next game', async () => {
    const store = await pressCancel();
    expect(screen.queryByText(WITHDRAWN)).toBeNull();
    await answer({ isWithdrawn: true });
    expect(screen.getByText(WITHDRAWN)).toBeVisible();
    // Nothing but the game's id changes here, so the message must be tied to the game it was
    // about.
    act(() => store.setState({ gameState: { ...game, gameId: 'game-2' } }));
    expect(screen.queryByText(WITHDRAWN)).toBeNull();
  });

  test('tells why not, also when the time is over by then', async () => {
    await pressCancel();
    // The time ends while the answer is still out: the button has to stay, disabled, until the
    // refusal arrives, and then go.
    act(() => endTime());
    expect(screen.getByLabelText('Cancel')).toBeDisabled();
    await answer({ isWithdrawn: false, message: 'It is too late to withdraw' });
    expect(host.argsOf('Toast.show')).toEqual([['It is too late to withdraw', 1]]);
    expect(screen.queryByText(WITHDRAWN)).toBeNull();
    expect(screen.queryByLabelText('Cancel')).toBeNull();
  });

  test('tells nobody else', async () => {
    await pressCancel();
    // Another user takes over while the request is under way, so the refusal, meant for the one
    // before, must show no toast.
    act(() => useUserStore.setState({ userData: { userId: '1002' } as UserData }));
    await answer({ isWithdrawn: false, message: 'It is too late to withdraw' });
    expect(host.argsOf('Toast.show')).toEqual([]);
  });
});

test('nothing is offered back when the server has refused the bid of the last moment', async () => {
  const { store } = await open(<CancelBid />);
  act(() => {
    store.setState({ gameState: game });
    store.getState().setBids([{ itemId: 'food-1', bidAmount: 50 }], 'game-1');
  });
  expect(screen.getByText('Cancel')).toBeVisible();
  // The reset names the same game as the bids did; with them gone there is nothing left to cancel.
  act(() => store.getState().resetBid('game-1'));
  expect(screen.queryByText('Cancel')).toBeNull();
});

test('whoever has bought coins isn’t told of a low balance any more, nor again by the next bid', async () => {
  const setBalance = (inflowBalance: number) => act(() => useVgStore.setState({ inflowBalance }));
  setBalance(40);
  const { store } = await open(<RechargeBar />);
  // The flag is set by hand and never cleared by the test: 40 coins are too few for the 50
  // selected, and 60 are enough, so the bar has to go by the balance as well.
  act(() => store.setState({ selectedAmount: 50, isBalanceLow: true }));
  expect(screen.getByText('You have low balance')).toBeVisible();
  setBalance(60);
  expect(screen.queryByText('You have low balance')).toBeNull();
  // Bids the same 50 against the new balance of 60, which must not bring the message back.
  act(() => store.getState().setBiddingAmount('food-1', 50));
  expect(screen.queryByText('You have low balance')).toBeNull();
});

test('two taps on "Yes" leave the game, and not the page under it', async () => {
  const { history } = await open(<LeaveNowBanner />);
  act(() => {
    for (const path of ['/live-explorer/home', '/wallet', '/wallet/greedy-game'])
      history.push(path);
  });
  const leave = screen.getByText('Yes');
  // Both presses come before anything settles. One step back from the third path gives "/wallet";
  // a second step would end at "/live-explorer/home".
  fireEvent.press(leave);
  fireEvent.press(leave);
  await settle();
  expect(history.location.pathname).toBe('/wallet');
});
