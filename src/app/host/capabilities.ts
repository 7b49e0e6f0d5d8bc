/*
 * Notes as booleans which optional native methods this host has, so that other code can ask before
 * it relies on one. A missing native module counts the same as a missing method: false. Since the
 * lookups run on first import, a test has to set up its host before that.
 */
import { hostHas } from './callHost';

// What this host offers beyond the least that every host must have. Looked up once: the host can't
// change while the module runs.

export const cameraModuleAvailable = hostHas('Camera', 'openCamera');
export const cropCameraAvailable = hostHas('Camera', 'openCameraWithCrop');
export const fileChooserModuleAvailable = hostHas('Camera', 'openFileChooser');

/** The platform's store sells through either method. */
export const storeBillingAvailable =
  hostHas('InAppBilling', 'startPurchaseFlow') || hostHas('InAppBilling', 'startPurchaseFlowV2');

/**
 * Independent of the next flag. With this one true and that one false,
 * `LivestreamModule.updateReminder` sends the status without the schedule id.
 */
export const updateScheduleReminderAvailable = hostHas('LiveStream', 'updateReminder');
export const onUpdateReminderWithScheduleIdAvailable = hostHas(
  'LiveStream',
  'updateReminderWithScheduleId',
);
export const updateSelectedTopicsAvailable = hostHas('LiveStream', 'updateSelectedTopics');
export const updateScheduleEventAvailable = hostHas('LiveStream', 'updateScheduleEventStatus');
export const getScheduleEventsStatusAvailable = hostHas('LiveStream', 'getScheduleEventsStatus');
export const getLiveStreamAnalyticsInfoAvailable = hostHas(
  'LiveStream',
  'getLiveStreamAnalyticsInfo',
);
/**
 * Tells only that the method exists: `LivestreamModule` sends heights on iOS alone, whatever this
 * says on Android.
 */
export const setConversationalCardHeightAvailable = hostHas(
  'LiveStream',
  'setConversationalCardHeight',
);
export const setRNViewHeightAvailable = hostHas('LiveStream', 'setRNViewHeight');
export const setLivestreamTournamentIdAvailable = hostHas(
  'LiveStream',
  'setLivestreamTournamentId',
);
export const isCopyFunctionalityAvailable = hostHas('LiveStream', 'copyToClipboard');

export const isFirebaseAnalyticsAvailable = hostHas('Analytics', 'logFirebaseEventWithParams');
