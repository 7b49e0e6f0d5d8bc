import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { screenWidth } from '../app/device';

/** Everything that one look is made of; `createTw` turns it into a style function. */
export interface Theme {
  colors: Record<string, string>;
  fontFamily: Record<string, string>;
  fontSize: Record<string, string>;
  /** Classes of our own. As raw styles they cost nothing at the start, however many there are. */
  classes: Record<string, ViewStyle | TextStyle | ImageStyle>;
}

const colors = {
  black: '#000000',
  white: '#fff',
  pink: '#00ff00',
  lightBlue: '#48A7FF',
  secondary: '#FFAA00',
  primary: '#D7D7D8',
  success: '#28C88E',
  disabled: '#8A8A8F',
  background: '#000000',
  banner: '#9146EB',
  surface: '#131319',
  darkTertiaryBackground: '#272730',
  error: '#FC3361',
  transparent: 'transparent',
  yellow: '#FFCD0A',
  red: '#FF0F46',
  darkPurple: '#03000C',
  purple: '#8F40E9',
  darkBg: '#171717',
  disabledText: '#616161',
  lightText: '#212121',
  darkBackground: '#0D0D0D',
  textPurple: '#9146EB',
  purpleButton: '#5E1DB5',
  lightPurple: '#8D5ACA',
  primaryWhite: '#DEDEDE',
  linkBlue: '#2896FF',
  fadeBlack: '#999999',
  lightBlack: '#1F1F1F',
  green: '#08ACB7',
  greyBg: '#1F1F1F',
  blueLeague: '#0F80E8',
  lightBlackBg: '#1C1C1C',
  darkGrayBlue: '#33333E',
  darkGray: '#666666',
  gray7: '#121212',
  orange: '#FF8700',
  blueGreedy: '#2A027B',
  greedyGamePink: '#DF3ED6',
  purpleGreedy: '#363193',
  greedyButtonBlue: '#1E0046',
  purpleGreedyLeaderboard: '#170133',
  darkBlue: '#1C5EDF',
  lightGreen: '#38AC7B',
  dullGrey: '#0F121A',
  streakGreen: '#00FF87',
  transparentOpacity50: 'rgba(23, 23, 23, 0.5)',
  spinBlue: '#092251',
  darkYellow: '#FEDD2C',
  buttonGrey: '#121212',
  darkPurpleBg: '#270A4B',
  lightWhite: '#FAFAF5',
};

export type ColorToken = keyof typeof colors;

/** What may stand after "bg-" or "text-": a token, also with an opacity, or a literal in brackets. */
export type Color = ColorToken | `${ColorToken}/${number}` | `[${string}]`;

/** The sizes that all themes have. */
export const fontSizes = {
  xs: '11px',
  sm: '13px',
  base: '15px',
  lg: '16px',
  xl: '20px',
  '2xl': '24px',
  '3xl': '32px',
  '6xl': '48px',
};

export const layoutClasses = {
  'center-h': { justifyContent: 'center', alignItems: 'center', flexDirection: 'row' },
  'center-v': { justifyContent: 'center', alignItems: 'center', flexDirection: 'column' },
  'between-h': { justifyContent: 'space-between', alignItems: 'center', flexDirection: 'row' },
  'resize-repeat': { resizeMode: 'repeat' },
} as const;

// Each weight of the main font is a face of its own, so text never sets a font weight.
const fontFamily = {
  sans: 'casual',
  primary: 'Nunito-Regular',
  primaryBold: 'Nunito-Bold',
  primarySemiBold: 'Nunito-SemiBold',
  roboto: 'Roboto',
  manrope: 'Manrope',
};

const fontSize = {
  vxs: '6px',
  xxxs: '8px',
  nine: '9px',
  xxs: '10px',
  ...fontSizes,
};

const font = { color: colors.primary };

const text = (size: keyof typeof fontSize, face: keyof typeof fontFamily, more?: TextStyle) => ({
  ...font,
  fontSize: Number.parseInt(fontSize[size], 10),
  fontFamily: fontFamily[face],
  ...more,
});

export const theme = {
  colors,
  fontFamily,
  fontSize,
  classes: {
    ...layoutClasses,
    'between-v': { justifyContent: 'space-between', alignItems: 'center', flexDirection: 'column' },
    // The device's screen, which is wider than the window in split view, and keeps its first value.
    'w-screen': { width: screenWidth },

    font,
    overline: text('xxs', 'primary'),
    overlineSemiBold: text('xxs', 'primarySemiBold'),
    overlineBold: text('xxs', 'primaryBold'),
    captionLight: text('xs', 'primary'),
    caption: text('xs', 'primarySemiBold'),
    captionBold: text('xs', 'primaryBold'),
    captionRegular: text('sm', 'primary'),
    // Counts beside small icons: one step above the captions, one below the sub-headings.
    caption2Light: text('xs', 'primary', { fontSize: 12 }),
    caption2: text('xs', 'primarySemiBold', { fontSize: 12 }),
    caption2Bold: text('xs', 'primaryBold', { fontSize: 12 }),
    subHead: text('sm', 'primary'),
    subHeadSemiBold: text('sm', 'primarySemiBold'),
    subHeadBold: text('sm', 'primaryBold'),
    body2light: text('base', 'primary'),
    body2: text('base', 'primarySemiBold'),
    body2Bold: text('base', 'primaryBold'),
    body1: text('lg', 'primaryBold'),
    titleBold: text('lg', 'primaryBold'),
    title: text('xl', 'primaryBold'),
    heading: text('2xl', 'primaryBold'),

    lsCaptionRegular: text('sm', 'primary', { letterSpacing: 0.39, lineHeight: 17.73 }),
    lsSubHeadSemiBold: text('sm', 'primarySemiBold', { letterSpacing: 0.39, lineHeight: 17.73 }),
    lsBody2light: text('base', 'primary', { letterSpacing: 0.25, lineHeight: 20.46 }),
    lsBody2Bold: text('base', 'primaryBold', { letterSpacing: 0.25, lineHeight: 20.46 }),
    lsTitle: text('xl', 'primaryBold', { letterSpacing: 0.15, lineHeight: 27.28 }),
    lsOverline: text('xxs', 'primary', { letterSpacing: 0.07, lineHeight: 13.64 }),
    lsOverlineSemiBold: text('xxs', 'primarySemiBold', { letterSpacing: 0.07, lineHeight: 13.64 }),
    lsOverlineBold: text('xxs', 'primaryBold', { letterSpacing: 0.7, lineHeight: 13.64 }),
    lsEightSemiBold: { fontSize: 8, fontFamily: fontFamily.primaryBold, letterSpacing: 0.56 },
  },
} satisfies Theme;
