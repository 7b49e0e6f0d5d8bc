/*
 * Checks which action the main button gets for viewers and for the creator, over schedules that
 * are approved, running or in review, and over the states of a reminder. Each row changes just the
 * details that matter to it.
 */
import type { ScheduleDetails, ScheduleRecord } from '../types';
import { pageAction } from './pageAction';

const remindedBy = (status?: string) => ({ subscriptionDetails: { data: [{ status }] } });
const reviewed = { scheduleStatus: 'APPROVED' } as ScheduleRecord;
const live = { ...reviewed, livestreamInfo: { livestreamStatus: 'ACTIVE' } } as ScheduleRecord;
/**
 * Still has the running live stream, so the review alone makes the difference to isPublic.
 */
const inReview = { ...live, scheduleStatus: 'IN_REVIEW' } as ScheduleRecord;

const join = { kind: 'join' };
const share = (isPublic: boolean) => ({ kind: 'share', isPublic });
const remind = (isReminded: boolean) => ({ kind: 'remind', isReminded });

// In the first row the viewer also has a reminder, which shows that joining goes before reminding.
test.each<[string, boolean, Partial<ScheduleDetails>, object]>([
  ['a viewer of a running live', false, { data: live, ...remindedBy('SUBSCRIBE_ALL') }, join],
  ['the creator of a running live', true, { data: live }, share(true)],
  ['the creator of one in review', true, { data: inReview }, share(false)],
  ['a viewer', false, {}, remind(false)],
  ['a viewer with an empty list', false, { subscriptionDetails: { data: [] } }, remind(false)],
  ['a viewer who is reminded', false, remindedBy('SUBSCRIBE_CURRENT'), remind(true)],
  ['a viewer who is reminded of all', false, remindedBy('SUBSCRIBE_ALL'), remind(true)],
  ['a viewer who no longer wants it', false, remindedBy('UNSUBSCRIBED'), remind(false)],
])('%s', (_, isCreator, details, action) => {
  // The details come last, so a row's own data replaces the approved record.
  const schedule = { data: reviewed, ...details } as ScheduleDetails;
  expect(pageAction(schedule, isCreator)).toEqual(action);
});
