/*
 * Asks the host for the league's configuration once, on mount, and draws a badge only if that
 * offers it in the gifting tray. Until an answer is there the component renders nothing, so the
 * tray never waits for it. A press sends an event and then opens the league's screen.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { EventModule } from '../../app/analytics/EventModule';
import { isAndroid } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useVgData } from '../../app/hooks/useVgData';
import { ConfigModule } from '../../app/host/ConfigModule';
import { safeJsonParse } from '../../app/json';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

/**
 * tray.test.tsx looks for the event by this same number, so the two have to change together.
 */
const LEAGUE_BADGE_PRESSED = 587513600;

/**
 * Parsed from the host's text without a check against this type, so each part may be missing and
 * is read with that in mind.
 */
interface LeagueConfig {
  entry_touchpoints?: { gifting_tray?: boolean };
  gifting_tray_config?: { icon?: string };
}

/** Leads to the live league, when the host app wants that offered here. */
export function LeagueBadge() {
  const { livestreamId, hostId, iosEventData } = useVgData();
  const { isLandscape } = useOrientation();
  const history = useHistory();
  const [league, setLeague] = useState<LeagueConfig | null>(null);

  useEffect(() => {
    ConfigModule.getConfig('live_league_config').then(
      (config) => setLeague(safeJsonParse<LeagueConfig>(config)),
      // Without an answer there is no badge.
      () => {},
    );
  }, []);

  const handleLeagueNav = useOneAtATime(() => {
    // On iOS the extra fields are spread last and win over those above if they share a name. On
    // Android the spread of false adds nothing.
    EventModule.trackWhereItHappens(
      { livestreamId },
      {
        eventId: LEAGUE_BADGE_PRESSED,
        livestreamId,
        hostId,
        referrerComponent: 'Viewer Gifting Tray Badge',
        ...(!isAndroid && iosEventData),
      },
    );
    history.push(RoutesList.ZUBI_LIVE_LEAGUE);
  });

  // No answer yet, and a flag that is missing or false, all end here. Past this point a missing or
  // empty icon falls back to the built-in picture.
  if (!league?.entry_touchpoints?.gifting_tray) return null;
  return (
    // A sheet that reaches the top of the screen has room for it only at its side.
    <View style={tw.style(isLandscape ? 'absolute top-3 -left-13' : 'self-end mr-3 mb-2')}>
      <Icon
        iconUrl={league.gifting_tray_config?.icon || ImageUrls.LEAGUE_ENTRY_POINT}
        iconSize="10"
        accessibilityLabel="Live league"
        onPress={handleLeagueNav}
      />
    </View>
  );
}
