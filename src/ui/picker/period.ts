/** The half of the day, as the hours that it adds to a 12-hour clock. */
export enum Period {
  AM = 0,
  PM = 12,
}

/** 12 AM is midnight and 12 PM is noon. */
export function hourOfDay(hour: number, period: Period): number {
  return (hour % 12) + period;
}
