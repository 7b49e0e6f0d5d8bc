import { type Endpoint, type EndpointRequest, serverState } from './endpoint';

/** Whom the user follows, by user id. */
export const follows = serverState<Record<string, boolean>>(() => ({}));

type FollowRequest = { message: { f: 0 | 1; u: string } };

export const followRequests: Endpoint[] = [
  [
    'POST',
    '/requestType49',
    ({ body }: EndpointRequest<FollowRequest>) => {
      follows[body.message.u] = body.message.f === 1;
      return {};
    },
  ],
];
