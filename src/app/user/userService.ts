/*
 * Posts a follow (f is 1) or an unfollow (f is 0) of one user to the server, in the name of
 * whoever is signed in at the time of the call.
 */
import { facade, type RequestExtras } from '../api/facade';
import { isAndroid } from '../constants';
import { getUserId } from './identity';

/** Where a follow button was pressed. */
export interface FollowSource {
  referrer: string;
  currentScreen: string;
  livestreamId: string;
}

export const userService = {
  followUser(
    userId: string,
    follow = true,
    { referrer, currentScreen, livestreamId }: Partial<FollowSource> = {},
    extras?: RequestExtras,
  ) {
    const message = {
      f: follow ? 1 : 0,
      t: 0,
      u: userId,
      r: referrer,
      referrer: {
        clientType: isAndroid ? 'android' : 'ios',
        currentScreen,
        referrerSource: referrer,
        livestreamId,
      },
    };
    // Without a stored user getUserId yields "unknown", and the request goes out all the same.
    return facade.post<unknown>('/requestType49', { message, userId: getUserId() }, extras);
  },
};
