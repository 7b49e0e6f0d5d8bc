import { match } from 'path-to-regexp';
import { analytics } from './analytics';
import { bankRequests } from './bank';
import { cashout } from './cashout';
import { conversationCards } from './conversationCards';
import { jsonDocuments } from './documents';
import { type Endpoint, Refusal, type SimAnswer, type SimRequest } from './endpoint';
import { esignPages } from './esignPage';
import { experiments } from './experiments';
import { explore } from './explore';
import { families } from './families';
import { followRequests } from './follows';
import { games } from './games';
import { gifting } from './gifting';
import { identityChecks } from './identity';
import { itemStore } from './itemStore';
import { items } from './items';
import { leaderboards } from './leaderboards';
import { league } from './league';
import { levels } from './levels';
import { liveGoals } from './liveGoals';
import { members } from './members';
import { payments } from './payments';
import { phoneCodes } from './phoneCodes';
import { premium } from './premium';
import { recharge } from './recharge';
import { savedPayments } from './savedPayments';
import { schedules } from './schedules';
import { spot } from './spot';
import { streaks } from './streaks';
import { panelRequests } from './switches';
import { tutorials } from './tutorials';
import { wallet } from './wallet';

// The cloud service that collects error reports. The panel reads them from the traffic.
const errorReports: Endpoint[] = [
  ['POST', '/errors/v1beta1/projects/:projectId/events\\:report', () => ({})],
];

// One table per feature; its owner adds the line.
const endpoints: Endpoint[] = [
  ...errorReports,
  ...identityChecks,
  ...esignPages,
  ...experiments,
  ...analytics,
  ...followRequests,
  // Before the gifters of one short video, whose board could be called "campaign".
  ...leaderboards,
  ...gifting,
  ...recharge,
  ...payments,
  ...savedPayments,
  ...wallet,
  ...cashout,
  ...phoneCodes,
  ...bankRequests,
  ...schedules,
  ...explore,
  ...games,
  ...league,
  ...items,
  ...itemStore,
  ...levels,
  ...members,
  ...liveGoals,
  ...streaks,
  ...tutorials,
  ...conversationCards,
  ...premium,
  ...spot,
  ...families,
  ...jsonDocuments,
  ...panelRequests,
];

const routes = endpoints.map(([method, pattern, handler]) => ({
  method,
  handler,
  matches: match<Record<string, string>>(pattern, { decode: decodeURIComponent }),
}));

/** What the servers say to one request. The first row that fits answers. */
export async function answer(request: SimRequest): Promise<SimAnswer> {
  for (const { method, handler, matches } of routes) {
    const found = method === request.method && matches(request.path);
    if (!found) continue;
    try {
      // Each handler names the body that it expects, as a real server would.
      const body = await handler({ ...request, params: found.params, body: request.body as never });
      return { status: 200, body };
    } catch (failure) {
      if (failure instanceof Refusal) return { status: failure.status, body: failure.body };
      throw failure;
    }
  }
  const message = `Nobody serves ${request.method} ${request.path}`;
  return { status: 404, body: { error: { message } } };
}
