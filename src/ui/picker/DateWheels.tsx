/*
 * Passes turns of three wheels straight to the caller, whose settled month and year come back as
 * props and decide how many days the first wheel offers.
 */
import { useMemo, useState } from 'react';
import { numberOfDaysIn } from '../dates';
import { getDateArray, getMonthArray, getYearArray } from '../wheelItems';
import { Wheel, type WheelLook } from './Wheel';
import type { OnTurn, WheelValues } from './wheelValues';

interface DateWheelsProps {
  values: WheelValues;
  onTurn: OnTurn;
  look: WheelLook;
}

const months = getMonthArray();

/** Day, month and year. */
export function DateWheels({ values, onTurn, look }: DateWheelsProps) {
  const numberOfDays = numberOfDaysIn(values.month, values.year);
  // Wheel jumps to its selection whenever it gets a new array, so this one lasts while the length
  // does: March to May keeps it, March to April replaces it.
  const days = useMemo(() => getDateArray(numberOfDays), [numberOfDays]);
  const [years] = useState(() => getYearArray());
  const wheel = { onTurn, ...look };
  return (
    <>
      <Wheel name="day" label="Day" items={days} selected={values.day} {...wheel} />
      <Wheel
        name="month"
        label="Month"
        items={months}
        selected={values.month}
        wheelStyle="mx-4"
        {...wheel}
      />
      <Wheel name="year" label="Year" items={years} selected={values.year} {...wheel} />
    </>
  );
}
