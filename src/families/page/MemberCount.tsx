/*
 * Shows the shortened number of members, wrapped in a hint. A press on the number or on the hint
 * does the same: it closes the hint and opens the list of all members.
 */
import { abbreviateNumber } from '../../app/format/numbers';
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { ImageUrls } from '../../ui/ImageUrls';
import { ToolTipV2 } from '../../ui/tooltips/ToolTipV2';
import { useToolTip } from '../../ui/tooltips/useToolTip';
import { FamilyUserRole } from '../constants';
import { IconText } from '../parts/IconText';
import { useFamily } from '../useFamily';

const SECONDS = 5;
const SHOWINGS = 5;

/** Leads to everybody in the family. The first times, a hint says so to its members. */
export function MemberCount() {
  const { familyId, familyPageData, isOnBoardingVisible } = useFamily();
  const openScreen = useOpenScreen();
  const { search } = useLocation();
  // Held back while the onboarding is visible, so that the two don't show at once.
  const isDue = !isOnBoardingVisible && familyPageData?.userRole !== FamilyUserRole.NON_MEMBER;
  const hint = useToolTip('all-family-members', SECONDS, SHOWINGS, isDue);

  function openAllMembers() {
    // The page stays mounted below the list, so a hint left open would still be there on return.
    hint.setShowToolTip(false);
    // The id travels as route state, because the path of the list has no place for it.
    openScreen(RoutesList.FAMILY_ALL_MEMBERS + search, { familyId });
  }

  return (
    <ToolTipV2
      isVisible={hint.showToolTip}
      text="View Family members"
      containerStyle="bg-transparent"
      onClose={() => hint.setShowToolTip(false)}
      onPress={openAllMembers}
    >
      <IconText
        iconUrl={ImageUrls.USER_GROUP}
        text={String(abbreviateNumber(familyPageData?.familyMeta?.memberCount ?? 0))}
        onPress={openAllMembers}
      />
    </ToolTipV2>
  );
}
