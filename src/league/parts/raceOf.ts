import type { LeagueProgressEntry } from '../types';

/**
 * The least distance of two markers, in percent of the track. On a small phone, which has some 200
 * points for the track, no marker lies on another then.
 */
const APART = 34;

export interface Race {
  /** How far the track is lit: up to whoever comes second. */
  lit: number;
  /** Where each marker stands, the leader's first. */
  places: number[];
}

/** Places along the track in percent. Those who race close together stand in a row. */
export function raceOf(entries: readonly LeagueProgressEntry[]): Race {
  const length = entries[0]?.score || 1;
  const reached = entries.map(({ score }) => Math.min(Math.max((score ?? 0) / length, 0), 1) * 100);
  const apart = Math.min(APART, 100 / (entries.length - 1));

  // Nobody stands before those who are ahead …
  const places = reached.slice();
  for (let i = 1; i < places.length; i++) {
    places[i] = Math.min(places[i] as number, (places[i - 1] as number) - apart);
  }
  // … and whoever would leave the track at its start pushes them on.
  let free = 0;
  for (let i = places.length - 1; i >= 0; i--) {
    places[i] = Math.max(places[i] as number, free);
    free = (places[i] as number) + apart;
  }
  return { lit: reached[1] ?? 100, places };
}
