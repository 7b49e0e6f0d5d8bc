/*
 * Opens the topic picker as the host does and checks that a tap on a topic or on the backdrop
 * closes the screen once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { host } from '../../../simulator/host/host';
import { openScreen, settle } from '../../../simulator/host/openScreen';
import { REST } from '../../app/hooks/useOneAtATime';

const topics = ['Music', 'Dance'].map((topicName) => ({
  topicId: topicName.toLowerCase(),
  topicName,
}));

// The targets are functions, because nothing is on the screen yet when the table is built.
test.each([
  ['a topic', () => screen.getByText('Music'), [['music']]],
  ['the backdrop', () => screen.getByTestId('modal-backdrop'), []],
])('a tap on %s closes the picker', async (_, find, told) => {
  // Some lists have holes.
  const topicData = { topics: [null, ...topics] as typeof topics, selectedTopicIds: ['dance'] };
  await openScreen('Topic of a live', { componentData: { topicData } });
  expect(screen.getByRole('button', { name: 'Dance' })).toBeSelected();
  await settle(REST + 20);
  fireEvent.press(find());
  await settle();
  // The backdrop must tell the host nothing, so that the topic chosen before stays.
  expect(host.argsOf('LiveStream.updateSelectedTopics')).toEqual(told);
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
});
