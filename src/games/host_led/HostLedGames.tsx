/** Games that the host of a live stream can start. */
export function HostLedGames() {
  return null;
}
