/*
 * Checks where the pill of the switch rests as options are measured, pressed and selected. Layout
 * events stand in for real measuring, and the pill's offset is read once its animation is over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import { Switch } from './Switch';

playAnimations();

const options = ['Day', 'Week', 'Month'].map((name) => ({ key: name.toLowerCase(), name }));

const pillOffset = () => {
  // Outlasts the 150 ms slide, so the offset read next is the final one.
  act(() => jest.advanceTimersByTime(200));
  return StyleSheet.flatten(screen.getByTestId('switch-pill').props.style).transform[0].translateX;
};
const measure = (place: number, width: number) =>
  fireEvent(screen.getByTestId(`switch-button-${place}`), 'layout', {
    nativeEvent: { layout: { width } },
  });

test('the pill moves by the widths that are known when the selection changes', () => {
  const tabWidths = [90, 90, 90];
  const onSelect = jest.fn();
  const select = (key: string) => (
    <Switch
      switchOptions={options}
      selected={{ key }}
      selectedIndex={2}
      tabWidths={tabWidths}
      onSelect={onSelect}
    />
  );
  const { rerender } = render(select('month'));
  expect(pillOffset()).toBe(180);
  measure(0, 50);
  // Still 90 + 90: a new measurement alone doesn't start the effect that moves the pill.
  expect(pillOffset()).toBe(180);

  fireEvent.press(screen.getByTestId('switch-button-1'));
  expect(onSelect.mock.calls).toEqual([[{ key: 'week', name: 'Week', i: 1 }]]);
  expect(pillOffset()).toBe(180);
  rerender(select('week'));
  // Only the first option lies before `week`, and it now measures 50.
  expect(pillOffset()).toBe(50);
  rerender(select('year'));
  expect(screen.queryByTestId('switch-pill')).toBeNull();
  // For the next switch of the same owner.
  expect(tabWidths).toEqual([50, 90, 90]);
});

test('two switches without known widths keep their own', () => {
  const { unmount } = render(<Switch switchOptions={options} selected={{ key: 'day' }} />);
  measure(0, 50);
  unmount();
  render(<Switch switchOptions={options} selected={{ key: 'week' }} />);
  // Its list starts empty, so the sum is 0; a list shared with the first switch would give 50.
  expect(pillOffset()).toBe(0);
});
