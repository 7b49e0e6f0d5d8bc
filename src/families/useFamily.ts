import { createContext, useContext } from 'react';
import type { FamilyPageData } from './types';

/** The family whose page is open. */
export interface Family {
  familyId: string;
  /** None while it loads, and where the server has nothing to tell. */
  familyPageData?: FamilyPageData | null;
  isOnBoardingVisible: boolean;
  /** For good, on this phone. */
  hideOnBoarding: () => void;
}

const NONE: Family = { familyId: '', isOnBoardingVisible: false, hideOnBoarding() {} };

/** Set by the family's page for all that it shows, also for what lies over it. */
export const FamilyContext = createContext(NONE);

export const useFamily = () => useContext(FamilyContext);
