/** What the live-stream service offers a host. All texts are its own. */
export interface HostLedGamesConfig {
  titleIcon?: string;
  gamesUiConfig?: HostLedGameEntry[];
}

export interface HostLedGameEntry {
  gameIdentifier: string;
  icon?: string;
  title?: string;
  subtitle?: string;
}
