/*
 * Lets the panel change how the simulated servers behave, by gathering the features' setting
 * records under their names. The records are the very objects that the handlers read, so they are
 * written in place and never replaced, and a change counts from the next request on.
 */
import { powerUser } from './analytics';
import { gameTable } from './bettingGame';
import { cashDesk } from './cashout';
import { coinTill } from './coinPurchase';
import { type Endpoint, type EndpointRequest, refuse, resetServers } from './endpoint';
import { variants } from './experiments';
import { exploreDesk } from './explore';
import { familyDesk } from './families';
import { gifterBoards } from './gifters';
import { giftTray } from './gifting';
import { hostLedDesk } from './hostLedGames';
import { identityDesk } from './identity';
import { storeDesk } from './itemStore';
import { itemDesk } from './items';
import { boardDesk } from './leaderboards';
import { leagueDesk } from './league';
import { levelDesk } from './levels';
import { liveGoal } from './liveGoals';
import { memberDesk } from './members';
import { checkout } from './payments';
import { premiumDesk } from './premium';
import { coinShop } from './recharge';
import { scheduleDesk } from './schedules';
import { wheelDesk } from './spinWheel';
import { spotDesk } from './spot';
import { streakDesk } from './streaks';
import { tutorialDesk } from './tutorials';
import { walletPage } from './wallet';
import { welcomeDesk } from './welcomeOffers';

type Settings = Record<string, object>;

/** What the panel may set on the servers. A feature adds its record here. */
const switches: Settings = {
  powerUser,
  variants,
  giftTray,
  coinShop,
  welcomeDesk,
  checkout,
  walletPage,
  identityDesk,
  cashDesk,
  gifterBoards,
  boardDesk,
  scheduleDesk,
  exploreDesk,
  gameTable,
  wheelDesk,
  hostLedDesk,
  leagueDesk,
  itemDesk,
  storeDesk,
  coinTill,
  levelDesk,
  memberDesk,
  liveGoal,
  streakDesk,
  tutorialDesk,
  premiumDesk,
  spotDesk,
  familyDesk,
};
/**
 * Taken while the module loads, before any request can change a record. The copy is deep, so
 * writing to a record leaves it alone; structuredClone throws on functions, so records may hold
 * only data.
 */
const atStart = structuredClone(switches);

/** Whatever isn't named goes back to how it was at the start. */
export function setSwitches(settings: Settings) {
  // Goes by the known names, so unknown ones in settings are ignored. With { spotDesk: { spots: 1
  // } } its status returns to ENDED, and wheelDesk.startedAt to 0, which opens a new wheel.
  for (const name of Object.keys(switches)) {
    Object.assign(switches[name] as object, atStart[name], settings[name]);
  }
}

/**
 * setSwitches returns nothing, so the answer is an empty object; the route for one name answers
 * with the whole changed record.
 */
export const panelRequests: Endpoint[] = [
  ['POST', '/simulator/switches', ({ body }: EndpointRequest<Settings>) => setSwitches(body) ?? {}],
  // Changes one record, and only what is named.
  [
    'POST',
    '/simulator/switches/:name',
    ({ params: { name = '' }, body }: EndpointRequest<object>) =>
      Object.assign(switches[name] ?? refuse(404, { message: 'No such switches' }), body),
  ],
  ['POST', '/simulator/reset', () => resetServers() ?? {}],
];
