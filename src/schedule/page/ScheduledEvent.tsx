export function ScheduledEvent() {
  return null;
}
