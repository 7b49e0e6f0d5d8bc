interface DebounceOptions {
  /** Runs at the first call of a burst. */
  leading?: boolean;
  /** Runs `wait` after the last call of a burst, unless that call has run already. */
  trailing?: boolean;
}

/** Makes one run of a burst of calls, such as quick taps on a row. `wait` is in milliseconds. */
export function debounce<Args extends unknown[]>(
  func: (...args: Args) => void,
  wait: number,
  { leading, trailing }: DebounceOptions = { trailing: true },
): (...args: Args) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;
  if (!leading && !trailing) return () => {};

  function endBurst() {
    const args = waiting;
    timer = undefined;
    waiting = undefined;
    if (trailing && args) func(...args);
  }

  return (...args) => {
    const isFirst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(endBurst, wait);
    if (isFirst && leading) func(...args);
    else waiting = args;
  };
}
