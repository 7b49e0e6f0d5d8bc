import { isUnderReview } from './details';
import { ScheduleTeaserStatuses, TeaserStatus } from './statuses';
import type { ScheduleRecord } from './types';

export type TeaserLine = 'in review' | 'watch' | 'teaser in review' | 'uploading' | 'add';

interface TeaserNews {
  /** The user may have teasers, on a host that knows of them. */
  hasAccess?: boolean;
  /** How far the host is with the upload. */
  upload?: string;
}

/** What the user reads of a schedule's teaser, or about what has to come first. */
export function teaserLine(
  schedule: Pick<ScheduleRecord, 'scheduleStatus' | 'teaser'>,
  { hasAccess, upload }: TeaserNews,
): TeaserLine | null {
  if (isUnderReview(schedule)) return 'in review';
  if (!hasAccess) return null;
  switch (schedule.teaser?.status) {
    case TeaserStatus.APPROVED:
      return 'watch';
    case TeaserStatus.PENDING:
    case TeaserStatus.HALTED:
      return 'teaser in review';
    default:
      return upload === ScheduleTeaserStatuses.INPROGRESS ? 'uploading' : 'add';
  }
}
