import { createTw, type Tw } from '../tw';
import { useTheme } from './ThemeProvider';
import { darkTheme, lightTheme } from './themes';

const light = createTw(lightTheme);
const dark = createTw(darkTheme);

/** The style function of the theme around the caller. */
export function useTailwind(): Tw {
  return useTheme() === 'light' ? light : dark;
}
