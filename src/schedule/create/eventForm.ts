import { isEmpty } from '../../app/validation';
import type { FieldTexts } from '../../ui/forms/formState';
import type { NewSchedule } from '../types';

/** What the creator has entered. */
export interface EventEntries {
  /** On the web, or on this phone. */
  coverPicture: string;
  /** Milliseconds since 1970. */
  eventTime: string;
  eventTitle: string;
  /** Its id. */
  topic: string;
  description: string;
}

export const checkEntries = ({ eventTime }: EventEntries): FieldTexts<EventEntries> =>
  isEmpty(eventTime) ? { eventTime: 'Select event time' } : {};

/** What is left empty stays out. */
export const scheduleRequest = (
  { eventTime, topic, description, eventTitle }: EventEntries,
  /** Its address on the web. */
  coverPic: string,
): NewSchedule => ({
  scheduleTs: Number.parseInt(eventTime, 10),
  ...(topic && { topics: [topic] }),
  ...(description && { description }),
  ...(coverPic && { coverPic }),
  ...(eventTitle && { title: eventTitle }),
});

/** The same for analytics, which hear of everything. */
export const eventFields = ({
  eventTime,
  eventTitle,
  topic,
  description,
  coverPicture,
}: EventEntries) => ({
  scheduleEventTime: eventTime || null,
  eventTitle: eventTitle || null,
  topic: topic ? [topic] : null,
  description: description || null,
  bannerlink: coverPicture,
});
