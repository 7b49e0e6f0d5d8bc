import { Header } from '../../ui/Header';
import { BlackPage } from '../../ui/shells/BlackPage';
import { EventsListingBody } from './EventsListingBody';

/** The scheduled lives of the user's own. */
export const EventsListing = () => (
  <BlackPage>
    <Header title="Scheduled Events" />
    <EventsListingBody />
  </BlackPage>
);
