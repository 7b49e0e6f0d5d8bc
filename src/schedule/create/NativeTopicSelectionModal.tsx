/*
 * Connects the topic picker to the host: topics and selection come from the component data, a pick
 * goes back through `LivestreamModule`, and closing the picker leaves the screen.
 */
import { useAtomValue } from 'jotai';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { TopicSelectionModal } from './TopicSelectionModal';

/** Over the host's own page, on which a creator prepares a live stream that begins now. */
export function NativeTopicSelectionModal() {
  // Without data the picker opens empty. Of the selected ids only the first is looked up.
  const { topics, selectedTopicIds } = useAtomValue(baseComponentDataAtom)?.topicData ?? {};
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  return (
    <TopicSelectionModal
      showModal
      topics={topics}
      selectedTopic={topics?.find((topic) => topic?.topicId === selectedTopicIds?.[0])}
      onChange={({ topicId }) => LivestreamModule.updateSelectedTopics(topicId)}
      closeModalHandler={closeAction}
    />
  );
}
