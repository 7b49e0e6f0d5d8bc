/*
 * Checks how the wheels turn scroll positions into dates and dates into starting rows. Scroll
 * events are faked, and a date is reported once they have stopped for a while, so nearly every
 * test scrolls, rests and then reads onChange. The starting rows are read from each wheel's
 * contentOffset.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

const scroll = (wheel: string, rows: number) =>
  fireEvent.scroll(screen.getByLabelText(wheel), {
    nativeEvent: {
      contentOffset: { x: 0, y: rows * 40 },
      contentSize: { width: 100, height: 5000 },
      layoutMeasurement: { width: 100, height: 120 },
    },
  });
const rest = () => act(() => jest.advanceTimersByTime(100));
/**
 * The row at which a wheel was placed when drawn, not where later scrolling has taken it.
 */
const startOf = (wheel: string) => screen.getByLabelText(wheel).props.contentOffset.y / 40;

function open(props: Partial<DateTimePickerProps>) {
  const onChange = jest.fn();
  const view = render(<DateTimePicker onChange={onChange} {...props} />);
  return { onChange, ...view };
}

test('the 31st becomes the last day of a shorter month, and stays it', () => {
  const { onChange } = open({ initialValue: new Date(2023, 2, 31, 8, 30) });
  // Forgets earlier calls, so that only the correction of the Day wheel is counted.
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  scroll('Month', 3);
  rest();
  expect(onChange).toHaveBeenLastCalledWith(new Date(2023, 3, 30, 8, 30));
  expect(screen.queryByText('31')).toBeNull();
  // The 31st was on row 30, which April lacks. The wheel jumps to row 29, the 30th, without
  // animation.
  expect(scrollTo.mock.calls).toEqual([[{ y: 29 * 40, animated: false }]]);
  scroll('Month', 1);
  rest();
  expect(onChange).toHaveBeenLastCalledWith(new Date(2023, 1, 28, 8, 30));
  // The shorter list settles on its last row by itself; that is no choice of the user's.
  scroll('Day', 27);
  rest();
  expect(onChange).toHaveBeenCalledTimes(2);
  scroll('Month', 2);
  rest();
  // The day stays the 28th that February made of it; the first 31st isn't remembered.
  expect(onChange).toHaveBeenLastCalledWith(new Date(2023, 2, 28, 8, 30));
});

test('a fling gives one report, and being placed gives none', () => {
  const { onChange } = open({ initialValue: new Date(2023, 2, 10) });
  // Row 9 is the 10th, where the wheel already stands.
  scroll('Day', 9);
  rest();
  expect(onChange).not.toHaveBeenCalled();
  // The events come 60 ms apart, too close for a rest, so each one starts the wait anew. The wheel
  // overshoots and ends on row 30, the 31st.
  for (const rows of [10, 20, 29.6, 30.8, 31, 30.6, 30]) {
    scroll('Day', rows);
    act(() => jest.advanceTimersByTime(60));
  }
  expect(onChange).not.toHaveBeenCalled();
  rest();
  expect(onChange.mock.calls).toEqual([[new Date(2023, 2, 31)]]);
});

test('tells when its wheels turn, also if it is closed meanwhile', () => {
  const told: unknown[] = [];
  const { unmount } = open({
    onChange: (date) => told.push(date.getDate()),
    onTurning: (isTurning) => told.push(isTurning),
    initialValue: new Date(2023, 2, 10),
  });
  scroll('Day', 10);
  scroll('Day', 11);
  expect(told).toEqual([true]);
  rest();
  // The date comes before the false, so whoever waits for the wheels to rest already has the new
  // one.
  expect(told).toEqual([true, 12, false]);
  scroll('Day', 13);
  unmount();
  // Removal drops the date but still tells that the turning is over, or the owner would wait
  // forever.
  expect(told).toEqual([true, 12, false, true, false]);
});

test('a report goes to the latest caller with the latest base, and to none after removal', () => {
  const { onChange, rerender, unmount } = open({ initialValue: new Date(2023, 2, 10, 8) });
  const later = jest.fn();
  scroll('Day', 4);
  rerender(<DateTimePicker onChange={later} initialValue={new Date(2023, 2, 10, 21)} />);
  rest();
  expect(onChange).not.toHaveBeenCalled();
  // The 5th comes from the wheel, and the 21 hours from the value that arrived while it was
  // turning.
  expect(later.mock.calls).toEqual([[new Date(2023, 2, 5, 21)]]);
  scroll('Day', 6);
  unmount();
  rest();
  expect(later).toHaveBeenCalledTimes(1);
});

// Hour rows run from 1 to 12, so 12 is row 11. Midnight is 12 AM, rows 11 and 0; 23:59 is 11 PM,
// rows 10 and 1.
test.each([
  [0, 15, [11, 15, 0]],
  [12, 0, [11, 0, 1]],
  [23, 59, [10, 59, 1]],
])('%d:%d on a 12-hour clock', (hour, minute, rows) => {
  open({ mode: 'time', initialValue: new Date(2023, 2, 10, hour, minute) });
  expect(['Hour', 'Minute', 'AM or PM'].map(startOf)).toEqual(rows);
});

test.each([
  [11, 0, 0],
  [11, 1, 12],
  [6, 1, 19],
])('hour row %d and half %d give %d o’clock', (hourRow, half, hour) => {
  // Starts at 3 o'clock in the other half of the day, so that both wheels have to move. Row 6 with
  // PM is 7 + 12 = 19.
  const { onChange } = open({
    mode: 'time',
    initialValue: new Date(2023, 2, 10, 3 + 12 * (1 - half)),
  });
  scroll('Hour', hourRow);
  scroll('AM or PM', half);
  rest();
  expect(onChange).toHaveBeenLastCalledWith(new Date(2023, 2, 10, hour));
});

// Minute 00 is 50 rows away from the start and must be drawn all the same.
test('a wheel that can be thrown from end to end has all its rows', () => {
  open({ mode: 'time', initialValue: new Date(2023, 2, 10, 9, 50) });
  expect(screen.getByText('00')).toBeOnTheScreen();
});

test('a day and a time on a 24-hour clock', () => {
  const { onChange } = open({
    mode: 'datetime',
    is24Hour: true,
    minuteInterval: 5,
    initialValue: new Date(2025, 5, 16, 9, 10),
    minimumDate: new Date(2025, 5, 15),
    maximumDate: new Date(2025, 5, 20),
  });
  // Dates count from the minimum, so the 16th is row 1. Minutes go in steps of 5, so 10 is row 2.
  expect(['Date', 'Hour', 'Minute'].map(startOf)).toEqual([1, 9, 2]);
  expect(screen.queryByLabelText('AM or PM')).toBeNull();
  scroll('Date', 3);
  scroll('Hour', 23);
  scroll('Minute', 11);
  rest();
  // Three wheels turned together give one report: 15 + 3 is the 18th, and row 11 is minute 55.
  expect(onChange.mock.calls).toEqual([[new Date(2025, 5, 18, 23, 55)]]);
});
