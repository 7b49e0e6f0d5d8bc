import { act, render } from '@testing-library/react-native';
import { Entry } from '../../src/app/Entry';
import { findScreen } from '../../src/app/routes/RouteScreens';
import { startServers } from '../api/adapter';
import { findOpening, type Opening, screenRequest } from '../panel/openings';
import { hostSettings } from '../phone/address';
import { host } from './host';
import { startHost } from './startHost';

interface Changes extends Partial<Opening> {
  /** What else the host's remote configuration says. */
  configuration?: Record<string, unknown>;
}

/**
 * For unit tests: a fresh phone on which the host opens a screen, by its name in panel/openings.ts
 * or by its path. Resolves when the module has drawn it.
 */
export async function openScreen(nameOrPath: string, { configuration, ...changes }: Changes = {}) {
  const opening: Opening = { ...findOpening(nameOrPath), ...changes };
  const { path, phone = {}, events = {} } = opening;

  const { platform = 'android', ...settings } = hostSettings(phone);
  startHost(platform, settings);
  Object.assign(host.configuration, configuration);
  startServers();

  // Running a screen's code for the first time takes longer than anything else here.
  await findScreen(path)?.load();
  render(<Entry data={{ screenData: { eventParams: screenRequest(opening) } }} rootTag={1} />);
  await settle();
  for (const [name, params] of Object.entries(events)) {
    act(() => host.send(name as keyof typeof events, params));
  }
}

/** Lets everything that waits for the host, the servers or the storage go on. */
export const settle = (milliseconds = 50) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

/** The events of one kind that reached the Android host, and through which of its modules. */
export const trackedEvents = (eventId: number) =>
  ['LiveStream', 'Analytics']
    .flatMap((way) =>
      host.argsOf(`${way}.trackEvent`).map(([json]) => ({ way, ...JSON.parse(json as string) })),
    )
    .filter((event) => event.eventId === eventId);
