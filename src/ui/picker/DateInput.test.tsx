/*
 * Drives the whole date field as a user would: open the sheet, turn wheels or type, let them rest,
 * press Set. What counts is the string of milliseconds given to onChangeText, and whether the
 * sheet is still there. The clock stands at noon on 15 June 2025, as bounds and starting dates
 * depend on the present.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { DateInput } from './DateInput';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * Shared by the tests, so the later ones that count its calls clear it first.
 */
const onChangeText = jest.fn();
const field = (props: Partial<React.ComponentProps<typeof DateInput>> = {}) => (
  <DateInput
    mode="date"
    placeholder="Date of birth"
    pickerTitle="Your birthday"
    value=""
    onChangeText={onChangeText}
    onBlur={() => {}}
    isSubmitting={false}
    {...props}
  />
);
const open = () => fireEvent.press(screen.getByLabelText('Date of birth'));
/**
 * Rows are 40 high and count from 0, so row 4 of the Day wheel is the 5th.
 */
const turn = (wheel: string, rows: number) =>
  fireEvent.scroll(screen.getByLabelText(wheel), {
    nativeEvent: {
      contentOffset: { x: 0, y: rows * 40 },
      contentSize: { width: 100, height: 5000 },
      layoutMeasurement: { width: 100, height: 120 },
    },
  });
const rest = () => act(() => jest.advanceTimersByTime(100));
const set = () => fireEvent.press(screen.getByText('Set'));

test('takes the day on which the wheels come to rest', () => {
  const { rerender } = render(field());
  open();
  turn('Day', 4);
  // Set is disabled while a wheel turns, for the date is still the old one.
  set();
  expect(onChangeText).not.toHaveBeenCalled();
  rest();
  set();
  // Only the day has changed; the hour is still the noon at which the field was first drawn.
  expect(onChangeText.mock.calls).toEqual([[String(new Date(2025, 5, 5, 12).getTime())]]);
  expect(screen.queryByText('Your birthday')).toBeNull();

  rerender(field({ value: onChangeText.mock.calls[0][0] }));
  expect(screen.getByDisplayValue('05/06/2025')).toBeOnTheScreen();
  rerender(field({ isSubmitting: true }));
  open();
  expect(screen.queryByText('Your birthday')).toBeNull();
});

test('refuses a day outside of its bounds, and says what they are', () => {
  onChangeText.mockClear();
  render(field({ minimumDate: new Date(2025, 5, 16, 13), maximumDate: new Date(2025, 5, 20, 13) }));
  open();
  // Row 24 is 25 June, past the maximum of the 20th. Row 17 further down is the 18th, which lies
  // within.
  turn('Day', 24);
  rest();
  expect(
    screen.getByText('Choose a time between 5 days from today and a day from now'),
  ).toBeOnTheScreen();
  set();
  expect(onChangeText).not.toHaveBeenCalled();
  turn('Day', 17);
  rest();
  set();
  expect(onChangeText).toHaveBeenCalledTimes(1);
});

describe('a start within a week', () => {
  const start = (props?: Partial<React.ComponentProps<typeof DateInput>>) =>
    field({
      mode: 'datetime',
      minimumDate: new Date(2025, 5, 15, 18, 5),
      maximumDate: new Date(2025, 5, 18, 9),
      ...props,
    });
  // The sheet is taken away only once it has slid out, so time must pass before it can be opened
  // again.
  const close = () => {
    fireEvent.press(screen.getByTestId('modal-backdrop'));
    rest();
  };

  test('may lie on the last day, before its hour, and outlives other drawings', () => {
    onChangeText.mockClear();
    const { rerender } = render(start());
    open();
    // Three days on from 15 June at 18:05 is the 18th at 18:05, later than the 9:00 allowed. The
    // wheel still offers that day, because the sheet extends its maximum to the end of it.
    turn('Date', 3);
    rest();
    expect(screen.getByText(/^Choose a time between/)).toBeOnTheScreen();
    // Row 7 is 8 o'clock and row 0 is AM, which makes 8:05.
    turn('Hour', 7);
    turn('AM or PM', 0);
    rest();
    expect(screen.queryByText(/^Choose a time/)).toBeNull();
    // The bounds are new Date objects with the same times. The field compares milliseconds, so the
    // picked date isn't set back to the minimum.
    rerender(start());
    set();
    expect(onChangeText.mock.calls).toEqual([[String(new Date(2025, 5, 18, 8, 5).getTime())]]);
  });

  test('that is out of range stays so when the picker is opened again', () => {
    onChangeText.mockClear();
    render(start());
    open();
    // 18:00 is before the minimum of 18:05 but still ahead of the clock, so opening again doesn't
    // replace it.
    turn('Minute', 0);
    rest();
    close();
    open();
    expect(screen.getByText(/^Choose a time between/)).toBeOnTheScreen();
    set();
    expect(onChangeText).not.toHaveBeenCalled();
  });

  test('begins at the present when its earliest time has passed', () => {
    onChangeText.mockClear();
    render(start());
    // The minimum, 18:05 the day before, is now past. Opening rounds 7:31 up to the next five
    // minutes, 7:35.
    jest.setSystemTime(new Date(2025, 5, 16, 7, 31));
    open();
    set();
    expect(onChangeText.mock.calls).toEqual([[String(new Date(2025, 5, 16, 7, 35).getTime())]]);
  });
});

test('a phone whose wheels are hard to turn offers to type the day', () => {
  onChangeText.mockClear();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'constants', 'get').mockReturnValue({ Manufacturer: 'vivo' } as never);
  render(field());
  fireEvent.press(screen.getByText('Tap to type'));
  set();
  expect(onChangeText).not.toHaveBeenCalled();
  // Day, month, year: 5 March 2001. A typed day begins at midnight, while the wheels keep the
  // hour.
  fireEvent.changeText(screen.getByLabelText('Date'), '05032001');
  set();
  expect(onChangeText.mock.calls).toEqual([[String(new Date(2001, 2, 5).getTime())]]);
});
