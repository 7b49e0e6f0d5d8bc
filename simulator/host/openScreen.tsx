// Loading the module takes long, which shouldn't count as a test's time.
import '../../src/app/shell/Entry';
import { act, render } from '@testing-library/react-native';
import { startServers } from '../api/adapter';
import { type NetworkCondition, network } from '../api/network';
import { setSwitches } from '../api/switches';
import type { Opening } from '../panel/opening';
import { findOpening, screenRequest } from '../panel/openings';
import { hostSettings } from '../phone/address';
import { host } from './host';

export interface ScreenChanges extends Partial<Opening> {
  /** What else the host's remote configuration says. */
  configuration?: Record<string, unknown>;
  condition?: NetworkCondition;
}

/**
 * For unit tests: a fresh phone on which the host opens a screen, by its name in panel/openings.ts
 * or by its path. Resolves when the module has drawn it. The module's stores are those of the test
 * before; `restart` starts it anew.
 */
export async function openScreen(nameOrPath: string, changes?: ScreenChanges) {
  startServers();
  await showScreen(nameOrPath, changes);
}

/** The same on servers that go on. */
export async function showScreen(
  nameOrPath: string,
  { configuration, condition = 'good', ...changes }: ScreenChanges = {},
) {
  const opening: Opening = { ...findOpening(nameOrPath), ...changes };
  const { path, phone = {}, events = {}, servers } = opening;
  if (servers) setSwitches(servers);
  network.condition = condition;

  const { platform = 'android', ...settings } = hostSettings(phone);
  // Asked for here, too: `restart` has other files loaded, and they look at their host meanwhile.
  const { startHost } = await import('./startHost');
  startHost(platform, settings);
  Object.assign(host.configuration, configuration);
  const { Entry } = await import('../../src/app/shell/Entry');
  const { findScreen } = await import('../../src/app/shell/RouteScreens');
  await findScreen(path)?.load();

  render(<Entry data={{ screenData: { eventParams: screenRequest(opening) } }} rootTag={1} />);
  await settle();
  for (const [name, params] of Object.entries(events)) {
    act(() => host.send(name as keyof typeof events, params));
  }
}

/**
 * Lets everything that waits for the host, the servers or the storage go on. With jest's fake timers
 * that takes no time.
 */
export const settle = (milliseconds = 50) =>
  act(async () => {
    const areTimersFake = 'clock' in setTimeout;
    if (areTimersFake) await jest.advanceTimersByTimeAsync(milliseconds);
    else await new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
  });

/** The events of one kind that reached the Android host, and through which of its modules. */
export const trackedEvents = (eventId: number) =>
  ['LiveStream', 'Analytics']
    .flatMap((way) =>
      host.argsOf(`${way}.trackEvent`).map(([json]) => ({ way, ...JSON.parse(json as string) })),
    )
    .filter((event) => event.eventId === eventId);
