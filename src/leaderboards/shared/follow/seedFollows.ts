import { useUserStore } from '../../../app/user/userStore';
import type { LeaderboardRecord } from '../../types';

/**
 * Tells the follow buttons what the server knows of the users on a page. Where only its "yes" counts,
 * whoever the user has followed on this phone stays followed.
 */
export function seedFollows(
  records: LeaderboardRecord[] = [],
  { onlyFollowed = false }: { onlyFollowed?: boolean } = {},
) {
  const marks = records
    .filter(({ user_id, is_followed }) => user_id && (is_followed || !onlyFollowed))
    .map(({ user_id, is_followed }) => [user_id, is_followed === true]);
  if (marks.length) useUserStore.getState().setFollowUserList(Object.fromEntries(marks));
}
