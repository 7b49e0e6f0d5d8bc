/*
 * Renders both gradient shapes and reads the SVG elements they produce, to check where the colours
 * stand and that each rectangle is filled by its own gradient.
 */
import { render } from '@testing-library/react-native';
import { LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { RadialGradientBg } from './dialogs/RadialGradientBg';
import type { GradientBgProps } from './GradientBg';
import { LinearGradientBg } from './LinearGradientBg';

/**
 * One opacity for three colours: the 0 must survive as a real value, and the two without one
 * become 1.
 */
const threeColours: GradientBgProps = {
  gradientBgColor: ['red', 'red', 'blue'],
  gradientOpacity: [0],
};

test.each([
  ['linear', LinearGradientBg, 1],
  ['radial', RadialGradientBg, 0.5],
])('the last colour of a %s gradient has a place of its own', (_shape, Gradient, end) => {
  const stopsOf = (props: GradientBgProps) =>
    render(<Gradient {...props} />)
      .UNSAFE_getAllByType(Stop)
      .map(({ props: { offset, stopColor, stopOpacity } }) => [offset, stopColor, stopOpacity]);

  // Colours stand at index / 3 except the last, which moves from 2/3 to the end of its shape.
  expect(stopsOf(threeColours)).toEqual([
    [0, 'red', 0],
    [1 / 3, 'red', 1],
    [end, 'blue', 1],
  ]);
  // A bare string is no list, so a single transparent stop remains. Being the last, it stands at
  // the end.
  expect(stopsOf({ gradientBgColor: 'red' })).toEqual([[end, 'transparent', 1]]);
});

test('each gradient paints its own rectangle', () => {
  const screen = render(
    <>
      <LinearGradientBg gradientBgColor={['red', 'blue']} />
      <LinearGradientBg gradientBgColor={['white', 'black']} />
      <RadialGradientBg gradientBgColor={['red', 'blue']} />
      <RadialGradientBg gradientBgColor={['white', 'black']} />
    </>,
  );
  const gradients = [
    ...screen.UNSAFE_getAllByType(LinearGradient),
    ...screen.UNSAFE_getAllByType(RadialGradient),
  ];
  const ids = gradients.map(({ props }) => props.id);
  expect(new Set(ids).size).toBe(4);
  // Compared by position: this works because the linear gradients are rendered before the radial
  // ones, as in `gradients`.
  expect(screen.UNSAFE_getAllByType(Rect).map(({ props }) => props.fill)).toEqual(
    ids.map((id) => `url(#${id})`),
  );
});
