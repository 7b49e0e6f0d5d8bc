import { screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { openScreen, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press, pressBack } from '../../../simulator/host/press';

const clicks = () => trackedEvents(1286094095).map(({ ItemsClicked }) => ItemsClicked);

test('an expiring plan leads to its extension, in the newer look', async () => {
  await openScreen('Premium, expiring, new look');
  await press('GET ZUBI BLUE EXTENSION NOW');
  expect(screen.getByText('Choose an extension plan')).toBeTruthy();
});

test('an expiring plan leads to its extension, in the older look', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo' as never);
  await openScreen('Premium, expiring');
  await press('Extend Plan Validity');
  // The button lies on a banner that counts its own taps.
  expect(clicks()).toEqual(['Extend Plan Validity_Click']);
  expect(scrollTo).toHaveBeenCalled();
});

test('benefits open over the plan, and back leads to it', async () => {
  await openScreen('Premium, active');
  await press('Know More ');
  expect(screen.getByText('A blue tick')).toBeTruthy();
  await pressBack();
  expect(screen.getByText('Your Plan Benefits')).toBeTruthy();
});

test('whoever has paid for the next plan is sold no other when the old one expires', async () => {
  const premiumDesk = { status: 'EXPIRED', daysLeft: -1, upcoming: 'ACTIVE' };
  await openScreen('Premium', { servers: { premiumDesk } });
  expect(screen.getByText('This plan will activate after expiry of current plan.')).toBeTruthy();
  expect(screen.queryByText(/^GET /)).toBeNull();
  expect(screen.queryByText('Extend Plan Validity')).toBeNull();
});

test('an extension is of the plan that the user has, also for who may buy the other', async () => {
  const premiumDesk = { status: 'ACTIVE', planType: 'PLUS', daysLeft: 3, eligible: 'both' };
  await openScreen('Premium', { servers: { premiumDesk } });
  expect(screen.getByText('6 months')).toBeTruthy();
  expect(screen.queryByText('3 months')).toBeNull();
});
