import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

/** Whatever is not "light" is drawn dark. */
export type ThemeName = 'light' | 'dark';

/** The name and a way to change it. */
export const ThemeContext = createContext<readonly [ThemeName, (theme: ThemeName) => void]>([
  'dark',
  () => {},
]);

interface ThemeProviderProps {
  /** The first theme. */
  theme: ThemeName;
  children: ReactNode;
}

export function ThemeProvider({ theme: firstTheme, children }: ThemeProviderProps) {
  const [theme, setTheme] = useState(firstTheme);
  return <ThemeContext value={useMemo(() => [theme, setTheme], [theme])}>{children}</ThemeContext>;
}

export function useTheme(): ThemeName {
  return useContext(ThemeContext)[0];
}
