import { powerUser } from './analytics';
import { type Endpoint, type EndpointRequest, resetServers } from './endpoint';
import { variants } from './experiments';
import { giftTray } from './gifting';
import { checkout } from './payments';
import { coinShop } from './recharge';
import { welcomeDesk } from './welcomeOffers';

type Settings = Record<string, object>;

/** What the panel may set on the servers. A feature adds its record here. */
const switches: Settings = { powerUser, variants, giftTray, coinShop, welcomeDesk, checkout };
const atStart = structuredClone(switches);

/** Whatever isn't named goes back to how it was at the start. */
export function setSwitches(settings: Settings) {
  for (const name of Object.keys(switches)) {
    Object.assign(switches[name] as object, atStart[name], settings[name]);
  }
}

export const panelRequests: Endpoint[] = [
  ['POST', '/simulator/switches', ({ body }: EndpointRequest<Settings>) => setSwitches(body) ?? {}],
  ['POST', '/simulator/reset', () => resetServers() ?? {}],
];
