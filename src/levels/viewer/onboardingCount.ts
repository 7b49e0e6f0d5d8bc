import { getDataAsyncStorage, setDataAsyncStorage } from '../../app/storage/deviceStorage';

const KEY = 'SHOW_ONBOARDING_STORAGE_KEY';

/** How many openings on this device have shown it: null for none, undefined if unknown. */
export type OnboardingCount = number | null | undefined;

export const readOnboardingCount = () => getDataAsyncStorage<number>(KEY);
export const storeOnboardingCount = (count: number) => setDataAsyncStorage(count, KEY);

/** A device that can't be read would show it for ever. */
export const isOnboardingDue = (count: OnboardingCount, maxCount?: number): boolean =>
  count !== undefined && (count ?? 0) < (maxCount ?? 0);
