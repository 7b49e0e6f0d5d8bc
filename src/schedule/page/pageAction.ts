/*
 * Chooses the main button's single action from who is looking and how the schedule stands.
 */
import { hasReminder, isLive, isUnderReview } from '../details';
import type { ScheduleDetails } from '../types';

type PageAction =
  { kind: 'join' } | { kind: 'share'; isPublic: boolean } | { kind: 'remind'; isReminded: boolean };

/** What the page's main button is for. */
export function pageAction(schedule: ScheduleDetails, isCreator: boolean): PageAction {
  // Asked first, so that a creator whose live stream is running gets "share" and not "join".
  if (isCreator) return { kind: 'share', isPublic: !isUnderReview(schedule.data) };
  if (isLive(schedule.data)) return { kind: 'join' };
  return { kind: 'remind', isReminded: hasReminder(schedule) };
}
