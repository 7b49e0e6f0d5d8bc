/*
 * Puts the list screen together and holds the chosen side, which the list and the onboarding
 * share. On mount it asks the store to load the page; the answer, the loading flag and the error
 * come back through the store. The header and the list are tied by the fade: the list reports its
 * scrolling, and the header takes the opacity.
 */
import { useLayoutEffect, useState } from 'react';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useReferrer } from '../../app/router/referrer';
import { ShareViewModal } from '../../ui/hostViews/ShareViewModal';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { LIST_PAGE, SCREEN_REFERRERS, SHARE_LINK } from '../constants';
import { LeagueErrorScreen } from '../parts/LeagueErrorScreen';
import { LeagueHeader } from '../parts/LeagueHeader';
import { useHeaderFade } from '../parts/useHeaderFade';
import { useShare } from '../parts/useShare';
import { Wrapper } from '../parts/Wrapper';
import type { Side } from '../sides';
import { useLeagueStore } from '../store';
import { LeagueOnboarding } from './LeagueOnboarding';
import { Tournaments } from './Tournaments';

/** All tournaments: those that run, those to come, and who has won before. */
export function ZubiLiveLeague() {
  const { config, explorePage, loadingExplorePage, errorExplorePage, fetchExplorePage } =
    useLeagueStore();
  const { isHost } = useLivestreamData();
  const { currentScreen } = useReferrer();
  // Just the starting side. A later change of the host flag doesn't move it, so the user's own
  // choice stands.
  const [side, setSide] = useState<Side>(
    isHost || currentScreen === SCREEN_REFERRERS.varIz ? 'hosts' : 'gifters',
  );
  const fade = useHeaderFade();
  const { openShare, showNativeShare, handleHideShareModal } = useShare();

  // Nothing is drawn of the page that was loaded for the last visit, or of none.
  const [hasAsked, setHasAsked] = useState(false);
  // A layout effect, so that its state change is rendered before the first frame is seen.
  useLayoutEffect(() => {
    fetchExplorePage();
    setHasAsked(true);
  }, [fetchExplorePage]);

  // Loading is asked about before the error, so an old error isn't shown while a new try runs.
  // Without a page an empty one is passed, which draws the switch and the empty notice.
  function renderBody() {
    if (!hasAsked || loadingExplorePage) return <LoadingScreen />;
    if (errorExplorePage) return <LeagueErrorScreen />;
    return (
      <Tournaments
        config={config}
        page={explorePage ?? {}}
        side={side}
        onSelectSide={setSide}
        onScroll={fade.onScroll}
      />
    );
  }

  return (
    <Wrapper>
      <LeagueHeader
        title={config.tournamentsPageTitle}
        page={LIST_PAGE}
        onShare={() => openShare(SHARE_LINK)}
        floats={Boolean(explorePage?.banners?.length)}
        backdrop={fade.opacity}
      />
      {renderBody()}
      <LeagueOnboarding side={side} />
      <ShareViewModal
        visible={showNativeShare}
        message={SHARE_LINK}
        closeModal={handleHideShareModal}
      />
    </Wrapper>
  );
}
