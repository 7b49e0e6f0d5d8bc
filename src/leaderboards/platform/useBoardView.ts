import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { isAndroid } from '../../app/constants';
import { useLatest } from '../../app/hooks/useLatest';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import { currentTabMomentumEndAtom } from '../../ui/tabs/tabValues';
import type { LeaderboardPage } from '../types';
import { trackBoardView } from '../viewEvent';
import { lasting, lastUpdatedAtAtom } from './values';

/** A festival's tab, which analytics knows by this name alone. */
const FESTIVAL = 'Dazadi Vudo';

interface ShownBoard {
  i: number;
  /** Of the tab. */
  title: string;
  /** What the board shows; none while it loads. */
  page?: LeaderboardPage;
  currentScreen: string;
  /** What the board is called, unless it is the festival's. */
  name: string;
  /** What else this kind of board tells. */
  more?: Record<string, unknown>;
}

/** Tells of a board whenever its tab comes to rest, and again with every answer while it is there. */
export function useBoardView(board: ShownBoard) {
  const { i, page } = board;
  const isInView = useAtomValue(currentTabMomentumEndAtom) === i;
  const setLastUpdatedAt = useSetAtom(lastUpdatedAtAtom, lasting);
  const { referrer } = useReferrer();
  const { livestreamId, iosEventData } = useLivestreamData();

  const tell = useLatest(({ viewer_info, last_updated_at }: LeaderboardPage) => {
    const updatedAt = Number.parseInt(String(last_updated_at), 10);
    if (updatedAt) setLastUpdatedAt(updatedAt);

    const isFestival = board.title === FESTIVAL;
    trackBoardView({
      livestreamId,
      currentScreen: board.currentScreen,
      referrerComponent: isFestival ? FESTIVAL : referrer,
      leaderboard_name: isFestival ? FESTIVAL : board.name,
      leaderboard_position: viewer_info?.rank?.toString(),
      leaderboard_metric_value: isFestival ? 'Bonus Ririro' : viewer_info?.score?.toString(),
      ...(!isAndroid && iosEventData),
      ...board.more,
    });
  });
  useEffect(() => {
    if (isInView && page) tell.current(page);
  }, [isInView, page]);
}
