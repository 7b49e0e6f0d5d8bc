/*
 * Renders the phone's own React roots, then runs either a gallery page or the real module in the
 * page's "module" element. The module's path is the longer one: an opening prepares the host and
 * may turn the phone, then the launch data is built, and the module's code is loaded and run last.
 * Both paths share the host, whose changes also toggle the class that marks the module as closed.
 */
import { createRoot } from 'react-dom/client';
import { AppRegistry } from 'react-native';
import { host } from '../host/host';
import { findOpening, screenRequest } from '../panel/openings';
import type { PhoneAddress } from './address';
import { Front } from './Front';
import { loadPage } from './gallery';
import { Place } from './Place';
import { prepare, sendEvents } from './phone';

/**
 * The cast hides a null, so the page must contain each element asked for here.
 */
const element = (id: string) => document.getElementById(id) as HTMLElement;

/** Turns the phone on: the host's own screens, and between them the module. */
export async function start(address: PhoneAddress) {
  if (!address.gallery) createRoot(element('place')).render(<Place />);
  createRoot(element('front')).render(<Front />);
  host.listen(() => element('module').classList.toggle('is-closed', !host.view.isModuleOpen));
  if (address.gallery) await startGallery(address.gallery, address.page);
  else await startModule(address);
}

async function startGallery(file: string, page?: string) {
  const Page = await loadPage(file, page);
  AppRegistry.registerComponent('gallery', () => Page);
  AppRegistry.runApplication('gallery', { rootTag: element('module') });
}

/** The panel turns the frame that the phone is in. By itself the phone stays as it is. */
async function turnSideways() {
  host.show({ isLandscape: true });
  if (window.parent === window) return;
  // Without a resize this promise stays pending and the module never starts, which is why a phone
  // without a parent window returns before it.
  await new Promise((resolve) => window.addEventListener('resize', resolve, { once: true }));
}

async function startModule({ open, environment = 'production' }: PhoneAddress) {
  const opening = open ? findOpening(open) : undefined;
  if (opening) {
    await prepare(opening);
    if (opening.isLandscape) await turnSideways();
    // Waits until the module has registered its event listener, since events sent earlier would
    // find nobody listening. The listener removes itself first, so later host changes can't send
    // them again.
    const stop = host.listen(() => {
      if (!host.argsOf('Launcher.eventListenerRegistered').length) return;
      stop();
      sendEvents(opening);
    });
  }
  // Without an opening this is undefined, and JSON.stringify drops the key: screenData arrives as
  // {}.
  const eventParams = opening && screenRequest(opening);
  const record = { buildEnvironment: environment, isDebug: false, screenData: { eventParams } };

  // Loaded this late so that the module's top-level code already meets the prepared host.
  await import('../../index.js');
  AppRegistry.runApplication('zubi', {
    rootTag: element('module'),
    initialProps: { rootTag: 1, data: JSON.stringify(record) },
  });
}
