/*
 * Runs getBannerData over a table of subscriptions, each with the expected offer and mark, on both
 * sides of the seven-day limit.
 */
import { getBannerData } from './getBannerData';

/**
 * A second short of whole days, so inDays(3) is 259,199,000 ms ahead and the row for 7 days stays
 * within the limit.
 */
const inDays = (days: number) => Date.now() + days * 86_400_000 - 1000;

// The row with -2 is a plan still ACTIVE after its end: it counts as expiring soon, not as
// expired.
test.each<[Parameters<typeof getBannerData>[0], boolean, string]>([
  [{ subscriptionStatus: 'ACTIVE', expiryTime: inDays(3) }, true, 'EXPIRING_SOON'],
  [{ subscriptionStatus: 'ACTIVE', expiryTime: inDays(7) }, true, 'EXPIRING_SOON'],
  [{ subscriptionStatus: 'ACTIVE', expiryTime: inDays(8) }, false, 'ACTIVE'],
  [{ subscriptionStatus: 'ACTIVE', expiryTime: inDays(-2) }, true, 'EXPIRING_SOON'],
  [{ subscriptionStatus: 'ACTIVE', expiryTime: inDays(3), isRecurring: true }, false, 'ACTIVE'],
  [
    {
      subscriptionStatus: 'ACTIVE',
      expiryTime: inDays(3),
      upcomingSubscription: { subscriptionStatus: 'ACTIVE' },
    },
    false,
    'ACTIVE',
  ],
  [{ subscriptionStatus: 'REJECTED', expiryTime: inDays(3) }, false, 'REJECTED'],
  [{ subscriptionStatus: 'EXPIRED', expiryTime: inDays(-30) }, true, 'EXPIRED'],
  [{ subscriptionStatus: 'EXPIRED' }, false, 'EXPIRED'],
  [{}, false, ''],
])('%j offers to extend: %s, marked "%s"', (subscription, showExtendCta, statusConfig) => {
  expect(getBannerData(subscription)).toEqual({ showExtendCta, statusConfig });
});
