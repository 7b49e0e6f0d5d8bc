/*
 * Asks the host app to open or close its own screens. A launch request is checked at compile time
 * against the fields that its screen needs, then travels as one JSON text with the referrer beside
 * it. Calls go through `callHost`, so on a host without the method nothing happens and the caller
 * isn't told.
 */
import { callHost } from './callHost';

/** The host's own screens. */
export const LaunchType = {
  openCreateLive: 'open_create_live',
  liveStream: 'liveStream',
  addTeaserVideo: 'add_teaser_video',
  teaserVideo: 'teaser_video',
  profile: 'profile',
  watchLivestream: 'watch_livestream',
  liveFeed: 'live_feed',
  liveVideoPlayer: 'live_video_player',
  customChromeTabs: 'launch_custom_chrome_tabs',
  videoPlayer: 'video_player',
  feedTopSupporters: 'short_video_top_supporters',
  openVarIzLive: 'open_variz_live',
} as const;

/**
 * `unknown` adds nothing to an intersection, so a bare `Activity` asks for the action alone.
 */
type Activity<Fields = unknown> = { action: 'open_activity' } & Fields;
type Teaser = Activity<{ scheduleData: unknown; clickId: string }>;

/** What each screen needs to know. */
interface LaunchFields {
  open_create_live: Activity;
  liveStream: Activity<{ liveStreamLink: string }>;
  add_teaser_video: Teaser;
  teaser_video: Teaser;
  profile: { userId: string };
  watch_livestream: Activity;
  live_feed: Activity;
  live_video_player: Activity<{
    playerData: { title?: string; url?: string; thumbUrl?: string; id: string; index: number };
  }>;
  launch_custom_chrome_tabs: { webUrl: string };
  video_player: Activity<{ postId: string }>;
  short_video_top_supporters: Activity<{
    postId: string;
    leaderboardId: string;
    postRank: number;
  }>;
  open_variz_live: Activity<{ tournamentId?: string }>;
}

/**
 * Turns the table into a union with one member per screen, so that `type` decides which other
 * fields are required: 'profile' needs `userId`, while 'video_player' needs `action` and `postId`.
 */
export type LaunchRequest = {
  [Type in keyof LaunchFields]: { type: Type; referrer?: string } & LaunchFields[Type];
}[keyof LaunchFields];

export const Launcher = {
  /** From now on the host may send events. */
  eventListenerRegistered: () => callHost<unknown>('Launcher', 'eventListenerRegistered'),

  launch(request: LaunchRequest) {
    // The referrer goes twice, within the JSON text and as an argument of its own, which is
    // undefined when the request has none.
    callHost('Launcher', 'launch', JSON.stringify(request), request.referrer);
  },

  /** Closes the root view of this module. */
  closeScreen(screenName = '') {
    callHost('Launcher', 'closeScreen', screenName);
  },

  /** Both at once, on iOS only. Screens use the `closeAndLaunch` of `useBackHandler`. */
  closeAndLaunch(request: LaunchRequest) {
    callHost('Launcher', 'closeAndLaunch', JSON.stringify(request), request.referrer);
  },
};
