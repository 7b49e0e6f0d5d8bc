/*
 * Opens the premium screen in the simulated host, once for each state of a subscription, and
 * checks which benefits are shown and where they lead. After a press that starts loading, settle
 * has to run before the new text is looked for.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { JsonFetchService } from '../../ui/documents/JsonFetchService';

// Takes back the spies on Linking and JsonFetchService, so that a fetch made to fail in one test
// doesn't fail in the next.
afterEach(() => jest.restoreAllMocks());

test('a card of the strip opens the benefits of its plan', async () => {
  await openScreen('Premium');
  fireEvent.press(screen.getByText('Fewer ads'));
  await settle();
  expect(screen.getByText('A blue tick')).toBeTruthy();
  // Only the first event is the tap. The benefits page that it opens sends one of its own.
  expect(trackedEvents(1286094095)[0]).toMatchObject({
    ItemsClicked: 'FAQ',
    referrer: 'BannerClickFewer ads',
    entity: 'Zubi Premium',
  });
});

test('an active plan: its benefits, and one of them leads on', async () => {
  // Answers in place of the system, so no link is really opened and the address can be read from
  // the calls.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openScreen('Premium, active, new look');
  expect(screen.getByText('Blue tick')).toBeTruthy();
  // Belongs to an offer that the user doesn't have.
  expect(screen.queryByText('Golden hour')).toBeNull();
  fireEvent.press(screen.getByText('Promote'));
  // Comparing the whole list of calls also shows that the link was opened just once. The pattern
  // leaves the website's own address free.
  expect(openURL.mock.calls).toEqual([[expect.stringMatching(/\/zubispot\?referrer=zubiBlue$/)]]);
});

test('benefits that didn’t load can be asked for again', async () => {
  // With nothing in the cache, a stored copy can't hide the failed fetch.
  jest.spyOn(JsonFetchService, 'getCache').mockReturnValue(undefined);
  const load = jest.spyOn(JsonFetchService, 'fetchKey').mockRejectedValue(new Error());
  await openScreen('Premium, active, new look');
  // Only the fetch works again for the second try; the cache goes on answering undefined.
  load.mockRestore();
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Blue tick')).toBeTruthy();
});

test('a plan in review: its benefits are not there to be used yet', async () => {
  await openScreen('Premium, under review, new look');
  // The benefit itself is shown, so the missing button isn't just a missing card.
  expect(screen.getByText('10% off each spot')).toBeTruthy();
  expect(screen.queryByText('Promote')).toBeNull();
});

test('the next plan is announced with its first day', async () => {
  await openScreen('Premium, upcoming plan, new look');
  // Checks the form of the day, two digits, three letters and four digits, and not a certain day.
  expect(
    screen.getByText(/^Your Zubi Blue plan .* will be active from \d\d \w{3} \d{4}\.$/),
  ).toBeTruthy();
});
