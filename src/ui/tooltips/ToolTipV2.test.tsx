/*
 * Checks where the anchor's copy and the bubble land in the modal, and which callback a tap
 * reaches. The test renderer lays nothing out, so layOut fires the layout events by hand and a
 * mocked measureInWindow tells the anchor's place.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal, StyleSheet, Text, View } from 'react-native';
import { ToolTipV2 } from './ToolTipV2';

const onClose = jest.fn();
const onPress = jest.fn();
const mark = (isVisible: boolean) => (
  <ToolTipV2 isVisible={isVisible} text="See who leads" onClose={onClose} onPress={onPress}>
    <Text>Trophy</Text>
  </ToolTipV2>
);

/**
 * The size counts for the bubble only. For the anchor and the close button the event merely starts
 * a measurement, so zeros will do.
 */
const layOut = (element: ReturnType<typeof screen.getByText>, width = 0, height = 0) =>
  fireEvent(element, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height } } });

/** The nearest place that is given in style around an element. */
function placeOf(element: ReturnType<typeof screen.getByText> | null) {
  for (let node = element; node; node = node.parent) {
    const { left, top } = StyleSheet.flatten(node.props.style) ?? {};
    if (left !== undefined) return [left, top];
  }
}

/**
 * Read at each measurement, so a test can move the anchor between two of them.
 */
let anchorY = 500;
beforeEach(() => {
  jest
    .mocked(View.prototype.measureInWindow)
    .mockImplementation((tell) => tell(200, anchorY, 40, 40));
});

test('the anchor lies above the dark layer where the window shows it when the mark opens', () => {
  render(mark(false));
  layOut(screen.getByText('Trophy'));
  expect(screen.queryByText('See who leads')).toBeNull();

  // The sheet that holds it has slid in since.
  anchorY = 300;
  screen.rerender(mark(true));
  // The layout of the close button measures the anchor again; without it the copy would still lie
  // at 500.
  layOut(screen.getByLabelText('Close'));
  layOut(screen.getByText('See who leads'), 180, 30);
  // The anchor is drawn twice, so the search is confined to the modal to find the copy.
  const inWindow = within(screen.UNSAFE_getByType(Modal));
  expect(placeOf(inWindow.getByText('Trophy'))).toEqual([200, 300]);
  // Left is 200 + (40 - 180 - 9) / 2 = 125.5, and top is 300 + 40 + 9 = 349.
  expect(placeOf(inWindow.getByText('See who leads'))).toEqual([125.5, 349]);
});

test('a tap on the bubble or the anchor is a press, one beside them closes', () => {
  render(mark(true));
  const inWindow = within(screen.UNSAFE_getByType(Modal));
  fireEvent.press(inWindow.getByText('See who leads'));
  fireEvent.press(inWindow.getByText('Trophy'));
  expect([onPress, onClose].map((action) => action.mock.calls.length)).toEqual([2, 0]);
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect([onPress, onClose].map((action) => action.mock.calls.length)).toEqual([2, 2]);
});
