/*
 * Opens the game centre in a simulated host and checks which games it offers, when it skips its
 * sheet and where its tiles lead. Both game modules are mocked by one component that prints the
 * length of the history and its own address, so the number in front tells whether a screen was
 * added.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { network } from '../../../simulator/api/network';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import type { LiveGame } from '../../app/componentData';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';

const mockLoaded: string[] = [];
// The factory runs when the module is first required, so an entry in mockLoaded means that the
// game's code was loaded.
jest.mock('../greedy/DevuzaZuzu', () => {
  mockLoaded.push('betting game');
  return { DevuzaZuzu: MockGame };
});
jest.mock('../spin/Spinwheel', () => {
  mockLoaded.push('wheel');
  return { Spinwheel: MockGame };
});

/** Tells how many screens have been opened, and how it was reached itself. */
function MockGame() {
  const { entries, location } = require('../../app/router/Router').useHistory();
  return <Text>{`${entries.length}: ${location.pathname}${location.search}`}</Text>;
}

const CENTRE = '/livestream/game-center';
const [betting, wheel]: LiveGame[] = [
  { name: 'Zirudi Vovi', enabled: true },
  { name: 'WEXO Spinwheel', enabled: true },
];
const off = { ...wheel, enabled: false } as LiveGame;

afterEach(() => jest.restoreAllMocks());

test('a game that is alone opens at once, and only its code runs', async () => {
  await openScreen(CENTRE, { componentData: { vgGameList: [betting, off] as LiveGame[] } });
  expect(screen.getByText(`1: ${CENTRE}`, { exact: false })).toBeOnTheScreen();
  // The list is never emptied, so this has to run before a test that opens the wheel.
  expect(mockLoaded).toEqual(['betting game']);
});

// Android reads vgGameList and iOS gamesData, and both known games show where that one is absent.
// Quiz has no screen among the known ones, so it gets a tile although it is alone.
test.each<['android' | 'ios', object, string[]]>([
  ['android', {}, ['Zirudi Vovi', 'Lucky wheel']],
  ['ios', { vgGameList: [] }, ['Zirudi Vovi', 'Lucky wheel']],
  ['ios', { vgGameList: [], gamesData: [{ name: 'Quiz', enabled: true }] }, ['Quiz']],
  ['android', { vgGameList: [off] }, []],
])('on %s, %j shows the games %j', async (platform, componentData, names) => {
  await openScreen(CENTRE, { phone: { platform }, componentData });
  // The pattern leaves out buttons whose name begins with Close, so that the tiles are counted.
  expect(screen.queryAllByRole('button', { name: /^(?!Close)/ })).toHaveLength(names.length);
  for (const name of names) expect(screen.getByText(name)).toBeOnTheScreen();
});

test('a tile that is tapped twice opens its game once', async () => {
  await openScreen(CENTRE);
  const tile = screen.getByText('Lucky wheel');
  // Both presses share one act, so nothing is drawn again between them.
  act(() => {
    fireEvent.press(tile);
    fireEvent.press(tile);
  });
  await settle();
  const path = '/livestream/spinwheel?referrer=Game Centre Bottom sheet&currentScreen=livestream';
  expect(screen.getByText(`2: ${path}`)).toBeOnTheScreen();
});

test('a tile leads nowhere but to our own screens', async () => {
  const redirectUrl = 'https://games.example/livestream/spinwheel';
  // An entry that is null must still give a tile, under the game's own name.
  const document = { 'WEXO Spinwheel': { redirectUrl }, 'Zirudi Vovi': null };
  jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(document);
  await openScreen(CENTRE);
  fireEvent.press(screen.getByText('WEXO Spinwheel'));
  await settle();
  expect(screen.getByText('Zirudi Vovi')).toBeOnTheScreen();
});

test('games that could not be loaded are asked for again', async () => {
  jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(undefined);
  await openScreen(CENTRE, { condition: 'failing' });
  network.condition = 'good';
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Lucky wheel')).toBeOnTheScreen();
});
