/*
 * Checks that a screen loaded on demand draws nothing until the store made while it loaded has
 * read back its saved state. The test holds that read open with a promise it ends itself, and
 * `drawn` records the value of each draw.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render } from '@testing-library/react-native';
import { configurePersistentStore } from '../../app/storage/persistentStore';
import { LazyScreen } from './LazyScreen';

const makeStore = () =>
  configurePersistentStore({ persistorName: 'leagueStore' })(() => ({ tickets: 0 }));
let useLeagueStore: ReturnType<typeof makeStore>;

/** Lets everything run that waits for a promise already kept. */
const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

const drawn: number[] = [];
function League() {
  drawn.push(useLeagueStore((state) => state.tickets));
  return null;
}

test('a screen first draws with what its stores held in the last run', async () => {
  let endRead = () => {};
  const read = new Promise<void>((resolve) => {
    endRead = resolve;
  });
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(async (key) => {
    await read;
    return key === 'leagueStore' ? '{"state":{"tickets":3},"version":0}' : null;
  });
  async function load() {
    useLeagueStore = makeStore();
    return League;
  }
  render(<LazyScreen load={load} />);
  await act(settle);
  // The code has loaded, but the read is still open. A draw here would have recorded 0, the count
  // a new store starts with.
  expect(drawn).toEqual([]);
  endRead();
  await act(settle);
  expect(drawn).toEqual([3]);
});
