import type { DimensionValue } from 'react-native';

/** A server's "203px" as a style has it. What can't be read gives way to the usual length. */
export function lengthOf(text: string | undefined, usual: number): DimensionValue {
  const length = Number.parseFloat(text ?? '');
  if (!(length > 0)) return usual;
  return String(text).endsWith('%') ? `${length}%` : length;
}
