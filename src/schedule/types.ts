import type { LiveTopic } from '../app/componentData';
import type { ModalMessage } from '../ui/modals/GenericModal';
import type { LiveStreamStatus, ScheduleLiveStatus, TeaserStatus } from './statuses';

// Times are milliseconds since 1970.

/** A live stream that is announced for later. The host gets the whole record. */
export interface ScheduleRecord {
  scheduleId: string;
  /** Who announced it. */
  hostId: string;
  scheduleTs: number;
  scheduleStatus: `${ScheduleLiveStatus}`;
  rejectionMessage?: string;
  teaser?: Teaser;
  livestreamInfo?: ScheduledLive;
}

export interface Teaser {
  status?: `${TeaserStatus}`;
  video?: string;
  thumb?: string;
  caption?: string;
}

/** The live stream that is prepared for the day. */
export interface ScheduledLive {
  livestreamId?: string;
  title?: string;
  coverPic?: string;
  description?: string;
  livestreamStatus?: `${LiveStreamStatus}`;
  livestreamLink?: string;
}

export interface ScheduleDetails {
  /** The server's clock at the answer. */
  serverTs: number;
  data: ScheduleRecord;
  hostMeta?: ScheduleHost;
  subscriptionDetails?: { data?: ScheduleSubscription[] };
  configs?: {
    /** How long before the start the creator may go live, and how often waiting viewers ask. */
    timeBeforeGoLive?: number;
    refreshTimer?: number;
  };
}

export interface ScheduleHost {
  /** Name and handle. */
  n?: string;
  h?: string;
  /** 1, as a number or a text, when the user follows them. */
  f?: number | string;
}

/** The user is reminded of this live stream, or of all of its host's. */
export interface ScheduleSubscription {
  entityId?: string;
  hostId?: string;
  status?: string;
}

export interface ScheduleListAnswer {
  data?: { upcomingSchedules?: ScheduleRecord[]; missedSchedules?: ScheduleRecord[] };
  configs?: { canCreateNewSchedule?: boolean };
  /** What to say when there may be no other schedule, as far as the server has words of its own. */
  messages?: { disabledModalData?: ModalMessage };
}

export interface ScheduleCreateConfig {
  /** The start lies between these. */
  creationMinTime?: number;
  creationMaxTime?: number;
  scheduleTitleMaxLen?: number;
  scheduleDescriptionMaxLen?: number;
  topics?: LiveTopic[];
}

export interface NewSchedule {
  scheduleTs: number;
  topics?: string[];
  description?: string;
  coverPic?: string;
  title?: string;
}

/** What the server's analytics want to know of a new schedule. */
export interface ScheduleCreation {
  preLivestreamId: string;
  coverPicStatus: 'Default' | 'Changed';
  createdId: string;
  /** The user's token. As a parameter it stays out of error reports, which name bare addresses. */
  sessionId?: string;
}

export interface ShareCaptionRequest {
  id: string;
  version: 2;
  type: 'schedule';
  linkType: 1;
  /** 0 when the creator shares it. */
  senderType: 0 | 2;
  senderId: string;
}
