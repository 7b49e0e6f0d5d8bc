/*
 * Makes a typed send function for each analytics event around scheduled live streams. An event's
 * id and its readers are fixed when the module loads, but the readers run at each send, so a later
 * login or change of language is picked up. The type argument only tells the compiler what a
 * caller must hand in.
 */
import { EventModule } from '../app/analytics/EventModule';
import { getUserId, getUserLanguage } from '../app/user/identity';

type Known = () => Record<string, unknown>;

const time: Known = () => ({ time: Date.now() });
/**
 * Takes the current user for the host. Events built on Shared leave this reader out and get the
 * hostId from their caller.
 */
const host: Known = () => ({ hostId: getUserId() });
const language: Known = () => ({ language: getUserLanguage() });

/** An event with its own fields, and with what can be told at any moment. */
function event<Fields extends object>(eventId: number, ...known: Known[]) {
  return (fields: Fields) => {
    // Merges what the readers yield into a fresh object, which stays empty for an event without
    // readers.
    const moment = Object.assign({}, ...known.map((read) => read()));
    // The caller's fields come last and win over equal keys: a hostId handed to an event with the
    // host reader replaces the user's id.
    EventModule.trackEvent({ eventId, ...moment, ...fields });
  };
}

interface OneSchedule {
  scheduleId: string;
  livestreamId?: string | null;
}

/** The host's own id of the live stream that it prepares. */
interface Prepared {
  preLivestreamId: string | null;
}

interface Shared extends OneSchedule {
  /** Of the schedule. */
  hostId: string;
  currentScreen: string;
}

/** From the list over the form to the page of a scheduled live stream. */
export const ScheduleLiveStreamTracking = {
  livestreamSchedulePageOpened: event<
    Prepared & {
      referrer: string;
      scheduleSectionStatus: 'Scheduled' | 'Empty';
      /**
       * A list, unlike the single id in OneSchedule, so this event does not build on that type.
       */
      scheduleId: string[];
    }
  >(880, host, language),

  livestreamScheduleCreateNewEvent: event<
    Prepared & {
      createdId: string;
      scheduleClickedReferrer: string;
      createType: 'allowed' | 'not_allowed';
    }
  >(881, host, language),

  liveStreamCreatedOrCancelled: event<{
    createdId: string;
    startStatus: 'New creation';
    finalStatus: 'Scheduled' | 'Cancelled';
    /** Milliseconds, as a text. */
    scheduleEventTime: string | null;
    eventTitle: string | null;
    topic: string[] | null;
    description: string | null;
    coverpicStatus: 'Default' | 'Changed';
    bannerlink: string;
  }>(882, time, language),

  liveStreamScheduleDelete: event<
    OneSchedule & Prepared & { action: 'Clicked' | 'Closed' | 'Deleted' }
  >(883, time, host, language),

  scheduledLivePageOpened: event<
    Shared & { action: 'NO_CHANGE'; referrerComponent: string; reffererComponentID: string | null }
  >(885, time),

  livestreamScheduleEventMissedWidget: event<OneSchedule & { action: 'cta_click' | 'closed' }>(
    886,
    host,
    language,
  ),

  livestreamScheduleShareClicked: event<Shared & { action: 'widget_clicked' | 'widget_closed' }>(
    888,
    time,
  ),

  livestreamScheduleShareShared: event<Shared & { medium: string }>(889, time),

  livestreamScheduleTeaserVideoClicked: event<
    OneSchedule & {
      clickId: string;
      action: 'Watch teaser video' | 'Add teaser video';
      referrer: string;
    }
  >(955, host, language),
};
