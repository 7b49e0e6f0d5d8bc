export function EventsListing() {
  return null;
}
