/*
 * Renders an icon under a light provider and reads the props of the image that comes out. The
 * width of 8 steps has become 32 points there, at 4 points a step.
 */
import { render } from '@testing-library/react-native';
import { ThemedIcon } from './ThemedIcon';
import { ThemeProvider } from './ThemeProvider';

test('draws a picture of this device in the colours of its theme', () => {
  const { getByRole } = render(
    <ThemeProvider theme="light">
      <ThemedIcon iconUrl="file:///pan.png" width="8" style="bg-background" />
    </ThemeProvider>,
  );
  expect(getByRole('image').props).toMatchObject({
    source: { uri: 'file:///pan.png' },
    style: { width: 32, height: 24, backgroundColor: '#ffffff' },
  });
});
