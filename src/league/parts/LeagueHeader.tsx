/*
 * Draws the title bar of the league pages, with an FAQ icon and, where a handler is given, a share
 * icon. It can stand above the page or float over it, with a black layer whose opacity the caller
 * drives. The page it is given names the source both in the tracked event and in the address of
 * the FAQ.
 */
import { Animated, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import type { LeaguePage } from '../constants';
import { type TournamentFacts, useLeagueEvent } from '../useLeagueEvent';
import type { useHeaderFade } from './useHeaderFade';

interface LeagueHeaderProps {
  /**
   * The default steps in for undefined alone; an empty title stays empty.
   */
  title?: string;
  page: LeaguePage;
  tournamentEventDetails?: TournamentFacts;
  /** Without it there is nothing to share. */
  onShare?: () => void;
  /** Lies over the top of the page, whose first picture runs under it. */
  floats?: boolean;
  /** How black it is, from `useHeaderFade`. */
  backdrop?: ReturnType<typeof useHeaderFade>['opacity'];
}

/** The list page tells of no tournament, and says so. */
const NO_TOURNAMENT: TournamentFacts = {
  tournamentId: null,
  tournamentName: null,
  joiningMintsValue: null,
  poolPrize: null,
  tournamentTier: null,
};

export function LeagueHeader({
  title = 'Tournaments',
  page,
  tournamentEventDetails = NO_TOURNAMENT,
  onShare,
  floats = false,
  backdrop,
}: LeagueHeaderProps) {
  const { currentScreen } = useReferrer();
  const trackLeague = useLeagueEvent(page);
  const openScreen = useOpenScreen();

  // Tracked first, then opened. The wrapper keeps quick presses from opening the FAQ twice.
  const openFaq = useOneAtATime(() => {
    trackLeague('FAQ', tournamentEventDetails);
    openScreen(RoutesList.ZUBI_LIVE_LEAGUE_FAQ + addReferrer(page, currentScreen));
  });

  // The order is that of the layers: the backdrop comes first and so lies under the shade, the
  // title and the icons. Without an opacity it isn't drawn at all.
  return (
    <View style={tw.style(floats && 'absolute top-0 inset-x-0 z-10')}>
      {backdrop && (
        <Animated.View
          testID="league-header-backdrop"
          style={[tw.style('absolute inset-0 bg-black'), { opacity: backdrop }]}
        />
      )}
      <LinearGradientBg gradientBgColor={SHADE} gradientOpacity={SHADE_OPACITY}>
        <Header title={title} titleStyle="text-white">
          {onShare && (
            <Icon
              iconUrl={ImageUrls.SHARE}
              onPress={onShare}
              hitSlop={8}
              accessibilityLabel="Share"
              testID="league-share"
            />
          )}
          <Icon
            iconUrl={ImageUrls.FAQ_ICON}
            onPress={openFaq}
            hitSlop={8}
            accessibilityLabel="FAQ"
            wrapperStyle={tw.style('ml-4')}
            testID="league-faq"
          />
        </Header>
      </LinearGradientBg>
    </View>
  );
}

// Over a bright banner the title can still be read.
const SHADE = ['black', 'black', 'black'];
/**
 * Goes with the shade colours one by one: 0.7 at the first, nearly clear at the last.
 */
const SHADE_OPACITY = [0.7, 0.5, 0.03];
