/*
 * Merges two sources into one capped list: the calls the phone's host has recorded and the
 * exchanges the simulator's server streams. Both pass through `add`, which numbers them.
 */
import { useCallback, useEffect, useState } from 'react';
import { callEntry, exchangeEntries, type LogEntry } from './logEntries';
import type { Phone } from './usePhone';

const KEPT = 400;

export type NumberedEntry = LogEntry & { number: number };

/** All that the module says to its host and to the servers, newest first. */
export function useLog(phone?: Phone) {
  const [entries, setEntries] = useState<NumberedEntry[]>([]);

  const add = useCallback((more: LogEntry[]) => {
    setEntries((before) => {
      // Counts on from the newest entry: after number 7, two more become 8 and 9 and stand in
      // front as 9, 8. An emptied list starts at 1 again.
      const next = (before[0]?.number ?? 0) + 1;
      const numbered = more.map((entry, index) => ({ ...entry, number: next + index }));
      return [...numbered.toReversed(), ...before].slice(0, KEPT);
    });
  }, []);

  useEffect(() => {
    if (!phone) return;
    // How many calls are logged already, so each `read` adds only those after them.
    let seen = 0;
    const read = () => {
      const { calls } = phone.host;
      if (calls.length > seen) add(calls.slice(seen).map(callEntry));
      seen = calls.length;
    };
    // Picks up calls made before the listener was there.
    read();
    return phone.host.listen(read);
  }, [phone, add]);

  useEffect(() => {
    const traffic = new EventSource('/simulator/traffic');
    traffic.onmessage = ({ data }) => add(exchangeEntries(JSON.parse(data)));
    return () => traffic.close();
  }, [add]);

  return { entries, clear: () => setEntries([]) };
}
