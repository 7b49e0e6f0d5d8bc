/*
 * Remembers whom Asha and Ravi follow. A request with `f` 1 sets the sender's entry for the user
 * id `u` to true, and any other value sets it to false rather than removing it.
 */
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, serverState } from './endpoint';
import { senderOf } from './sender';

/** Whom each user follows, by user id. */
export const follows = serverState<Record<UserName, Record<string, boolean>>>(() => ({
  asha: {},
  ravi: {},
}));

type FollowRequest = { message: { f: 0 | 1; u: string } };

export const followRequests: Endpoint[] = [
  [
    'POST',
    '/requestType49',
    (request: EndpointRequest<FollowRequest>) => {
      const { f, u } = request.body.message;
      follows[senderOf(request).handle][u] = f === 1;
      return {};
    },
  ],
];
