/*
 * Draws the link to the platform's boards inside a tooltip that can point it out. A tap on either
 * opens the same screen. Whether the tooltip may show, and what it says, comes from the
 * leaderboard settings in the user store, while useToolTip holds whether it is visible now.
 */
import { Text, TouchableOpacity } from 'react-native';
import { useOrientation } from '../../../app/hooks/useOrientation';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer } from '../../../app/router/referrer';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { ToolTipV2 } from '../../../ui/tooltips/ToolTipV2';
import { useToolTip } from '../../../ui/tooltips/useToolTip';
import { tw } from '../../../ui/tw';
import { isLanguageLeaderBoardEnabled } from '../../isLanguageLeaderBoardEnabled';

/**
 * Built once when the module loads, since neither the path nor the referrer depends on the user or
 * the stream.
 */
const PLATFORM_BOARDS =
  screenPath(RoutesList.FULLSCREEN_LIVE_LEADERBOARD) +
  addReferrer('Live Screen', 'Livestream Leaderboard');

/** Leads to the boards of the whole platform. Once on each phone it says that those of a language are new. */
export function RankingLink() {
  const openScreen = useOpenScreen();
  // Beside a live stream the link stands at the very top of the screen.
  const { isLandscape } = useOrientation();
  const openBoards = () => openScreen(PLATFORM_BOARDS);
  // This reads the store without subscribing to it. Settings that arrive later take effect at the
  // next draw of the link and do not cause one.
  const { isEnabled, platformLeaderboardConfig } = isLanguageLeaderBoardEnabled();
  // The 7 stands in only for a missing duration; a configured 0 is passed on as 0.
  const { toolTipText, tooltipDuration = 7 } = platformLeaderboardConfig;
  // Hooks may not be called conditionally, so isEnabled goes in as an argument and does not guard
  // the call.
  const { showToolTip, setShowToolTip } = useToolTip(
    'language-leaderboard',
    tooltipDuration,
    1,
    isEnabled,
  );

  return (
    <ToolTipV2
      isVisible={showToolTip}
      text={toolTipText}
      position={isLandscape ? 'bottom' : 'top'}
      xCorrection={-40}
      statusBarAdjustment
      onClose={() => setShowToolTip(false)}
      onPress={openBoards}
    >
      <TouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.8}
        hitSlop={10}
        style={tw.style('center-h gap-1')}
        onPress={openBoards}
      >
        <Icon iconUrl={ImageUrls.TROPHY} iconSize="5" />
        <Text style={tw.style('subHeadBold')}>Ranking</Text>
        <Icon iconUrl={ImageUrls.CHEVRON_RIGHT} iconSize="4" tintColor="white" />
      </TouchableOpacity>
    </ToolTipV2>
  );
}
