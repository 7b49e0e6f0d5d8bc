/*
 * Renders the modal with few props and presses its buttons by their text, to pin down which
 * handler each one reaches and when `closeModal` runs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Modal } from 'react-native';
import { GenericModal } from './GenericModal';

const closeModal = jest.fn();
const show = (props: Partial<ComponentProps<typeof GenericModal>>) =>
  render(<GenericModal visible closeModal={closeModal} data={{}} {...props} />);

// All tests share this mock, so without a reset the counts would run on from one test to the next.
beforeEach(() => closeModal.mockReset());

test('its one button says "Okay" and closes it at once', () => {
  // The highlighted text isn't shown when the description is empty.
  show({ data: { description: '', highlightedDescription: 'hidden' } });
  expect(screen.queryByText('hidden')).toBeNull();
  fireEvent.press(screen.getByText('Okay'));
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('of two buttons each does its own', () => {
  const [ctaClick, leftCtaClick] = [jest.fn(), jest.fn()];
  const data = { ctaText: 'Delete', leftCtaText: 'Cancel' };
  show({ data, ctaClick, leftCtaClick, buttonStacked: true });
  fireEvent.press(screen.getByText('Cancel'));
  expect([leftCtaClick, ctaClick].map((click) => click.mock.calls.length)).toEqual([1, 0]);
  fireEvent.press(screen.getByText('Delete'));
  expect(ctaClick).toHaveBeenCalledTimes(1);
  // With a `ctaClick` of its own, the modal leaves closing to that handler.
  expect(closeModal).not.toHaveBeenCalled();
});

test("the system's back request closes it too", () => {
  show({});
  // The request comes from the system and has no button to press, so the event is fired on the
  // `Modal` itself.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(closeModal).toHaveBeenCalledTimes(1);
});
