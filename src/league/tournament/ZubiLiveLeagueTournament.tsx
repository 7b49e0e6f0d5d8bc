export function ZubiLiveLeagueTournament() {
  return null;
}
