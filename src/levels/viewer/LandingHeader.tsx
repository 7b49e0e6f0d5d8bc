/*
 * Sets up the shared levels header for the viewer's page, with ways to the rewards and the FAQ;
 * opening the rewards is also reported, together with the user's standing.
 */
import { RoutesList } from '../../app/router/paths';
import { LevelsHeader } from '../parts/LevelsHeader';
import { type Standing, trackLevels } from '../trackLevels';

export const LandingHeader = ({ standing }: { standing: Standing }) => (
  <LevelsHeader
    title="Mission Zubi"
    testID="mission-zubi-header"
    items={{
      path: RoutesList.LEVELS_REWARDS,
      onOpen: () => trackLevels({ widgetClicked: 'active_items_icon' }, standing),
      testID: 'mission-zubi-active-reward-cta',
    }}
    faq={{ path: RoutesList.LEVELS_FAQ, testID: 'mission-zubi-faq' }}
  />
);
