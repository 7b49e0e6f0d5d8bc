/*
 * Puts stores made by `configurePersistentStore` through saving, restarts and changes of user, and
 * compares the state in memory with the entry in AsyncStorage. A second store over the same entry
 * plays the next run of the app, and `leave` writes what an earlier run would have saved. The
 * current user and the listeners live in the module and no test here sets them back. Saving goes
 * on in the background, so a test calls `settle` before it looks at the disk.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { ErrorHandler } from '../errors/ErrorHandler';
import { configurePersistentStore, setStoresUser, storesReady } from './persistentStore';

interface Wallet {
  coins: number;
  history: string[];
  isLoading: boolean;
  earn: (amount: number) => void;
}

/** Each test has an entry of its own, and starts the store over it as often as it likes. */
let entry = '';
/**
 * Grows and is never set back: a store of an earlier test may still save when the user changes,
 * but only into its own entry.
 */
let tests = 0;
beforeEach(() => {
  tests += 1;
  entry = `wallet${tests}`;
});

/**
 * One field of each kind: `coins` belong to the user, `isLoading` lasts for one run, and `history`
 * is saved but stays when the user changes.
 */
const openWallet = () =>
  configurePersistentStore({
    persistorName: entry,
    excludeProperties: ['isLoading'],
    userProperties: ['coins'],
  })<Wallet>((set) => ({
    coins: 0,
    history: ['opened'],
    isLoading: false,
    // Has to be a function of the state: `restore` runs an early change again over the stored
    // coins, where a fixed sum would replace them.
    earn: (amount) => set(({ coins }) => ({ coins: coins + amount })),
  }));

const settle = () => new Promise((resolve) => setImmediate(resolve));
const onDisk = async () => JSON.parse((await AsyncStorage.getItem(entry)) ?? 'null');
const leave = (state: object, owner?: string) =>
  AsyncStorage.setItem(entry, JSON.stringify({ state, version: 0, owner }));

test('the next run goes on where the last one ended', async () => {
  const first = openWallet();
  await storesReady();
  first.getState().earn(5);
  first.setState({ isLoading: true });
  await settle();
  expect((await onDisk()).state).toEqual({ coins: 5, history: ['opened'] });

  const second = openWallet();
  await storesReady();
  expect(second.getState()).toMatchObject({ coins: 5, isLoading: false });
});

test('an early change neither erases what was stored nor is lost', async () => {
  await leave({ coins: 100, isLoading: true, history: [] });
  const write = jest.spyOn(AsyncStorage, 'setItem');
  const wallet = openWallet();
  wallet.getState().earn(5);
  expect(write).not.toHaveBeenCalled();

  await storesReady();
  await settle();
  // In memory `earn` first made 0 + 5. `restore` then ran it again over the stored 100, which
  // gives 105; the stored `isLoading` was left out on reading.
  expect(wallet.getState()).toMatchObject({ coins: 105, history: [], isLoading: false });
  expect((await onDisk()).state.coins).toBe(105);
  write.mockRestore();
});

test.each([
  ['no entry', async () => null],
  ['a damaged entry', async () => '{"state":{"coins":'],
  ['an entry of another kind', async () => '7'],
  ['a failing device', () => Promise.reject(new Error('disk'))],
])('starts afresh from %s', async (_, getItem) => {
  jest.spyOn(console, 'error').mockImplementation();
  // The read starts inside `openWallet`, so the answer has to be in place before, and this one
  // read uses it up.
  jest.spyOn(AsyncStorage, 'getItem').mockImplementationOnce(getItem);
  const wallet = openWallet();
  await storesReady();
  expect(wallet.getState()).toMatchObject({ coins: 0, history: ['opened'] });
});

test('changes during a slow write are written after it, once', async () => {
  const wallet = openWallet();
  await storesReady();
  let endWrite = () => {};
  const written: number[] = [];
  const write = jest.spyOn(AsyncStorage, 'setItem').mockImplementation(async (_, text) => {
    written.push(JSON.parse(text).state.coins);
    await new Promise<void>((resolve) => {
      endWrite = resolve;
    });
  });
  for (let tap = 0; tap < 3; tap += 1) wallet.getState().earn(1);
  await settle();
  // The first tap starts a write with 1 at once. The taps to 2 and 3 only mark the record as
  // outdated, so a single write with 3 follows.
  expect(written).toEqual([1]);
  endWrite();
  await settle();
  expect(written).toEqual([1, 3]);
  endWrite();
  write.mockRestore();
});

