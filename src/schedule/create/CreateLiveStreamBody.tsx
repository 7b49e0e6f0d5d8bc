/*
 * Lays out the form for announcing a live stream: a scrolling page of fields with the button fixed
 * below it. The values, the limits on the time, the config and the sending live in
 * `useCreateLiveStream`; each input gets its share through `getFieldProps`, and the button sets
 * off `handleSubmit`. Until the config is there, a loading or error screen takes the form's place,
 * and the error screen can ask for it again.
 */
import { useRef } from 'react';
import { Keyboard, ScrollView, Text } from 'react-native';
import { translate } from '../../app/texts';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import { ImageUrls } from '../../ui/ImageUrls';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { DateInput } from '../../ui/picker/DateInput';
import { BottomButton, type BottomButtonProps } from '../../ui/themed/BottomButton';
import { tw } from '../../ui/tw';
import { ImageInput } from './ImageInput';
import { TopicInput } from './TopicInput';
import { useCreateLiveStream } from './useCreateLiveStream';

/** Under the text of a field that has a sign in front. */
const INDENT = 'ml-10';

/**
 * The look shared by the button below the form and the one that sets the time. Each adds its own
 * text and test id, and the lower one overrides the colour.
 */
const button: BottomButtonProps = { bgColour: 'primary', textSize: 'body2Bold', style: 'h-10' };

export function CreateLiveStreamBody() {
  const {
    isSubmitting,
    handleSubmit,
    getFieldProps,
    isFormDisabled,
    values,
    minimumDate,
    maximumDate,
    loading,
    error,
    reload,
    configData,
  } = useCreateLiveStream();
  // Created ahead of the early returns, because hooks must run in the same order on every render.
  // It is null until the form itself is shown.
  const page = useRef<ScrollView>(null);

  function schedule() {
    // Whatever is wrong is told under the time, near the top.
    Keyboard.dismiss();
    // Done before submitting, so that a message under the time is in view when it appears.
    page.current?.scrollTo({ y: 0 });
    handleSubmit();
  }

  // Asked before the error, so that a retry shows as loading even if the old error is still set.
  if (loading) return <LoadingScreen />;
  if (error) return <ErrorScreen onRefresh={reload} />;
  // Keeps the destructuring below from failing when there is neither an error nor a config.
  if (!configData) return null;

  const { topics, scheduleTitleMaxLen, scheduleDescriptionMaxLen } = configData;
  // A limit of 0 counts as none and becomes 32. The input's own limit includes blanks while the
  // counter trims them: "Songs" with two blanks in front takes up 7 characters but is shown as
  // 5/32.
  const titleLimit = scheduleTitleMaxLen || 32;
  const descriptionLimit = scheduleDescriptionMaxLen || 200;
  // `isFormDisabled` only changes the button's colour. A press still goes through to
  // `handleSubmit`, which is how the creator learns what is lacking; only a submission under way
  // blocks it.
  return (
    <>
      <ScrollView
        ref={page}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={tw.style('flex-1')}
        contentContainerStyle={tw.style('px-4 pb-4 gap-4')}
      >
        <ImageInput {...getFieldProps('coverPicture')} />
        <DateInput
          {...getFieldProps('eventTime')}
          mode="datetime"
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          placeholder={translate('selectEventTime')}
          pickerTitle={translate('selectEventTime')}
          chevronSize="4"
          setButton={{ ...button, text: translate('set'), testId: 'set-event-time' }}
        />
        <TextFieldInput
          {...getFieldProps('eventTitle')}
          iconUrl={ImageUrls.EVENT_TITLE}
          placeholder={translate('addEventTitle')}
          testID="add-event-title"
          maxLength={titleLimit}
          Caption={<Counter text={values.eventTitle} limit={titleLimit} />}
        />
        <TopicInput {...getFieldProps('topic')} topics={topics} style={INDENT} />
        <TextFieldInput
          {...getFieldProps('description')}
          style={INDENT}
          placeholder={translate('addDescription')}
          testID="add-description"
          multiline
          numberOfLines={4}
          textAlignVertical="top"
          containerStyle="h-24"
          maxLength={descriptionLimit}
          Caption={<Counter text={values.description} limit={descriptionLimit} />}
        />
      </ScrollView>
      <BottomButton
        {...button}
        text={translate(isSubmitting ? 'scheduling' : 'scheduleZubiLive')}
        testId="schedule-zubi-live"
        bgColour={isFormDisabled ? 'disabled' : 'primary'}
        isSubmitting={isSubmitting}
        disabled={isSubmitting}
        onClick={schedule}
      />
    </>
  );
}

/** Blanks around a text don't count. */
const Counter = ({ text, limit }: { text: string; limit: number }) => (
  <Text style={tw.style('caption text-disabled text-right mt-1')}>
    {`${text.trim().length}/${limit}`}
  </Text>
);
