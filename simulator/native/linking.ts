import { host } from '../host/host';
import { canOpen, visitApp } from '../host/otherApps';
import { openSettings } from './permissions';

type Listener = (event: { url: string }) => void;

const listeners = new Set<Listener>();

/** Somebody follows a link elsewhere on the phone, and it leads into the app. */
export function followLinkHere(url: string) {
  for (const listener of [...listeners]) listener({ url });
}

function check(url: unknown) {
  if (typeof url !== 'string') throw new Error(`Invalid URL: should be a string. Was: ${url}`);
  if (!url) throw new Error('Invalid URL: cannot be empty');
}

export const Linking = {
  /** The app was opened by its icon. */
  getInitialURL: async () => null,
  canOpenURL(url: string) {
    check(url);
    return Promise.resolve(canOpen(host, url));
  },
  /** Resolves when the other app has the address. What comes of it nobody tells. */
  openURL(url: string) {
    check(url);
    host.record({ name: 'Linking.openURL', args: [url] });
    if (!canOpen(host, url)) return Promise.reject(new Error(`Unable to open URL: ${url}`));
    visitApp(host, url);
    return Promise.resolve(true);
  },
  openSettings,
  addEventListener(_event: 'url', listener: Listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};
