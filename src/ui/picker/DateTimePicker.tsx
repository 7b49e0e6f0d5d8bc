import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { useLatest } from '../../app/hooks/useLatest';
import { useWhenQuiet } from '../hooks/useWhenQuiet';
import { tw } from '../tw';
import { DateWheels } from './DateWheels';
import { DayWheel } from './DayWheel';
import { ManualInput } from './ManualInput';
import { TimeWheels } from './TimeWheels';
import type { WheelLook } from './Wheel';
import {
  dateOf,
  type OnTurn,
  type PickerMode,
  type WheelValues,
  wheelValuesOf,
  withExistingDay,
} from './wheelValues';

export interface DateTimePickerProps extends Partial<WheelLook> {
  mode?: PickerMode;
  /** Where the wheels stand at first, and what the reported dates keep where no wheel sets it. */
  initialValue?: Date;
  is24Hour?: boolean;
  /** Hears of a turned wheel once all of them rest. */
  onChange: (date: Date) => void;
  /** A button that takes the date waits while this is true. */
  onTurning?: (isTurning: boolean) => void;
  minuteInterval?: number;
  /** Bounds of the wheel of days in mode "datetime"; nothing else is bounded. */
  minimumDate?: Date;
  maximumDate?: Date;
  /** Shows fields to type into instead of the wheels. */
  enableTyping?: boolean;
  dateRef?: RefObject<TextInput | null>;
  setError?: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function DateTimePicker({
  mode = 'date',
  initialValue,
  is24Hour = false,
  onChange,
  onTurning,
  minuteInterval = 1,
  minimumDate,
  maximumDate,
  enableTyping = false,
  dateRef,
  setError,
  containerStyle,
  itemHeight = 40,
  listItemStyle,
  separatorColor,
  listProps,
}: DateTimePickerProps) {
  const [values, setValues] = useState(() => wheelValuesOf(initialValue ?? new Date(), is24Hour));

  // Spinning wheels write here, so that nothing is drawn again before they rest.
  const turned = useRef<Partial<WheelValues>>(undefined);
  const latestOnTurning = useLatest(onTurning);
  const report = useWhenQuiet(() => {
    const chosen = withExistingDay({ ...values, ...turned.current });
    turned.current = undefined;
    setValues(chosen);
    onChange(dateOf(chosen, { mode, is24Hour, base: initialValue ?? new Date() }));
    onTurning?.(false);
  }, 100);
  const onTurn: OnTurn = useCallback(
    (wheel, value) => {
      if (!turned.current) latestOnTurning.current?.(true);
      turned.current = { ...turned.current, [wheel]: value };
      report();
    },
    [report],
  );
  // The button may outlive a picker that is closed in the middle of a turn.
  useEffect(
    () => () => {
      if (turned.current) latestOnTurning.current?.(false);
    },
    [],
  );

  if (enableTyping) return <ManualInput {...{ mode, onChange, setError, dateRef }} />;

  const wheels = { values, onTurn, look: { itemHeight, listItemStyle, separatorColor, listProps } };
  return (
    <View style={tw.style('flex-row', containerStyle)}>
      {mode === 'date' && <DateWheels {...wheels} />}
      {mode === 'datetime' && <DayWheel {...wheels} {...{ minimumDate, maximumDate }} />}
      {mode !== 'date' && <TimeWheels {...wheels} {...{ is24Hour, minuteInterval }} />}
    </View>
  );
}
