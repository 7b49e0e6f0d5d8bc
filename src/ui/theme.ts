import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { screenWidth } from '../app/device';

/** Everything that one look is made of; `createTw` turns it into a style function. */
export interface Theme {
  colors: Record<string, string>;
  fontFamily: Record<string, string>;
  fontSize: Record<string, string>;
  /** Class texts, which may name each other, or raw styles. */
  classes: Record<string, string | ViewStyle | TextStyle | ImageStyle>;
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
  'center-h': 'justify-center items-center flex-row',
  'center-v': 'justify-center items-center flex-col',
  'between-h': 'justify-between items-center flex-row',
  'resize-repeat': { resizeMode: 'repeat' },
} as const;

export const theme = {
  colors,
  // Each weight of the main font is a face of its own, so text never sets a font weight.
  fontFamily: {
    sans: 'casual',
    primary: 'Nunito-Regular',
    primaryBold: 'Nunito-Bold',
    primarySemiBold: 'Nunito-SemiBold',
    roboto: 'Roboto',
    manrope: 'Manrope',
  },
  fontSize: {
    vxs: '6px',
    xxxs: '8px',
    nine: '9px',
    xxs: '10px',
    ...fontSizes,
  },
  classes: {
    ...layoutClasses,
    'between-v': 'justify-between items-center flex-col',
    // The device's screen, which is wider than the window in split view, and keeps its first value.
    'w-screen': `w-[${screenWidth}px]`,

    font: 'text-primary',
    overline: 'font text-xxs font-primary',
    overlineSemiBold: 'font text-xxs font-primarySemiBold',
    overlineBold: 'font text-xxs font-primaryBold',
    captionLight: 'font text-xs font-primary',
    caption: 'font text-xs font-primarySemiBold',
    captionBold: 'font text-xs font-primaryBold',
    captionRegular: 'font text-sm font-primary',
    // Counts beside small icons: one step above the captions, one below the sub-headings.
    caption2Light: 'font text-[12px] font-primary',
    caption2: 'font text-[12px] font-primarySemiBold',
    caption2Bold: 'font text-[12px] font-primaryBold',
    subHead: 'font text-sm font-primary',
    subHeadSemiBold: 'font text-sm font-primarySemiBold',
    subHeadBold: 'font text-sm font-primaryBold',
    body2light: 'font text-base font-primary',
    body2: 'font text-base font-primarySemiBold',
    body2Bold: 'font text-base font-primaryBold',
    body1: 'font text-lg font-primaryBold',
    titleBold: 'font text-lg font-primaryBold',
    title: 'font text-xl font-primaryBold',
    heading: 'font text-2xl font-primaryBold',

    lsCaptionRegular: 'captionRegular tracking-[0.39px] leading-[17.73px]',
    lsSubHeadSemiBold: 'subHeadSemiBold tracking-[0.39px] leading-[17.73px]',
    lsBody2light: 'body2light tracking-[0.25px] leading-[20.46px]',
    lsBody2Bold: 'body2Bold tracking-[0.25px] leading-[20.46px]',
    lsTitle: 'title tracking-[0.15px] leading-[27.28px]',
    lsOverline: 'overline tracking-[0.07px] leading-[13.64px]',
    lsOverlineSemiBold: 'overlineSemiBold tracking-[0.07px] leading-[13.64px]',
    lsOverlineBold: 'overlineBold tracking-[0.7px] leading-[13.64px]',
    lsEightSemiBold: 'text-xxxs font-primaryBold tracking-[0.56px]',
  },
} satisfies Theme;
