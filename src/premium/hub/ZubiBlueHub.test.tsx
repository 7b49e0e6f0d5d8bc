/*
 * Renders the menu with a single row inside a real Router, presses the row, and checks the
 * location reached and the event sent. Each case goes through pressRow, which starts the host and
 * returns the location after the press.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { createLocation } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { PlanType } from '../constants';
import type { HubItem } from '../types';
import { ZubiBlueHub } from './ZubiBlueHub';

/** Presses a row of the menu, and tells where the user is then. */
function pressRow(key: string, showIdCollection = false) {
  startHost('android');
  // The cast allows a key that the menu doesn't know, which one test needs.
  const hub = { itemList: [{ key, text: 'Row' } as HubItem] };
  // The hook is rendered as a child of the same Router as the menu, so its result follows the
  // navigation that the press causes.
  const { result } = renderHook(useHistory, {
    wrapper: ({ children }) => (
      <Router first={createLocation('/zubi-premium')}>
        <ZubiBlueHub
          {...{ hub, showIdCollection }}
          showMenu
          onMenuClick={jest.fn()}
          planType={PlanType.PLUS}
        />
        {children}
      </Router>
    ),
  });
  // The void keeps the callback from returning a value to act. The location is read only
  // afterwards, once the update has been rendered.
  act(() => void fireEvent.press(screen.getByText('Row')));
  return result.current.location;
}

test.each([
  ['SUBSCRIPTION', '/manage-payments', 'zubi_premium', 'MANAGE SUBSCRIPTION'],
  ['HISTORY', '/zubi-premium/transaction-history', 'zubi_premium', 'TRANSACTION HISTORY'],
  ['BENEFITS', '/zubi-premium-faq', 'zubi_premium', 'KNOW MORE'],
  ['FAQ', '/zubi-premium-faq', 'zubi_premium_header', 'FAQ'],
])('%s leads to %s', (key, pathname, referrer, ItemsClicked) => {
  const location = pressRow(key);
  expect(location).toMatchObject({ pathname, state: { planType: 'PLUS' } });
  // The closing & makes the whole value count: without it "zubi_premium" would also match
  // "zubi_premium_header".
  expect(location.search).toContain(`?referrer=${referrer}&`);
  // The event's referrer is the place of the tap, so it stays "zubi_premium" even for FAQ, whose
  // address carries another one.
  expect(trackedEvents(1286094095)).toMatchObject([
    { ItemsClicked, referrer: 'zubi_premium', entity: 'Zubi Plus' },
  ]);
});

test('a row of a newer server leads nowhere', () => {
  // Still the path that the Router started with.
  expect(pressRow('GIFT_A_PLAN').pathname).toBe('/zubi-premium');
  expect(trackedEvents(1286094095)).toEqual([]);
});

test('events tell of who was sending a document', () => {
  pressRow('FAQ', true);
  // Only showIdCollection differs from the FAQ row above, and it alone changes the referrer.
  expect(trackedEvents(1286094095)).toMatchObject([{ referrer: 'premium_id_upload' }]);
});
