import { phoneCamera } from '../host/camera';
import { host } from '../host/host';
import { leaveFeed } from '../host/liveFeed';
import { pressHardwareBack } from '../native/backHandler';
import { Keyboard, showKeyboard } from '../native/keyboard';
import { followLinkHere } from '../native/linking';
import { pullToRefresh } from '../native/scrolling';
import type { Opening } from '../panel/opening';
import { findOpening, screenRequest } from '../panel/openings';

/** Brings the servers and the host to where the opening begins. */
export async function prepare({ servers = {}, place = 'live room', componentData }: Opening) {
  await fetch('/simulator/switches', { method: 'POST', body: JSON.stringify(servers) });
  host.show({ place, goal: componentData?.liveGoalsData ?? host.view.goal });
}

export function sendEvents({ events = {} }: Opening) {
  for (const [name, params] of Object.entries(events)) {
    host.send(name as keyof typeof events, params);
  }
}

/** The phone in the hands of the panel and of browser tests. */
export const phone = {
  host,
  camera: phoneCamera,
  pullToRefresh,
  toggleKeyboard: () => showKeyboard(!Keyboard.isVisible()),
  /** The pages of the gallery. Only who asks loads them. */
  listPages: async () => (await import('./gallery')).listPages(),

  /** Opens a screen in the running module. */
  async open(nameOrPath: string) {
    const opening = findOpening(nameOrPath);
    await prepare(opening);
    host.send('APP_ROOT_SCREEN_OPEN_SCREEN', screenRequest(opening));
    sendEvents(opening);
  },

  lock: () => host.show({ away: 'locked' }),
  /** Goes to the phone's other apps. */
  leave: () => host.show({ away: 'home' }),
  /** Comes back to the app, perhaps by a link that was followed elsewhere. */
  takeUp(link?: string) {
    host.show({ away: null });
    if (link) followLinkHere(link);
  },

  pressBack() {
    const { away, questions, page } = host.view;
    if (away) return;
    if (questions.length) host.turnAway();
    else if (page?.kind === 'live feed') leaveFeed(host, page);
    else if (page) host.show({ page: null });
    else if (Keyboard.isVisible()) Keyboard.dismiss();
    else pressHardwareBack();
  },

  forgetHints() {
    const isHint = (key: string) => /toolTipKey|family_onboarding/.test(key);
    for (const key of Object.keys(localStorage).filter(isHint)) localStorage.removeItem(key);
  },
};

declare global {
  interface Window {
    phone?: typeof phone;
  }
}
