/*
 * Offers whole days on a single wheel, selecting by local midnight because that is the value each
 * item carries.
 */
import { useMemo } from 'react';
import { getDayArray, startOfDay } from './dayItems';
import { Wheel, type WheelLook } from './Wheel';
import type { OnTurn, WheelValues } from './wheelValues';

interface DayWheelProps {
  values: WheelValues;
  onTurn: OnTurn;
  look: WheelLook;
  minimumDate?: Date;
  maximumDate?: Date;
}

/** Whole days with their weekday. */
export function DayWheel({ values, onTurn, look, minimumDate, maximumDate }: DayWheelProps) {
  // Compared as numbers, since a caller may build equal Date objects on every render, and a new
  // list would make the wheel jump to its selection.
  const minimum = minimumDate?.getTime();
  const maximum = maximumDate?.getTime();
  const days = useMemo(() => getDayArray(minimum, maximum), [minimum, maximum]);
  return (
    <Wheel
      name="date"
      label="Date"
      items={days}
      selected={startOfDay(values.date)}
      onTurn={onTurn}
      wheelStyle="flex-4 mr-6"
      alignLeft
      {...look}
    />
  );
}
