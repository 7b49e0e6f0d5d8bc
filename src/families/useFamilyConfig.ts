import { useCachedFetch } from '../app/hooks/useCachedFetch';
import { ZubiFamilyService } from './service';

const FIVE_MINUTES = 300_000;

/** What all families have in common: their boards, and the questions about them. */
export const useFamilyConfig = () =>
  useCachedFetch('family-config-key', ZubiFamilyService.fetchFamilyConfig, {
    maxAge: FIVE_MINUTES,
  });
