/*
 * A small picture button that opens the member leaderboard route and sends the board, the name of
 * its tab and the family along as route state.
 */
import { RoutesList } from '../../app/router/paths';
import { useLocation } from '../../app/router/Router';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { useFamily } from '../useFamily';
import type { WholeBoard } from './MemberLeaderboardScreen';

/** Leads from the best members to all of them. */
export function WholeBoardButton(whole: WholeBoard) {
  const openScreen = useOpenScreen();
  // The current query string is added unchanged, so its parameters stay with the screen that
  // opens.
  const { search } = useLocation();
  // The id travels in the state, because the route path is used here without being filled in.
  const { familyId } = useFamily();
  return (
    <Icon
      iconUrl={ImageUrls.FAMILY_VIEW_ALL}
      accessibilityLabel={`All ${whole.leaderboardType}`}
      resizeMode="contain"
      style={tw.style('w-[78px] h-[30px]')}
      wrapperStyle={tw.style('self-end mx-4 my-2')}
      hitSlop={8}
      onPress={() =>
        openScreen(RoutesList.FAMILY_MEMBER_LEADERBOARD + search, { ...whole, familyId })
      }
    />
  );
}
