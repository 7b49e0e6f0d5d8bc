/*
 * Puts the explore page together: a header above the category tabs, and three screens that can
 * open over them by route. PageWithOverlays tells whether one of them covers the page, and the
 * header needs that for its back button and hint.
 */
import { RoutesList } from '../../app/router/paths';
import { type Overlay, PageWithOverlays } from '../../ui/shells/PageWithOverlays';
import { ExploreCategoryTabs } from './ExploreCategoryTabs';
import { LiveExplorerHeader } from './LiveExplorerHeader';

const overPage = (route: string) => RoutesList.FULLSCREEN_LIVE_EXPLORER + route;

const overlays: Overlay[] = [
  {
    route: overPage(RoutesList.FULLSCREEN_SCHEDULE_LIVESTREAM_EVENT),
    // Imported only when load is called. It resolves to the component itself, not to the module.
    load: async () => (await import('../../schedule/page/ScheduledEvent')).ScheduledEvent,
    style: 'bg-black',
  },
  {
    route: overPage(RoutesList.FULLSCREEN_SCHEDULE_EVENT_MISSED),
    load: async () => (await import('./ScheduleEventMissed')).ScheduleEventMissed,
    style: 'bg-black',
  },
  {
    route: RoutesList.FULLSCREEN_EXPLORE_GREEDY_GAME,
    // Without overPage, unlike the two above. The header's game entry point opens this same
    // constant, so the two must stay equal.
    load: async () => (await import('../../games/greedy/FullScreenGame')).FullScreenGame,
    style: 'bg-black',
  },
];

/** Where viewers find the live streams that are on. */
export const LiveExplorer = () => (
  <PageWithOverlays underHomeBar overlays={overlays}>
    {(isCovered) => (
      <>
        <LiveExplorerHeader isCovered={isCovered} />
        <ExploreCategoryTabs />
      </>
    )}
  </PageWithOverlays>
);
