/*
 * Checks when a sheet closes the module, when it leaves that to its owner, and how high it is at
 * least. `open` draws the sheet inside a router with its own store, `turnTo` sets the window size,
 * and closing is read from the calls that reached the host.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { Dimensions, Text } from 'react-native';
import { host } from '../../simulator/host/host';
import { startHost } from '../../simulator/host/startHost';
import { pressHardwareBack } from '../../simulator/native/backHandler';
import type { ComponentData } from '../app/componentData';
import { Router } from '../app/router/Router';
import { baseComponentDataAtom } from '../app/screenValues';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

/**
 * Sizes are in points. `act` lets components that listen to the dimensions redraw before the test
 * goes on.
 */
const turnTo = (width: number, height: number) =>
  act(() => {
    const size = { width, height, scale: 2, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  });

/**
 * `componentData` must be in the store before the first render, which reads from it whether there
 * is a clear area.
 */
function open(props?: BottomSheetProps, componentData: ComponentData | null = null) {
  const store = createStore();
  store.set(baseComponentDataAtom, componentData);
  render(
    <Provider store={store}>
      <Router>
        <BottomSheet {...props}>
          <Text>Content</Text>
        </BottomSheet>
      </Router>
    </Provider>,
  );
}

const emptyArea = () => screen.queryByTestId('bottomsheet-empty-area-tap');
const closings = () => host.argsOf('Launcher.closeScreen').length;
/**
 * Takes the first `minHeight` in the drawn tree, whole points only; NaN if there is none.
 */
const minHeight = () => Number(/"minHeight":(\d+)/.exec(JSON.stringify(screen.toJSON()))?.[1]);

beforeEach(() => {
  startHost('android');
  // The dimensions outlive a test, so a landscape window left by one would otherwise reach the
  // next.
  turnTo(375, 667);
});

test.each([
  ['a tap outside', () => fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'))],
  ['hardware back', () => act(() => void pressHardwareBack())],
])('without an owner %s closes the module', (_, leave) => {
  open();
  expect(closings()).toBe(0);
  leave();
  expect(closings()).toBe(1);
});

test('an owner closes it, and looks after hardware back', () => {
  const handleEmptyArea = jest.fn();
  open({ handleEmptyArea });
  fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
  expect(handleEmptyArea).toHaveBeenCalledTimes(1);
  // False means that nobody took the press: with an owner the sheet registers no handler.
  expect(pressHardwareBack()).toBe(false);
  expect(closings()).toBe(0);
});

test('an owner may keep it open, also when the phone turns', () => {
  open({ handleEmptyArea: false });
  fireEvent.press(screen.getByTestId('bottomsheet-empty-area-tap'));
  expect(pressHardwareBack()).toBe(false);
  turnTo(667, 375);
  expect(closings()).toBe(0);
});

test('otherwise turning the phone to landscape closes the module, whoever owns the sheet', () => {
  const handleEmptyArea = jest.fn();
  open({ handleEmptyArea });
  // Still higher than wide, so this change of size does not count as turning.
  turnTo(375, 600);
  expect(closings()).toBe(0);
  turnTo(667, 375);
  expect(closings()).toBe(1);
  expect(handleEmptyArea).not.toHaveBeenCalled();
});

// An eighth of the height, at most 90, counts as steps of 4 points: 600 gives 75 steps or 300
// points, 800 gives 100, cut to 90, or 360. A custom height of 0 counts as none, and 105 steps
// make 420.
test.each([
  [600, undefined, 300],
  [800, undefined, 360],
  [800, 0, 360],
  [800, 105, 420],
])(
  'in a window of %i points with the custom height %p it has at least %i',
  (height, customHeight, expected) => {
    turnTo(375, height);
    open({ customHeight });
    expect(minHeight()).toBe(expected);
  },
);

test('where the host leaves no clear area, the sheet fills what it gets', () => {
  open(undefined, { shouldRemoveExtraTapableArea: true });
  expect(emptyArea()).toBeNull();
  expect(minHeight()).toBe(0);
});
