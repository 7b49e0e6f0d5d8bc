import AsyncStorage from '@react-native-async-storage/async-storage';
import { safeJsonParse } from '../../app/json';

/** What the device remembers of a hint. */
interface ToolTipRecord {
  /** How often it was shown. */
  count: number;
  /** Dismissed by the user, for good. */
  clicked: boolean;
  /** Milliseconds since 1970. */
  lastVisibleTime: number;
}

const NEVER_SHOWN: ToolTipRecord = { count: 0, clicked: false, lastVisibleTime: 0 };

let turn: Promise<unknown> = Promise.resolve();

/**
 * True when the record has been changed. One change reads after the last one has written: an older
 * copy written back would return a hint that the user has dismissed.
 */
function update(
  id: string | undefined,
  change: (record: ToolTipRecord) => Partial<ToolTipRecord> | null,
): Promise<boolean> {
  const key = `toolTipKey${id}`;
  const result = turn.then(async () => {
    const stored = safeJsonParse<ToolTipRecord>(await AsyncStorage.getItem(key));
    const record = { ...NEVER_SHOWN, ...stored };
    const changes = change(record);
    // Storage works in order, so nobody has to wait for this.
    if (changes)
      AsyncStorage.setItem(key, JSON.stringify({ ...record, ...changes })).catch(() => {});
    return changes !== null;
  });
  turn = result.catch(() => {});
  return result;
}

/** Whether the hint may show now, at least `gap` milliseconds after the last time. A yes counts. */
export function isToolTipVisible(
  id: string | undefined,
  limit = Number.POSITIVE_INFINITY,
  gap = 0,
): Promise<boolean> {
  return update(id, ({ count, clicked, lastVisibleTime }) => {
    const now = Date.now();
    const isDue = count < limit && !clicked && now - lastVisibleTime >= gap;
    return isDue ? { count: count + 1, lastVisibleTime: now } : null;
  });
}

/** The user has dismissed the hint, and won't see it again. */
export async function setClicked(id: string | undefined): Promise<void> {
  await update(id, () => ({ clicked: true }));
}
