/**
 * The steps of classes that can't be reckoned, such as "rounded-lg" and "leading-4". Of all others a
 * whole step is four points, and a fraction is a share of the parent.
 *
 * They mean what they mean in tailwind. Its own tables stay away, because every start would resolve
 * and copy them whole, and compare each class with the widths of desktop windows.
 */
export const scales = {
  screens: {},
  width: { full: '100%', screen: '100vw' },
  height: { full: '100%', screen: '100vh' },
  minWidth: { full: '100%' },
  minHeight: { full: '100%' },
  maxWidth: { full: '100%' },
  maxHeight: { full: '100%' },
  inset: { px: '1px', full: '100%', auto: 'auto' },
  translate: { full: '100%' },
  padding: { 0: '0px' },
  margin: { 0: '0px', auto: 'auto' },
  flex: { 1: '1 1 0%' },
  flexBasis: { full: '100%' },
  flexGrow: { DEFAULT: '1' },
  flexShrink: { DEFAULT: '1' },
  borderWidth: { DEFAULT: '1px', 0: '0px', 2: '2px', 4: '4px', 8: '8px' },
  borderRadius: {
    none: '0px',
    sm: '2px',
    DEFAULT: '4px',
    md: '6px',
    lg: '8px',
    xl: '12px',
    '2xl': '16px',
    '3xl': '24px',
    full: '9999px',
  },
  lineHeight: {
    none: '1',
    tight: '1.25',
    snug: '1.375',
    normal: '1.5',
    relaxed: '1.625',
    loose: '2',
    3: '12px',
    4: '16px',
    5: '20px',
    6: '24px',
    7: '28px',
    8: '32px',
    9: '36px',
    10: '40px',
  },
  letterSpacing: {
    tighter: '-0.05em',
    tight: '-0.025em',
    normal: '0em',
    wide: '0.025em',
    wider: '0.05em',
    widest: '0.1em',
  },
};
