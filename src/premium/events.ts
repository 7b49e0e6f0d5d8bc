import { EventModule } from '../app/analytics/EventModule';
import { EVENT_ENTITY, type PlanType } from './constants';

/** What analytics call the user's steps, and the places that they were taken in. */
export const EVENTS_NAME = {
  // Places
  REFERRER: 'zubi_premium',
  ID_REFERRER: 'premium_id_upload',
  PAYMENT_PAGE: 'Payment Page',
  PROFILE_PAGE: 'Profile Page',

  // What became of a document
  MEDIA_UPLOADED: 'Media Uploaded',
  MEDIA_UNAVAILABLE: 'Media Unavailable',

  // Taps
  PRICE_BREAKUP: 'PRICE BREAKUP SHOW',
  PRICE_BREAKUP_HIDE: 'PRICE BREAKUP HIDE',
  KNOW_MORE: 'KNOW MORE',
  TRANSACTION_HISTORY: 'TRANSACTION HISTORY',
  FAQ: 'FAQ',
  JOIN_BLUE: 'JOIN BLUE',
  PRE_BANNER: 'DEFAULT BANNER',
  ACTIVE_BANNER: 'ACTIVE BANNER',
  ZODA_POPUP: 'Zoda Popup',
  INR_TXN_ZODA_PAGE: 'INR TXN ZODA POPUP',
  ZODA_TXN_ZODA_PAGE: 'ZODA TXN ZODA POPUP',
  SEE_MORE: 'See More',
  CHECKBOX: 'Checkbox',
  BACK: 'Back',
  UPLOAD_LATER: 'Upload Later',
  PROCEED_UPLOAD: 'Proceed Upload',
  UPLOAD: 'Upload',
  UPLOAD_AGAIN: 'Upload Again',
  HANDLE_RETRY: 'Upload Retry',
  UPLOAD_FAILED: 'Upload Failed',
  MASK_ID_CLOSE: 'Masked Id closed',
  MANAGE_SUBSCRIPTION: 'MANAGE SUBSCRIPTION',
  HAMBURGER_ICON: 'HAMBURGER ICON',
} as const;

interface PremiumClick {
  ItemsClicked: string;
  referrer: string;
  /** A `PlanType`, or a text that names none. */
  planType?: string;
}

export function trackZubiPremiumClickEvents({ ItemsClicked, referrer, planType }: PremiumClick) {
  const entity: string | undefined = EVENT_ENTITY[planType as PlanType];
  EventModule.trackEvent({ eventId: 1286094095, referrer, ItemsClicked, entity });
}

interface IdStep {
  accountType?: string;
  idType?: string;
  uploadStatus?: string;
  subscriptionId?: string;
  referrer?: string;
}

/** Callers hold the document's address beside these fields. It stays out of the event. */
export function trackZubiPremiumIdEvents(step: IdStep) {
  const { accountType, idType, uploadStatus, subscriptionId, referrer } = step;
  EventModule.trackEvent({
    eventId: 1965272754,
    accountType,
    idType,
    uploadStatus,
    subscriptionId,
    referrer,
  });
}
