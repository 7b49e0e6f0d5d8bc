/*
 * Drives `QuantityPicker` through its three methods: single steps, a held key and a list of
 * numbers. The method and its limits come from the gift store, while the number lives in an atom
 * that each test makes anew. Every tracked action is recorded together with the number that the
 * atom holds at that moment, so the tests also show whether an event comes before or after the
 * change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atom, createStore, Provider } from 'jotai';
import { View } from 'react-native';
import { useVgStore } from '../data/store';
import { ButtonState } from '../sending/ButtonState';
import { selectedGiftAtom } from '../trayValues';
import { QuantityPicker } from './QuantityPicker';

const track = jest.fn();
let store: ReturnType<typeof createStore>;
let quantityAtom: ReturnType<typeof atom<number>>;

/**
 * 50 is on offer although the highest number is 10, which lets the tests go beyond the limit. The
 * store and the atom must be set before `picker` is called, because it reads both variables.
 */
function show(pickerMethod: 'DEFAULT' | 'LONG_PRESS' | 'DROP_DOWN', count: number, maxValue = 10) {
  useVgStore.setState({ pickerMethod, maxValue, pickerValues: [1, 5, 50] });
  store = createStore();
  quantityAtom = atom(count);
  render(picker(ButtonState.NORMAL));
}

/**
 * A function, so that a test can draw the same store and atom again with another button state.
 */
const picker = (buttonState: ButtonState) => (
  <Provider store={store}>
    <QuantityPicker
      quantityAtom={quantityAtom}
      buttonState={buttonState}
      sendGiftingTrayEvents={(action) => track(action, store.get(quantityAtom))}
    />
  </Provider>
);

const count = () => screen.getByLabelText('GiftCountValue').props.children;
const key = (name: 'Increase' | 'Decrease') => screen.getByLabelText(`GiftCount${name}`);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  track.mockReset();
});
afterEach(() => jest.useRealTimers());

// Ten is the highest number and one the lowest, so both stay. 50 lies beyond the limit: it does
// not grow, nor is it pulled down to 10, but it can still be lowered to 49.
test.each([
  ['Increase', 1, 2],
  ['Increase', 10, 10],
  ['Increase', 50, 50],
  ['Decrease', 1, 1],
  ['Decrease', 50, 49],
] as const)('%s makes %i to %i at the first touch', (name, before, after) => {
  show('DEFAULT', before);
  fireEvent(key(name), 'pressIn');
  expect(count()).toBe(after);
  // The number changes when the finger comes down, the event waits until it lifts. A long hold
  // thus gives one event with the final number.
  expect(track).not.toHaveBeenCalled();
  fireEvent(key(name), 'pressOut');
  expect(track.mock.calls).toEqual([[`${name} Gift Quantity`, after]]);
});

test('a held key steps on until it is released, or the highest number is there', () => {
  show('LONG_PRESS', 1);
  const touch = () => {
    fireEvent(key('Increase'), 'pressIn');
    fireEvent(key('Increase'), 'longPress');
  };
  // The touch itself makes 2 of 1. Nothing more happens for 349 ms, and by 450 ms three further
  // steps have led to 5.
  touch();
  pass(349);
  expect(count()).toBe(2);
  pass(101);
  expect(count()).toBe(5);
  fireEvent(key('Increase'), 'pressOut');
  // A repeat that outlived the release would show up within this second.
  pass(1000);
  expect(count()).toBe(5);
  expect(track.mock.calls).toEqual([['Press and Hold - Increase Gift Quantity', 5]]);

  // Starts from 5 and has time for far more than five steps, so 10 is the limit at work.
  touch();
  pass(2000);
  expect(count()).toBe(10);
});

describe('the list of numbers', () => {
  const open = () => fireEvent.press(screen.getByLabelText('GiftCounter'));
  beforeEach(() => {
    // Nothing is laid out in a test, so the place on the screen is made up: x 200, y 700, 96 wide
    // and 32 high.
    jest
      .mocked(View.prototype.measureInWindow)
      .mockImplementation((tell) => tell(200, 700, 96, 32));
  });

  test('lets the sender choose one and change it', () => {
    show('DROP_DOWN', 1);
    open();
    // At 1 this changes nothing, and the list of events below has no entry for it.
    fireEvent.press(key('Decrease'));
    fireEvent.press(screen.getByText('5'));
    const increase = key('Increase');
    // Both presses use the handler of the same render. 5 becomes 7 only if each step starts from
    // the present number; with the drawn one, both would give 6.
    act(() => {
      // Both before anything is drawn
      fireEvent.press(increase);
      fireEvent.press(increase);
    });
    expect(count()).toBe(7);
    fireEvent.press(screen.getByText('50'));
    // 50 is beyond the limit and stays, and again no event is sent.
    fireEvent.press(key('Increase'));
    expect(count()).toBe(50);
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.queryByText('5')).toBeNull();
    expect(track.mock.calls).toEqual([
      ['Open Dropdown', 1],
      ['Dropdown - Select Gift Quantity', 5],
      ['Dropdown - Increase Gift Quantity', 6],
      ['Dropdown - Increase Gift Quantity', 7],
      ['Dropdown - Select Gift Quantity', 50],
      ['Close Dropdown', 50],
    ]);
  });

  test('begins with the first number again for another gift, and closes when one is sent', () => {
    show('DROP_DOWN', 1);
    open();
    fireEvent.press(screen.getByText('5'));
    // In the control and in the chosen row.
    expect(screen.getAllByText('5')).toHaveLength(2);
    // The gift and its number change in one go while the list is open. The 1 must then appear
    // twice, as the 5 did before.
    act(() => {
      store.set(selectedGiftAtom, {
        giftId: 'kite',
        categoryName: '',
        categoryIndex: 0,
        giftIndex: 0,
      });
      store.set(quantityAtom, 1);
    });
    expect(screen.getAllByText('1')).toHaveLength(2);

    // No 5 is left once the rows are gone, as the number itself is 1 by now.
    screen.rerender(picker(ButtonState.SENDING));
    expect(screen.queryByText('5')).toBeNull();
  });
});
