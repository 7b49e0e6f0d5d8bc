/*
 * Drives the family leaderboard through the simulator and checks what is shown, which requests
 * leave and which events are tracked. A test replaces a service method only where it needs a
 * particular answer. The cache is emptied before each test and the spies are restored after it, so
 * one test's config does not reach the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { traffic } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressHardwareBack } from '../../../simulator/native/backHandler';
import { useCacheStore } from '../../app/storage/cacheStore';
import { ZubiFamilyService } from '../service';
import type { FamilyCategory } from '../types';

const BOARD = 'Family leaderboard';

beforeEach(() => useCacheStore.setState({ cacheMap: {} }));
afterEach(() => jest.restoreAllMocks());

test('a family opens by its own id, whatever that is made of', async () => {
  jest
    .spyOn(ZubiFamilyService, 'fetchFamilyLeaderboard')
    .mockResolvedValue({ records: [{ familyId: 'a/b?referrer=c', familyName: 'Odd' }] });
  await openScreen(BOARD);
  fireEvent.press(screen.getAllByText('Odd')[0] as never);
  await settle();
  // The slash, question mark and equals sign of the id arrive percent-encoded, which keeps the id
  // one path segment.
  expect(traffic.some(({ path }) => path.endsWith('/a%2Fb%3Freferrer%3Dc/familyDetails'))).toBe(
    true,
  );
  // The event has the id unencoded, and its referrer is 'profile', not the 'c' that stands inside
  // the id.
  expect(trackedEvents(8670282)).toMatchObject([
    { familyId: 'a/b?referrer=c', referrer_component: 'profile' },
  ]);
});

/**
 * One board is enough to get past the tab's check for sub-categories, so the list's own hint
 * shows.
 */
const today = [{ leaderboardId: 'no-families', title: 'Today' }];
test.each<[FamilyCategory, string]>([
  [
    { key: 'TOP_GIFTERS', title: 'Gifters', subCategories: today },
    'Send Gifts as a part of Zubi Families to top \nthe Charts!',
  ],
  [
    { key: 'TOP_HOSTS', title: 'Hosts', subCategories: today },
    'Earn Gifts as a part of Zubi Families to top \nthe Charts!',
  ],
  [{ key: 'TOP_HOSTS', title: 'Hosts' }, 'No records found.'],
])('the category %j is empty: %s', async (category, text) => {
  jest
    .spyOn(ZubiFamilyService, 'fetchFamilyConfig')
    .mockResolvedValue({ familyLeaderBoardConfig: { categories: [category] } });
  await openScreen(BOARD);
  // The default normalizer would collapse the line break in the hint, so this one returns the text
  // unchanged.
  expect(screen.getByText(text, { normalizer: (shown) => shown })).toBeOnTheScreen();
});

test('the back button closes the questions before the screen', async () => {
  await openScreen(BOARD);
  fireEvent.press(screen.getByLabelText('FAQ'));
  expect(screen.getByText('What is a family?')).toBeOnTheScreen();
  act(() => void pressHardwareBack());
  expect(screen.queryByText('What is a family?')).toBeNull();
  expect(screen.getByText('Families')).toBeOnTheScreen();
  // The same answer told of the boards and of the questions.
  expect(traffic.filter(({ path }) => path.endsWith('/family-config'))).toHaveLength(1);
  act(() => void pressHardwareBack());
  expect(screen.queryByText('Families')).toBeNull();
});
