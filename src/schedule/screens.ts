/**
 * Maps the name of each screen to a dynamic import that runs when called.
 */
export const screens = {
  EventsListing: () => import('./list/EventsListing'),
  CreateLiveStream: () => import('./create/CreateLiveStream'),
  ScheduledEvent: () => import('./page/ScheduledEvent'),
  NativeTopicSelectionModal: () => import('./create/NativeTopicSelectionModal'),
};
