/*
 * Tests the list screen from the outside: a test sets the answer of the service, opens the screen
 * by name, presses what is visible and reads the selected side and the tracked events. The answer
 * has to be set before the screen opens, since the page is fetched on mount. Spies are undone
 * after each test, so the order of the tests doesn't matter to them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { LiveLeagueService } from '../service';
import type { LeagueExplorePage, LeagueTournament, OnboardingConfig } from '../types';

const LEAGUE = 849249625;
/**
 * The cast lets a test give just the parts of the answer it is about.
 */
const answer = (page: LeagueExplorePage & { config?: { onboardingConfig: OnboardingConfig } }) =>
  jest.spyOn(LiveLeagueService, 'getExplorePage').mockResolvedValue(page as never);
afterEach(() => jest.restoreAllMocks());

/** Twice before anything is drawn, as quick thumbs do. */
const press = async (text: string) => {
  // Looked up once, so that both presses meet the same element; the lookup fails unless exactly
  // one text matches.
  const pressed = screen.getByText(text);
  act(() => {
    fireEvent.press(pressed);
    fireEvent.press(pressed);
  });
  await settle();
};
/**
 * Throws unless exactly one tab is selected, so it also fails where no switch is shown.
 */
const shownSide = () => screen.getByRole('tab', { selected: true });

// These run without an answer of their own. The reward tells that the cards follow the side too,
// not just the switch.
test.each([
  ['League, viewer', 'Gifters', '1,200 Ririro'],
  ['League, streamer', 'Hosts', '5,000 Diviv'],
  ['League, before going live', 'Hosts', '5,000 Diviv'],
  ['League, profile settings', 'Gifters', '1,200 Ririro'],
])('“%s” begins with the %s', async (opening, side, reward) => {
  await openScreen(opening);
  expect(shownSide()).toHaveTextContent(side);
  expect(screen.getAllByText(reward)).not.toHaveLength(0);
});

/** The tournament whose page was opened. */
const openedId = (details: jest.SpyInstance) => details.mock.calls[0]?.[0];

test('a card leads to the page of its tournament, on the side that was shown', async () => {
  // Nothing in an id leads elsewhere.
  const id = 'cup/faq?currentUser=host';
  // The slash and the question mark would change the path if the id weren't escaped.
  answer({ currTournaments: [{ id, name: 'Night Cup', cheersRequired: 20, poolPrize: 500 }] });
  const details = jest.spyOn(LiveLeagueService, 'getTournamentDetails').mockResolvedValue({});
  await openScreen('League, streamer');
  // A streamer begins with the hosts, so finding the gifters on the next page shows that the
  // choice was carried along.
  await press('Gifters');
  await press('Night Cup');

  expect(openedId(details)).toBe(id);
  expect(shownSide()).toHaveTextContent('Gifters');
  const [event, ...others] = trackedEvents(LEAGUE);
  // Two quick presses on the card gave a single event, and changing sides gave none.
  expect(others).toEqual([]);
  expect(event).toMatchObject({
    way: 'LiveStream',
    action: 'Open Tournament Details Page',
    referrerComponent: 'Tournament List Page',
    tournamentId: id,
    tournamentName: 'Night Cup',
    joiningMintsValue: 20,
    poolPrize: 500,
  });
  // Though it looks like one of the lowest.
  expect(event).not.toHaveProperty('tournamentTier');
});

test('nobody can enter a tournament that is still to come', async () => {
  answer({ upcomingTournaments: [{ id: 'city-cup', name: 'City Cup' }] });
  await openScreen('League, viewer');
  // A coming tournament counts as something to show, even with none running.
  expect(screen.queryByText('Gear up to battle again!')).toBeNull();
  await press('City Cup');
  // It runs by now.
  expect(screen.getByText('Leaderboard')).toBeOnTheScreen();
  expect(screen.queryByText('Watch Live')).toBeNull();
});

test('a tournament without an id leads nowhere', async () => {
  // The type demands an id, hence the cast.
  answer({ currTournaments: [{ name: 'Lost Cup' } as LeagueTournament] });
  await openScreen('League, viewer');
  await press('Lost Cup');
  expect(shownSide()).toHaveTextContent('Gifters');
  // The id is checked before tracking, so the press leaves no event either.
  expect(trackedEvents(LEAGUE)).toEqual([]);
});

test('past winners lead to their tournament, where it is known', async () => {
  const winners = [{ leagueName: 'Old Cup' }, { id: 'harvest-cup', leagueName: 'Harvest Cup' }];
  // The gifters have no list, so a viewer sees the invitation before changing sides.
  answer({ leaderboard: { hosts: winners } });
  const details = jest.spyOn(LiveLeagueService, 'getTournamentDetails');
  await openScreen('League, viewer');
  expect(screen.getByText('Gear up to battle again!')).toBeOnTheScreen();
  expect(screen.getByText('You can be here!')).toBeOnTheScreen();

  await press('Hosts');
  await press('Old Cup');
  await press('Harvest Cup');
  // This is the first call there was, so the press on the cup without an id opened nothing.
  expect(openedId(details)).toBe('harvest-cup');
  expect(shownSide()).toHaveTextContent('Hosts');
});

test('a banner leads to a screen of this module, and to nothing else', async () => {
  // The path may say more already.
  const url = '/live-league/city-cup?currentUser=host';
  // Both banners hold the same path and differ in their type, which alone decides whether a press
  // leads there.
  answer({
    banners: [
      { url: 'web.png', deepLinkInfo: { type: 'WEB', url } },
      { url: 'cup.png', deepLinkInfo: { type: 'RN', url } },
    ],
  });
  await openScreen('League, viewer');
  for (const banner of screen.getAllByTestId('league-banner')) fireEvent.press(banner);
  await settle();
  expect(screen.getByText('City Cup')).toBeOnTheScreen();
  // The list began with the gifters, so the hosts can only come from the banner's path.
  expect(shownSide()).toHaveTextContent('Hosts');
});

test('newcomers are welcomed where there is something to tell their side', async () => {
  const hosts = [{ url: 'a.png', text: 'Go live' }];
  // There are slides for the hosts alone, so the viewer's first side has nothing to show.
  answer({ config: { onboardingConfig: { showTimes: 1, hosts } } });
  await openScreen('League, viewer');
  expect(screen.queryByText('Start Now')).toBeNull();
  expect(trackedEvents(LEAGUE)).toEqual([]);

  await press('Hosts');
  await press('Start Now');
  expect(screen.queryByText('Start Now')).toBeNull();
  // Arrays have to match in length as well, so the double press on the button gave one exit.
  expect(trackedEvents(LEAGUE)).toMatchObject([
    { action: 'Enter Onboarding' },
    { action: 'Exit Onboarding' },
  ]);
});
