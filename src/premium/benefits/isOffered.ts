import type { EligibleOffers } from '../types';

/** Some benefits belong to an offer, which not every user has. */
export const isOffered = ({ expId }: { expId?: string }, eligibleOffers?: EligibleOffers) =>
  !expId || Boolean(eligibleOffers?.[expId]);
