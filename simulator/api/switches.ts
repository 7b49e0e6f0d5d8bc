import { powerUser } from './analytics';
import { type Endpoint, type EndpointRequest, resetServers } from './endpoint';
import { variants } from './experiments';
import { giftTray } from './gifting';
import { coinShop } from './recharge';

type Settings = Record<string, object>;

/** What the panel may set on the servers. A feature adds its record here. */
const switches: Settings = { powerUser, variants, giftTray, coinShop };
const atStart = structuredClone(switches);

export const panelRequests: Endpoint[] = [
  [
    'POST',
    '/simulator/switches',
    ({ body }: EndpointRequest<Settings>) => {
      for (const name of Object.keys(switches)) {
        Object.assign(switches[name] as object, atStart[name], body[name]);
      }
      return {};
    },
  ],
  ['POST', '/simulator/reset', () => resetServers() ?? {}],
];
