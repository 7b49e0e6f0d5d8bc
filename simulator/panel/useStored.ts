import { useState } from 'react';

/** Like `useState`, but outlives the page's reload after each change of a file. */
export function useStored<Value>(name: string, initial: Value) {
  const [value, setValue] = useState<Value>(() => {
    const stored = sessionStorage.getItem(name);
    return stored ? JSON.parse(stored) : initial;
  });
  const store = (next: Value) => {
    sessionStorage.setItem(name, JSON.stringify(next));
    setValue(next);
  };
  return [value, store] as const;
}
