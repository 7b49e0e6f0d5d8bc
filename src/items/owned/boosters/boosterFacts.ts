import { secondsToHms } from '../../../app/format/durations';
import type { UserItemEntry } from '../../types';

/** What the question before a booster says. A line without words is left out. */
export function popupLines({ popup, storeItem }: UserItemEntry) {
  const { maxUsageLimit, ownershipExpiresAt, itemMeta } = storeItem ?? {};
  const seconds = Math.floor((itemMeta?.extraMeta?.xpBoosterDuration ?? 0) / 1000);
  return {
    title: popup?.title,
    points: popup?.pointsDescription || (maxUsageLimit && `Upto : ${maxUsageLimit} Points`),
    validUntil: ownershipExpiresAt,
    duration: seconds > 0 ? secondsToHms(seconds) : undefined,
    subTitle: popup?.subTitle,
  };
}

export const endOf = ({ storeItem }: UserItemEntry) =>
  storeItem?.ownershipExpiresAt || Number.POSITIVE_INFINITY;

/**
 * The booster to show: of those that run, the one that ends first. One whose time is over is left
 * out, though a server may list it for a while: this device's clock may be ahead.
 */
export const nextToEnd = <Running extends UserItemEntry>(
  boosters: readonly Running[],
  now: number,
): Running | undefined =>
  boosters.filter((one) => endOf(one) > now).sort((one, other) => endOf(one) - endOf(other))[0];
