/*
 * Checks that each FAQ address loads its own document, that a failed load leaves a way back and a
 * way to retry, and that the challenges get their own questions.
 */
import { screen } from '@testing-library/react-native';
import { network } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen } from '../../../simulator/host/openScreen';
import { press } from '../../../simulator/host/press';

// Documents stay for the whole run, so each case has one of its own.
test.each([
  ['/creator/levels/creatorLevelsFAQ', 'What counts?'],
  ['/creator/levels/creatorLevelsViewerFAQ?referrer=profile-section', 'How can I help?'],
  ['/user/levels/faq', 'How do I rise?'],
])('%s that did not load can be left, and asked for again', async (path, question) => {
  await openScreen(path, { condition: 'failing' });
  await press(screen.getByLabelText('Back'));
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);

  // Opened afresh, because Back has asked the host to close the first screen. The network recovers
  // only after this load has failed, so Refresh must be what brings the question.
  await openScreen(path, { condition: 'failing' });
  network.condition = 'good';
  await press(screen.getByText('Refresh'));
  expect(screen.getByText(question)).toBeOnTheScreen();
});

// This address names no document; the state handed over on the way picks it.
test('the challenges have questions of their own, and back leads to them', async () => {
  await openScreen('Challenges, weekly');
  await press(screen.getByLabelText('FAQ'));
  expect(screen.getByText('When do new ones come?')).toBeOnTheScreen();
  await press(screen.getByLabelText('Back'));
  expect(screen.getByText('Gifter of the week')).toBeOnTheScreen();
});
