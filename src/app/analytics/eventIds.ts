/** Ids of events that more than one screen sends. */
export const EVENT_IDS = {
  CLICKED_BUY: 1226,
  GIFT_TRAY_QUANTITY_BUTTONS: 376102224,
  SHORT_VIDEO_LEADERBOARD_TOGGLE: 1758639416,
} as const;
