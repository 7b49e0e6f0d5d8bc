/*
 * Checks what reaches the image library: the address with its added parameters, the placeholder's
 * coming and going, and the arguments of a press.
 */
import FastImage from '@d11/react-native-fast-image';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyledImage } from './StyledImage';

const rose = 'https://cdn.example.com/gifts/rose.png?w=90';
const blur = 'https://cdn.example.com/blur.png';
/**
 * Merges source and style into one object, so that address, priority and style are compared
 * together.
 */
const shown = () =>
  screen.getAllByRole('image').map(({ props: { source, style } }) => ({ ...source, style }));

test.each(['load', 'error'])('a placeholder stands in until the %s', (event) => {
  render(<StyledImage url={rose} placeHolderUrl={blur} priority="high" style="w-4" />);
  // The picture's address already has a query, so its parameters follow an `&`, the placeholder's
  // a `?`. The picture lies over the placeholder by absolute position until it is done.
  expect(shown()).toEqual([
    {
      uri: `${rose}&tenant=zubi&referrer=zubi-rn&f=gifts/rose.png?w=90`,
      priority: 'high',
      style: { width: 16, position: 'absolute' },
    },
    { uri: `${blur}?tenant=zubi&referrer=zubi-rn&f=blur.png`, style: { width: 16 } },
  ]);

  const [image] = screen.getAllByRole('image');
  fireEvent(image as never, event);
  // Sent after a failure as well as after a success, so a broken picture doesn't leave the
  // placeholder standing.
  fireEvent(image as never, 'loadEnd');
  expect(shown()).toEqual([expect.objectContaining({ priority: 'high', style: { width: 16 } })]);
});

test('preloads the address that will be drawn', () => {
  render(<StyledImage url={rose} />);
  StyledImage.preload([{ uri: rose, priority: 'low' }]);
  // A picture preloaded under any other address than the drawn one would be fetched twice.
  const [{ uri }] = shown() as [{ uri: string }];
  expect(FastImage.preload).toHaveBeenCalledWith([{ uri, priority: 'low' }]);
});

test('a press tells the caller nothing about the touch', () => {
  const onPress = jest.fn();
  render(<StyledImage url={rose} onPress={onPress} />);
  fireEvent.press(screen.getByRole('image'), { nativeEvent: {} });
  expect(onPress.mock.calls).toEqual([[]]);
});
