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

const common = {
  fontSize: fontSizes,
  // Here a family is one font in all weights, so text sets its weight.
  classes: {
    ...layoutClasses,
    font: 'text-primary font-primary',
    captionLight: 'font text-xs font-400',
    caption: 'font text-xs font-600',
    subHead: 'font text-sm font-400',
    subHeadSemiBold: 'font text-sm font-600',
    subHeadBold: 'font text-sm font-700',
    body2: 'font text-base font-400',
    body2Bold: 'font text-base font-700',
    body1: 'font text-lg font-700',
    titleBold: 'font text-lg font-700',
    title: 'font text-xl font-700',
    heading: 'font text-2xl font-700',
  },
};

export const lightTheme: Theme = {
  ...common,
  colors: lightThemeColors,
  fontFamily: { sans: 'casual', primary: 'Manrope', roboto: 'Roboto', Nunito: 'Nunito' },
};

export const darkTheme: Theme = {
  ...common,
  colors: darkThemeColors,
  fontFamily: { sans: 'casual', primary: 'Nunito', roboto: 'Roboto', manrope: 'Manrope' },
};
