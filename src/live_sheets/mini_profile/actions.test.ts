/*
 * Checks when an update is offered, with the installed version in the user store and the needed
 * one in the comment.
 */
import type { UserData } from '../../app/user/types';
import { useUserStore } from '../../app/user/userStore';
import { showUpdateApp } from './actions';

// The needed version must be strictly higher: 230101 against 230101 offers nothing. The Android
// figure is 0 throughout, so the cases that expect an offer rely on the iOS figure being read.
test.each<[string, string | undefined, number | string | undefined, boolean, boolean]>([
  ['an older app', '230100', 230101, true, true],
  ['an older app, told in words', '230100.beta', '230101', true, true],
  ['the very app that the comment needs', '230101', 230101, true, false],
  ['a comment that needs none', '230100', undefined, true, false],
  ['a host that can’t update', '230100', 230101, false, false],
  ['an app that doesn’t tell its version', undefined, 1, true, true],
])('offers an update to %s, or not', (_, appVersion, ios, isInAppUpdateAvailable, expected) => {
  useUserStore.setState({ userData: { appVersion } as UserData });
  const comment = { content: { commentAppVersion: { ios, android: 0 } } };
  const context = { profileResponse: { comment }, isInAppUpdateAvailable };
  expect(showUpdateApp(context)).toBe(expected);
});
