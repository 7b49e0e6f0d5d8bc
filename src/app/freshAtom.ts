import { atom } from 'jotai';

/**
 * A value that begins anew whenever its first reader appears: whatever an earlier screen has left in
 * it, such as the record of an open popup, is gone.
 */
export function freshAtom<Value>(initial: Value) {
  const value = atom(initial);
  value.onMount = (set) => {
    set(initial);
    // The next reader is drawn once before it counts as one, and would show what was left for a moment.
    return () => set(initial);
  };
  return value;
}
