/*
 * Shows the viewer's row under the feed's boards from an atom that FeedBoard fills for the tab in
 * view and clears again. The row takes no touches, which is why its press handler is empty.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { useUserStore } from '../../app/user/userStore';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { UserItem } from '../shared/UserItem';
import { stickyFooterDataAtom } from './values';

/** The viewer's own place, while the rows scroll above it. */
export function StickyFooter() {
  const footer = useAtomValue(stickyFooterDataAtom);
  const userId = useUserStore((state) => state.userData?.userId);
  // Boards of videos set no footer, and a board whose page hasn't come has none yet.
  if (!footer) return null;
  const { viewerInfo, leaderboardTab } = footer;
  return (
    <SafeAreaViewWrapper style="">
      <View pointerEvents="none">
        <UserItem
          // 0 says that there is no place.
          record={{ ...viewerInfo, rank: viewerInfo.rank || undefined }}
          index="N/A"
          isCurrentUser={viewerInfo.user_id === userId}
          leaderboardTab={leaderboardTab}
          showUserProfileModal={() => {}}
        />
      </View>
    </SafeAreaViewWrapper>
  );
}
