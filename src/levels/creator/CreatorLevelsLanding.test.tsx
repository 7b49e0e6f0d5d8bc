/*
 * Opens the creator's level against a simulated host and server, and checks what is shown and how
 * often the level is asked for. The tests steer three things: the news that the host sends, the
 * level that the server answers with, and the condition of the network. Counting the landing
 * requests tells whether news was followed or ignored.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { levelDesk } from '../../../simulator/api/levels';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { LivestreamService } from '../../app/LivestreamService';

const toasts = () => host.argsOf('Toast.show').map(([text]) => text);
/**
 * The creator's id from each landing request, in order. A path that doesn't match gives an empty
 * list, which flatMap drops.
 */
const landings = () =>
  traffic.flatMap(({ path }) => /creators\/(.+)\/levels\/landing/.exec(path)?.[1] ?? []);

/**
 * Without a levelId the news names no level. Settling afterwards lets a reload that it started
 * come to its end before the next check.
 */
async function tell(levelId?: number, reactTag?: number) {
  act(() => host.send('CREATOR_LEVEL_INFO', { creatorLevel: { levelId } }, reactTag));
  await settle();
}

// The list is shared by all tests, so it is emptied in place.
beforeEach(() => {
  traffic.length = 0;
});

test.each([
  ['the host of the live stream', 'Creator level', '1002', 'Creator levels'],
  ['a viewer, that of the host', 'Creator level, viewer', '1002', 'A creator’s level'],
  ['who comes from their profile', 'Creator level, profile', '1002', 'Creator levels'],
])('shows %s a level, and the questions that they would ask', async (_, opening, id, questions) => {
  await openScreen(opening);
  expect(landings()).toEqual([id]);
  // One of the supporters is followed already: another press must not follow them again.
  expect(screen.getAllByText('Following')).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('FAQ'));
  await settle();
  expect(screen.getByText(questions)).toBeOnTheScreen();
});

// The page starts at level 3, so neither 3, nor 2, nor news without a level leads to a second
// request.
test('follows the host’s news of a higher level, one at a time', async () => {
  await openScreen('Creator level');
  await tell(3);
  await tell(2);
  await tell();
  expect(landings()).toHaveLength(1);

  // Set before the news is sent: the page takes its new level from the server's answer, and the
  // news only prompts the request.
  levelDesk.creatorLevel = 4;
  // The news may be for the root view of the live room.
  await tell(4, 99);
  expect(landings()).toHaveLength(2);
  await tell(4);
  expect(landings()).toHaveLength(2);

  // Not awaited, so its reload is still under way when 6 arrives, and 6 is dropped. Sent again
  // later, 6 is above the 4 that the server still gives, which makes the fourth request.
  act(() => host.send('CREATOR_LEVEL_INFO', { creatorLevel: { levelId: 5 } }));
  await tell(6);
  expect(landings()).toHaveLength(3);
  await tell(6);
  expect(landings()).toHaveLength(4);
});

test('a level that can’t be loaded again stays, and the user is told', async () => {
  await openScreen('Creator level');
  network.condition = 'failing';
  await tell(4);
  expect(toasts()).toEqual(['Error while fetching levels.']);
  expect(screen.getByText('Top Supporters')).toBeOnTheScreen();
  network.condition = 'good';
  await tell(4);
  // The opening, the failed reload and the one after it. A failure doesn't stop later news from
  // being followed.
  expect(landings()).toHaveLength(3);
});

test.each(['Creator level', 'Creator level, profile'])(
  '%s that did not load can be left, and asked for again',
  async (opening) => {
    await openScreen(opening, { condition: 'failing' });
    network.condition = 'good';
    fireEvent.press(screen.getByText('Refresh'));
    await settle();
    expect(screen.getByText('Top Supporters')).toBeOnTheScreen();
  },
);

test.each([
  ['Creator level, viewer', 'Refresh'],
  ['Creator level, profile', 'Log in to see your level'],
])('%s, did not load for a visitor: "%s"', async (opening, wayOut) => {
  await openScreen(opening, { condition: 'failing', phone: { user: 'nobody' } });
  expect(screen.getByText(wayOut)).toBeOnTheScreen();
});

test('a late answer about the rewards of one level leaves the greeting at the next open', async () => {
  // Replaced as soon as the promise below is made, so the test decides when the batch request is
  // answered.
  let answer = (_: unknown) => {};
  jest.spyOn(LivestreamService, 'toggleItemActiveStateBatch').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await openScreen('Creator level, level up');
  fireEvent.press(screen.getByText('Collect All'));
  levelDesk.creatorLevel = 4;
  await tell(4);
  answer({});
  await settle();
  expect(screen.getByText('Level 4!')).toBeOnTheScreen();
});
