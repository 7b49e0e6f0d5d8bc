import { markSeeder } from '../../../app/user/markSeeder';
import { useUserStore } from '../../../app/user/userStore';
import type { LeaderboardRecord } from '../../types';

/**
 * Makes what tells the follow buttons what the server knows of the users on a page. Make it before the
 * page is asked for: an answer that comes when somebody else has logged in tells their buttons nothing.
 * Where only the server's "yes" counts, whoever the user has followed on this phone stays followed.
 */
export function followSeeder({ onlyFollowed = false } = {}) {
  const seed = markSeeder(
    () => useUserStore.getState().followUserList,
    useUserStore.getState().setFollowUserList,
  );
  return (records: LeaderboardRecord[] = []) =>
    seed(
      records.flatMap(({ user_id, is_followed }) =>
        user_id && (is_followed || !onlyFollowed) ? [[user_id, is_followed === true]] : [],
      ),
    );
}
