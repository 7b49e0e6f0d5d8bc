/*
 * Decides which page a viewer sees: the landing, the onboarding, a loading page or an error page,
 * with the items or the FAQ in front if their route matches. useLanding supplies the data and the
 * state that the choice rests on.
 */
import { RoutesList } from '../../app/router/paths';
import { useMatch } from '../../app/router/Router';
import { LevelsRewards } from '../../items/owned/screen/LevelsRewards';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { BlackPage } from '../../ui/shells/BlackPage';
import { LevelsWrapper } from '../../ui/shells/LevelsWrapper';
import { FAQPage } from '../faq/FAQPage';
import { LevelLanding } from './LevelLanding';
import { LevelsOnboarding } from './LevelsOnboarding';
import { useLanding } from './useLanding';

/** A viewer's level, and what the next ones bring. The user's items and the FAQ open in its place. */
export function UserLevels() {
  const hasItemsOpen = !!useMatch(RoutesList.LEVELS_REWARDS);
  const hasFaqOpen = !!useMatch(RoutesList.LEVELS_FAQ);
  // The landing is told of this and keeps its state, while the other pages are simply not
  // rendered.
  const isCovered = hasItemsOpen || hasFaqOpen;
  const { landing, isLoading, isOnboarding, closeOnboarding, reload } = useLanding();
  // isOnboarding is undefined until the device has answered, and that counts as no here.
  useTapShield(!!isOnboarding);

  function renderPage() {
    // Comes before the check for a cover, because the landing must stay mounted beneath one.
    if (landing && !isOnboarding) {
      return (
        <LevelLanding
          // It begins at the user's own level.
          key={landing.profile?.curLevel?.levelId}
          landing={landing}
          isCovered={isCovered}
          reload={reload}
        />
      );
    }
    if (isCovered) return null;
    // Whoever gets here with a landing still has the onboarding open.
    if (landing)
      return <LevelsOnboarding landing={landing} closeOnboardingPage={closeOnboarding} />;
    return (
      <BlackPage>
        {isLoading ? <LoadingScreen showHeader /> : <ErrorScreen showHeader onRefresh={reload} />}
      </BlackPage>
    );
  }

  return (
    <LevelsWrapper>
      {hasItemsOpen && <LevelsRewards />}
      {hasFaqOpen && <FAQPage />}
      {renderPage()}
    </LevelsWrapper>
  );
}
