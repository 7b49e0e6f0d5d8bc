/*
 * Checks how an audience description is split into rows.
 */
import { audienceRows } from './audienceRows';

// Values keep their leading blank and later colons; "Everybody|" yields no second row.
test.each([
  [
    'Age : 18-24|Time: 10:30 to 22:30',
    [
      { label: 'Age', value: ' 18-24' },
      { label: 'Time', value: ' 10:30 to 22:30' },
    ],
  ],
  ['Everybody|', [{ label: 'Everybody', value: '' }]],
  ['', []],
])('"%s"', (description, rows) => expect(audienceRows(description)).toEqual(rows));
