import { host } from '../host/host';

type Status = 'active' | 'inactive' | 'background';

/** How long apps take to change places: what the module has just begun goes on until then. */
const CHANGE = 100;

function stateOfApp(): Status {
  const { away, questions, page } = host.view;
  const isCovered = (kind: string) => questions.some((question) => question.kind === kind);
  if (away || isCovered('app')) return 'background';
  // On Android these are activities of their own, the host's pages too.
  const isAndroid = host.platform === 'android';
  const isBehind = isAndroid && (page || isCovered('permission') || isCovered('share'));
  return isBehind ? 'background' : 'active';
}

const listeners = new Set<(state: Status) => void>();

export const AppState = {
  isAvailable: true,
  currentState: stateOfApp(),
  addEventListener(
    event: 'change' | 'blur' | 'focus' | 'memoryWarning',
    listener: (state: Status) => void,
  ) {
    const hear = (state: Status) => listener(state);
    if (event === 'change') listeners.add(hear);
    return { remove: () => listeners.delete(hear) };
  },
};

function tell(state: Status) {
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
}

// The phone's own clock, which goes on while the module's stands still.
const { setTimeout } = globalThis;

host.listen(() => {
  if (stateOfApp() === AppState.currentState) return;
  setTimeout(() => {
    const state = stateOfApp();
    if (state === AppState.currentState) return;
    // An iPhone tells of the way out, not of the way back.
    if (state === 'background' && host.platform === 'ios') tell('inactive');
    tell(state);
  }, CHANGE);
});
