/*
 * Frames the tutorials page and reports its opening, with the referrer, when it mounts. The
 * Provider has to stand around CreatorTutorialBody, because the hooks in there load their pages
 * into the nearest list store and read the shown tutorials back from it.
 */
import { EventModule } from '../../app/analytics/EventModule';
import { useReferrer } from '../../app/router/referrer';
import { Header } from '../../ui/Header';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { createListStore } from '../../ui/lists/listStore';
import { Provider } from '../../ui/lists/Provider';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CreatorTutorialBody } from './CreatorTutorialBody';

/** Short videos that teach creators how to go live. */
export function CreatorTutorial() {
  const { referrer } = useReferrer();
  useEventOnMount(() =>
    EventModule.trackLivestreamEvents({
      eventId: 1291,
      action: 'Tutorial Page Opened',
      referrerComponent: referrer,
    }),
  );
  return (
    <BlackPage underHomeBar>
      <Header title="Tutorial" titleStyle="text-white" backIconColor="white" />
      <Provider createStore={createListStore}>
        <CreatorTutorialBody />
      </Provider>
    </BlackPage>
  );
}
