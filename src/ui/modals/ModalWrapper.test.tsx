import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { REST } from '../../app/hooks/useOneAtATime';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { ModalPanel } from './ModalPanel';
import { ModalTapShield } from './ModalTapShield';
import { ModalWrapper } from './ModalWrapper';

test.each([
  ['fills the window', 0, 0, true],
  ['is low', 0, 400, false],
  ['fills a sheet', 400, 0, false],
])('content that %s has its top cleared of the notch: %d, %d', (_, place, y, isCleared) => {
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
  expect(!edges || edges.includes('top')).toBe(isCleared);
});

test('content in the safe area of its screen keeps no second distance from the edges', () => {
  render(
    <SafeAreaViewWrapper>
      <ModalWrapper visible useView closeModal={() => {}}>
        <ModalPanel />
      </ModalWrapper>
    </SafeAreaViewWrapper>,
  );
  const edges = screen.UNSAFE_getAllByType(SafeAreaView).map(({ props }) => props.edges);
  expect(edges).toEqual([undefined, []]);
});

test('the second of two quick taps on what has opened it leaves it open', () => {
  jest.useFakeTimers();
  const closeModal = jest.fn();
  render(<ModalWrapper visible useView closeModal={closeModal} />);
  const tapBackdrop = () => fireEvent.press(screen.getByTestId('modal-backdrop'));
  jest.advanceTimersByTime(REST - 1);
  tapBackdrop();
  expect(closeModal).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  tapBackdrop();
  expect(closeModal).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a modal that nobody can close stays', () => {
  jest.useFakeTimers();
  const onLeave = jest.fn();
  render(<ModalWrapper visible onLeave={onLeave} />);
  jest.advanceTimersByTime(REST);
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onLeave).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('the second of two quick taps on what has closed it presses nothing below', () => {
  jest.useFakeTimers();
  const { rerender } = render(
    <>
      <ModalWrapper visible closeModal={() => {}} />
      <ModalTapShield />
    </>,
  );
  // Some owners take the whole modal away.
  rerender(
    <>
      {null}
      <ModalTapShield />
    </>,
  );
  expect(screen.toJSON()).not.toBeNull();
  act(() => void jest.advanceTimersByTime(REST));
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
