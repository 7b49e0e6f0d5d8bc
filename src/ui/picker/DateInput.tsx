import { type ComponentType, useEffect, useState } from 'react';
import { Platform, Pressable, TouchableOpacity } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { translate } from '../../app/texts';
import { getRoundedUpDate } from '../dates';
import { TextFieldInput, type TextFieldInputProps } from '../forms/TextFieldInput';
import type { FieldProps } from '../forms/useForm';
import { ImageUrls } from '../ImageUrls';
import type { BottomButtonProps } from '../themed/BottomButton';
import { ThemedIcon } from '../themed/ThemedIcon';
import { useTailwind } from '../themed/useTailwind';
import { ToolTip } from '../tooltips/ToolTip';
import { DateSheet } from './DateSheet';

export interface DateInputProps extends FieldProps {
  /** A day alone, or with a time. */
  mode: 'date' | 'datetime';
  /** With a minimum the date lies ahead, also once the minimum has passed. */
  minimumDate?: Date;
  maximumDate?: Date;
  placeholder: string;
  pickerTitle: string;
  /** Draws the text field; it is never typed into. */
  Field?: ComponentType<TextFieldInputProps>;
  chevronSize?: string;
  /** What leads to typing on phones whose wheels are hard to turn. */
  typingHint?: string;
  /** Words and look of the button that takes the picked date. */
  setButton?: BottomButtonProps;
}

/** A field whose date is picked in a sheet. It holds milliseconds since 1970. */
export function DateInput({
  mode,
  minimumDate,
  maximumDate,
  placeholder,
  pickerTitle,
  Field = TextFieldInput,
  chevronSize,
  typingHint = translate('tapToType'),
  setButton,
  value,
  onChangeText,
  onBlur: _,
  ...field
}: DateInputProps) {
  const [opened, setOpened] = useState<'wheels' | 'typing' | null>(null);
  const [date, setDate] = useState(() => minimumDate ?? new Date());
  const earliest = minimumDate?.getTime();
  useEffect(() => {
    if (earliest !== undefined) setDate(new Date(earliest));
  }, [earliest]);

  function open(way: 'wheels' | 'typing') {
    if (minimumDate && date.getTime() < Date.now()) setDate(getRoundedUpDate(5));
    setOpened(way);
  }
  const close = () => setOpened(null);
  const pattern = mode === 'date' ? 'DD/MM/YYYY' : undefined;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={placeholder}
        testID={pickerTitle.toLowerCase().replaceAll(' ', '-')}
        disabled={field.isSubmitting}
        onPress={() => open('wheels')}
      >
        <Field
          {...field}
          iconUrl={ImageUrls.CALENDAR}
          placeholder={placeholder}
          value={value && formatToDateTime(Number(value), pattern)}
          editable={false}
          // Else an iPhone's field takes the tap, and does nothing with it.
          inputStyle={{ pointerEvents: 'none' }}
          Suffix={
            wantsTyping() ? (
              <TypingButton
                hint={typingHint}
                disabled={field.isSubmitting}
                onType={() => open('typing')}
              />
            ) : (
              <Chevron size={chevronSize} />
            )
          }
        />
      </Pressable>
      {opened && (
        <DateSheet
          title={pickerTitle}
          {...{ mode, minimumDate, maximumDate, date, setButton }}
          enableTyping={opened === 'typing'}
          onPick={setDate}
          onClose={close}
          onSet={() => {
            close();
            onChangeText(String(date.getTime()));
          }}
        />
      )}
    </>
  );
}

const wantsTyping = () =>
  Platform.OS === 'android' && Platform.constants.Manufacturer?.toLowerCase() === 'vivo';

function Chevron({ size }: { size?: string }) {
  const tint = useTailwind().color('iconTintColor');
  return (
    <ThemedIcon
      iconUrl={ImageUrls.CHEVRON_RIGHT}
      iconSize={size}
      tintColor={tint}
      accessible={false}
    />
  );
}

interface TypingButtonProps {
  hint: string;
  disabled: boolean;
  onType: () => void;
}

function TypingButton({ hint, disabled, onType }: TypingButtonProps) {
  const tw = useTailwind();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={hint}
      disabled={disabled}
      onPress={onType}
      hitSlop={20}
    >
      {/* Inside, because it says "tap", and people do. */}
      <ToolTip id="date-picker" toolTipActive text={hint} containerStyle="bottom-10 right-0 w-28" />
      <ThemedIcon iconUrl={ImageUrls.KEYBOARD} tintColor={tw.color('iconTintColor')} />
    </TouchableOpacity>
  );
}
