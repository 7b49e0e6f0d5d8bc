/*
 * Decides whether the support hint may appear and remembers how often and when it did. Showing it
 * is a request that the limits in the config can turn down, while hiding always works. The count
 * and time change only when the hint is really shown.
 */
import type { Slice } from './slice';
import type { SupportTooltipConfig } from './types';

/**
 * One day in milliseconds, the unit of `Date.now()`.
 */
const DAY = 86_400_000;

/** The hint beside the send button: a few times in all, and days apart. */
export interface SupportTooltipSlice {
  showSupportTooltip: boolean;
  supportTooltipCount: number;
  /** Milliseconds since 1970. */
  supportTooltipLastUpdated: number | null;
  supportTooltipConfig: SupportTooltipConfig;

  setSupportTooltipConfig: (config: SupportTooltipConfig) => void;
  setShowSupportTooltip: (status: 'show' | 'hide') => void;
}

export const supportTooltipSlice: Slice<SupportTooltipSlice> = (set, get) => ({
  showSupportTooltip: false,
  supportTooltipCount: 0,
  supportTooltipLastUpdated: null,
  supportTooltipConfig: {
    maxCount: 5,
    dateCount: 1,
    message: 'Send Gift and support your favourite creator',
  },

  // Replaces the whole config without merging, so fields missing from the new one are gone.
  setSupportTooltipConfig: (supportTooltipConfig) => set({ supportTooltipConfig }),

  setShowSupportTooltip(status) {
    // Hiding leaves the count and time alone, so the gap still runs from the last showing.
    if (status !== 'show') {
      set({ showSupportTooltip: false });
      return;
    }
    const { supportTooltipCount, supportTooltipLastUpdated, supportTooltipConfig } = get();
    // Needed because a config set later may lack either limit.
    const { maxCount = 5, dateCount = 1 } = supportTooltipConfig;
    const now = Date.now();
    // No last time means no wait. With a gap of 1 day, 23 hours is 82,800,000 ms and too soon,
    // while 25 hours is 90,000,000 ms and long enough.
    const isSoon = supportTooltipLastUpdated && now - supportTooltipLastUpdated < dateCount * DAY;
    // With a limit of 5, a count of 4 still passes and becomes 5; after that nothing is shown.
    if (supportTooltipCount >= maxCount || isSoon) return;
    set({
      showSupportTooltip: true,
      supportTooltipCount: supportTooltipCount + 1,
      supportTooltipLastUpdated: now,
    });
  },
});
