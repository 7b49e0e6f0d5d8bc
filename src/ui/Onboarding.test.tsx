/*
 * Drives the slides without real scrolling: `scrollToIndex` is a mock, and `arriveAt` reports in
 * the list's place which slide is in view. Fake timers decide whether two taps count as quick.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { REST } from '../app/hooks/useOneAtATime';
import { Onboarding, type OnboardingProps } from './Onboarding';

const slides = ['one', 'two', 'three'].map((text) => ({
  text,
  url: `https://pictures.example/${text}`,
}));
/**
 * On the prototype, because the component makes its own list and replaces it when the width
 * changes.
 */
const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
const onClose = jest.fn();
const onNextSlide = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  scrollToIndex.mockImplementation();
});
afterEach(() => jest.useRealTimers());

const onboarding = (props: OnboardingProps) => (
  <Onboarding
    isVisible
    data={slides}
    nextButtonText="Continue"
    startButtonText="Start Now"
    onClose={onClose}
    onNextSlide={onNextSlide}
    {...props}
  />
);

/** The pager has come to rest on a slide. */
const arriveAt = (index: number) =>
  act(() => {
    screen.UNSAFE_getByType(FlatList).props.onViewableItemsChanged({ viewableItems: [{ index }] });
  });
const mainButton = () => screen.getByTestId('next-btn');
// An icon bears its id twice: the picture and what is pressed.
const press = (testID: string) =>
  act(async () => void fireEvent.press(screen.getAllByTestId(testID)[0] as never));
/**
 * Lets the pause after a press go by, so that the next one counts.
 */
const rest = () => act(() => jest.advanceTimersByTime(REST));

test('the buttons follow the slides, and only steps forward are told', async () => {
  render(onboarding({}));
  arriveAt(0);
  await press('prev-btn');
  await press('next-btn');
  arriveAt(1);
  rest();
  await press('prev-btn');
  // The first press on "prev-btn" left no call, since the button is disabled on the first slide.
  expect(scrollToIndex.mock.calls).toEqual([[{ index: 1 }], [{ index: 0 }]]);
  for (const index of [0, 1, 2]) arriveAt(index);
  // Told on arriving at 1, then at 1 and 2 after the way back to 0, which is not told itself.
  expect(onNextSlide).toHaveBeenCalledTimes(3);
  expect(mainButton()).toHaveTextContent('Start Now');
});

test('nobody leaves with a second quick tap on “Continue”, or twice with two on “Start Now”', async () => {
  render(onboarding({ data: slides.slice(0, 2) }));
  await press('next-btn');
  arriveAt(1);
  // The button already says "Start Now" here, but the tap comes within the pause of the one
  // before.
  await press('next-btn');
  expect(onClose).not.toHaveBeenCalled();
  rest();
  await press('next-btn');
  await press('next-btn');
  await press('onboarding-close');
  expect(onClose).toHaveBeenCalledTimes(1);
});

// The cross calls `leave` directly and so does not wait for the pause that "Continue" began.
test('the cross counts also right after “Continue”', async () => {
  render(onboarding({}));
  await press('next-btn');
  await press('onboarding-close');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['shown again', { isVisible: false }, {}],
  ['made of other slides', {}, { data: slides.slice(1) }],
])('starts from the first slide when it is %s', (_, between, then) => {
  const { rerender } = render(onboarding({}));
  arriveAt(1);
  rerender(onboarding(between));
  rerender(onboarding(then));
  // The nameless button is the one that leads back, as no `prevButtonText` is given. It is
  // disabled on the first slide only.
  expect(screen.getByRole('button', { name: /^$/, disabled: true })).toBeOnTheScreen();
  expect(mainButton()).toHaveTextContent('Continue');
});

test('in a sheet that is narrower than the window the slides are, too', () => {
  render(onboarding({}));
  // Looked up anew each time: a new width is a new key, which puts another list in place of the
  // old one.
  const pager = () => screen.UNSAFE_getByType(FlatList);
  act(() => pager().props.onLayout({ nativeEvent: { layout: { width: 333 } } }));
  expect(pager().props.getItemLayout(slides, 1)).toMatchObject({ length: 333, offset: 333 });
});
