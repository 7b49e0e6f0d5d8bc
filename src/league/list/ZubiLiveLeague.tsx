export function ZubiLiveLeague() {
  return null;
}
