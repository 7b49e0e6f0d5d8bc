import { AppState } from './appState';

// While the app is in the background the timers of a phone stand still. What was due meanwhile runs
// when it comes back, an interval once.
const due = new Map<number, () => void>();

type Begin = (run: () => void, delay?: number) => number;

function whenAwake(begin: Begin) {
  return (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
    const timer: number = begin(() => {
      if (AppState.currentState === 'background') due.set(timer, () => run(...args));
      else run(...args);
    }, delay);
    return timer;
  };
}

function alsoWhenDue(end: (timer?: number) => void) {
  return (timer?: number) => {
    if (timer) due.delete(timer);
    end(timer);
  };
}

Object.assign(window, {
  setTimeout: whenAwake(window.setTimeout.bind(window)),
  setInterval: whenAwake(window.setInterval.bind(window)),
  clearTimeout: alsoWhenDue(window.clearTimeout.bind(window)),
  clearInterval: alsoWhenDue(window.clearInterval.bind(window)),
});

AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  for (const [timer, run] of due) setTimeout(() => due.delete(timer) && run());
});
