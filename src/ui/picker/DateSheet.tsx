import { useRef, useState } from 'react';
import { Text, type TextInput, View } from 'react-native';
import { translate } from '../../app/texts';
import { ModalWrapper } from '../modals/ModalWrapper';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { BottomButton, type BottomButtonProps } from '../themed/BottomButton';
import { useTailwind } from '../themed/useTailwind';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';
import { rangeError } from './dateRange';
import { endOfDay } from './dayItems';

interface DateSheetProps
  extends Pick<DateTimePickerProps, 'mode' | 'minimumDate' | 'maximumDate' | 'enableTyping'> {
  title: string;
  /** Where the picker stands. It is kept by the owner: the sheet opens again where it was left. */
  date: Date;
  onPick: (date: Date) => void;
  /** The picked date is wanted. */
  onSet: () => void;
  onClose: () => void;
  setButton?: BottomButtonProps;
}

/** A date to be chosen by wheels, or typed. */
export function DateSheet({
  title,
  date,
  onPick,
  onSet,
  onClose,
  setButton,
  minimumDate,
  maximumDate,
  enableTyping,
  mode,
}: DateSheetProps) {
  const tw = useTailwind();
  const typingField = useRef<TextInput>(null);
  const [typingError, setTypingError] = useState('');
  // Until the wheels rest, the date is still the one from before.
  const [isTurning, setIsTurning] = useState(false);
  const outOfRange = rangeError(date, minimumDate, maximumDate);
  const panel = tw.style('shrink bg-background rounded-t-xl overflow-hidden');
  // Two lines high from the start: a sheet that grows would slide in anew.
  const room = minimumDate || maximumDate ? 'h-8' : '';

  return (
    <ModalWrapper visible closeModal={onClose} onShow={() => typingField.current?.focus()}>
      <SafeAreaViewWrapper style={panel}>
        <View style={tw.style(panel, 'pt-4')}>
          <Text style={tw.style('title text-center')}>{title}</Text>
          <Text style={tw.style('caption text-error text-center my-2 px-4', room)}>
            {outOfRange}
          </Text>
          <DateTimePicker
            mode={mode}
            initialValue={date}
            minimumDate={minimumDate}
            // The wheel would leave out the last day if it ended earlier than the first one begins.
            maximumDate={maximumDate && endOfDay(maximumDate)}
            enableTyping={enableTyping}
            onChange={onPick}
            onTurning={setIsTurning}
            setError={setTypingError}
            dateRef={typingField}
            containerStyle={tw.style(mode === 'datetime' && 'px-4')}
            separatorColor={tw.color('surface')}
            listItemStyle={tw.style('body2Bold')}
          />
          <View style={tw.style('mt-4')}>
            <BottomButton
              text={translate('set')}
              textSize="body2Bold"
              {...setButton}
              disabled={isTurning || Boolean(outOfRange || typingError)}
              onClick={onSet}
            />
          </View>
        </View>
      </SafeAreaViewWrapper>
    </ModalWrapper>
  );
}
