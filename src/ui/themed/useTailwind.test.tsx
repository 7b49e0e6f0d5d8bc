/*
 * Resolves the same two classes under different providers and compares the whole style, so that
 * background, text colour and font are seen to switch together.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type ThemeName, ThemeProvider } from './ThemeProvider';
import { useTailwind } from './useTailwind';

const classes = 'bg-background body2';
const dark = {
  backgroundColor: '#000000',
  color: '#D7D7D8',
  fontFamily: 'Nunito',
  fontSize: 15,
  fontWeight: '400',
};
const light = {
  ...dark,
  backgroundColor: '#ffffff',
  color: '#32323E',
  fontFamily: 'Manrope',
};

/**
 * Takes any string, so that a name outside the type can be tried. Without one there is no
 * provider, and the default of the context answers.
 */
const lookIn = (theme?: string) => {
  const wrapper = ({ children }: { children: ReactNode }) =>
    theme ? <ThemeProvider theme={theme as ThemeName}>{children}</ThemeProvider> : children;
  return renderHook(() => useTailwind().style(classes), { wrapper }).result.current;
};

test('light is light, and everything else is dark', () => {
  expect(lookIn('light')).toEqual(light);
  expect([lookIn('dark'), lookIn('sepia'), lookIn()]).toEqual([dark, dark, dark]);
});
