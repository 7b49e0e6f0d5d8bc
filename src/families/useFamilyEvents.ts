/*
 * Sends events about a family's page, filled from its context, the live stream and the referrer.
 * The returned functions use what their render saw, but the time of the call.
 */
import { EventModule } from '../app/analytics/EventModule';
import { useVgData } from '../app/hooks/useVgData';
import { RoutesList } from '../app/router/paths';
import { useLocation } from '../app/router/Router';
import { useReferrer } from '../app/router/referrer';
import { useOpenScreen } from '../app/router/useOpenScreen';
import { FamilyEventActions } from './constants';
import { useFamily } from './useFamily';

/** Tells what happens on the page of a family. */
export function useFamilyEvents() {
  const { familyId, familyPageData } = useFamily();
  const { livestreamId, hostId } = useVgData();
  const { referrer } = useReferrer();

  // Name and role are undefined until the page's data has come; the event goes out all the same.
  return (action: FamilyEventActions) => {
    EventModule.trackWhereItHappens(
      { livestreamId },
      {
        eventId: 8670282,
        time: Date.now(),
        action,
        livestreamId,
        hostId,
        familyId,
        familyName: familyPageData?.familyMeta?.familyName,
        userType: familyPageData?.userRole,
        referrer_component: referrer,
      },
    );
  };
}

/** Leads from the page of a family to the board of all families. */
export function useOpenFamilyLeaderboard() {
  const fire = useFamilyEvents();
  const openScreen = useOpenScreen();
  const { search } = useLocation();
  return () => {
    fire(FamilyEventActions.LEADERBOARD_TOGGLE);
    // The query of this page goes along, so ?a=1 here also stands behind the board's path.
    openScreen(RoutesList.ZUBI_FAMILY_LEADERBOARD + search);
  };
}
