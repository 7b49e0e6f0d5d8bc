/*
 * Checks how a bottom sheet and a modal slide in and out, with the clock moved by hand. `layOut`
 * hands the sliding view the size that a device would measure, `pass` lets time go by and `offset`
 * reads how far the sheet is pushed out. A slide takes a millisecond for each point, so a height
 * of 300 is in place 300 ms after its layout, and the waits end just before or after such moments.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { startHost } from '../../simulator/host/startHost';
import { playAnimations } from '../../simulator/playAnimations';
import { REST } from '../app/hooks/useOneAtATime';
import { afterInteractions } from './afterInteractions';
import { BottomSheet } from './BottomSheet';
import { ModalWrapper } from './modals/ModalWrapper';

const onClose = jest.fn();
const onPress = jest.fn();
const sheet = (
  <BottomSheet animationEnabled handleEmptyArea={onClose}>
    <Text onPress={onPress}>Content</Text>
  </BottomSheet>
);
const modal = (
  <ModalWrapper visible useView closeModal={onClose}>
    <Text onPress={onPress}>Content</Text>
  </ModalWrapper>
);

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const tapOutside = () => fireEvent.press(screen.getByLabelText('Close'));
/**
 * NaN when nothing drawn has a translateY, and for a negative one too, as the pattern takes no
 * minus sign.
 */
const offset = () => Number(/"translateY":([\d.]+)/.exec(JSON.stringify(screen.toJSON()))?.[1]);
function layOut(height: number, width = 390) {
  const [sliding] = screen.UNSAFE_getAllByType(Animated.View).slice(-1);
  if (sliding) fireEvent(sliding, 'layout', { nativeEvent: { layout: { height, width } } });
}

playAnimations();
beforeEach(() => {
  startHost('android');
  onClose.mockReset();
  onPress.mockReset();
});

describe.each([
  ['sheet', sheet],
  ['modal', modal],
])('a %s', (_name, element) => {
  test('asks its owner to close it once, when it has slid out', () => {
    render(element);
    pass(REST);
    layOut(300);
    pass(150);
    expect(offset()).toBe(150);

    // The way out takes the full 300 ms although it starts halfway: 100 + 190 = 290 is just short
    // of its end. Neither the second tap nor the new height in between may start it again.
    tapOutside();
    pass(100);
    tapOutside();
    layOut(320);
    pass(190);
    expect(onClose).not.toHaveBeenCalled();
    pass(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
    // An owner that keeps it there hears of the next tap, wherever that falls.
    expect(screen.queryByText('Content')).not.toBeVisible();
    tapOutside();
    expect(onClose).toHaveBeenCalledTimes(2);
  });

  test('takes no presses on its way out', () => {
    render(element);
    layOut(300);
    pass(300);
    fireEvent.press(screen.getByText('Content'));
    tapOutside();
    fireEvent.press(screen.getByText('Content'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  // Removal cuts the slide short, so it never ends as `finished`, which is what telling the owner
  // depends on.
  test('asks nobody when it is removed on its way out', () => {
    const { unmount } = render(element);
    layOut(300);
    pass(300);
    tapOutside();
    pass(100);
    unmount();
    pass(1000);
    expect(onClose).not.toHaveBeenCalled();
  });

  // Without a size there is nothing to slide. Both taps meet the same render, so only a ref, not
  // state, can hold back the second.
  test('closes at once before its first layout', () => {
    render(element);
    pass(REST);
    // Both taps come before anything is drawn again.
    act(() => {
      tapOutside();
      tapOutside();
    });
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('lets work wait until it stands still', () => {
    const task = jest.fn();
    afterInteractions(task);
    render(element);
    // Time before the layout doesn't count: the slide begins at 50 ms and ends at 350, between the
    // two checks at 340 and 370.
    pass(50);
    layOut(300);
    pass(290);
    expect(task).not.toHaveBeenCalled();
    pass(30);
    expect(task).toHaveBeenCalledTimes(1);
  });
});

test('a sheet stays where it is when its content grows, and still leaves all the way', () => {
  render(sheet);
  layOut(300);
  pass(300);
  layOut(500);
  expect(offset()).toBe(0);
  tapOutside();
  pass(500);
  expect(offset()).toBe(500);
});

test('what stands on a sheet leaves with it, even when it came late', () => {
  render(
    <BottomSheet animationEnabled handleEmptyArea={onClose} topComponent={<Text>Sale</Text>} />,
  );
  layOut(300);
  pass(300);
  // Adds to the way out: 300 for the sheet and 40 for the text make 340 points, and as many
  // milliseconds.
  fireEvent(screen.getByText('Sale'), 'layout', { nativeEvent: { layout: { height: 40 } } });
  tapOutside();
  pass(340);
  expect(offset()).toBe(340);
});

test('a modal rises anew with other content, but not when the phone turns', () => {
  render(modal);
  layOut(300);
  pass(300);
  // A new width means a turned phone, so the modal stays. The next layout keeps the width of 844,
  // so its new height counts as other content.
  layOut(200, 844);
  expect(offset()).toBe(0);
  layOut(250, 844);
  expect(offset()).toBe(250);
  pass(250);
  expect(offset()).toBe(0);
});
