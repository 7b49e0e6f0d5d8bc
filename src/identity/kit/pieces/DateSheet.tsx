/*
 * Shows a date picker in a modal sheet, with a line for range errors above it and a button to
 * confirm below. Picking and confirming are separate: a change goes to the owner through onPick,
 * while onSet carries no date, so the owner must use the one it keeps. The sheet's own state
 * serves to hold the button back while the date can't be taken.
 */
import { useRef, useState } from 'react';
import { Text, type TextInput, View } from 'react-native';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { DateTimePicker, type DateTimePickerProps } from '../../../ui/picker/DateTimePicker';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { useTranslation } from '../useTranslation';
import { BottomButton } from './BottomButton';
import { rangeError } from './dateRange';

interface DateSheetProps
  extends Pick<DateTimePickerProps, 'mode' | 'minimumDate' | 'maximumDate' | 'enableTyping'> {
  title: string;
  /** Where the picker stands. It is kept by the owner: the sheet opens again where it was left. */
  date: Date;
  /**
   * Dates outside the range are handed over too, since just the button is blocked. A picked date
   * counts as chosen only after onSet.
   */
  onPick: (date: Date) => void;
  /** The picked date is wanted. */
  onSet: () => void;
  onClose: () => void;
}

/** A date to be chosen by wheels, or typed. */
export function DateSheet({
  title,
  date,
  onPick,
  onSet,
  onClose,
  minimumDate,
  maximumDate,
  enableTyping = false,
  mode,
}: DateSheetProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  const typingField = useRef<TextInput>(null);
  // Empty means no error. It is filled when the picker reports a change, so a first date outside
  // the range isn't flagged before that.
  const [outOfRange, setOutOfRange] = useState('');
  const [typingError, setTypingError] = useState('');
  // Until the wheels rest, the date is still the one from before.
  const [isTurning, setIsTurning] = useState(false);
  const panel = tw.style('shrink bg-background rounded-t-xl overflow-hidden');

  // The modal is visible for as long as the sheet is mounted, so the owner closes it by no longer
  // rendering it.
  return (
    <ModalWrapper visible closeModal={onClose} onShow={() => typingField.current?.focus()}>
      <SafeAreaViewWrapper style={panel}>
        <View style={tw.style(panel, 'pt-4')}>
          <Text style={tw.style('title text-center')}>{title}</Text>
          <Text style={tw.style('caption text-error text-center my-2')}>{outOfRange}</Text>
          <DateTimePicker
            mode={mode}
            initialValue={date}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            enableTyping={enableTyping}
            minuteInterval={enableTyping ? 5 : undefined}
            onChange={(picked) => {
              // The limits themselves are allowed: with a maximum of 10:00, a pick of 10:00 clears
              // the text and 10:01 sets it.
              setOutOfRange(rangeError(picked, minimumDate, maximumDate));
              onPick(picked);
            }}
            onTurning={setIsTurning}
            setError={setTypingError}
            dateRef={typingField}
            separatorColor={tw.color('surface')}
            listItemStyle={tw.style('body2Bold')}
          />
          <View style={tw.style('mt-4')}>
            <BottomButton
              text={translate('set')}
              textSize="body2Bold"
              disabled={isTurning || Boolean(outOfRange || typingError)}
              onClick={onSet}
            />
          </View>
        </View>
      </SafeAreaViewWrapper>
    </ModalWrapper>
  );
}
