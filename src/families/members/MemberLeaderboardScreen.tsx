import { useLocation } from '../../app/router/Router';
import { useFamily } from '../useFamily';
import { MemberLeaderboardListing } from './MemberLeaderboardListing';
import type { MemberBoard } from './memberBoard';
import { OverFamilyPage } from './OverFamilyPage';

/** What the page of the family, or the host, sends along. */
export interface WholeBoard {
  leaderboardTab: MemberBoard;
  leaderboardType: string;
}

/** All members on one board, over the page of their family. The route state says which. */
export function MemberLeaderboardScreen() {
  const { familyId } = useFamily();
  const { leaderboardTab, leaderboardType = '' } =
    useLocation<Partial<WholeBoard> | undefined>().state ?? {};
  return (
    <OverFamilyPage title={`All ${leaderboardType}`}>
      {!!familyId && leaderboardTab && (
        <MemberLeaderboardListing
          leaderboardTab={leaderboardTab}
          leaderboardType={leaderboardType}
        />
      )}
    </OverFamilyPage>
  );
}
