/*
 * Sets up the wheels for the time of day, handing each turn to the caller unchanged; dateOf later
 * joins hour and period into an hour of the day.
 */
import { useMemo } from 'react';
import { getMinuteArray, getNumberArray, type WheelItem } from '../wheelItems';
import { Period } from './period';
import { Wheel, type WheelLook } from './Wheel';
import type { OnTurn, WheelValues } from './wheelValues';

interface TimeWheelsProps {
  values: WheelValues;
  onTurn: OnTurn;
  look: WheelLook;
  is24Hour: boolean;
  minuteInterval: number;
}

/**
 * Built once for the module, because a new array would make Wheel jump to its selection. On the
 * 12-hour clock wheelValuesOf gives 00:05 as hour 12 with AM and 13:05 as hour 1 with PM, so it
 * never selects 0.
 */
const hours12 = getNumberArray(12);
const hours24 = getNumberArray(24, 0);
const periods: WheelItem[] = [
  { value: Period.AM, text: 'AM', id: 'AM' },
  { value: Period.PM, text: 'PM', id: 'PM' },
];

/** Hour and minute, and the half of the day on a 12-hour clock. */
export function TimeWheels({ values, onTurn, look, is24Hour, minuteInterval }: TimeWheelsProps) {
  // Kept for the same reason until the interval changes.
  const minutes = useMemo(() => getMinuteArray(minuteInterval), [minuteInterval]);
  const wheel = { onTurn, ...look };
  return (
    <>
      <Wheel
        name="hour"
        label="Hour"
        items={is24Hour ? hours24 : hours12}
        selected={values.hour}
        {...wheel}
      />
      <Wheel
        name="minute"
        label="Minute"
        items={minutes}
        selected={values.minute}
        wheelStyle="mx-4"
        {...wheel}
      />
      {!is24Hour && (
        <Wheel name="period" label="AM or PM" items={periods} selected={values.period} {...wheel} />
      )}
    </>
  );
}
