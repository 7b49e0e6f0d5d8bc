/** What the explore page calls itself when it opens another screen. */
export const LIVE_EXPLORE_REFERRAL = 'Live explore page';
