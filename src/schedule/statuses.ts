/** How the review of a scheduled live ended. */
export enum ScheduleLiveStatus {
  APPROVED = 'APPROVED',
  UNDER_REVIEW = 'IN_REVIEW',
  REJECTED = 'REJECTED',
  AUTO_REJECTED = 'AUTO_REJECTED',
}

export function isRejected(status?: string): boolean {
  return status === ScheduleLiveStatus.REJECTED || status === ScheduleLiveStatus.AUTO_REJECTED;
}

/** The live stream that belongs to a scheduled live. */
export enum LiveStreamStatus {
  CREATED = 'CREATED',
  ENDED = 'ENDED',
  ACTIVE = 'ACTIVE',
  SCHEDULED = 'SCHEDULED',
  SCHEDULE_DELETED = 'SCHEDULE_DELETED',
  SCHEDULE_MISSED = 'SCHEDULE_MISSED',
}

/** How the review of a teaser video stands. */
export enum TeaserStatus {
  APPROVED = 'APPROVED',
  PENDING = 'PENDING',
  HALTED = 'HALTED',
  PRIVATE = 'PRIVATE',
}

/** How far this device is with the upload of a teaser video. */
export enum ScheduleTeaserStatuses {
  UNINITIATED = 'Uninitiated',
  INPROGRESS = 'InProgress',
  SUCCESS = 'Success',
  ERROR = 'Error',
}
