/*
 * Finds out whose level to show, loads it together with the top supporters, and picks the page, a
 * loading screen or an error screen. A landing that is there wins over the loading state, so a
 * reload or its failure leaves the page standing.
 */
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { getUserId } from '../../app/user/identity';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { LevelsWrapper } from '../../ui/shells/LevelsWrapper';
import { CreatorLevelPage } from './CreatorLevelPage';
import { useCreatorLevel } from './useCreatorLevel';
import { useTopSupporters } from './useTopSupporters';

/** The level of the live stream's host, or the user's own as a creator. */
export function CreatorLevelsLanding() {
  const { livestreamId, hostId } = useLivestreamData();
  const userId = getUserId();
  // Outside a live stream the host is 'unknown', and users see their own level.
  const creatorId = hostId === 'unknown' ? userId : hostId;
  const isOwn = creatorId === userId;
  const { landing, loading, reload } = useCreatorLevel(creatorId);
  const supporters = useTopSupporters(livestreamId, creatorId);

  // The button stands for the whole page, so both requests are repeated. Supporters that fail
  // alone bring up no error screen.
  function loadAgain() {
    reload();
    supporters.reload();
  }

  return (
    <LevelsWrapper>
      {landing ? (
        <CreatorLevelPage landing={landing} supporters={supporters.data ?? []} isOwn={isOwn} />
      ) : (
        <BlackPage>
          {loading ? (
            <LoadingScreen showHeader />
          ) : isOwn ? (
            <MemberErrorScreen
              showHeader
              loginReason="Log in to see your level"
              onRefresh={loadAgain}
            />
          ) : (
            <ErrorScreen showHeader onRefresh={loadAgain} />
          )}
        </BlackPage>
      )}
    </LevelsWrapper>
  );
}
