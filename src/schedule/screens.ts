import type { FeatureScreens } from '../app/routes/RouteScreens';

export const screens: FeatureScreens<'schedule'> = {
  EventsListing: () => import('./list/EventsListing'),
  CreateLiveStream: () => import('./create/CreateLiveStream'),
  ScheduledEvent: () => import('./page/ScheduledEvent'),
  NativeTopicSelectionModal: () => import('./create/NativeTopicSelectionModal'),
};
