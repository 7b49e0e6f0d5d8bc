import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { create, plugin } from 'twrnc';
import { type Theme, theme } from './theme';

/** A class text, a raw style, class texts that apply where their flag is true, or a list of these. */
export type StyleInput =
  | string
  | StyleProp<ViewStyle | TextStyle | ImageStyle>
  | Record<string, boolean | undefined>
  | readonly StyleInput[];

type Classes = ReturnType<typeof create>;
type Style = ReturnType<Classes['style']>;
type Part = string | Record<string, Style[string]>;

export type Tw = Classes & { style: (...inputs: StyleInput[]) => Style };

export function createTw({ classes, ...tokens }: Theme): Tw {
  // A class that names another one is only sure to find it when its text is written out.
  const writeOut = (text: string): string =>
    text
      .split(' ')
      .map((name) => (typeof classes[name] === 'string' ? writeOut(classes[name]) : name))
      .join(' ');

  const utilities = Object.entries(classes).map(([name, value]) => [
    name,
    typeof value === 'string' ? writeOut(value) : value,
  ]);
  const tw = create({
    theme: tokens,
    plugins: [plugin(({ addUtilities }) => addUtilities(Object.fromEntries(utilities)))],
  });
  const readClasses = tw.style;

  /**
   * Later inputs win, so a caller's style goes last. Neighbouring class texts are read together:
   * among them a colour class beats the colour that a text class brings along, wherever it stands.
   */
  function style(...inputs: StyleInput[]): Style {
    let merged: Style | undefined;
    let run: Part[] = [];
    const closeRun = () => {
      if (run.length) merged = merged ? { ...merged, ...readClasses(...run) } : readClasses(...run);
      run = [];
    };
    for (const part of (inputs as Part[]).flat(Number.POSITIVE_INFINITY)) {
      if (!part) continue;
      run.push(part);
      if (isRawStyle(part)) closeRun();
    }
    closeRun();
    return merged ?? {};
  }

  return Object.assign(tw, { style });
}

function isRawStyle(part: Part): boolean {
  return (
    typeof part === 'object' && Object.values(part).some((value) => typeof value !== 'boolean')
  );
}

/** The style function of all screens. */
export const tw = createTw(theme);
