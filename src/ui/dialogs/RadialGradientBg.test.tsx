/*
 * Renders the gradient background and reads the props of the SVG elements that come out: the
 * offset, colour and opacity of the stops, and the ids that tie a rectangle to its gradient.
 */
import { render } from '@testing-library/react-native';
import { RadialGradient, Rect, Stop } from 'react-native-svg';
import { RadialGradientBg } from './RadialGradientBg';

test('the last colour fills the outer half', () => {
  const stops = render(
    <RadialGradientBg gradientBgColor={['red', 'white', 'blue']} gradientOpacity={[0.2]} />,
  )
    .UNSAFE_getAllByType(Stop)
    .map(({ props }) => [props.offset, props.stopColor, props.stopOpacity]);
  // One opacity was given for three colours, so the other two are opaque.
  expect(stops).toEqual([
    [0, 'red', 0.2],
    [1 / 3, 'white', 1],
    [0.5, 'blue', 1],
  ]);
});

test('each gradient paints its own rectangle', () => {
  const screen = render(
    <>
      <RadialGradientBg gradientBgColor={['red', 'blue']} />
      <RadialGradientBg gradientBgColor={['white', 'black']} />
    </>,
  );
  const ids = screen.UNSAFE_getAllByType(RadialGradient).map(({ props }) => props.id);
  // With a shared id, one rectangle could be filled with the other's gradient.
  expect(new Set(ids).size).toBe(2);
  expect(screen.UNSAFE_getAllByType(Rect).map(({ props }) => props.fill)).toEqual(
    ids.map((id) => `url(#${id})`),
  );
});
