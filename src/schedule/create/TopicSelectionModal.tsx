/*
 * Lists topics as chips in a panel at the bottom of a modal and reports the one tapped. It keeps
 * no state: the parent says whether it is open and which topic is selected, and learns of a tap
 * through `onChange` followed by `closeModalHandler`. A tap outside only closes it.
 */
import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native';
import type { LiveTopic } from '../../app/componentData';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';

interface TopicSelectionModalProps {
  /** Some lists have holes. */
  topics?: (LiveTopic | null)[];
  /**
   * Only its id is compared, so it needn't be the same object as the one in the list.
   */
  selectedTopic?: LiveTopic | null;
  showModal: boolean;
  /**
   * Called after a pick too, so `onChange` doesn't have to close anything itself.
   */
  closeModalHandler: () => void;
  onChange: (topic: LiveTopic) => void;
}

/** One topic to be chosen among all. */
export function TopicSelectionModal({
  topics,
  selectedTopic,
  showModal,
  closeModalHandler,
  onChange,
}: TopicSelectionModalProps) {
  // The panel is 560 high in a window of 800, however few topics there are; more than fit are
  // scrolled.
  const { height } = useWindowDimensions();
  return (
    <ModalWrapper visible={showModal} closeModal={closeModalHandler}>
      <ModalPanel style={{ height: height * 0.7 }}>
        <Text style={tw.style('title text-center py-4')}>{translate('selectTopic')}</Text>
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={tw.style('flex-row flex-wrap gap-3 px-4 pb-4')}>
            {topics?.map(
              (topic) =>
                topic && (
                  <TopicChip
                    key={topic.topicId}
                    topic={topic}
                    isSelected={topic.topicId === selectedTopic?.topicId}
                    onPress={() => {
                      // Told before closing, because closing may end the whole screen, as it does
                      // when the host opened the picker. The selected topic can be tapped again:
                      // it is reported once more, not deselected.
                      onChange(topic);
                      closeModalHandler();
                    }}
                  />
                ),
            )}
          </View>
        </ScrollView>
      </ModalPanel>
    </ModalWrapper>
  );
}

interface TopicChipProps {
  topic: LiveTopic;
  /**
   * Marks the chip by colour and also for screen readers, which can't see the colour.
   */
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The picture is optional, and a long name shrinks within the chip instead of pushing it beyond
 * the row.
 */
const TopicChip = ({ topic, isSelected, onPress }: TopicChipProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
    style={tw.style(
      'center-h max-w-full px-3 py-2 rounded-full',
      isSelected ? 'bg-primary' : 'bg-surface',
    )}
  >
    {!!topic.thumb && (
      <Icon iconUrl={topic.thumb} iconSize="5" rightMargin="2" accessible={false} />
    )}
    <Text style={tw.style('body2 shrink', isSelected && 'text-surface')}>{topic.topicName}</Text>
  </Pressable>
);
