import { atom } from 'jotai';
import { isAndroid } from '../app/constants';
import { ConfigModule } from '../app/host/ConfigModule';
import { withoutEmptyFields } from '../app/json';

/** When the grid is made anew after the viewer's return from the host's live feed. */
export interface RefreshRule {
  timespent?: number;
  number_of_swipes?: number;
  /** Any other word, or none, never asks for it. */
  operation?: 'AND' | 'OR' | (string & {});
}

export interface ExploreExpConfig {
  explore_feed_refresh?: RefreshRule;
  explore_battle_configs?: {
    show_battle_text?: boolean;
    show_battle_icon?: boolean;
    show_battle_ui?: boolean;
  };
}

export const exploreExpConfigAtom = atom<ExploreExpConfig | null>(null);

/** Null when the host has none, or none that can be read: then the page does without. */
export async function getExploreExpConfig(): Promise<ExploreExpConfig | null> {
  try {
    const settings = await ConfigModule.getConfig('livestream_explore_feed');
    return withoutEmptyFields(
      isAndroid
        ? JSON.parse(settings as string)
        : { ...Object(settings), ...Object(await ConfigModule.getConfig('explore_feed_refresh')) },
    );
  } catch {
    return null;
  }
}
