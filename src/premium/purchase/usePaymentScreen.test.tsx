/*
 * Runs the payment screen hook in a memory router with a jotai store of its own, and checks the
 * path, the stored data and the calls of onLeave. show() lays the host's data in the store first,
 * so that a test can tell by identity whose data stand there. The step is fixed for the whole
 * test, so here it is the path that opens and closes the screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { baseComponentDataAtom } from '../../app/screenValues';
import type { PurchaseStep } from './purchaseState';
import { usePaymentScreen } from './usePaymentScreen';

const ofHost = { referer: 'profile' };
const record = { referer: 'zubi_premium', paymentData: { requiredAmount: 99 } };
const onLeave = jest.fn();

function show(path: string, step: PurchaseStep['kind']) {
  const store = createStore();
  store.set(baseComponentDataAtom, ofHost);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Router first={createLocation(path)}>{children}</Router>
    </Provider>
  );
  const { result, unmount } = renderHook(
    () => ({
      ...usePaymentScreen({ kind: step } as PurchaseStep, onLeave),
      history: useHistory(),
    }),
    { wrapper },
  );
  return {
    store,
    unmount,
    // A function, because result.current is replaced at each render and a value read once would go
    // stale.
    screen: () => result.current,
    data: () => store.get(baseComponentDataAtom),
  };
}

beforeEach(() => onLeave.mockClear());

test('the payment screen finds what is sold, and the next one what the host has said', () => {
  const { screen, data } = show('/zubi-premium', 'at the payment screen');
  act(() => screen().open(record));
  expect(screen().isOpen).toBe(true);
  expect(data()).toBe(record);
  // Going back turns isOpen false, upon which the hook restores the data it found and calls
  // onLeave.
  act(() => screen().history.goBack());
  expect(data()).toBe(ofHost);
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('a screen that the host has opened meanwhile keeps its own data', () => {
  const { store, screen, data, unmount } = show('/zubi-premium', 'at the payment screen');
  act(() => screen().open(record));
  const next = { liveStreamData: { liveStreamId: 'live-2' } };
  act(() => store.set(baseComponentDataAtom, next));
  // The new data have no paymentData, so they don't match the record's and the cleanup leaves them
  // in place.
  unmount();
  expect(data()).toBe(next);
});

// The step is 'resting', so the screen never counts as open and there is nothing to leave.
test('whoever finds the payment of somebody else there is led to the plans', () => {
  const { screen } = show('/zubi-premium/payment', 'resting');
  expect(screen().isOpen).toBe(false);
  expect(screen().history.location.pathname).toBe('/zubi-premium');
  expect(onLeave).not.toHaveBeenCalled();
});
