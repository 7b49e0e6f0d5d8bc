/*
 * Keeps two counts of the popup in the phone's storage, one for the day and one for good, and
 * judges them against the editors' limits. A caller reads the counts, asks whether one more is
 * allowed, and stores both raised by one.
 */
import { formatTimestampToDate } from '../../app/format/dates';
import {
  getDataAsyncStorage,
  PERSISTENT_STORAGE_KEYS,
  setDataAsyncStorage,
} from '../../app/storage/deviceStorage';
import type { RechargeJourneyMeta } from './types';

const { RECHARGE_JOURNEY_DAILY_LIMIT, RECHARGE_JOURNEY_LIFETIME_LIMIT } = PERSISTENT_STORAGE_KEYS;

/** How often the popup has been shown on this phone, whoever used it. */
export interface PopupCounts {
  today: number;
  /** NaN, which is below no limit, when nobody can tell. */
  ever: number;
}

interface DayRecord {
  /**
   * Despite its name, the number of showings on that day, not the most allowed.
   */
  limit: number;
  lastUpdated: string;
}

export function mayShowPopup(
  { dailyLimit, lifeTimeLimit }: RechargeJourneyMeta,
  { today, ever }: PopupCounts,
): boolean {
  // Both must hold. A limit of 2 lets counts 0 and 1 pass; a missing or unreadable limit becomes
  // NaN and lets nothing pass.
  return today < Number(dailyLimit) && ever < Number(lifeTimeLimit);
}

export async function readPopupCounts(): Promise<PopupCounts> {
  const [day, ever] = await Promise.all([
    getDataAsyncStorage<DayRecord>(RECHARGE_JOURNEY_DAILY_LIMIT),
    getDataAsyncStorage<number>(RECHARGE_JOURNEY_LIFETIME_LIMIT),
  ]);
  // A record from another day counts as 0 today. `Number` makes 0 of null but NaN of undefined.
  return { today: day?.lastUpdated === thisDay() ? day.limit : 0, ever: Number(ever) };
}

export function storePopupCounts({ today, ever }: PopupCounts) {
  const day: DayRecord = { limit: today, lastUpdated: thisDay() };
  // Neither write is awaited, so the caller goes on before they are done.
  setDataAsyncStorage(day, RECHARGE_JOURNEY_DAILY_LIMIT);
  setDataAsyncStorage(ever, RECHARGE_JOURNEY_LIFETIME_LIMIT);
}

const thisDay = () => formatTimestampToDate(new Date());
