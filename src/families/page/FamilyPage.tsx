/*
 * Shows the family in a scroll view if the context holds its page data, and a bare header with an
 * empty screen if not. The join section, the onboarding and the FAQ section come after either
 * branch, so they don't scroll and stay mounted when the data comes or goes.
 */
import { CustomEmptyScreen } from '../../ui/CustomEmptyScreen';
import { AnimatedHeaderScrollView } from '../../ui/dialogs/AnimatedHeaderScrollView';
import { Header } from '../../ui/Header';
import { useFaq } from '../faq/useFaq';
import { JoinFamilySection } from '../join/JoinFamilySection';
import { FamilyOnBoarding } from '../onboarding/FamilyOnBoarding';
import { useFamily } from '../useFamily';
import { FamilyCarousel } from './FamilyCarousel';
import { FamilyDescription } from './FamilyDescription';
import { FamilyHeader } from './FamilyHeader';
import { FamilySections } from './FamilySections';

/** The page once it has loaded, with all that may lie over it. */
export function FamilyPage({ reload }: { reload: () => void }) {
  // An empty id makes the empty screen get null instead of reload, as there is no family to ask
  // for again.
  const { familyId, familyPageData } = useFamily();
  // Called here, since the icon belongs in the header but the section outside the scroll view.
  const { faqIcon, faqSection } = useFaq();

  return (
    <>
      {familyPageData ? (
        <AnimatedHeaderScrollView
          // The header grows with the offset.
          useNativeDriver={false}
          renderHeader={(scrollY) => <FamilyHeader scrollY={scrollY} faqIcon={faqIcon} />}
        >
          <FamilyDescription />
          <FamilyCarousel />
          <FamilySections />
        </AnimatedHeaderScrollView>
      ) : (
        <>
          <Header />
          <CustomEmptyScreen onRefresh={familyId ? reload : null} />
        </>
      )}
      <JoinFamilySection />
      <FamilyOnBoarding />
      {faqSection}
    </>
  );
}
