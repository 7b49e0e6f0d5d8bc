/*
 * Runs the carousel on fake time, inside a router that starts at the wallet, and checks when it
 * scrolls, what its button does and where a press leads. A spy on the list's scrollToIndex records
 * which slides were asked for. A small component beside the carousel hands the router's history
 * and location to the tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FlatList } from 'react-native';
import { createLocation, type Location, type MemoryHistory } from '../../app/router/history';
import { Router, useHistory, useLocation } from '../../app/router/Router';
import type { WalletBanner } from '../types';
import { Carousel } from './Carousel';

const images: WalletBanner[] = [
  { url: 'a.png', text: 'First', actionType: 'WELCOME_PACK' },
  { url: 'b.png', text: 'Second', actionType: 'INFLOW_OFFER' },
  { url: 'c.png', text: 'Third', actionType: 'INFLOW_OFFER' },
];

const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
const targets = () => scrollToIndex.mock.calls.map(([{ index }]) => index);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  // The spy is shared by all tests here; without this, targets() would still list the slides of an
  // earlier test.
  scrollToIndex.mockReset();
});
afterEach(() => jest.useRealTimers());

let history: MemoryHistory;
let location: Location;
/**
 * Draws nothing. It copies what the router's hooks return at each render, so after a navigation
 * the variables hold the latest values.
 */
function Watcher() {
  history = useHistory();
  location = useLocation();
  return null;
}
const open = (props?: Partial<ComponentProps<typeof Carousel>>) =>
  render(
    <Router first={createLocation('/wallet')}>
      <Watcher />
      <Carousel data={{ images }} {...props} />
    </Router>,
  );

test('a held slide stays, and then has its whole five seconds', () => {
  open();
  wait(5000);
  expect(targets()).toEqual([1]);
  // Four of the slide's five seconds are gone when the finger comes down. Nine seconds of holding
  // bring no scroll, and the release starts the count from zero: nothing yet after 4900 ms, index
  // 2 after 5000.
  wait(4000);
  const slide = screen.getByLabelText('Second');
  fireEvent(slide, 'pressIn', { nativeEvent: {} });
  wait(9000);
  fireEvent(slide, 'pressOut', { nativeEvent: {} });
  wait(4900);
  expect(targets()).toEqual([1]);
  wait(100);
  expect(targets()).toEqual([1, 2]);
});

test('a button leads to the last slide, and there does what its owner wants', () => {
  const start = jest.fn();
  open({
    infiniteLoop: false,
    buttonProps: {},
    nonLastButtonText: 'Continue',
    lastSlideButtonText: 'Start Game',
    buttonLastSlideAction: start,
  });
  fireEvent.press(screen.getByText('Continue'));
  // Just short of five seconds, so that the step to index 2 comes from the button and not from the
  // timer. The 20 seconds after it add no target, because infiniteLoop is false.
  wait(4900);
  fireEvent.press(screen.getByText('Continue'));
  wait(20_000);
  expect(targets()).toEqual([1, 2]);
  fireEvent.press(screen.getByText('Start Game'));
  expect(start).toHaveBeenCalledTimes(1);
});

test('the welcome pack and its payment lie over the wallet', async () => {
  open();
  // Both presses happen in one act. The second banner would open another screen, but the location
  // below is still that of the welcome pack, so only the first press counted.
  act(() => {
    fireEvent.press(screen.getByLabelText('First'));
    fireEvent.press(screen.getByLabelText('Second'));
  });
  expect(location).toMatchObject({
    pathname: '/wallet/welcome-pack',
    search: expect.stringMatching(/^\?referrer=Welcome Pack Wallet Carousel&/),
    state: { mode: 'WALLET' },
  });
  const { handleWelcomePackPayClick } = location.state as Record<string, (offer: object) => void>;
  act(() =>
    handleWelcomePackPayClick?.({ isGIAPEnabled: true, availablePaymentOptions: ['RZPCT'] }),
  );
  expect(location).toMatchObject({
    pathname: '/wallet/payment',
    state: { isGIAPEnabled: true, paymentOptions: ['RZPCT'], sourceScreen: 'WELCOME_PACK' },
  });
  // The payment has taken the place of the offer: the wallet and one screen over it, not three
  // entries.
  expect(history.entries).toHaveLength(2);
});

// Each row is a list of arguments, so [[]] passes one empty array.
test.each([[undefined], [[]]])('images %j: nothing', (none) => {
  open({ data: { images: none } });
  expect(screen.toJSON()).toBeNull();
});
