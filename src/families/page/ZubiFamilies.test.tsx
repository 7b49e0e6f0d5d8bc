// Loading it takes long, which shouldn't count as a test's time.
import '../members/AllMembers';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { familyDesk } from '../../../simulator/api/families';
import { network, traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { ZubiFamilyService } from '../service';

const home = '/zubi-family/home';
const seen = (text: string) => screen.queryAllByText(text).length > 0;
/**
 * Leaves out the requests that have nothing to do with families, so that the checks can demand an
 * empty list.
 */
const asked = () => traffic.map(({ path }) => path).filter((path) => path.includes('/family/'));
const openings = () =>
  trackedEvents(8670282).filter(({ action }) => action === 'Open Families Page');

/**
 * Takes the last match, since a screen that lies over another is drawn after it and both may have
 * the same label.
 */
async function press(label: string) {
  fireEvent.press(screen.getAllByLabelText(label).at(-1) as never);
  await settle();
}

test('the next family is never shown with the name of the last', async () => {
  await openScreen('Family');
  expect(seen('The Lions of Pune')).toBe(true);
  await press('Family leaderboard');
  // An answer that is merely slow would come in the middle of another test.
  jest.spyOn(ZubiFamilyService, 'fetchFamilyPage').mockReturnValueOnce(new Promise(() => {}));
  // The lions had loaded before the mock was set, so its single use goes to the tigers, whose
  // answer never comes.
  fireEvent.press(screen.getByText('Night Tigers'));
  await settle();
  expect(seen('The Lions of Pune')).toBe(false);
  // Each page tells of its opening as it mounts, before its data is there, so the id is known and
  // the name is not. The exact list also rules out a second event for either family.
  expect(openings().map(({ familyId, familyName }) => [familyId, familyName])).toEqual([
    ['lions', undefined],
    ['tigers', undefined],
  ]);
  // Nobody has to wait for it.
  await press('Back');
  expect(seen('Night Tigers')).toBe(true);
});

// With all members over the page, the path has another word in the place of the id. The requests
// must go on naming the lions, which works because the page reads its id only once.
test('all that the page asks is about its own family, also with all members over it', async () => {
  await openScreen('Family, member');
  // Found once: nobody has to hear it again from the header.
  fireEvent.press(screen.getByText('1.5K'));
  // Waits for the text, as the code of this screen is loaded on demand before its list can appear.
  await screen.findByText('Owner');
  await press('Back');
  expect(seen('All Members')).toBe(false);
  expect(asked().filter((path) => !path.includes('/family/lions/'))).toEqual([]);
  // It stood below all the time.
  expect(asked().filter((path) => path.endsWith('/familyDetails'))).toHaveLength(1);
  // A page that was mounted afresh on the way back would have told of a second opening.
  expect(openings()).toHaveLength(1);
});

test('an event tells what the page knows by then, and of the live room that it lies over', async () => {
  await openScreen('Family, live room');
  await press('Family leaderboard');
  const place = {
    way: 'LiveStream',
    familyId: 'lions',
    referrer_component: 'livestream',
    livestreamId: 'live-1',
    hostId: '1002',
  };
  // Both values come with the page data, so the first event has to lack the name and the last one
  // has to carry them.
  const family = { familyName: 'The Lions of Pune', userType: 'NON_MEMBER' };
  const told = trackedEvents(8670282);
  expect(told[0]).toMatchObject({ ...place, action: 'Open Families Page' });
  expect(told[0]).not.toHaveProperty('familyName');
  expect(told.at(-1)).toMatchObject({ ...place, ...family, action: 'Leaderboard Toggle' });
});

// The path matches an overlay, so the id comes from the route state: tigers, and not the word
// all-members.
test('the host may open all members of a family at once', async () => {
  await openScreen(`${home}/all-members`, { routeState: { familyId: 'tigers' } });
  await screen.findByText('Owner');
  expect(asked().filter((path) => !path.includes('/family/tigers/'))).toEqual([]);
});

// Each row holds the end of the title, the screen to open, the changes to it and the text that
// must appear.
test.each([
  ['fails', 'Family', { condition: 'failing' as const }, 'OOPS!'],
  ['is empty', 'Family, empty', {}, 'No Data Found'],
])('a page that %s can be left, and tried again', async (_, name, changes, text) => {
  await openScreen(name, changes);
  expect(seen(text)).toBe(true);
  // Both causes are lifted in either row, so that one body serves the two.
  network.condition = 'good';
  familyDesk.isEmpty = false;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(seen('The Lions of Pune')).toBe(true);
  screen.unmount();

  // Refresh has mended the first page, so leaving is tried on one that is opened anew.
  await openScreen(name, changes);
  await press('Back');
  // No other screen lies beneath the first one, so Back asks the host to close it, and just once.
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});

// The answer has no familyMeta and no userRole, so whatever reads them must cope with undefined.
// MemberCount, for one, falls back to 0.
test('what the server leaves out of a family is not told', async () => {
  jest.spyOn(ZubiFamilyService, 'fetchFamilyPage').mockResolvedValueOnce({
    familyPageTabs: [{ tabKey: 'familySection', tabName: 'Family' }],
    familySection: { members: { membersSwitchTabs: [{ faqKey: 'gifters' } as never] } },
  });
  await openScreen('Family');
  expect(seen('Members')).toBe(true);
  // Searches the whole rendered tree, props included, and not just the visible text.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/undefined|NaN/);
});

// The id is an empty string here, which keeps the fetch disabled and the Refresh button away.
test('without a family there is nothing to ask for', async () => {
  await openScreen(home);
  expect(seen('No Data Found')).toBe(true);
  expect(seen('Refresh')).toBe(false);
  expect(asked()).toEqual([]);
});

test('the owner switches between the sections of the page', async () => {
  await openScreen('Family, owner');
  expect(seen('Members')).toBe(true);
  // With void the callback returns nothing, so act runs it synchronously.
  act(() => void fireEvent.press(screen.getByText('Requests')));
  await settle();
  // Only the selected section is mounted, so the members must be gone.
  expect(seen('Members')).toBe(false);
  expect(screen.getAllByText('Accept').length).toBeGreaterThan(0);
});
