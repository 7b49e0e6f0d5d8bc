/*
 * Checks how an open modal keeps clear of the screen's edges, and when it takes taps or closes.
 * The edges are read from the props of the SafeAreaView inside ModalPanel, after a faked layout
 * where the position matters. The tests of taps run on fake timers, which they move on by REST.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { REST } from '../../app/hooks/useOneAtATime';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { ModalPanel } from './ModalPanel';
import { ModalTapShield } from './ModalTapShield';
import { ModalWrapper } from './ModalWrapper';

// The content's top in the window is place + y. Only 0 + 0 lies under the top bar; 0 + 400 and 400
// + 0 are both well below it.
test.each([
  ['fills the window', 0, 0, true],
  ['is low', 0, 400, false],
  ['fills a sheet', 400, 0, false],
])('content that %s has its top cleared of the notch: %d, %d', (_, place, y, isCleared) => {
  // Stands in for the native measuring: the area begins at place and ends at the foot of a window
  // 844 high.
  jest
    .mocked(View.prototype.measureInWindow)
    .mockImplementation((tell) => tell(0, place, 390, 844 - place));
  render(
    <ModalWrapper visible useView closeModal={() => {}}>
      <ModalPanel />
    </ModalWrapper>,
  );
  const panel = screen.UNSAFE_getByType(SafeAreaView);
  const layout = { x: 0, y, width: 390, height: 844 - place - y };
  act(() => void fireEvent(panel, 'layout', { nativeEvent: { layout } }));
  const { edges } = screen.UNSAFE_getByType(SafeAreaView).props;
  // A SafeAreaView without edges pads all of them, so undefined counts as cleared.
  expect(!edges || edges.includes('top')).toBe(isCleared);
});

test.each([
  ['keeps no second distance from the edges', false, []],
  ['that runs under the home bar keeps clear of that', true, ['bottom']],
])('content in the safe area of its screen %s', (_, underHomeBar, expected) => {
  render(
    <SafeAreaViewWrapper underHomeBar={underHomeBar}>
      <ModalWrapper visible useView closeModal={() => {}}>
        <ModalPanel />
      </ModalWrapper>
    </SafeAreaViewWrapper>,
  );
  // The first SafeAreaView is the screen's own, the second the panel's.
  expect(screen.UNSAFE_getAllByType(SafeAreaView)[1]?.props.edges).toEqual(expected);
});

test.each([true, false])('takes no taps before it has been seen, useView %p', (useView) => {
  jest.useFakeTimers();
  render(<ModalWrapper visible useView={useView} closeModal={() => {}} />);
  expect(screen.getByTestId('tap-shield')).toBeOnTheScreen();
  act(() => void jest.advanceTimersByTime(REST));
  expect(screen.queryByTestId('tap-shield')).toBeNull();
  jest.useRealTimers();
});

// The backdrop is disabled without closeModal, but a close request from the system still reaches
// leave, which has to return before onLeave.
test('a modal that nobody can close stays', () => {
  const onLeave = jest.fn();
  render(<ModalWrapper visible onLeave={onLeave} />);
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onLeave).not.toHaveBeenCalled();
});

test('the second of two quick taps on what has closed it presses nothing below', () => {
  jest.useFakeTimers();
  const { rerender } = render(
    <>
      <ModalWrapper visible closeModal={() => {}} />
      <ModalTapShield />
    </>,
  );
  // Both shields settle first, so the one found below can only come from the removal.
  act(() => void jest.advanceTimersByTime(REST));
  // Some owners take the whole modal away.
  rerender(
    <>
      {null}
      <ModalTapShield />
    </>,
  );
  // With the modal gone, the page's shield is all that can be drawn.
  expect(screen.toJSON()).not.toBeNull();
  act(() => void jest.advanceTimersByTime(REST));
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
