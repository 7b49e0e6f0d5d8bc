/*
 * Renders the bar with timers that the tests move by hand, and reads the fill's place from the
 * serialized tree. Each run is judged by that place and by how often `onEnd` was called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { playAnimations } from '../../simulator/playAnimations';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';

playAnimations();

const onEnd = jest.fn();
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const shift = () => Number(/"translateX":(-?[\d.]+)/.exec(JSON.stringify(screen.toJSON()))?.[1]);

beforeEach(() => onEnd.mockReset());

function show(props: ProgressBarProps) {
  render(<ProgressBar onEnd={onEnd} {...props} />);
  const layout = { width: 200 };
  // No layout happens in a test by itself, and the fill is drawn only once the measured width is
  // above 0.
  fireEvent(screen.getByRole('progressbar'), 'layout', { nativeEvent: { layout } });
}

test('the fill slides in from where it starts to where it ends', () => {
  show({ startPercentage: -20, percentage: 60, duration: 500 });
  // A start of -20 is raised to 0, so the fill begins a full width to the left; at 60 percent it
  // is 0.4 × 200 = 80 short of its place.
  expect(shift()).toBe(-200);
  pass(600);
  expect(shift()).toBe(-80);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('only another share begins a new run, and ends the one before', () => {
  show({ percentage: 50 });
  pass(600);
  // The share stays 50, so the new duration starts nothing and `onEnd` keeps its single call.
  screen.rerender(<ProgressBar percentage={50} duration={5000} onEnd={onEnd} />);
  pass(600);
  expect(onEnd).toHaveBeenCalledTimes(1);

  screen.rerender(<ProgressBar startPercentage={50} percentage={80} onEnd={onEnd} />);
  pass(300);
  screen.rerender(<ProgressBar startPercentage={50} percentage={90} onEnd={onEnd} />);
  // The second call comes from the run to 80, cut short after 300 ms by the one to 90.
  expect(onEnd).toHaveBeenCalledTimes(2);
  screen.unmount();
  pass(2000);
  expect(onEnd).toHaveBeenCalledTimes(2);
});
