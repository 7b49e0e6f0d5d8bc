/*
 * Takes one mounted button through a chain of states and reads how opaque its four faces are after
 * each. The faces lie on top of each other, so exactly one may be left at 1.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { playAnimations } from '../../../simulator/playAnimations';
import { ButtonState } from '../sending/ButtonState';
import { SendButton } from './SendButton';

const { NORMAL, SENDING, SENT, SENT_FAILED } = ButtonState;

/** Of the faces, from the lowest: sent, failed, ready, sending. */
const opacities = () =>
  screen
    .UNSAFE_getAllByType(Animated.View)
    .map(({ props }) => StyleSheet.flatten(props.style).opacity.__getValue())
    .join('');

playAnimations();

test('no earlier result lies over the present one', () => {
  const button = (buttonState: ButtonState) => (
    <SendButton buttonState={buttonState} disabled={false} sendGift={() => {}} />
  );
  render(button(NORMAL));
  // SENT follows a failure here: a failed face that had stayed would give '1100' instead of
  // '1000'.
  const seen = [SENDING, SENT_FAILED, SENDING, SENT, SENDING, SENT_FAILED, NORMAL].map((state) => {
    screen.rerender(button(state));
    // Longer than the slowest fade of 500 ms, so no face is read halfway.
    act(() => jest.advanceTimersByTime(600));
    return opacities();
  });
  expect(seen).toEqual(['0001', '0100', '0001', '1000', '0001', '0100', '0010']);
});
