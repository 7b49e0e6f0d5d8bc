/*
 * Builds the light and the dark theme from which the style functions are made. Each palette
 * spreads the common colours and adds its own, and makeTheme joins a palette with font families,
 * so that the text classes carry the right colour and font without naming a theme.
 */
import type { TextStyle } from 'react-native';
import { fontSizes, layoutClasses, type Theme } from '../theme';

const commonColors = {
  black: '#000000',
  white: '#ffffff',
  pink: '#00ff00',
  lightBlue: '#48A7FF',
  success: '#28C88E',
  disabled: '#8A8A8F',
  banner: '#9146EB',
  darkTertiaryBackground: '#272730',
  error: '#FC3361',
  transparent: 'transparent',
};

export const lightThemeColors = {
  ...commonColors,
  textColor: '#32323E',
  secondary: '#577EFB',
  primary: '#32323E',
  background: '#ffffff',
  surface: '#EAEAEB',
  iconTintColor: '#000',
  primaryCta: '#577EFB',
  secondaryCta: '#F1F3FE',
};

/**
 * Typed after the light palette: a colour that is added there and not here fails to compile.
 */
export const darkThemeColors: typeof lightThemeColors = {
  ...commonColors,
  textColor: '#ffffff',
  secondary: '#FFAA00',
  primary: '#D7D7D8',
  background: '#000000',
  surface: '#131319',
  iconTintColor: '#fff',
  primaryCta: '#fff',
  secondaryCta: '#131319',
};

type Families = Record<string, string> & { primary: string };

/**
 * The primary family is required because each text class uses it; others can only be chosen by
 * name. Sizes become numbers, so body2 comes out with a fontSize of 15 and not a text with a unit.
 */
function makeTheme(colors: typeof lightThemeColors, fontFamily: Families): Theme {
  const font = { color: colors.primary, fontFamily: fontFamily.primary };
  // Here a family is one font in all weights, so text sets its weight.
  const text = (size: keyof typeof fontSizes, fontWeight: TextStyle['fontWeight']) => ({
    ...font,
    fontSize: Number.parseInt(fontSizes[size], 10),
    fontWeight,
  });
  // Later spreads and keys win: a family passed as sans or roboto replaces the one named here, and
  // a text class replaces a layout class of the same name.
  return {
    colors,
    fontFamily: { sans: 'casual', roboto: 'Roboto', ...fontFamily },
    fontSize: fontSizes,
    classes: {
      ...layoutClasses,
      font,
      captionLight: text('xs', '400'),
      caption: text('xs', '600'),
      subHead: text('sm', '400'),
      subHeadSemiBold: text('sm', '600'),
      subHeadBold: text('sm', '700'),
      body2: text('base', '400'),
      body2Bold: text('base', '700'),
      body1: text('lg', '700'),
      titleBold: text('lg', '700'),
      title: text('xl', '700'),
      heading: text('2xl', '700'),
    },
  };
}

export const lightTheme = makeTheme(lightThemeColors, { primary: 'Manrope', Nunito: 'Nunito' });

export const darkTheme = makeTheme(darkThemeColors, { primary: 'Nunito', manrope: 'Manrope' });
