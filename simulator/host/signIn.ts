import type { UserData } from '../../src/app/user/types';
import { useUserStore } from '../../src/app/user/userStore';
import { type UserName, users } from './users';

/** For unit tests without a root view: the module knows its user, as it does behind an open screen. */
export function signIn(name: UserName) {
  const { userId, sessionToken: secret } = users[name];
  useUserStore.getState().setUserData({ userId, secret, isLoggedIn: true } as UserData);
}
