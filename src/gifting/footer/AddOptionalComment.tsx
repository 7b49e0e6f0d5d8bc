/*
 * Shows a text field for the comment beside the send button. The text lives in the gifting store,
 * where the code that sends the gift can read it, while the field's height is local state that
 * follows the size of the content.
 */
import { type Ref, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { Input } from '../../ui/Input';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import { SendButton, type SendButtonProps } from './SendButton';

const LEAST_HEIGHT = 48;
const GREATEST_HEIGHT = 90;
/**
 * Enforced by the input itself, so longer text never reaches the store by typing.
 */
const GREATEST_LENGTH = 966;

interface AddOptionalCommentProps extends SendButtonProps {
  /** Of the text field. */
  _ref?: Ref<TextInput>;
}

/** A few words that go with the gift. The field grows with them, up to a point. */
export function AddOptionalComment({ _ref, ...sendButton }: AddOptionalCommentProps) {
  const optionalComment = useVgStore((state) => state.optionalComment);
  const setOptionalComment = useVgStore((state) => state.setOptionalComment);
  // The last measured height, kept between the two limits: content of 30 gives 48, 70 stays 70,
  // and 200 gives 90. It applies only while there is text, so a field emptied from outside is back
  // at 48 without waiting for a new measurement.
  const [height, setHeight] = useState(LEAST_HEIGHT);

  return (
    <View style={tw.style('flex-row items-center px-4 py-2 gap-3')}>
      <Input
        ref={_ref}
        placeholder="Add Comment (optional)"
        multiline
        maxLength={GREATEST_LENGTH}
        value={optionalComment}
        onChangeText={setOptionalComment}
        onContentSizeChange={({ nativeEvent: { contentSize } }) =>
          setHeight(Math.min(Math.max(contentSize.height, LEAST_HEIGHT), GREATEST_HEIGHT))
        }
        containerStyle={[
          'bg-black rounded-lg',
          { height: optionalComment ? height : LEAST_HEIGHT },
        ]}
        inputStyle="py-3.5"
      />
      <SendButton {...sendButton} />
    </View>
  );
}
