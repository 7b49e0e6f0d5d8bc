/*
 * Fills the shared levels header for a creator's page with a title, the way to the active items
 * and the FAQ that suits who is looking.
 */
import { RoutesList } from '../../app/router/paths';
import { screenPath } from '../../app/router/screenPath';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { LevelsHeader } from '../parts/LevelsHeader';

interface CreatorHeaderProps {
  title?: string;
  /** Creators have other questions than their viewers. */
  isOwn: boolean;
}

export function CreatorHeader({ title, isOwn }: CreatorHeaderProps) {
  // The key travels in the route as faqId, which FAQPage prefers to its own default.
  const faqId = isOwn
    ? JSON_STORE_KEYS.CREATOR_LEVELS_FAQ
    : JSON_STORE_KEYS.CREATOR_LEVELS_VIEWER_FAQ;
  // An empty title gets the default, too.
  return (
    <LevelsHeader
      title={title || 'Creator Level'}
      testID="zubi-master-header"
      items={{ path: screenPath(RoutesList.BOTTOMSHEET_ACTIVE_ITEMS) }}
      faq={{
        path: screenPath(RoutesList.CREATOR_LEVELS_FAQ, { faqId }),
        testID: 'creator-level-faq',
      }}
    />
  );
}
