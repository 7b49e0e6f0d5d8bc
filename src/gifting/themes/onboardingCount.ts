import {
  getDataAsyncStorage,
  PERSISTENT_STORAGE_KEYS,
  setDataAsyncStorage,
} from '../../app/storage/deviceStorage';

/** On how many openings of the tray themed gifts are explained. */
export const TOTAL_ONBOARDING_FLOW = 5;

const KEY = PERSISTENT_STORAGE_KEYS.THEMED_GIFT_ONBOARDING;

/** On how many openings of the tray themes were explained: null for none, undefined if unknown. */
export type OnboardingCount = number | null | undefined;

export const readOnboardingCount = () => getDataAsyncStorage<number>(KEY);
export const storeOnboardingCount = (count: number) => setDataAsyncStorage(count, KEY);

export const isOnboardingDue = (count: OnboardingCount): boolean =>
  count !== undefined && (count ?? 0) < TOTAL_ONBOARDING_FLOW;
