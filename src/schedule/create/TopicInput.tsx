/*
 * Shows the chosen topic's name in a field that can't be typed into, and opens the picker when
 * pressed. The form knows just the id: a pick sends it through `onChangeText`, and the name is
 * looked up again from the value that comes back.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import type { LiveTopic } from '../../app/componentData';
import { translate } from '../../app/texts';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import type { FieldProps } from '../../ui/forms/useForm';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { type StyleInput, tw } from '../../ui/tw';
import { TopicSelectionModal } from './TopicSelectionModal';

/**
 * Takes all that the form gives a field, so that its props can be spread in whole.
 */
interface TopicInputProps extends FieldProps {
  /**
   * May be missing or contain nulls; the field then still opens its picker.
   */
  topics?: (LiveTopic | null)[];
  style?: StyleInput;
}

/** A field whose topic is picked in a sheet. It holds the topic's id. */
export function TopicInput({
  topics,
  style,
  value,
  onChangeText,
  onBlur: _,
  ...field
}: TopicInputProps) {
  const [isTopicSelectionModalOpen, setTopicSelectionModalOpen] = useState(false);
  // With "dance" as the value, the field reads "Dance". An id that isn't in the list finds
  // nothing, and the placeholder shows as if no topic were chosen.
  const selectedTopic = topics?.find((topic) => topic?.topicId === value);
  // The outer press area does the work of the input inside, which gets the remaining field props
  // but not `onBlur`, as nobody can type in it.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('selectTopic')}
        testID="select-topic"
        disabled={field.isSubmitting}
        onPress={() => setTopicSelectionModalOpen(true)}
        style={tw.style(style)}
      >
        <TextFieldInput
          {...field}
          placeholder={translate('selectTopic')}
          value={selectedTopic?.topicName ?? ''}
          editable={false}
          // Else an iPhone's field takes the tap, and does nothing with it.
          inputStyle={{ pointerEvents: 'none' }}
          Suffix={
            <Icon
              iconUrl={ImageUrls.CHEVRON_RIGHT}
              iconSize="4"
              tintColor="white"
              accessible={false}
            />
          }
        />
      </Pressable>
      <TopicSelectionModal
        topics={topics}
        selectedTopic={selectedTopic}
        showModal={isTopicSelectionModalOpen}
        closeModalHandler={() => setTopicSelectionModalOpen(false)}
        onChange={({ topicId }) => onChangeText(topicId)}
      />
    </>
  );
}
