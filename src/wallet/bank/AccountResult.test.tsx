/*
 * Checks that a verdict which changes during the sheet's way out opens the sheet again instead of
 * closing it for good. The panel is given a height of 384, so a slide takes 384 ms and a wait of
 * 400 covers it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { startHost } from '../../../simulator/host/startHost';
import { playAnimations } from '../../../simulator/playAnimations';
import { Status } from '../../ui/status/Status';
import { AccountResult } from './AccountResult';
import type { Verdict } from './addAccount';

playAnimations();

const onDismiss = jest.fn();
const sheet = (verdict: Verdict) => (
  <AccountResult verdict={verdict} onDismiss={onDismiss} onRetry={jest.fn()} onDone={jest.fn()} />
);
function slideIn() {
  const panel = screen.UNSAFE_getAllByType(Animated.View).find(({ props }) => props.onLayout);
  if (panel) fireEvent(panel, 'layout', { nativeEvent: { layout: { height: 384, width: 390 } } });
  act(() => jest.advanceTimersByTime(400));
}
const dismiss = () => fireEvent.press(screen.getByTestId('modal-backdrop'));

test('an answer that comes while the sheet slides out is shown all the same', () => {
  startHost('android');
  const { rerender } = render(sheet({ status: Status.PENDING }));
  slideIn();
  dismiss();
  // About halfway out. The failure then replaces the pending verdict that was dismissed, so the
  // end of the slide opens a new sheet, which needs a layout of its own.
  act(() => jest.advanceTimersByTime(200));
  rerender(sheet({ status: Status.FAILURE, code: 102 }));
  act(() => jest.advanceTimersByTime(400));
  slideIn();
  expect(onDismiss).not.toHaveBeenCalled();
  expect(screen.getByText('Add different bank account')).toBeVisible();

  dismiss();
  act(() => jest.advanceTimersByTime(400));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
