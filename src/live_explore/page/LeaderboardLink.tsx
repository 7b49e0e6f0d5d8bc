/*
 * Draws the trophy that leads to the leaderboards, with a tooltip hung on it that leads to the
 * same place. Whether the boards of the viewer's language are enabled decides only about the
 * tooltip; the trophy is there either way.
 */
import { LIVE_EXPLORE_REFERRAL } from '../../app/constants';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { isLanguageLeaderBoardEnabled } from '../../leaderboards/isLanguageLeaderBoardEnabled';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ToolTipV2 } from '../../ui/tooltips/ToolTipV2';
import { useToolTip } from '../../ui/tooltips/useToolTip';

const BOARDS =
  screenPath(RoutesList.FULLSCREEN_LIVE_LEADERBOARD) +
  addReferrer(LIVE_EXPLORE_REFERRAL, LIVE_EXPLORE_REFERRAL);

/** Once on each phone it says that there are boards of the viewer's language. */
export function LeaderboardLink({ isCovered }: { isCovered: boolean }) {
  const openScreen = useOpenScreen();
  const openBoards = () => openScreen(BOARDS);
  const { isEnabled, platformLeaderboardConfig } = isLanguageLeaderBoardEnabled();
  // The 7 stands in only when the config leaves the duration undefined.
  const { toolTipText, tooltipDuration = 7 } = platformLeaderboardConfig;
  // The 1 is the number of showings. A visit on which the page is covered must not use it up, so
  // the condition goes in here and not around the tooltip below.
  const { showToolTip, setShowToolTip } = useToolTip(
    'language-leaderboard-explore',
    tooltipDuration,
    1,
    // The host can open the page with another one over it already.
    isEnabled && !isCovered,
  );

  return (
    <ToolTipV2
      isVisible={showToolTip}
      text={toolTipText}
      position="left"
      onClose={() => setShowToolTip(false)}
      onPress={openBoards}
    >
      <Icon
        iconUrl={ImageUrls.TROPHY}
        tintColor="white"
        accessibilityLabel="Leaderboard"
        hitSlop={8}
        onPress={openBoards}
      />
    </ToolTipV2>
  );
}
