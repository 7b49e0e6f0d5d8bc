/*
 * Collects the events that arrive in batches and answers whether the user is a power user. Both
 * values are server state, which other code can read or change between requests.
 */
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { senderOf } from './sender';

/** The events that the server took, oldest first, for the panel and for tests. */
export const collected = serverState(() => ({ events: [] as Record<string, unknown>[] }));

export const powerUser = serverState(() => ({ isPowerUser: false }));

type Batch = { message: { batchRequest: 1; requestArray: Record<string, unknown>[] } };

export const analytics: Endpoint[] = [
  [
    'POST',
    '/requestType16',
    ({ body }: EndpointRequest<Batch>) => {
      // Spread, so that the list holds single events in their order and no arrays.
      collected.events.push(...body.message.requestArray);
      return {};
    },
  ],
  [
    'GET',
    '/payments-api-gateway/v1/users/is-power-user',
    (request) => {
      senderOf(request);
      return { data: { ...powerUser } };
    },
  ],
];
