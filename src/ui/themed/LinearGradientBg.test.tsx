/*
 * Renders gradients and reads the props of the svg elements inside: where the stops stand, and
 * which gradient a rectangle is filled with.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { LinearGradient, Rect, Stop } from 'react-native-svg';
import { LinearGradientBg } from './LinearGradientBg';

const stopsOf = (props: ComponentProps<typeof LinearGradientBg>) =>
  render(<LinearGradientBg {...props} />)
    .UNSAFE_getAllByType(Stop)
    .map(({ props: { offset, stopColor, stopOpacity } }) => [offset, stopColor, stopOpacity]);

test('only the last colour is drawn out to the end', () => {
  // The middle stop is at 1 / 3, not 1 / 2, because offsets divide by the number of colours. An
  // opacity of 0 counts as given; the missing ones become 1.
  expect(stopsOf({ gradientBgColor: ['red', 'red', 'blue'], gradientOpacity: [0] })).toEqual([
    [0, 'red', 0],
    [1 / 3, 'red', 1],
    [1, 'blue', 1],
  ]);
  // A bare string is no list, so one transparent stop remains.
  expect(stopsOf({ gradientBgColor: 'red' })).toEqual([[1, 'transparent', 1]]);
});

test('each gradient paints its own rectangle', () => {
  const screen = render(
    <>
      <LinearGradientBg gradientBgColor={['red', 'blue']} />
      <LinearGradientBg gradientBgColor={['white', 'black']} />
    </>,
  );
  const ids = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.id);
  const fills = screen.UNSAFE_getAllByType(Rect).map(({ props }) => props.fill);
  // With a shared id, both fills would name the same gradient.
  expect(new Set(ids).size).toBe(2);
  expect(fills).toEqual(ids.map((id) => `url(#${id})`));
});
