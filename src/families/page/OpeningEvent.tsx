import { useEffect } from 'react';
import { FamilyEventActions } from '../constants';
import { useFamilyEvents } from '../useFamilyEvents';

/** Told at once, when only the family's id is known. */
export function OpeningEvent() {
  const fire = useFamilyEvents();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => fire(FamilyEventActions.OPEN_FAMILY_PAGE), []);
  return null;
}
