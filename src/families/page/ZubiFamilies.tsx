import { useState } from 'react';
import { matchPath } from '../../app/router/matchPath';
import { RoutesList } from '../../app/router/paths';
import { useLocation, useParams } from '../../app/router/Router';
import { type Overlay, PageWithOverlays } from '../../ui/shells/PageWithOverlays';
import { ScreenWrapper } from '../../ui/shells/ScreenWrapper';
import { FamilyUserRole } from '../constants';
import { FamilyContext } from '../useFamily';
import { FamilyPage } from './FamilyPage';
import { OpeningEvent } from './OpeningEvent';
import { useFamilyPage } from './useFamilyPage';

const overlays: Overlay[] = [
  {
    route: RoutesList.FAMILY_MEMBER_LEADERBOARD,
    load: async () => (await import('../members/MemberLeaderboardScreen')).MemberLeaderboardScreen,
  },
  {
    route: RoutesList.FAMILY_ALL_MEMBERS,
    load: async () => (await import('../members/AllMembers')).AllMembers,
  },
];

/**
 * The family that the page was opened for. Read once: the paths of what lies over the page have
 * another word where this one's has the id.
 */
function useFamilyId(): string {
  const { familyId = '' } = useParams();
  const { pathname, state } = useLocation<{ familyId?: string } | undefined>();
  const [opened] = useState(() =>
    overlays.some(({ route }) => matchPath(pathname, route)) ? (state?.familyId ?? '') : familyId,
  );
  return opened;
}

/** One family: who it is, and what its members have achieved. */
export function ZubiFamilies() {
  const { family, loading, error, reload } = useFamilyPage(useFamilyId());
  return (
    <FamilyContext value={family}>
      <OpeningEvent />
      <PageWithOverlays overlays={overlays} hasOwnShell>
        {() => (
          <ScreenWrapper
            underHomeBar={family.familyPageData?.userRole !== FamilyUserRole.NON_MEMBER}
            loading={loading}
            error={error}
            onRefresh={reload}
          >
            <FamilyPage reload={reload} />
          </ScreenWrapper>
        )}
      </PageWithOverlays>
    </FamilyContext>
  );
}
