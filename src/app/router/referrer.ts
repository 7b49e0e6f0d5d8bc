import { useRef } from 'react';
import { useLocation } from './Router';

const UNKNOWN = 'unknown';

/** The query text that tells the next screen where the user came from. Goes right after a path. */
export function addReferrer(screen: string = UNKNOWN, currentScreen: string = UNKNOWN): string {
  return `?referrer=${screen}&currentScreen=${currentScreen}`;
}

/** The fixed part of a route pattern, before its first parameter. */
export function cleanPath(path: string): string {
  return path.split(':', 1)[0] as string;
}

export function getSeparator(url?: string): '&' | '?' {
  return url?.includes('?') ? '&' : '?';
}

/** A path that a server names, which may have a query text already. */
export function withReferrer(path: string, screen: string, currentScreen?: string): string {
  return path + getSeparator(path) + addReferrer(screen, currentScreen).slice(1);
}

export interface DynamicUrl {
  url?: string;
  /** Query values; an absent one is left out. */
  pathData: Record<string, string | number | boolean | null | undefined>;
}

export function generateDynamicURL({ url = '', pathData }: DynamicUrl): string {
  const pairs = Object.entries(pathData)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return url + getSeparator(url) + pairs.join('&');
}

/** The values of a query text as they were written, by their names. */
export function rawParams(search: string): Record<string, string | undefined> {
  return Object.fromEntries(
    Array.from(search.matchAll(/[?&]([^?&=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]),
  );
}

export interface Referrer {
  referrer: string;
  currentScreen: string;
}

/**
 * Where the user came from. Values are read as they were written, and stay known while the caller
 * is shown: a nested path that carries none keeps those of its screen.
 */
export function useReferrer(): Referrer {
  const { search } = useLocation();
  const known = useRef<Record<string, string | undefined>>({}).current;
  Object.assign(known, rawParams(search));
  return { referrer: known.referrer || UNKNOWN, currentScreen: known.currentScreen || UNKNOWN };
}
