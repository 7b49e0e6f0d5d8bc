import type { LeagueProgressEntry } from '../types';

/**
 * The least distance of two labels, in percent of the track. On a small phone, which has some 200
 * points for the track, no label lies on another then.
 */
const APART = 34;

/** How far along the track each one is, the leader first, in percent. */
export function placesOf(entries: readonly LeagueProgressEntry[]): number[] {
  const length = entries[0]?.score || 1;
  return entries.map(({ score }) => Math.min(Math.max((score ?? 0) / length, 0), 1) * 100);
}

/** Where their labels stand: as near as can be, and in a row where many race close together. */
export function labelPlaces(places: readonly number[]): number[] {
  const apart = Math.min(APART, 100 / (places.length - 1));
  const labels = [...places];

  // Nobody stands before those who are ahead …
  for (let i = 1; i < labels.length; i++) {
    labels[i] = Math.min(labels[i] as number, (labels[i - 1] as number) - apart);
  }
  // … and whoever would leave the track at its start pushes them on.
  let free = 0;
  for (let i = labels.length - 1; i >= 0; i--) {
    labels[i] = Math.max(labels[i] as number, free);
    free = (labels[i] as number) + apart;
  }
  return labels;
}
