/*
 * Makes the premium screens for the states that a subscription can be in. premium turns settings
 * of the premium server into an opening from the profile, and each record in states goes through
 * it twice, once as it is and once with the new look. The results are merged with entries written
 * by hand for plans, phones and side pages.
 */
import type { premiumDesk } from '../api/premium';
import type { Opening, Openings } from './opening';

const fromProfile: Pick<Opening, 'place' | 'componentData'> = {
  place: 'home',
  componentData: { referer: 'profile' },
};
const path = '/zubi-premium/?referrer=profile';

/**
 * Without arguments premiumDesk is an empty record, so nothing is overridden. The second argument
 * adds records of other servers; a premiumDesk in it would replace the first argument.
 */
const premium = (desk: Partial<typeof premiumDesk> = {}, servers: object = {}): Opening => ({
  ...fromProfile,
  path,
  servers: { premiumDesk: desk, ...servers },
});

/**
 * Each key becomes part of a name shown below. Adding a state here adds two openings.
 */
const states: Record<string, Partial<typeof premiumDesk>> = {
  begun: { status: 'INITIATED' },
  paying: { status: 'PAYMENT_IN_PROGRESS' },
  'payment failed': { status: 'PAYMENT_FAILED' },
  'document missing': { status: 'ID_VERIFICATION_PENDING' },
  'under review': { status: 'UNDER_REVIEW' },
  active: { status: 'ACTIVE' },
  'renews itself': { status: 'ACTIVE', isRecurring: true },
  expiring: { status: 'ACTIVE', daysLeft: 3 },
  expired: { status: 'EXPIRED', daysLeft: -3 },
  rejected: { status: 'REJECTED' },
  'upcoming plan': { status: 'ACTIVE', daysLeft: 3, upcoming: 'ACTIVE' },
};

const newLook = { variants: { zubi_blue_post_subscription_page_revamp: 'variant-1' } };

/**
 * The 11 states give 22 pairs: 'expiring', for one, becomes 'Premium, expiring' and 'Premium,
 * expiring, new look', both with three days left.
 */
const withStates = Object.entries(states).flatMap(([state, desk]): [string, Opening][] => [
  [`Premium, ${state}`, premium(desk)],
  [`Premium, ${state}, new look`, premium(desk, newLook)],
]);

export const premiumOpenings: Openings = {
  Premium: premium(),
  'Premium, both plans': premium({ eligible: 'both' }),
  'Premium, Plus': premium({ eligible: 'PLUS' }),
  'Premium, nothing': premium({ eligible: 'none' }),
  'Premium, iPhone': { ...premium(), phone: { platform: 'ios' } },
  'Premium, logged out': { ...premium(), phone: { user: 'nobody' } },
  ...Object.fromEntries(withStates),
  'Premium, photo checked at once': premium(
    { status: 'ID_VERIFICATION_PENDING' },
    { variants: { Zoop_Integration_Zubi_Blue: 'variant-1' } },
  ),
  'Premium, expiring Plus': premium({ status: 'ACTIVE', planType: 'PLUS', daysLeft: 3 }),
  'Premium benefits': {
    ...fromProfile,
    path: '/zubi-premium-faq?referrer=zubi_premium',
    routeState: { planType: 'BLUE' },
  },
  'Premium FAQ': {
    ...fromProfile,
    path: '/zubi-premium-faq?referrer=zubi_premium_header',
    routeState: { planType: 'BLUE' },
  },
  'Premium payments': { ...fromProfile, path: '/zubi-premium/transaction-history' },
};
