/*
 * Turns typed digits into a date without any wheels. The fields and the AM/PM switch all go
 * through change, which merges the new part into the entry, reads the whole entry again and
 * reports either the date or what still stops it. The digits are kept as typed, even wrong ones,
 * so that the masks can show them.
 */
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { ImageUrls } from '../ImageUrls';
import { tw } from '../tw';
import { MaskedField } from './MaskedField';
import { Period } from './period';
import { SelectAmPm } from './SelectAmPm';
import { dayMaskOf, isFilled, readDay, readEntry, readTime, type TypedEntry } from './typedEntry';
import type { PickerMode } from './wheelValues';

interface ManualInputProps {
  mode: PickerMode;
  onChange: (date: Date) => void;
  /** Holds back the caller's button: "" once a whole and valid date has been typed. */
  setError?: (text: string) => void;
  dateRef?: RefObject<TextInput | null>;
}

export function ManualInput({ mode, onChange, setError, dateRef }: ManualInputProps) {
  const [entry, setEntry] = useState<TypedEntry>({ day: '', time: '', period: Period.AM });
  const dayMask = dayMaskOf(mode);

  // An effect event reads the current setError without being a dependency, so the effect runs on
  // mount and not again when the caller passes a new function.
  const reportEmptyFields = useEffectEvent(() => setError?.('Invalid date and time'));
  useEffect(() => reportEmptyFields(), []);

  /** The error tells what is still missing or wrong, if anything is. */
  function change(part: Partial<TypedEntry>, error?: string) {
    const changed = { ...entry, ...part };
    setEntry(changed);
    // Read from the merged entry, because the state still holds the previous one during this call:
    // after the last digit of "1130" it would see only "113".
    const date = readEntry(changed, mode);
    if (date) {
      setError?.('');
      onChange(date);
    } else if (error) {
      // Switching between AM and PM brings no error text, so an incomplete entry keeps the message
      // it had.
      setError?.(error);
    }
  }

  // With the day valid but no date readable, the time must be at fault, hence the fallback to
  // 'Invalid time' below. In mode "date" a valid day is already the whole date, and the fallback
  // isn't reached.
  const errorOfDay = (digits: string) => (readDay(digits, mode) ? '' : 'Invalid date');
  const errorOfTime = (digits: string) => (readTime(digits) ? '' : 'Invalid time');
  return (
    <View style={tw.style('flex-row items-center justify-evenly gap-2 h-[114px] px-2 bg-black')}>
      <MaskedField
        label="Date"
        iconUrl={ImageUrls.CALENDAR}
        mask={dayMask}
        typed={entry.day}
        onType={(day) => change({ day }, errorOfDay(day) || 'Invalid time')}
        errorText={isFilled(dayMask, entry.day) ? errorOfDay(entry.day) : ''}
        inputRef={dateRef}
      />
      {mode === 'datetime' && (
        <View style={tw.style('flex-row items-center shrink')}>
          <MaskedField
            label="Time"
            iconUrl={ImageUrls.CLOCK_ICON}
            mask="HH:MM"
            typed={entry.time}
            onType={(time) => change({ time }, errorOfTime(time) || 'Invalid date')}
            errorText={isFilled('HH:MM', entry.time) ? errorOfTime(entry.time) : ''}
          />
          <SelectAmPm selected={entry.period} onSelect={(period) => change({ period })} />
        </View>
      )}
    </View>
  );
}
