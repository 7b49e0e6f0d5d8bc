/*
 * Opens the questions screen in the simulated host and checks its cache, its tabs and what it
 * shows when currencies are switched off. Restarts stand for a new start of the app, so what is
 * still known after one comes from the cache. Requests are counted from the traffic, and both tabs
 * load theirs at once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { network, traffic } from '../../../simulator/api/network';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { restart } from '../../../simulator/host/restart';

const asked = () => traffic.filter(({ path }) => path.includes('/faq/')).length;

test('questions are kept for five minutes, and a failure is none', async () => {
  // The clock stands still until the test moves it, so the age of an answer is exact.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  await restart('Wallet questions', { condition: 'failing' });
  expect(screen.getAllByText('OOPS!')).toHaveLength(2);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  network.condition = 'good';
  for (const button of screen.getAllByText('Refresh')) fireEvent.press(button);
  await settle();
  expect(screen.getByText('What are Ririro?')).toBeOnTheScreen();
  // Two that failed and two after Refresh.
  expect(asked()).toBe(4);

  now.mockReturnValue(1e12 + 4 * 60_000);
  await restart('Wallet questions');
  expect(screen.getByText('What are Ririro?')).toBeOnTheScreen();
  // Four minutes on, nothing is asked again.
  expect(asked()).toBe(4);

  now.mockReturnValue(1e12 + 6 * 60_000);
  await restart('Wallet questions');
  // After six minutes both tabs ask anew.
  expect(asked()).toBe(6);
});

test('opens on the tab of the path, and shows one subject at a time', async () => {
  await openScreen('/wallet/faq/zoda');
  expect(trackedEvents(802)).toMatchObject([
    { action: 'open_faq_page', current_screen: 'livestream' },
    { action: 'select_zoda_tab', current_screen: 'faq_page' },
  ]);
  // The last two matches belong to the last tab; an earlier tab may hold the same question.
  const subjects = screen.getAllByText(/What are Diviv|What now/).slice(-2);
  for (const subject of subjects) {
    fireEvent.press(subject);
    // This query fails if two rows are open, so it also proves that the first one closed.
    expect(screen.getByRole('button', { expanded: true })).toContainElement(subject);
  }
  fireEvent.press(subjects[1] as (typeof subjects)[0]);
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
});

test.each([
  ['true', ['FAQs', 'What are Diviv?', 'A payment did not arrive. What now?']],
  ['false', ['FAQs', 'OOPS!', 'Something went wrong. Please try again']],
])('with coins to earn: %s, and none to buy', async (canEarn, texts) => {
  await restart('Wallet questions', {
    configuration: {
      zubi_vg_inflow_currency_enabled: 'false',
      zubi_vg_outflow_currency_enabled: canEarn,
    },
  });
  // All texts in their order: a single currency shows no tab title, and without any the error has
  // no Refresh.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
