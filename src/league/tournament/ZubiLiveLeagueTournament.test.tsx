/*
 * Opens the tournament page through the simulator and checks what a user sees and which events are
 * told. Most tests take the simulator's own tournaments, such as city-cup; two put their own
 * details in place with `answerWith`, which must happen before the screen opens and asks for them.
 * The tests at the end cover a failed load, a slow answer that is overtaken, and two tournaments
 * shown at once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, showScreen, trackedEvents } from '../../../simulator/host/openScreen';
import { LiveLeagueService } from '../service';
import { useLeagueStore } from '../store';
import type { TournamentDetails } from '../types';

// Without this, details set by `answerWith` would also answer in the tests that count on the
// simulator's tournaments.
afterEach(() => jest.restoreAllMocks());

/**
 * Answers alike for whatever id is asked for.
 */
const answerWith = (details: TournamentDetails) =>
  jest.spyOn(LiveLeagueService, 'getTournamentDetails').mockResolvedValue(details);

/**
 * Throws unless exactly one tab is selected, so it also checks that the two sides exclude each
 * other.
 */
const shownSide = () => screen.getByRole('tab', { selected: true });
/**
 * The result keeps the order of this list, not that on the screen: it tells which buttons are
 * there, not how they are arranged.
 */
const buttons = () =>
  ['Participate Now', 'Watch Live', 'Go Live'].filter((text) => screen.queryByText(text));

const streamer = { phone: { user: 'ravi' } } as const;
const outside = { componentData: {} };
const link = '?currentScreen=Deeplink';
const both = ['Watch Live', 'Go Live'];

// The sides follow `startSide`: a `currentUser` in the query wins even for the host, then comes
// being the host over a live stream, and elsewhere `creatorAccess` decides. The last two rows
// expect no button at all.
test.each([
  ['a viewer, over a live stream', 'city-cup', {}, 'Gifters', ['Watch Live']],
  ['its host', 'city-cup', streamer, 'Hosts', both],
  ['its host, who looked at gifters', 'city-cup?currentUser=gifter', streamer, 'Gifters', both],
  ['a creator with a link', `city-cup${link}`, outside, 'Hosts', both],
  ['a link to one for viewers', `viewers-only${link}`, outside, 'Gifters', ['Participate Now']],
  ['somebody who looks ahead', 'city-cup?hideCta=true', {}, 'Gifters', []],
  ['one that is over', 'harvest-cup', {}, 'Gifters', []],
])('%s', async (_, path, changes, side, ways) => {
  await openScreen(`/live-league/${path}`, changes);
  expect(shownSide()).toHaveTextContent(side);
  expect(buttons()).toEqual(ways);
});

test('each side has its own reward, and each press on the switch is told', async () => {
  await openScreen('Tournament');
  expect(screen.getByText('1,200')).toBeOnTheScreen();
  // The second press meets the side that is already chosen, and is told all the same.
  for (const _ of ['chosen', 'pressed again'])
    fireEvent.press(screen.getByTestId('switch-button-0'));
  expect(screen.getByText('5,000')).toBeOnTheScreen();
  const told = {
    way: 'LiveStream',
    referrerComponent: 'Tournament Details Page',
    action: 'Toggle Tournament Details',
    tournamentId: 'city-cup',
    tournamentName: 'City Cup',
    poolPrize: 50_000,
    tournamentTier: 'bottom',
  };
  // For arrays `toMatchObject` also compares the length, so a third event would fail here, while
  // further fields in each event are allowed.
  expect(trackedEvents(849249625)).toMatchObject([told, told]);
});

test('below the podium stands the viewer, until the board is unfolded', async () => {
  const users = Array.from({ length: 10 }, (_, index) => ({ user_handle: `u${index + 1}` }));
  // Makes u9 the viewer. It stands at place 9, below the podium, so it is the one row left while
  // the board is folded.
  Object.assign(users[8] as object, { user_id: '1001' });
  // A rank that differs from the place, 57 against 5, shows below which of the two is written.
  Object.assign(users[4] as object, { rank: 57 });
  answerWith({ leaderboard: { gifters: { users } } });
  await openScreen('Tournament');
  // The handle is written as `@{user_handle}`, which gives the text two children that have to be
  // joined.
  const handles = () => screen.getAllByText(/^@u/).map(({ props }) => props.children.join(''));
  // The podium draws the second to the left of the first, hence u2, u1, u3; then follows the
  // viewer alone.
  expect(handles()).toEqual(['@u2', '@u1', '@u3', '@u9']);
  expect(screen.getByText('9')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('see more'));
  // Three on the podium and seven below it.
  expect(handles()).toHaveLength(10);
  expect(screen.getByText('57')).toBeOnTheScreen();
  expect(screen.queryByText('5')).toBeNull();
  fireEvent.press(screen.getByText('see less'));
  expect(handles()).toHaveLength(4);
  // One event for unfolding and one for folding.
  expect(trackedEvents(849249625)).toHaveLength(2);
});

test('a tournament of which little is known', async () => {
  // Empty rules, no dates, a cashback for hosts alone and a leaderboard without sides: the
  // headings of absent parts must go, too.
  answerWith({ name: 'Soon', totalCashback: { hosts: 5 }, rules: [], leaderboard: {} });
  await openScreen('Tournament');
  expect(screen.getByText('Soon')).toBeOnTheScreen();
  expect(screen.getByText(/^Send Gifts during live/)).toBeOnTheScreen();
  for (const text of ['Dates', 'Rules', 'see more']) expect(screen.queryByText(text)).toBeNull();
});

test('one that can’t be loaded leaves the way out', async () => {
  await openScreen('Tournament, unknown');
  expect(screen.getByText('Oops!')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(screen.queryByText('Oops!')).toBeNull();
});

test('of two opened one after the other the second shows, whatever still arrives', async () => {
  // The first answer takes 200 ms, so it is still on its way when the second tournament is opened.
  await openScreen('/live-league/slow-cup', { servers: { leagueDesk: { slowBy: 200 } } });
  act(() => host.send('APP_ROOT_SCREEN_OPEN_SCREEN', { pathName: '/live-league/city-cup' }));
  await act(() => useLeagueStore.getState().fetchExplorePage());
  // Longer than the 200 ms, so that the late answer has had its chance to overwrite the page.
  await settle(300);
  expect(screen.getByText('City Cup')).toBeOnTheScreen();
  expect(buttons()).toEqual(['Watch Live']);
});

test('one that the live room shows over another leaves that as it was', async () => {
  await openScreen('/live-league/city-cup?currentScreen=Profile settings page', outside);
  // `screen` stands for the latest render, so the first one has to be kept before the next is
  // shown.
  const below = screen;
  await showScreen('/live-league/viewers-only');
  expect(screen.getByText('Viewers’ Derby')).toBeOnTheScreen();
  expect(below.queryByText('City Cup')).not.toBeNull();
});
