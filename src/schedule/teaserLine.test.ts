/*
 * Checks teaserLine row by row: the schedule's status, the teaser's status, the news about access
 * and upload, and the line expected from them.
 */
import { teaserLine } from './teaserLine';
import type { ScheduleRecord } from './types';

type Teaser = NonNullable<ScheduleRecord['teaser']>['status'];

test.each<[ScheduleRecord['scheduleStatus'], Teaser, object, ReturnType<typeof teaserLine>]>([
  ['IN_REVIEW', 'APPROVED', { hasAccess: false }, 'in review'],
  ['APPROVED', 'APPROVED', { hasAccess: false }, null],
  ['APPROVED', 'APPROVED', { upload: 'InProgress' }, 'watch'],
  ['APPROVED', 'PENDING', { upload: 'InProgress' }, 'teaser in review'],
  ['APPROVED', 'HALTED', {}, 'teaser in review'],
  ['APPROVED', undefined, { upload: 'InProgress' }, 'uploading'],
  ['APPROVED', 'PRIVATE', { upload: 'Success' }, 'add'],
  ['APPROVED', undefined, {}, 'add'],
])('a schedule that is %s, with a teaser that is %s and %j, says: %s', (...row) => {
  const [scheduleStatus, status, news, line] = row;
  // Without a status there is no teaser object at all.
  const teaser = status && { status };
  // Access is granted unless the row's news, spread later, takes it away.
  expect(teaserLine({ scheduleStatus, teaser }, { hasAccess: true, ...news })).toBe(line);
});
