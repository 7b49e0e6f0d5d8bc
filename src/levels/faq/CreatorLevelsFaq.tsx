/*
 * Puts the shared FAQ page into the wrapper of the levels screens.
 */
import { LevelsWrapper } from '../../ui/shells/LevelsWrapper';
import { FAQPage } from './FAQPage';

export function CreatorLevelsFaq() {
  return (
    <LevelsWrapper>
      <FAQPage />
    </LevelsWrapper>
  );
}
