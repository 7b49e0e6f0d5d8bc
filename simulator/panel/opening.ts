import type { ComponentData } from '../../src/app/componentData';
import type { HostEventParams } from '../../src/app/host/hostEventParams';
import type { HostEventName } from '../../src/app/host/hostEvents';
import type { Place } from '../host/SimulatedHost';
import type { PhoneAddress } from '../phone/address';

/** A screen with all that the host would send along. */
export interface Opening {
  /** May hold a query text. */
  path: string;
  routeState?: unknown;
  /** The live room's when absent. */
  componentData?: ComponentData;
  /** What the host shows under the module; the live room when absent. */
  place?: Place;
  /** The phone and the user that this screen is about. */
  phone?: Pick<PhoneAddress, 'platform' | 'user' | 'older' | 'views' | 'maker' | 'feed'>;
  isLandscape?: boolean;
  /** What the servers are set to, by name of the record in api/switches.ts. */
  servers?: Record<string, object>;
  /** What the host tells right after. */
  events?: { [Name in HostEventName]?: HostEventParams[Name] };
}

/** By their names. Each feature adds its group. */
export type Openings = Record<string, Opening>;
