import { act, fireEvent, screen } from '@testing-library/react-native';
import { pressHardwareBack } from '../native/backHandler';
import { settle } from './openScreen';

type Target = string | RegExp | ReturnType<typeof screen.getByText>;

/** Presses an element, or the topmost one with a text, and lets what follows go on. */
export async function press(target: Target, taps = 1, wait?: number) {
  const isText = typeof target === 'string' || target instanceof RegExp;
  const element = isText ? (screen.getAllByText(target).at(-1) as typeof screen.root) : target;
  // Before anything is drawn, as quick thumbs do.
  act(() => {
    for (let tap = 0; tap < taps; tap++) fireEvent.press(element);
  });
  await settle(wait);
}

/** The finger then rests, as the guards against second taps want it to. */
export const pressAndRest = (target: Target, taps = 1) => press(target, taps, 350);

/** The hardware back button. */
export async function pressBack(wait?: number) {
  act(() => void pressHardwareBack());
  await settle(wait);
}
