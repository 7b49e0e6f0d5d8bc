import { create, type StateCreator, type StoreApi, type UseBoundStore } from 'zustand';
import { type Fields, readRecord, recordWriter } from './storedRecord';

interface PersistOptions<Property extends string> {
  /** The key in the device's storage. */
  persistorName: string;
  /** Start anew in every run. */
  excludeProperties?: Property[];
  /** Belong to the signed-in user, and start anew when another one comes to this phone. */
  userProperties?: Property[];
  /** Holds credentials: kept in the platform's encrypted storage only. */
  protectedProperty?: Property;
}

const reads: Promise<void>[] = [];

/** Resolves when every store made so far holds what the last run has left. */
export async function storesReady(): Promise<void> {
  await Promise.all(reads);
}

/** The last user record that the host has given. */
let currentUser: string | undefined;
const userListeners = new Set<(isFirst: boolean) => void>();

/**
 * Hears of every user record. "-1" is nobody: what the last user had goes, and what a visitor does
 * from then on is there when they log in.
 */
export function setStoresUser(userId: string | undefined) {
  if (!userId || userId === currentUser) return;
  const isFirst = currentUser === undefined;
  currentUser = userId;
  for (const listener of userListeners) listener(isFirst);
}

/**
 * Makes a store that outlives the run. Nothing is saved before the stored state has been read; what
 * changes meanwhile is laid over it.
 *
 * Answers may come late, when somebody else has signed in. So each user gets actions of their own:
 * what those of the last one still set leaves the `userProperties` alone.
 */
export function configurePersistentStore<Property extends string = never>({
  persistorName,
  excludeProperties = [],
  userProperties = [],
  protectedProperty,
}: PersistOptions<Property>) {
  return <State extends Record<Property, unknown>>(
    definition: StateCreator<State>,
  ): UseBoundStore<StoreApi<State>> => {
    type Change = Partial<State> | ((state: State) => Partial<State>);
    let earlyChanges: Change[] | null = [];
    let owner: string | undefined;
    let users = 0;

    const store = create<State>()((set, get, api) => {
      api.setState = (change: Change, replace?: boolean) => {
        earlyChanges?.push(change);
        set(change as State, replace as true);
      };
      return define(get, api);
    });

    function define(get: () => State, api: StoreApi<State>) {
      const user = users;
      const set = (change: Change) =>
        api.setState(user === users ? change : (state) => withoutUser(changed(state, change)));
      return definition(set, get, api);
    }

    function withoutUser(change: Partial<State>) {
      const rest = { ...change };
      for (const name of userProperties) delete rest[name];
      return rest;
    }

    const initial = store.getInitialState();
    const unowned: Partial<State> = {};
    for (const name of userProperties) unowned[name] = initial[name];
    const changed = (state: State, change: Change) =>
      typeof change === 'function' ? change(state) : change;
    const isKept = (name: string) => !excludeProperties.includes(name as Property);
    const kept = (fields: Fields): Fields =>
      Object.fromEntries(Object.entries(fields).filter(([name]) => isKept(name)));

    const save = recordWriter(
      persistorName,
      () => ({ state: kept(store.getState()), version: 0, owner }),
      protectedProperty,
    );

    /** True when the store held another user's data. */
    function changeOwner(): boolean {
      const previous = owner;
      if (currentUser) owner = currentUser === '-1' ? undefined : currentUser;
      return previous !== undefined && previous !== owner;
    }

    async function restore() {
      const record = await readRecord(persistorName, protectedProperty);
      owner = record?.owner;
      let state: State = { ...initial, ...kept(record?.state ?? {}) };
      if (changeOwner()) state = { ...state, ...unowned };

      const changes = earlyChanges ?? [];
      earlyChanges = null;
      for (const change of changes) state = { ...state, ...changed(state, change) };
      if (userProperties.length) userListeners.add(takeOver);
      store.setState(state);
      store.subscribe((now: Fields, before: Fields) => {
        if (Object.keys(now).some((name) => now[name] !== before[name] && isKept(name))) save();
      });
      if (changes.length || owner !== record?.owner) save();
    }

    function takeOver(isFirst: boolean) {
      const previous = owner;
      const isOther = changeOwner();
      // The first record of a run is mostly that of the user whom the last run has left here.
      if (isOther || !isFirst) {
        users += 1;
        const fresh = Object.entries(define(store.getState, store));
        const actions = fresh.filter(([, value]) => typeof value === 'function');
        store.setState({ ...Object.fromEntries(actions), ...(isOther && unowned) } as State);
      }
      if (owner !== previous) save();
    }

    reads.push(restore());
    return store;
  };
}
