/*
 * Draws the bar for given points and compares three things that are worked out separately: the
 * label, the width of the fill and the label's colour. Unless a case says otherwise, the bar is
 * 300 wide and its goal is 200 points.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { LinearGradient, Rect } from 'react-native-svg';
import { SvgProgressBar, type SvgProgressBarProps } from './SvgProgressBar';

const draw = (props: SvgProgressBarProps) =>
  render(<SvgProgressBar absoluteWidth={300} targetPoints={200} {...props} />);

// The label is held at 99% before the goal, but the fill isn't: 1999 of 2000 rounds to 100 and is
// cut to 99, while 299.85 points of fill round to 300. A null means that a tick or the two levels
// stand there instead; an empty level keeps the percentage.
test.each<[SvgProgressBarProps, string | null, number]>([
  [{ currentPoints: 50 }, '25%', 75],
  [{ currentPoints: 2, targetPoints: 3 }, '67%', 200],
  [{ currentPoints: 250 }, '100%', 300],
  [{ currentPoints: 0 }, '0%', 0],
  [{ currentPoints: 1999, targetPoints: 2000, isCreatorLevel: true }, '99%', 300],
  [{ currentPoints: 200, isCreatorLevel: true }, null, 300],
  [{ currentPoints: 50, currentLevelId: '4', nextLevelId: '' }, '25%', 75],
  [{ currentPoints: 50, currentLevelId: '4', nextLevelId: '5' }, null, 75],
])('%j says %s and fills %d points', (props, percentage, width) => {
  const screen = draw(props);
  // The number and the sign are two children of the text, hence the join.
  expect(screen.queryByText(/%/)?.props.children.join('') ?? null).toBe(percentage);
  expect(screen.UNSAFE_getByType(Rect).props.width).toBe(width);
});

// No points, points below zero, and a goal of zero, which could not be divided by.
test.each([{}, { currentPoints: -1 }, { currentPoints: 5, targetPoints: 0 }])(
  '%j draws nothing',
  (props) => {
    expect(draw(props).toJSON()).toBeNull();
  },
);

// Above 86 percent the label gets a patch in the fill's colour, on which white would be hard to
// read.
test.each([
  [86, '#fff'],
  [87, '#000000'],
])('the label can be read at %d %%', (currentPoints, color) => {
  const label = draw({ currentPoints, targetPoints: 100 }).getByText(`${currentPoints}%`);
  expect(StyleSheet.flatten(label.props.style).color).toBe(color);
});

test('two bars have a gradient each', () => {
  const screen = render(
    <>
      <SvgProgressBar currentPoints={1} targetPoints={2} />
      <SvgProgressBar currentPoints={1} targetPoints={2} />
    </>,
  );
  const [one, other] = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.id);
  expect(one).not.toBe(other);
});
