/*
 * Lists the screens for planned live streams from two sides. asCreator opens the list and its
 * forms as the streamer who prepares one, and fromLink opens a single planned live from a deep
 * link. Both spread the extra fields last, so an entry can replace any default, but only as a
 * whole field: the topic entry's componentData drops the referer and scheduleData.
 */
import type { Opening, Openings } from './opening';

const list = '/schedule-livestream';
const scheduleData = { prelivestreamId: 'prelive-1' };

/** From the page on which a creator prepares a live stream. */
const asCreator = (path: string, more?: Partial<Opening>): Opening => ({
  path,
  place: 'home',
  phone: { user: 'ravi' },
  componentData: { referer: 'pre_live', scheduleData },
  ...more,
});

/**
 * fromLink('song') opens '/schedule-livestream/schedule-song?referrer=deeplink'. It sets no phone,
 * so the creator entries have to name their user.
 */
const fromLink = (schedule: string, more?: Partial<Opening>): Opening => ({
  path: `${list}/schedule-${schedule}?referrer=deeplink`,
  place: 'home',
  componentData: { referer: 'deeplink' },
  ...more,
});

/**
 * Spread beside phone in the creator's entry; a second servers field there would replace it.
 */
const inMoments = { servers: { scheduleDesk: { startsIn: 20 } } };

export const scheduleOpenings: Openings = {
  'Schedule list': asCreator(`${list}?referrer=pre_live`),
  'Schedule list, nothing planned': asCreator(`${list}?referrer=pre_live`, {
    phone: { user: 'asha' },
  }),
  'Schedule list, no more for now': asCreator(`${list}?referrer=pre_live`, {
    servers: { scheduleDesk: { canCreate: false, hasMissed: false } },
  }),
  'Schedule a live': asCreator(`${list}/add`),
  'Topic of a live': asCreator(`${list}/topic-selection-modal`, {
    componentData: {
      topicData: {
        topics: [
          { topicId: 'music', topicName: 'Music' },
          { topicId: 'dance', topicName: 'Dance' },
          { topicId: 'talk', topicName: 'Talk' },
        ],
        selectedTopicIds: ['dance'],
      },
    },
  }),

  'Scheduled live': fromLink('song'),
  'Scheduled live, in moments': fromLink('soon', inMoments),
  'Scheduled live, creator': fromLink('song', { phone: { user: 'ravi' } }),
  'Scheduled live, creator, in moments': fromLink('soon', {
    ...inMoments,
    phone: { user: 'ravi' },
  }),
  'Scheduled live, creator, in review': fromLink('review', { phone: { user: 'ravi' } }),
  'Scheduled live, deleted': fromLink('gone'),
  'Scheduled live, deleted, iPhone': fromLink('gone', { phone: { platform: 'ios' } }),
};
