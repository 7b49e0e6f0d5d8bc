import {
  type ColorSchemeName,
  type ImageStyle,
  Platform,
  type ScaledSize,
  type StyleProp,
  type TextStyle,
  useColorScheme,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
// The package's main file would make a style function of its own as well, at every start.
import { create } from 'twrnc/create';
import { scales } from './scales';
import { type Theme, theme } from './theme';

/** A class text, a raw style, class texts that apply where their flag is true, or a list of these. */
export type StyleInput =
  | string
  | StyleProp<ViewStyle | TextStyle | ImageStyle>
  | Record<string, boolean | undefined>
  | readonly StyleInput[];

type Classes = ReturnType<typeof create> & {
  /** What the package's own hook calls; its types leave it out. */
  updateDeviceContext: (
    window: ScaledSize,
    fontScale: number,
    pixelDensity: 1 | 2,
    colorScheme: ColorSchemeName,
  ) => void;
};
type Style = ReturnType<Classes['style']>;
type Part = string | Style;

export type Tw = Classes & { style: (...inputs: StyleInput[]) => Style };

export function createTw({ classes, colors, ...tokens }: Theme): Tw {
  const config: Parameters<typeof create>[0] & { presets: [] } = {
    // Else tailwind would bring its own scales as well.
    presets: [],
    theme: {
      ...scales,
      ...tokens,
      colors,
      textColor: colors,
      backgroundColor: colors,
      borderColor: colors,
    },
    plugins: [{ handler: ({ addUtilities }) => addUtilities(classes as Record<string, Style>) }],
  };
  const tw = create(config, Platform.OS, Platform.constants?.reactNativeVersion) as Classes;
  const readText = tw.style;
  const known = new Map<string, Style>();
  let context = '';

  // The package knows what it has read, but takes the text apart before it looks.
  function readClasses(text: string): Style {
    if (context !== tw.memoBuster) known.clear();
    context = tw.memoBuster;
    const style = known.get(text) ?? readText(text);
    known.set(text, style);
    return style;
  }

  /**
   * Later inputs win, so a caller's style goes last. Neighbouring class texts are read together:
   * among them a colour class beats the colour that a text class brings along, wherever it stands.
   */
  function style(...inputs: StyleInput[]): Style {
    let merged: Style | undefined;
    let classes: string[] = [];
    const merge = (style: Style) => {
      merged = merged ? { ...merged, ...style } : style;
    };
    const readRun = () => {
      if (classes.length) merge(readClasses(classes.join(' ')));
      classes = [];
    };
    for (const part of (inputs as Part[]).flat(Number.POSITIVE_INFINITY)) {
      if (!part) continue;
      if (typeof part === 'string') {
        classes.push(part);
      } else if (isRawStyle(part)) {
        readRun();
        merge(part);
      } else {
        classes.push(...Object.keys(part).filter((name) => part[name]));
      }
    }
    readRun();
    return merged ?? {};
  }

  return Object.assign(tw, { style });
}

/** Anything else is class texts with a flag each. */
function isRawStyle(part: Style): boolean {
  return Object.values(part).some((value) => value !== undefined && typeof value !== 'boolean');
}

/** The style function of all screens. */
export const tw = createTw(theme);

/** Lets classes such as "w-screen" follow the window. Called by the root view. */
export function useWindowOf(styles: Tw) {
  const window = useWindowDimensions();
  const pixelDensity = window.scale === 1 ? 1 : 2;
  styles.updateDeviceContext(window, window.fontScale, pixelDensity, useColorScheme());
}
