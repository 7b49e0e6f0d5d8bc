import { type UserName, users } from '../host/users';
import { type EndpointRequest, refuse } from './endpoint';
import { picture } from './gifts';

/** A request, as far as it says who sends it. */
export type Signed = Pick<EndpointRequest, 'headers'>;

/** Whose token the request bears: null for a visitor, and for a token that belongs to nobody. */
export function viewerOf({ headers }: Signed) {
  const names = Object.keys(users) as UserName[];
  const handle = names.find((name) => users[name].sessionToken === headers['x-quarlo-secret']);
  if (!handle) return null;
  const { userId, picture: portrait } = users[handle];
  return { userId, handle, profilePic: picture(portrait) };
}

/** For every answer about the user, and for whatever moves coins: nobody else gets one. */
export function senderOf(request: Signed) {
  return viewerOf(request) ?? refuse(401, { error: { message: 'Log in first' } });
}
