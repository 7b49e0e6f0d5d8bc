import { useEffect, useState } from 'react';
import { Platform, Pressable, TouchableOpacity } from 'react-native';
import { formatToDateTime } from '../../../app/format/dates';
import type { FieldProps } from '../../../ui/forms/useForm';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { ToolTip } from '../../../ui/tooltips/ToolTip';
import { useTranslation } from '../useTranslation';
import { DateSheet } from './DateSheet';
import { TextFieldInput } from './TextFieldInput';

interface DateInputProps extends FieldProps {
  /** A day alone, or with a time. */
  mode: 'date' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  placeholder: string;
  pickerTitle: string;
}

/** A field whose date is picked in a sheet. It holds milliseconds since 1970. */
export function DateInput({
  mode,
  minimumDate,
  maximumDate,
  placeholder,
  pickerTitle,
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

  const close = () => setOpened(null);
  const pattern = mode === 'date' ? 'DD/MM/YYYY' : undefined;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={placeholder}
        disabled={field.isSubmitting}
        onPress={() => setOpened('wheels')}
      >
        <TextFieldInput
          {...field}
          iconUrl={ImageUrls.CALENDAR}
          placeholder={placeholder}
          value={value && formatToDateTime(Number(value), pattern)}
          editable={false}
          // Else an iPhone's field takes the tap, and does nothing with it.
          inputStyle={{ pointerEvents: 'none' }}
          Suffix={
            wantsTyping() ? (
              <TypingButton disabled={field.isSubmitting} onType={() => setOpened('typing')} />
            ) : (
              <Chevron />
            )
          }
        />
      </Pressable>
      {opened && (
        <DateSheet
          title={pickerTitle}
          {...{ mode, minimumDate, maximumDate, date }}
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

function Chevron() {
  const tint = useTailwind().color('iconTintColor');
  return <ThemedIcon iconUrl={ImageUrls.CHEVRON_RIGHT} tintColor={tint} accessible={false} />;
}

/** For phones on which wheels are hard to turn. */
function TypingButton({ disabled, onType }: { disabled: boolean; onType: () => void }) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('tap_to_type')}
      disabled={disabled}
      onPress={onType}
      hitSlop={20}
    >
      {/* Inside, because it says "tap", and people do. */}
      <ToolTip
        id="tap-to-type"
        toolTipActive
        text={translate('tap_to_type')}
        containerStyle="bottom-10 right-0 w-28"
      />
      <ThemedIcon iconUrl={ImageUrls.KEYBOARD} tintColor={tw.color('iconTintColor')} />
    </TouchableOpacity>
  );
}