test('the next user of the phone does not find the coins of the last one', async () => {
  await leave({ coins: 100, history: ['old'] }, 'asha');
  const wallet = openWallet();
  // This wallet does not listen yet, as its read is still under way: `restore` itself finds that
  // the owner is the same and keeps the coins.
  setStoresUser('asha');
  await storesReady();
  expect(wallet.getState().coins).toBe(100);

  setStoresUser('ravi');
  expect(wallet.getState()).toMatchObject({ coins: 0, history: ['old'] });
  await settle();
  expect(await onDisk()).toMatchObject({ owner: 'ravi', state: { coins: 0 } });
});

test.each([
  ['while the module runs', ['asha', '-1']],
  ['before it starts', ['-1']],
])(
  'a logout %s takes the coins along, and a visitor keeps theirs at the login',
  async (_, users) => {
    await leave({ coins: 100, history: ['old'] }, 'asha');
    const wallet = openWallet();
    await storesReady();
    for (const user of users) setStoresUser(user);
    expect(wallet.getState()).toMatchObject({ coins: 0, history: ['old'] });

    wallet.getState().earn(5);
    // After "-1" the store has no owner, so `changeOwner` sees no other user here and the
    // visitor's 5 coins stay.
    setStoresUser('ravi');
    expect(wallet.getState().coins).toBe(5);
  },
);

test('a store that is first used after the login forgets the last user, too', async () => {
  setStoresUser('ravi');
  await leave({ coins: 100 }, 'asha');
  const wallet = openWallet();
  wallet.getState().earn(5);
  await storesReady();
  // `restore` sets the 100 coins of asha back to 0 before it repeats the early change: 0 + 5.
  expect(wallet.getState().coins).toBe(5);
});

test("a late answer for the last user changes nothing that is the next one's", async () => {
  const wallet = openWallet();
  await storesReady();
  setStoresUser('asha');
  const { earn } = wallet.getState();
  // The same one goes and comes back.
  for (const user of ['ravi', '-1', 'ravi']) {
    setStoresUser(user);
    // This `earn` was made for asha: since the user count has moved on, its change loses `coins`
    // before it is set.
    earn(100);
    expect(wallet.getState().coins).toBe(0);
  }
  wallet.getState().earn(5);
  expect(wallet.getState().coins).toBe(5);
});

describe('a record with credentials', () => {
  interface Session {
    user: { name: string; token: string } | null;
    theme: string;
  }
  const openSession = () =>
    configurePersistentStore({ persistorName: entry, protectedProperty: 'user' })<Session>(() => ({
      user: null,
      theme: 'dark',
    }));
  const asha = { name: 'Asha', token: 'secret of asha' };
  const ravi = { name: 'Ravi', token: 'secret of ravi' };

  async function signIn(user: Session['user']) {
    const session = openSession();
    await storesReady();
    session.setState({ user });
    await settle();
  }

  async function restart() {
    const session = openSession();
    await storesReady();
    return session.getState();
  }

  test('comes back whole, and is in no plain entry', async () => {
    await signIn(asha);
    expect(await onDisk()).toMatchObject({ state: { theme: 'dark' } });
    expect(await AsyncStorage.getItem(entry)).not.toMatch(/asha/i);
    expect(await restart()).toEqual({ user: asha, theme: 'dark' });
  });

  test('is not taken from a phone from which the app was removed meanwhile', async () => {
    await signIn(asha);
    // The keychain keeps its entry. Without a plain record `readRecord` returns before it asks for
    // the secret.
    await AsyncStorage.removeItem(entry);
    expect((await restart()).user).toBeNull();
  });

  test('is not quoted in the report that it is damaged', async () => {
    const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
    await signIn(asha);
    const keychain = jest.requireMock('react-native-keychain');
    // Without the opening brace this is no valid JSON, yet still full of what a parse error might
    // quote.
    const password = JSON.stringify(asha).slice(1);
    jest.spyOn(keychain, 'getGenericPassword').mockResolvedValueOnce({ password });
    expect((await restart()).user).toBeNull();
    const told = report.mock.calls.flatMap(([message, error]) => [message, String(error)]);
    expect(told).toHaveLength(2);
    expect(told.join()).not.toMatch(/asha/i);
    report.mockRestore();
  });

  test('never belongs to the user before', async () => {
    await signIn(asha);
    const keychain = jest.requireMock('react-native-keychain');
    // Only the write for Ravi fails. `writeProtected` then clears the keychain entry, or the
    // restart would bring Asha back.
    jest.spyOn(keychain, 'setGenericPassword').mockRejectedValueOnce(new Error('locked'));
    await signIn(ravi);
    expect((await restart()).user).toBeNull();
  });
});
