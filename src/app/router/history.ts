export type HistoryAction = 'PUSH' | 'REPLACE' | 'POP';

export interface Location<State = unknown> {
  pathname: string;
  /** The query text with its "?", exactly as it was given; "" without one. */
  search: string;
  /** Travels beside the path and never leaves memory, so it may hold functions. */
  state: State;
}

/** A path with an optional query text, split but never decoded or encoded again. */
export function createLocation(path: string, state?: unknown): Location {
  const start = path.indexOf('?');
  return start < 0
    ? { pathname: path || '/', search: '', state }
    : { pathname: path.slice(0, start) || '/', search: path.slice(start), state };
}

/** The entries that one root view has been through. */
export class MemoryHistory {
  entries: Location[];
  index = 0;
  /** What led to the current entry. Loading a host screen sets "PUSH": it counts as opened. */
  action: HistoryAction = 'POP';
  /** Grows whenever the host opens a screen here, and when it takes the root view away. */
  openings = 0;
  location: Location;
  /** What the host has opened here last. */
  opened: Location;

  private listeners = new Set<() => void>();

  constructor(first: Location = createLocation('/')) {
    this.entries = [first];
    this.location = first;
    this.opened = first;
  }

  push = (path: string, state?: unknown) => {
    const next = createLocation(path, state);
    this.entries = [...this.entries.slice(0, this.index + 1), next];
    this.show(this.entries.length - 1, 'PUSH');
  };

  replace = (path: string, state?: unknown) => {
    this.entries = [...this.entries];
    this.entries[this.index] = createLocation(path, state);
    this.show(this.index, 'REPLACE');
  };

  goBack = () => {
    if (this.index > 0) this.show(this.index - 1, 'POP');
  };

  /** Forgets every entry; the next `replace` makes its screen the only one. */
  clear = () => {
    this.entries = [];
    this.index = 0;
  };

  /** Leaves nothing but the screen that the host has opened, unless that is closed by now. */
  startAgain = () => {
    if (!this.entries.length) return;
    this.entries = [this.opened];
    this.show(0, 'PUSH', this.opened);
  };

  listen = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  // A new location each time, so that nobody takes a screen that was come back to for the first visit.
  private show(
    index: number,
    action: HistoryAction,
    location = { ...(this.entries[index] as Location) },
  ) {
    this.index = index;
    this.action = action;
    this.location = location;
    for (const listener of [...this.listeners]) listener();
  }
}
