/*
 * Checks that LazyScreen holds back a screen's first draw until the stores created by its load
 * have read their saved state. A slowed storage read leaves a gap in which a draw that came too
 * early would show.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render } from '@testing-library/react-native';
import { configurePersistentStore } from '../storage/persistentStore';
import { LazyScreen } from './LazyScreen';

const makeStore = () =>
  configurePersistentStore({ persistorName: 'leagueStore' })(() => ({ tickets: 0 }));
let useLeagueStore: ReturnType<typeof makeStore>;

const pass = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * Records each draw, so a first draw with the initial 0 would show up as an extra entry before the
 * 3.
 */
const drawn: number[] = [];
function League() {
  drawn.push(useLeagueStore((state) => state.tickets));
  return null;
}

test('a screen first draws with what its stores held in the last run', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(async (key) => {
    await pass(20);
    return key === 'leagueStore' ? '{"state":{"tickets":3},"version":0}' : null;
  });
  async function load() {
    useLeagueStore = makeStore();
    return League;
  }
  render(<LazyScreen load={load} />);
  // The read takes 20 ms, so after 5 ms nothing may be drawn yet.
  await act(() => pass(5));
  expect(drawn).toEqual([]);
  await act(() => pass(40));
  expect(drawn).toEqual([3]);
});
