/*
 * Types into the rendered fields by their labels and checks what reaches onChange and setError.
 * The clock is faked before each test, because a day typed without a year is read relative to
 * today. Both callbacks are mocks whose whole call lists are compared, so a date reported too
 * early or twice fails as well.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ManualInput } from './ManualInput';
import type { PickerMode } from './wheelValues';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 11, 28, 18) }));
afterEach(() => jest.useRealTimers());

function open(mode: PickerMode) {
  const onChange = jest.fn();
  const setError = jest.fn();
  render(<ManualInput mode={mode} onChange={onChange} setError={setError} />);
  return { onChange, setError };
}
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

test('a birth date', () => {
  const { onChange, setError } = open('date');
  // Sent on mount, before anything is typed, so that the caller's button starts out held back.
  expect(setError.mock.calls).toEqual([['Invalid date and time']]);
  type('Date', '1203');
  expect(screen.getByText('12/03/YYYY')).toBeTruthy();
  type('Date', '29022024');
  expect(onChange.mock.calls).toEqual([[new Date(2024, 1, 29)]]);
  expect(setError).toHaveBeenLastCalledWith('');
  // Pasted over a valid date, without an incomplete one in between.
  type('Date', '29022023');
  // 2023 has no 29 February: Date carries it over to 1 March, and readDay refuses a day that
  // doesn't come back unchanged.
  expect(screen.getByText('Invalid date')).toBeTruthy();
  expect(setError).toHaveBeenLastCalledWith('Invalid date');
  expect(onChange).toHaveBeenCalledTimes(1);
});

// Today is 28 December 2025. As month * 100 + day, 102 and 1227 are less than 1228 and move to
// 2026; 1228 is not, so today stays in 2025 even though 00:05 is already over.
test.each([
  ['0201', new Date(2026, 0, 2, 0, 5)],
  ['2712', new Date(2026, 11, 27, 0, 5)],
  ['2812', new Date(2025, 11, 28, 0, 5)],
])('%s in late December', (day, date) => {
  const { onChange } = open('datetime');
  type('Time', '1205');
  type('Date', day);
  expect(onChange.mock.calls).toEqual([[date]]);
});

// A field that is right by itself passes the blame to the one that is still empty.
test.each([
  ['Date', '3112', 'Invalid time'],
  ['Date', '31', 'Invalid date'],
  ['Time', '1130', 'Invalid date'],
])('%s %s alone leaves an %s', (field, text, error) => {
  const { setError } = open('datetime');
  type(field, text);
  expect(setError).toHaveBeenLastCalledWith(error);
});

test('a time with its half of the day', () => {
  const { onChange, setError } = open('datetime');
  type('Date', '3112');
  type('Time', '9');
  expect(screen.getByText('9H:MM')).toBeTruthy();
  expect(setError).toHaveBeenLastCalledWith('Invalid time');
  type('Time', '1130');
  fireEvent.press(screen.getByText('PM'));
  expect(onChange.mock.calls).toEqual([
    [new Date(2025, 11, 31, 11, 30)],
    [new Date(2025, 11, 31, 23, 30)],
  ]);
  // Hour 0, hour 13 and minute 60 each lie just outside of the 12-hour clock.
  for (const wrong of ['0000', '1300', '1260']) {
    type('Time', wrong);
    expect(screen.getByText('Invalid time')).toBeTruthy();
  }
  expect(onChange).toHaveBeenCalledTimes(2);
});
