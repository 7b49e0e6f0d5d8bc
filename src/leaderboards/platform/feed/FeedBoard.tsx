/*
 * Runs one board of the feed: it makes the service that loads the pages, then picks the list for
 * users or for videos. The list fills the store around it, and the page read back from there feeds
 * the view event and the sticky footer.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import type { SwitchOption } from '../../../ui/forms/Switch';
import { useStore } from '../../../ui/lists/Provider';
import { currentTabMomentumEndAtom } from '../../../ui/tabs/tabValues';
import { isOfVideos, type TabPageProps } from '../tabPage';
import { useBoardView } from '../useBoardView';
import { includeLiveDataAtom, lasting, stickyFooterDataAtom } from '../values';
import { type BoardList, boardPages } from './boardPages';
import { footerOf } from './footerOf';
import { RankedUsers } from './RankedUsers';
import { RankedVideos } from './RankedVideos';

interface FeedBoardProps extends TabPageProps {
  subCategory: SwitchOption;
}

/** The board in the nearest list store, and what the rest of the screen is told of it. */
export function FeedBoard({ i, leaderboardTab, selectUserProfile, subCategory }: FeedBoardProps) {
  const title = leaderboardTab.leaderboardLabel;
  const ranksVideos = isOfVideos(leaderboardTab);
  // Made once per mount. The parent gives each choice a new key, so another board means another
  // FeedBoard with its own service.
  const [service] = useState(() => boardPages(subCategory.key));
  const page = useStore((list: BoardList) => (list.error ? undefined : list.extraData));
  const liveToggle = useAtomValue(includeLiveDataAtom, lasting);
  useBoardView({
    i,
    title,
    page,
    currentScreen: 'ForYouFeed',
    name: title,
    more: { type: subCategory.name, liveToggle },
  });

  const isInView = useAtomValue(currentTabMomentumEndAtom) === i;
  const setFooter = useSetAtom(stickyFooterDataAtom);
  // Only the tab in view may set the footer. Its clean-up runs on leaving the tab, on a new page
  // and on unmounting. React runs the clean-ups of a commit before its new effects, so a tab being
  // left doesn't wipe the footer of the next.
  useEffect(() => {
    if (!isInView || !page || ranksVideos) return;
    setFooter(footerOf(page, leaderboardTab));
    return () => setFooter(null);
  }, [isInView, page, ranksVideos, leaderboardTab, setFooter]);

  const board = { service, leaderboardTab, showUserProfileModal: selectUserProfile };
  return ranksVideos ? (
    <RankedVideos {...board} leaderboardId={subCategory.key} />
  ) : (
    <RankedUsers {...board} />
  );
}
